/*
 * Joins energy and the three macros into one line, in a fixed order. The letters come from the
 * caller's language, while "kcal" stays the same in all.
 */
import { formatKcal, formatMacroG } from '@/i18n/amounts';
import type { StringTable } from '@/i18n/strings';
import type { Macros } from '@/lib/catalog/macros';

/** "512 kcal · P 23 · C 8 · F 30" */
export function formatMacrosLine(macros: Macros, letters: StringTable['macroLetters']): string {
  return [
    `${formatKcal(macros.kcal)} kcal`,
    `${letters.protein} ${formatMacroG(macros.proteinG)}`,
    `${letters.carbs} ${formatMacroG(macros.carbG)}`,
    `${letters.fat} ${formatMacroG(macros.fatG)}`,
  ].join(' · ');
}
