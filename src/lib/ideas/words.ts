/*
 * Puts macros and the reason for a recipe into words from the string table. Both budget texts
 * share one tolerance, so a day reads the same way before and after a dish.
 */
import { formatKcal, formatMacroG } from '@/i18n/amounts';
import type { UiLocale } from '@/i18n/locale';
import type { StringTable } from '@/i18n/strings';
import type { Macros } from '@/lib/catalog/macros';
import type { RecipeReason } from './rankRecipes';
import { INGREDIENTS } from './tables/ingredients';

/** A day that is over its target by no more than this is simply used up. */
const OVER_TOLERANCE_KCAL = 40;

export function leftTodayText(t: StringTable, { kcal, proteinG }: Macros): string {
  // At -40 the day shows 0 left; at -41 it is over by 41, passed as a positive number.
  if (kcal < -OVER_TOLERANCE_KCAL) return t.overBudget(-kcal);
  return t.ideasLeft(formatKcal(Math.max(0, kcal)), formatMacroG(Math.max(0, proteinG)));
}

export function leftAfterText(t: StringTable, remaining: Macros, eaten: Macros): string {
  const kcal = remaining.kcal - eaten.kcal;
  if (kcal < -OVER_TOLERANCE_KCAL) return t.ideaAfterOver(-kcal);
  return t.ideaAfter(Math.max(0, kcal), Math.max(0, remaining.proteinG - eaten.proteinG));
}

export function reasonText(t: StringTable, locale: UiLocale, reason: RecipeReason): string {
  if (reason.kind === 'fits') return t.recipeReasonFits;
  if (reason.kind === 'protein') return t.recipeReasonProtein;
  // Without a `withEl` the plain Greek name serves, so rice gives `ρύζι` and salmon `σολομό`.
  const { el, en, withEl = el } = INGREDIENTS[reason.ingredient];
  return t.recipeReasonFamiliar((locale === 'el' ? withEl : en).toLowerCase());
}
