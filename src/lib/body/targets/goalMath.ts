import { addDays, daysBetween } from '@/lib/time/days';
import type { LocalDate } from '@/lib/time/localDate';
import { clamp } from '@/lib/values/numbers';

export const KCAL_PER_KG = 7700;
export const MAX_DAILY_DEFICIT = 1000;
export const GOAL_REACHED_KG = 0.3;

// Paces, as the share of the current weight that is lost or gained in a week.
export const MAX_WEEKLY_FRACTION = 0.01;
export const MODERATE_WEEKLY_FRACTION = 0.005;
export const GAIN_WEEKLY_FRACTION = 0.0025;
export const MAX_GAIN_WEEKLY_FRACTION = 0.005;

/** A date that was worked out from the fastest pace must not count as too fast through rounding. */
const TOLERANCE_KCAL = 1;

export interface GoalInputs {
  currentWeightKg: number | null;
  goalWeightKg: number | null;
  /** The weight when the goal was set. */
  startWeightKg: number | null;
  targetLocalDate: LocalDate | null;
  todayLocalDate: LocalDate;
}

export type GoalDirection = 'lose' | 'gain' | 'reached';

/** Deficits and surpluses are kcal a day. */
export interface GoalMath {
  kgToGo: number;
  direction: GoalDirection;
  /** Until the target date; 0 or less once that has come. */
  days: number | null;
  /** What would reach the goal on its date. Only when losing towards a date ahead. */
  requiredDailyDeficit: number | null;
  safeDailyDeficit: number;
  appliedDailyDeficit: number;
  appliedDailySurplus: number;
  /** The date asks for more than the fastest pace. */
  tooAggressive: boolean;
  dateGone: boolean;
  /** Until the goal at the safe deficit. Only when losing. */
  safeDays: number | null;
}

function dailyKcal(weightKg: number, weeklyFraction: number): number {
  return (weightKg * weeklyFraction * KCAL_PER_KG) / 7;
}

function daysAtRate(kgToGo: number, kcalPerDay: number): number {
  return Math.ceil((kgToGo * KCAL_PER_KG) / kcalPerDay);
}

export function safeDailyDeficit(weightKg: number): number {
  return clamp(dailyKcal(weightKg, MAX_WEEKLY_FRACTION), 0, MAX_DAILY_DEFICIT);
}

export function moderateDailyDeficit(weightKg: number): number {
  return Math.min(safeDailyDeficit(weightKg), dailyKcal(weightKg, MODERATE_WEEKLY_FRACTION));
}

/** Someone who has gone past their goal has reached it, and is not sent back. */
function directionOf(current: number, goal: number, start: number | null): GoalDirection {
  const crossed = start !== null && Math.abs(start - goal) > GOAL_REACHED_KG && (start - goal) * (current - goal) < 0;
  if (crossed || Math.abs(current - goal) <= GOAL_REACHED_KG) return 'reached';
  return current > goal ? 'lose' : 'gain';
}

/** The pace that a date needs, up to the cap; without a date, the usual one. */
function paceOf(needed: number | null, usual: number, cap: number) {
  if (needed === null) return { applied: usual, tooAggressive: false };
  return { applied: Math.min(needed, cap), tooAggressive: needed > cap + TOLERANCE_KCAL };
}

export function goalMath(inputs: GoalInputs): GoalMath | null {
  const { currentWeightKg: weight, goalWeightKg, startWeightKg, targetLocalDate, todayLocalDate } = inputs;
  if (weight === null || goalWeightKg === null || weight <= 0) return null;

  const kgToGo = Math.abs(weight - goalWeightKg);
  const direction = directionOf(weight, goalWeightKg, startWeightKg);
  const safe = safeDailyDeficit(weight);
  const atRest: GoalMath = {
    kgToGo,
    direction,
    days: null,
    requiredDailyDeficit: null,
    safeDailyDeficit: safe,
    appliedDailyDeficit: 0,
    appliedDailySurplus: 0,
    tooAggressive: false,
    dateGone: false,
    safeDays: null,
  };
  if (direction === 'reached') return atRest;

  const days = targetLocalDate ? daysBetween(todayLocalDate, targetLocalDate) : null;
  const needed = days !== null && days > 0 ? (kgToGo * KCAL_PER_KG) / days : null;
  const dated = { ...atRest, days, dateGone: days !== null && days <= 0 };

  if (direction === 'gain') {
    const gain = paceOf(needed, dailyKcal(weight, GAIN_WEEKLY_FRACTION), dailyKcal(weight, MAX_GAIN_WEEKLY_FRACTION));
    return { ...dated, appliedDailySurplus: gain.applied, tooAggressive: gain.tooAggressive };
  }
  const loss = paceOf(needed, moderateDailyDeficit(weight), safe);
  return {
    ...dated,
    requiredDailyDeficit: needed,
    appliedDailyDeficit: loss.applied,
    tooAggressive: loss.tooAggressive,
    safeDays: daysAtRate(kgToGo, safe),
  };
}

export function earliestSafeDate({ safeDays }: GoalMath, today: LocalDate): LocalDate | null {
  return safeDays === null ? null : addDays(today, safeDays);
}

/** The day on which the goal is reached at the pace that the targets apply. */
export function appliedPaceDate(math: GoalMath, today: LocalDate): LocalDate | null {
  const rate = math.direction === 'lose' ? math.appliedDailyDeficit : math.appliedDailySurplus;
  return rate > 0 ? addDays(today, daysAtRate(math.kgToGo, rate)) : null;
}
