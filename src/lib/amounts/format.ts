/*
 * Writes an amount of grams in its food's measure, with the grams beside a count of pieces.
 */
import { formatDecimal } from '@/i18n/numbers';
import type { StringTable } from '@/i18n/strings';
import { toDisplayAmount } from './convert';
import { type AmountMeasure, amountField } from './measure';

/**
 * Without a count, pieces get the plural label.
 */
export function unitLabel({ unit }: AmountMeasure, t: StringTable, count = 2): string {
  if (unit !== 'piece') return unit;
  return count === 1 ? t.pieceShortOne : t.piecesShort;
}

/** "150 g", "250 ml", "2 pcs · 110 g" */
export function formatAmount(grams: number, measure: AmountMeasure, t: StringTable): string {
  // Falls back to grams if the pieces come to no near count.
  const field = amountField(grams, measure);
  const count = toDisplayAmount(grams, field);
  const amount = `${formatDecimal(count, 1)} ${unitLabel(field, t, count)}`;
  return field.unit === 'piece' ? `${amount} · ${Math.round(grams)} g` : amount;
}
