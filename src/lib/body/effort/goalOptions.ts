import { unique } from '@/lib/values/lists';
import { roundToStep } from '@/lib/values/numbers';
import { HEALTHY_BMI, leanMass, weightAtBmi, weightAtFat } from '../composition';
import { GOAL_REACHED_KG, MODERATE_WEEKLY_FRACTION } from '../targets/goalMath';
import { LEAST_MUSCLE_KG, muscleMonths, periodsFor, WEEKS_A_MONTH } from './rulesOfThumb';

const STEP_KG = 0.5;
/** Options are offered only when the lightest lies this far below the goal. */
const LEAST_SPREAD_KG = 2;
/** Each option lies at least this far below the goal. */
const LEAST_LIGHTER_KG = 1;

/** A weight at which to have the goal body fat. It takes months when there is muscle to build, else weeks. */
export interface GoalOption {
  kg: number;
  loseKg: number;
  muscleKg: number;
  monthsSoon: number | null;
  months: number | null;
  weeks: number | null;
  /** The user's own goal. */
  chosen: boolean;
}

function wayTo(kg: number, currentKg: number, muscleKg: number): Omit<GoalOption, 'kg' | 'chosen'> {
  const loseKg = Math.max(0, currentKg - kg);
  const hasLoss = loseKg > GOAL_REACHED_KG;
  const weeks = hasLoss ? periodsFor(loseKg, currentKg * MODERATE_WEEKLY_FRACTION) : 0;
  if (muscleKg <= LEAST_MUSCLE_KG) return { loseKg, muscleKg: 0, monthsSoon: null, months: null, weeks };

  const monthsOfLoss = Math.ceil(weeks / WEEKS_A_MONTH);
  const { monthsSoon, months } = muscleMonths(muscleKg);
  return {
    loseKg: hasLoss ? loseKg : 0,
    muscleKg,
    monthsSoon: Math.max(monthsOfLoss, monthsSoon),
    months: Math.max(monthsOfLoss, months),
    weeks: null,
  };
}

/** The user's goal, then lighter weights that need less muscle for the same body fat. Null when there are none. */
export function goalOptions(
  currentKg: number,
  goalKg: number,
  goalFatPct: number | null,
  currentFatPct: number | null,
  heightCm: number | null,
): GoalOption[] | null {
  if (!goalFatPct || currentFatPct === null || goalFatPct >= currentFatPct) return null;
  if (goalKg > currentKg + GOAL_REACHED_KG) return null;

  const leanKg = leanMass(currentKg, currentFatPct);
  const muscleAt = (kg: number) => leanMass(kg, goalFatPct) - leanKg;
  const withTodaysMuscle = Math.ceil(weightAtFat(leanKg, goalFatPct) / STEP_KG) * STEP_KG;
  if (muscleAt(goalKg) <= LEAST_MUSCLE_KG || goalKg - withTodaysMuscle < LEAST_SPREAD_KG) return null;

  const halfway = roundToStep((goalKg + withTodaysMuscle) / 2, STEP_KG);
  const leastKg = heightCm ? weightAtBmi(HEALTHY_BMI.min, heightCm) : 0;
  const lighter = unique([halfway, withTodaysMuscle]).filter((kg) => kg >= leastKg && kg <= goalKg - LEAST_LIGHTER_KG);
  if (lighter.length === 0) return null;
  return [goalKg, ...lighter].map((kg) => ({ kg, ...wayTo(kg, currentKg, muscleAt(kg)), chosen: kg === goalKg }));
}
