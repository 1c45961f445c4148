import { daysBetween, type LocalDate } from '@/lib/time/localDate';
import { clamp } from '@/lib/values/numbers';
import type { DayValue } from '../series/dayValue';
import { slopePerDay, spanInDays } from '../series/trend';
import { GOAL_REACHED_KG, isWayToGo } from '../targets/goalMath';

/** Without a stored start, the journey began at the oldest weigh-in of this many days. */
const JOURNEY_DAYS = 90;
const TREND = { days: 28, leastWeighIns: 3, leastSpanDays: 7 };
const ON_TRACK = { leastKg: 0.3, shareOfWay: 0.03 };
const LONGEST_FORECAST_DAYS = 1095;

export interface GoalProgress {
  startKg: number;
  startDate: LocalDate;
  /** The latest weigh-in. */
  currentKg: number;
  currentDate: LocalDate;
  goalKg: number;
  /** Negative for someone who has moved away from the goal. */
  doneKg: number;
  leftKg: number;
  fraction: number;
  daysLeft: number | null;
  /** Where the straight line to the goal on its date begins: at the start, or where the date was chosen later. */
  planFrom: DayValue;
  /** Against that line; negative when behind. */
  aheadKg: number | null;
  /** The recent trend; negative while the weight falls. */
  weeklyKg: number | null;
  /** What would still meet the date, signed like the trend. */
  neededWeeklyKg: number | null;
  /** Until the goal, at the recent trend. */
  arrivalDays: number | null;
  status: 'reached' | 'ahead' | 'behind' | 'onTrack' | null;
}

export interface Journey {
  fromKg: number;
  toKg: number;
  weeks: number;
}

function ofLastDays(weighIns: readonly DayValue[], days: number, today: LocalDate): DayValue[] {
  return weighIns.filter(({ date }) => daysBetween(date, today) <= days);
}

function weeklyTrend(weighIns: readonly DayValue[], today: LocalDate): number | null {
  const recent = ofLastDays(weighIns, TREND.days, today);
  if (recent.length < TREND.leastWeighIns || spanInDays(recent) < TREND.leastSpanDays) return null;
  return slopePerDay(recent) * 7;
}

function planStart(start: DayValue, datedOn: LocalDate | null, weighIns: readonly DayValue[]): DayValue {
  if (datedOn === null || datedOn <= start.date) return start;
  return { date: datedOn, value: (weighIns.findLast(({ date }) => date <= datedOn) ?? start).value };
}

/** The share of the planned time that had passed on a day; null when the plan has no length. */
function shareOfPlan(start: LocalDate, target: LocalDate | null, day: LocalDate): number | null {
  const planDays = target ? daysBetween(start, target) : 0;
  return planDays > 0 ? clamp(daysBetween(start, day) / planDays, 0, 1) : null;
}

function shareDone(doneKg: number, wayKg: number, reached: boolean): number {
  if (wayKg > 0) return clamp(doneKg / wayKg, 0, 1);
  return reached ? 1 : 0;
}

function forecastDays(leftKg: number, weeklyKgTowardsGoal: number): number | null {
  if (weeklyKgTowardsGoal <= 0) return null;
  const days = Math.ceil((leftKg / weeklyKgTowardsGoal) * 7);
  return days <= LONGEST_FORECAST_DAYS ? days : null;
}

function statusOnTheWay(aheadKg: number | null, wayKg: number): GoalProgress['status'] {
  if (aheadKg === null) return null;
  if (Math.abs(aheadKg) <= Math.max(ON_TRACK.leastKg, wayKg * ON_TRACK.shareOfWay)) return 'onTrack';
  return aheadKg > 0 ? 'ahead' : 'behind';
}

export function goalProgress(
  weighIns: readonly DayValue[],
  goalKg: number | null,
  targetDate: LocalDate | null,
  storedStartKg: number | null,
  storedStartDate: LocalDate | null,
  today: LocalDate,
  datedOn: LocalDate | null = null,
): GoalProgress | null {
  const latest = weighIns.at(-1);
  if (goalKg === null || !latest) return null;
  const { value: currentKg, date: currentDate } = latest;
  const [first = latest] = ofLastDays(weighIns, JOURNEY_DAYS, today);
  const startKg = storedStartKg ?? first.value;
  const startDate = storedStartDate ?? first.date;

  // 1 on the way down and -1 on the way up, so that one formula serves both.
  const down = Math.sign((isWayToGo(startKg, goalKg) ? startKg : currentKg) - goalKg) || 1;
  const wayKg = Math.abs(startKg - goalKg);
  const doneKg = (startKg - currentKg) * down;
  const leftKg = Math.max(0, (currentKg - goalKg) * down);
  const reached = leftKg <= GOAL_REACHED_KG;

  const daysLeft = targetDate ? daysBetween(today, targetDate) : null;
  const planFrom = planStart({ date: startDate, value: startKg }, datedOn, weighIns);
  const planned = shareOfPlan(planFrom.date, targetDate, currentDate);
  const aheadKg = planned === null ? null : (planFrom.value + planned * (goalKg - planFrom.value) - currentKg) * down;
  const weeklyKg = weeklyTrend(weighIns, today);
  const hasDateToMeet = daysLeft !== null && daysLeft > 0 && !reached;

  return {
    startKg,
    startDate,
    currentKg,
    currentDate,
    goalKg,
    doneKg,
    leftKg,
    fraction: shareDone(doneKg, wayKg, reached),
    daysLeft,
    planFrom,
    aheadKg,
    weeklyKg,
    neededWeeklyKg: hasDateToMeet ? ((goalKg - currentKg) / daysLeft) * 7 : null,
    arrivalDays: weeklyKg === null ? null : forecastDays(leftKg, -weeklyKg * down),
    status: reached ? 'reached' : statusOnTheWay(aheadKg, wayKg),
  };
}

/** Null for someone whose weight has hardly moved: a goal can be reached by setting it to where one is. */
export function journeyWalked({ startKg, startDate, currentKg, currentDate }: GoalProgress): Journey | null {
  if (Math.abs(startKg - currentKg) < GOAL_REACHED_KG) return null;
  const weeks = Math.round(daysBetween(startDate, currentDate) / 7);
  return { fromKg: startKg, toKg: currentKg, weeks: Math.max(1, weeks) };
}

/** From 0 to 1. The way counts as at least `minSpan` long, so that a goal that began close by looks close. */
export function nearness(start: number, current: number, goal: number, minSpan: number): number {
  if ((start - goal) * (current - goal) < 0) return 1;
  const distance = Math.abs(current - goal);
  const span = Math.max(Math.abs(start - goal), distance, minSpan);
  return span > 0 ? 1 - distance / span : 1;
}
