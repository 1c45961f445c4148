import { daysBetween, type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { clamp } from '@/lib/values/numbers';
import { isUnderweight } from '../composition';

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

const LAST_DAY = '9999-12-31';

export interface GoalInputs {
  currentWeightKg: number | null;
  goalWeightKg: number | null;
  /** The weight when the goal was set. */
  startWeightKg: number | null;
  heightCm: number | null;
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
  /** What the pace takes off the maintenance, before the calorie floor; negative for a gain. */
  paceKcal: number;
  /** What the daily target really gives. */
  appliedDailyDeficit: number;
  appliedDailySurplus: number;
  /** The date asks for more than the fastest pace. */
  tooAggressive: boolean;
  dateGone: boolean;
  /** The target gives less of a deficit than the pace asks for. */
  heldBack: boolean;
}

function dailyKcal(weightKg: number, weeklyFraction: number): number {
  return (weightKg * weeklyFraction * KCAL_PER_KG) / 7;
}

export function safeDailyDeficit(weightKg: number): number {
  return clamp(dailyKcal(weightKg, MAX_WEEKLY_FRACTION), 0, MAX_DAILY_DEFICIT);
}

export function moderateDailyDeficit(weightKg: number): number {
  return Math.min(safeDailyDeficit(weightKg), dailyKcal(weightKg, MODERATE_WEEKLY_FRACTION));
}

/** A goal that was set where one stood is to be held: it has no far side. */
export function isWayToGo(startKg: number, goalKg: number): boolean {
  return Math.abs(startKg - goalKg) > GOAL_REACHED_KG;
}

/** Someone who has gone past their goal has reached it, and is not sent back. */
function directionOf(current: number, goal: number, start: number | null): GoalDirection {
  const crossed = start !== null && isWayToGo(start, goal) && (start - goal) * (current - goal) < 0;
  if (crossed || Math.abs(current - goal) <= GOAL_REACHED_KG) return 'reached';
  return current > goal ? 'lose' : 'gain';
}

/** The pace that a date needs, up to the cap; without a date, the usual one. */
function paceOf(needed: number | null, usual: number, cap: number) {
  if (needed === null) return { applied: usual, tooAggressive: false };
  return { applied: Math.min(needed, cap), tooAggressive: needed > cap + TOLERANCE_KCAL };
}

export function goalMath(inputs: GoalInputs): GoalMath | null {
  const { currentWeightKg: weight, goalWeightKg, startWeightKg, heightCm, targetLocalDate, todayLocalDate } = inputs;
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
    paceKcal: 0,
    appliedDailyDeficit: 0,
    appliedDailySurplus: 0,
    tooAggressive: false,
    dateGone: false,
    heldBack: false,
  };
  if (direction === 'reached') return atRest;

  const days = targetLocalDate ? daysBetween(todayLocalDate, targetLocalDate) : null;
  const needed = days !== null && days > 0 ? (kgToGo * KCAL_PER_KG) / days : null;
  const dated = { ...atRest, days, dateGone: days !== null && days <= 0 };

  if (direction === 'gain') {
    const gain = paceOf(needed, dailyKcal(weight, GAIN_WEEKLY_FRACTION), dailyKcal(weight, MAX_GAIN_WEEKLY_FRACTION));
    return { ...dated, paceKcal: -gain.applied, appliedDailySurplus: gain.applied, tooAggressive: gain.tooAggressive };
  }
  if (heightCm && isUnderweight(weight, heightCm)) return { ...dated, heldBack: true };

  const loss = paceOf(needed, moderateDailyDeficit(weight), safe);
  return {
    ...dated,
    requiredDailyDeficit: needed,
    paceKcal: loss.applied,
    appliedDailyDeficit: loss.applied,
    tooAggressive: loss.tooAggressive,
  };
}

/** The goal at the pace that the daily target really gives: the calorie floor can slow a loss, or hasten a gain. */
export function atTarget(math: GoalMath, targetKcal: number, maintenanceKcal: number): GoalMath {
  const gap = maintenanceKcal - targetKcal;
  if (math.direction === 'reached' || math.paceKcal - gap <= TOLERANCE_KCAL) return math;
  if (math.direction === 'gain') return { ...math, appliedDailySurplus: -gap };
  return { ...math, appliedDailyDeficit: Math.max(0, gap), heldBack: true };
}

/** The day on which the goal is reached at the pace that the targets apply. */
export function appliedPaceDate(math: GoalMath, today: LocalDate): LocalDate | null {
  const rate = math.appliedDailyDeficit || math.appliedDailySurplus;
  if (rate === 0) return null;
  const days = Math.ceil((math.kgToGo * KCAL_PER_KG - TOLERANCE_KCAL) / rate);
  // A maintenance a hair above the calorie floor puts the end beyond any calendar.
  return days <= daysBetween(today, LAST_DAY) ? shiftLocalDate(today, days) : null;
}
