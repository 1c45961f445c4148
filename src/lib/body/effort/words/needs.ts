/*
 * Turns an effort into the short list of needs shown for a goal: food, protein, strength training
 * and, where it can be told, time. Time follows the muscle if that takes longer than the scale,
 * and otherwise the weeks of the weight change.
 */
import { formatKcal } from '@/i18n/amounts';
import type { UiLocale } from '@/i18n/locale';
import { type StringTable, stringsFor } from '@/i18n/strings';
import { formatLocalDateDayMonth } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import { roundToStep } from '@/lib/values/numbers';
import { type GoalEffort, muscleBeyondScale } from '../effort';
import { WEEKS_A_MONTH } from '../rulesOfThumb';

const MEALS_A_DAY = 4;
const MEAL_PROTEIN_STEP_G = 5;
const WEEKS_A_YEAR = 52;

/** One thing that a goal takes. */
export interface EffortNeed {
  kind: 'food' | 'protein' | 'strength' | 'time';
  label: string;
  value: string;
  sub: string | null;
}

/**
 * A surplus is named first, then a deficit; with neither, the line only says that the amount is
 * per day.
 */
function foodSub(t: StringTable, { surplusKcal, deficitKcal }: GoalEffort): string {
  if (surplusKcal > 0) return t.effortFoodSubOver(formatKcal(surplusKcal));
  return deficitKcal > 0 ? t.effortFoodSub(formatKcal(deficitKcal)) : t.effortPerDay;
}

function timeOf(
  effort: GoalEffort,
  arrival: LocalDate | null,
  locale: UiLocale,
): Pick<EffortNeed, 'value' | 'sub'> | null {
  const t = stringsFor(locale);
  const muscle = muscleBeyondScale(effort);
  if (muscle) {
    const { monthsSoon, months } = muscle;
    // When both ends are the same number of months, one number is given instead of a range.
    const value = monthsSoon < months ? t.effortTimeRange(monthsSoon, months) : t.effortTimeMonths(months);
    return { value, sub: t.effortTimeMuscleSub };
  }

  const { weeks } = effort;
  if (weeks === null) return null;
  // From 52 weeks on, the time is told in months: 52 / 4.345 is 11.97, so the first such value is
  // 12 months.
  const value = weeks < WEEKS_A_YEAR ? t.effortTimeValue(weeks) : t.effortTimeMonths(Math.round(weeks / WEEKS_A_MONTH));
  // Without an arrival date the sub is null, but the time itself still stands.
  return { value, sub: arrival && t.effortTimeSub(formatLocalDateDayMonth(arrival, locale)) };
}

export function effortNeeds(effort: GoalEffort, arrival: LocalDate | null, locale: UiLocale): EffortNeed[] {
  const t = stringsFor(locale);
  const { kcal, proteinG, strength } = effort;
  // 162 g over 4 meals is 40.5 g, which the 5 g step turns into 40.
  const perMeal = roundToStep(proteinG / MEALS_A_DAY, MEAL_PROTEIN_STEP_G);
  const daily: EffortNeed[] = [
    { kind: 'food', label: t.effortFood, value: t.effortFoodValue(formatKcal(kcal)), sub: foodSub(t, effort) },
    {
      kind: 'protein',
      label: t.effortProtein,
      value: t.effortProteinValue(Math.round(proteinG)),
      sub: t.effortProteinSub(perMeal),
    },
    {
      kind: 'strength',
      label: t.effortStrength,
      value: t.effortStrengthValue[strength],
      sub: t.effortStrengthSub[strength],
    },
  ];
  const time = timeOf(effort, arrival, locale);
  // Time goes last and is left out when unknown, so the three before it keep their places.
  return time ? [...daily, { kind: 'time', label: t.effortTime, ...time }] : daily;
}
