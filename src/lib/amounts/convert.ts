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

/** "7.5 g", "250 ml" */
export function formatMeasured(grams: number, measure: AmountMeasure): string {
  const value = grams / unitGrams(measure);
  const shown = Math.abs(value) < WHOLE_UNITS_FROM ? measuredValue(grams, measure) : Math.round(value);
  return `${shown} ${measure.unit}`;
}

export function toDisplayAmount(grams: number, { unit, gramsPerUnit }: AmountMeasure): number {
  return gramsPerUnit > 0 ? roundToStep(grams / gramsPerUnit, unit === 'piece' ? PIECE_STEP : 1) : grams;
}

export function toGrams(value: number, measure: AmountMeasure): number {
  return roundTo(value * unitGrams(measure), 1);
}
