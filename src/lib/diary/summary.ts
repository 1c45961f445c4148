import { addMacros, emptyMacros, type Macros } from '@/lib/catalog/macros';
import { dayMacros } from '@/lib/meal/macros';
import type { Meal } from '@/lib/meal/records';
import type { LocalDate } from '@/lib/time/localDate';
import { groupBy } from '@/lib/values/lists';

export interface PeriodSummary {
  macros: Macros;
  /** Per day with meals; null without any. */
  average: Macros | null;
  mealCount: number;
  /** How many of the meals count towards the totals. */
  loggedCount: number;
  /** Days with a meal of any status. */
  daysLogged: number;
  byDate: Map<LocalDate, Macros>;
}

/** 0 is a day without meals, 1 a day whose meals hold no energy. */
export type HeatLevel = 0 | 1 | 2 | 3 | 4 | 5;

export function dateMacrosMap(meals: readonly Meal[]): Map<LocalDate, Macros> {
  const days = groupBy(meals, (meal) => meal.localDate);
  return new Map(Array.from(days, ([date, dayMeals]) => [date, dayMacros(dayMeals)]));
}

export function averageOnLoggedDays({ kcal, proteinG, carbG, fatG }: Macros, days: number): Macros | null {
  if (days <= 0) return null;
  return { kcal: kcal / days, proteinG: proteinG / days, carbG: carbG / days, fatG: fatG / days };
}

export function periodSummary(meals: readonly Meal[]): PeriodSummary {
  const byDate = dateMacrosMap(meals);
  const macros = [...byDate.values()].reduce(addMacros, emptyMacros());
  return {
    macros,
    average: averageOnLoggedDays(macros, byDate.size),
    mealCount: meals.length,
    loggedCount: meals.filter((meal) => meal.status === 'logged').length,
    daysLogged: byDate.size,
    byDate,
  };
}

export function heatLevel(value: number, max: number, hasData: boolean): HeatLevel {
  if (!hasData) return 0;
  const ratio = max > 0 ? value / max : 0;
  if (ratio <= 0) return 1;
  if (ratio < 0.25) return 2;
  if (ratio < 0.5) return 3;
  return ratio < 0.75 ? 4 : 5;
}
