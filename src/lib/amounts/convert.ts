import { formatDecimal } from '@/i18n/numbers';
import { roundTo, roundToStep } from '@/lib/values/numbers';
import type { AmountMeasure } from './measure';
import { PIECE_STEP } from './pieces';

/** Grams are kept to a tenth, so two amounts this close are the same. */
export const SAME_WITHIN_GRAMS = 0.05;
const WHOLE_UNITS_FROM = 10;

function unitGrams({ gramsPerUnit }: AmountMeasure): number {
  return gramsPerUnit > 0 ? gramsPerUnit : 1;
}

export function measuredValue(grams: number, measure: AmountMeasure): number {
  return roundTo(grams / unitGrams(measure), 1);
}

/** Whole numbers, except that a small amount keeps its decimal. */
function shownValue(grams: number, measure: AmountMeasure): number {
  const value = grams / unitGrams(measure);
  return Math.abs(value) < WHOLE_UNITS_FROM ? measuredValue(grams, measure) : Math.round(value);
}

/** "7.5 g", "250 ml" */
export function formatMeasured(grams: number, measure: AmountMeasure): string {
  return `${formatDecimal(shownValue(grams, measure), 1)} ${measure.unit}`;
}

export function toDisplayAmount(grams: number, measure: AmountMeasure): number {
  return measure.unit === 'piece' ? roundToStep(grams / unitGrams(measure), PIECE_STEP) : shownValue(grams, measure);
}

export function toGrams(value: number, measure: AmountMeasure): number {
  return roundTo(value * unitGrams(measure), 1);
}
