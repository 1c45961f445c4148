/*
 * Turns a reading's stored input and output, whose shapes vary by kind, into texts that can be
 * shown beside each other. Values arrive as `unknown` and pass through small helpers that replace
 * anything unusable with an empty record, no text or zero. So a malformed or deleted reading gives
 * a sparse result and not an exception.
 */
import type { StringTable } from '@/i18n/strings';
import { NUTRIENT_FIELDS, NUTRIENT_NAMES } from '@/lib/barcode/label/form';
import { isRecord, itemsOf } from '@/lib/values/json';
import { sumBy } from '@/lib/values/lists';
import { isFiniteNumber } from '@/lib/values/numbers';
import { isVoiceKind } from './kinds';
import type { AiReading } from './wire';

export interface AnsweredLine {
  name: string;
  detail: string;
}

export interface AnsweredSide {
  title?: string;
  lines: AnsweredLine[];
  note?: string;
  kcal?: number;
}

interface AnsweredItem {
  name: string;
  grams: number;
  kcal100g: number;
}

/** The words that went to the model, if any did. */
export function sent({ input }: Pick<AiReading, 'input'>): string | undefined {
  const { hint, correction, description, text, amend, purpose, photoUrl } = fieldsOf(input);
  // The order is a priority: a hint or a correction comes before a description, and the purpose
  // and photo address serve only when no other words are found.
  return firstText(hint, correction, description, text, fieldsOf(amend).note, purpose, photoUrl);
}

/** What the model answered, in its own figures: the app may have put the catalog's in their place. */
export function answered({ kind, output }: Pick<AiReading, 'kind' | 'output'>): AnsweredSide {
  const answer = fieldsOf(output);
  const text = firstText(answer.text);
  // A voice reading ends here even without a transcript, with a dash as its title. For other
  // kinds, any text makes the foods irrelevant.
  if (text || isVoiceKind(kind)) return { title: text ?? '—', lines: [] };

  const items = itemsOf(answer.items).map(itemOf);
  const dropped = itemsOf(answer.droppedNames);
  // Energy is per 100 g, so 150 g at 200 kcal add 300. Unrounded grams are used here; `lineOf`
  // rounds only what it writes.
  const wholeKcal = sumBy(items, ({ grams, kcal100g }) => (grams * kcal100g) / 100);
  // `||` and not `??`, because a missing or unreadable portion has become 0 by now, which would
  // wipe out the total.
  const portion = numberOrZero(answer.suggestedUserPortion) || 1;
  return {
    title: firstText(answer.dishNameEl, answer.dishNameEn),
    lines: items.map(lineOf),
    note: dropped.length > 0 ? `− ${dropped.join(', ')}` : undefined,
    kcal: wholeKcal === 0 ? undefined : wholeKcal * portion,
  };
}

/** The nutrition table of a label's reading, as far as it was read. */
export function tableRead({ output }: Pick<AiReading, 'output'>, t: StringTable): AnsweredLine[] {
  const table = fieldsOf(fieldsOf(output).table);
  const basis = `100 ${firstText(table.unit) ?? 'g'}`;
  // Zero is finite and keeps its line; a nutrient that is missing or not a number gets none.
  return NUTRIENT_FIELDS.filter((field) => isFiniteNumber(table[field])).map((field) => ({
    name: t[NUTRIENT_NAMES[field]],
    detail: field === 'kcal' ? `${table.kcal} kcal / ${basis}` : `${table[field]} g`,
  }));
}

export function isClip({ media }: Pick<AiReading, 'media'>): boolean {
  return media?.type.startsWith('audio/') ?? false;
}

function itemOf(item: unknown): AnsweredItem {
  const { nameEl, nameEn, estimatedGrams, modelKcal100g } = fieldsOf(item);
  return {
    name: firstText(nameEl, nameEn) ?? '?',
    grams: numberOrZero(estimatedGrams),
    kcal100g: numberOrZero(modelKcal100g),
  };
}

function lineOf({ name, grams, kcal100g }: AnsweredItem): AnsweredLine {
  const weight = `${Math.round(grams)} g`;
  // Zero stands for unknown energy as well, so the line then shows the weight alone.
  return { name, detail: kcal100g === 0 ? weight : `${weight} · ${Math.round(kcal100g)} kcal/100g` };
}

function fieldsOf(value: unknown): Record<string, unknown> {
  return isRecord(value) ? value : {};
}

function firstText(...values: unknown[]): string | undefined {
  return values.map((value) => (typeof value === 'string' ? value.trim() : '')).find(Boolean);
}

function numberOrZero(value: unknown): number {
  // `Number` also accepts numeric text, so "150" counts as 150.
  const number = Number(value);
  return Number.isFinite(number) ? number : 0;
}
