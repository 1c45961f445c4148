import { formatDecimal } from './numbers';

/** From here on a tenth of a gram says nothing. */
const WHOLE_GRAMS_FROM = 10;

export function formatKcal(kcal: number): string {
  return formatDecimal(kcal, 0);
}

export function formatMacroG(grams: number): string {
  return formatDecimal(grams, Math.abs(grams) < WHOLE_GRAMS_FROM ? 1 : 0);
}

export function formatGrams(grams: number): string {
  return `${formatMacroG(grams)} g`;
}
