/*
 * Estimates daily energy use from a window of logged meals and weigh-ins. The days are filtered
 * first, then the mean intake and the slope of the weight are drawn from what is left. What falls
 * short of the minimums decides the status, and the estimate is given out only when nothing does.
 * The other figures are returned in any case, so that progress towards an estimate can be shown.
 */
import { type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { sumBy } from '@/lib/values/lists';
import { clamp, roundTo, roundToStep } from '@/lib/values/numbers';
import { type DayValue, mergeDays } from '../series/dayValue';
import { slopePerDay, spanInDays } from '../series/trend';
import { KCAL_PER_KG } from '../targets/goalMath';

const WINDOW_DAYS = 28;
/** A day with less was only partly logged, and would drag the mean down. So would today, which is not over. */
const COMPLETE_DAY_KCAL = 600;
const MIN_LOGGED_DAYS = 10;
const MIN_WEIGH_INS = 3;
const MIN_SPAN_DAYS = 14;
/**
 * The bounds keep odd logs from giving an implausible result, and the step hides precision that
 * the data cannot bear.
 */
const ESTIMATE_KCAL = { min: 1000, max: 5000, step: 10 };

export interface EstimateInputs {
  intakeByDate: ReadonlyMap<LocalDate, { kcal: number }>;
  /** In kilograms. */
  weighIns: readonly DayValue[];
  today: LocalDate;
  windowDays?: number;
}

export interface MaintenanceEstimate {
  windowStart: LocalDate;
  windowEnd: LocalDate;
  loggedDays: number;
  weighIns: number;
  /** From the window's first weigh-in to its last. */
  spanDays: number;
  meanIntakeKcal: number;
  slopeKgPerDay: number;
  deltaKg: number;
  /** Null until nothing is missing. */
  maintenanceKcal: number | null;
  status: 'needs-days' | 'needs-weigh-ins' | 'needs-span' | 'ready';
  missing: { days: number; weighIns: number; spanDays: number };
}

export function windowStartOf(today: LocalDate, windowDays = WINDOW_DAYS): LocalDate {
  // Both ends count, hence the 1: a window of 28 days starts 27 days before today.
  return shiftLocalDate(today, 1 - windowDays);
}

function statusOf(missing: MaintenanceEstimate['missing']): MaintenanceEstimate['status'] {
  // The order matters when several things are missing, as only the first becomes the status. The
  // full list stays in `missing`.
  if (missing.days > 0) return 'needs-days';
  if (missing.weighIns > 0) return 'needs-weigh-ins';
  return missing.spanDays > 0 ? 'needs-span' : 'ready';
}

/** What the body burns a day: what was eaten, less what the weight's trend shows to have been stored. */
export function adaptiveMaintenance({
  intakeByDate,
  weighIns,
  today,
  windowDays,
}: EstimateInputs): MaintenanceEstimate {
  const windowStart = windowStartOf(today, windowDays);
  const inWindow = (date: LocalDate) => date >= windowStart && date <= today;

  const logged = [...intakeByDate].filter(
    ([date, { kcal }]) => inWindow(date) && date !== today && kcal >= COMPLETE_DAY_KCAL,
  );
  // Dividing by at least 1 makes the mean 0 instead of NaN when no day counts.
  const meanIntake = sumBy(logged, ([, { kcal }]) => kcal) / Math.max(1, logged.length);
  // Entries of one date are merged, so the weigh-ins counted below are days and not single
  // readings.
  const points = mergeDays(weighIns.filter(({ date, value }) => inWindow(date) && value > 0));
  const spanDays = spanInDays(points);
  const slope = slopePerDay(points);

  const missing = {
    days: Math.max(0, MIN_LOGGED_DAYS - logged.length),
    weighIns: Math.max(0, MIN_WEIGH_INS - points.length),
    spanDays: Math.max(0, MIN_SPAN_DAYS - spanDays),
  };
  const status = statusOf(missing);
  // A falling weight has a negative slope, so subtracting it adds energy. Eating 2100 kcal while
  // losing 0.7 kg over 20 days gives about 2370.
  const estimate = clamp(meanIntake - slope * KCAL_PER_KG, ESTIMATE_KCAL.min, ESTIMATE_KCAL.max);

  return {
    windowStart,
    windowEnd: today,
    loggedDays: logged.length,
    weighIns: points.length,
    spanDays,
    meanIntakeKcal: Math.round(meanIntake),
    slopeKgPerDay: slope,
    deltaKg: roundTo(slope * spanDays, 2),
    maintenanceKcal: status === 'ready' ? roundToStep(estimate, ESTIMATE_KCAL.step) : null,
    status,
    missing,
  };
}
