import type { Macros } from '@/lib/catalog/macros';
import { formatDecimal } from './numbers';
import type { StringTable } from './strings';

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

/** "512 kcal · P 23 · C 8 · F 30" */
export function formatMacrosLine(macros: Macros, letters: StringTable['macroLetters']): string {
  return [
    `${formatKcal(macros.kcal)} kcal`,
    `${letters.protein} ${formatMacroG(macros.proteinG)}`,
    `${letters.carbs} ${formatMacroG(macros.carbG)}`,
    `${letters.fat} ${formatMacroG(macros.fatG)}`,
  ].join(' · ');
}
