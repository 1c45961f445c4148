/*
 * Picks a card's line by the meal's state. The first match wins, and the portion, energy and
 * protein come only when no state applies.
 */
import { formatKcal, formatMacroG } from '@/i18n/amounts';
import type { StringTable } from '@/i18n/strings';
import { isQueued, isUnidentified, wasEmptied } from '@/lib/analysis/status';
import { mealMacros } from '@/lib/meal/macros';
import type { Meal } from '@/lib/meal/records';
import { dotted } from '@/lib/values/text/dotted';

/**
 * From here up a portion counts as whole and is not named: 0.98 is put before the energy, 0.995 is
 * not.
 */
const WHOLE_PORTION_FROM = 0.99;

function energyLine(t: StringTable, { items, userPortion }: Meal): string {
  const { kcal, proteinG } = mealMacros(items, userPortion);
  return dotted(
    userPortion < WHOLE_PORTION_FROM && t.portion(userPortion),
    `${formatKcal(kcal)} ${t.kcalUnit}`,
    `${t.macroLetters.protein} ${formatMacroG(proteinG)}`,
  );
}

/** What a card says under its title: what the meal holds, or why that is not known yet. */
export function mealLine(t: StringTable, meal: Meal, canRetry: boolean): string {
  if (meal.status === 'analyzing') return t.guessingMeal;
  if (isQueued(meal)) return t.queuedNote;
  if (wasEmptied(meal)) return t.noFoodsTitle;
  if (isUnidentified(meal)) return canRetry ? t.identifyFailShort : t.identifyFail;
  return energyLine(t, meal);
}
