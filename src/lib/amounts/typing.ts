import { withoutThousandsMark } from '@/lib/values/numbers';
import { measuredValue, SAME_WITHIN_GRAMS, toGrams } from './convert';
import { parsePositiveAmount } from './entry';
import { type AmountMeasure, amountField, GRAMS } from './measure';
import { piecesFromGrams } from './pieces';

/** An amount while it is typed. */
export interface AmountDraft {
  field: AmountMeasure;
  text: string;
  /** What the user has asked for; null for no change. Kept apart from the text, which may be a rounded count. */
  newGrams: number | null;
}

function textOf(grams: number, field: AmountMeasure): string {
  return String(field.unit === 'piece' ? piecesFromGrams(grams, field.gramsPerUnit) : measuredValue(grams, field));
}

export function openDraft(grams: number, measure: AmountMeasure): AmountDraft {
  const field = amountField(grams, measure);
  return { field, text: textOf(grams, field), newGrams: null };
}

export function typeInDraft({ field }: AmountDraft, text: string, grams: number): AmountDraft {
  // "1.333" pieces are one and a third.
  const typed = parsePositiveAmount(field.unit === 'piece' ? text : withoutThousandsMark(text.trim()));
  if (!typed.ok || String(typed.value) === textOf(grams, field)) return { field, text, newGrams: null };

  const newGrams = toGrams(typed.value, field);
  const changesNothing = newGrams === 0 || Math.abs(newGrams - grams) < SAME_WITHIN_GRAMS;
  return { field, text, newGrams: changesNothing ? null : newGrams };
}

/** From pieces to grams, or back. */
export function switchUnit(draft: AmountDraft, grams: number, pieces: AmountMeasure): AmountDraft {
  const field = draft.field.unit === 'piece' ? GRAMS : pieces;
  return { ...draft, field, text: textOf(draft.newGrams ?? grams, field) };
}
