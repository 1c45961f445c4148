import type { FatGoal } from '../progress/fatProgress';
import type { GoalProgress } from '../progress/goalProgress';
import {
  GAIN_WEEKLY_FRACTION,
  KCAL_PER_KG,
  MAX_GAIN_WEEKLY_FRACTION,
  MODERATE_WEEKLY_FRACTION,
  safeDailyDeficit,
} from '../targets/goalMath';

export interface BehindLine {
  kind: 'behind';
  kg: number;
  /** The weekly change that would still meet the date. */
  neededKg: number | null;
  gaining: boolean;
  tooFast: boolean;
}

/** There is a trend, but no date to measure it against. */
export interface PacedLine {
  kind: 'paced';
  /** Negative while the weight falls. */
  weeklyKg: number;
  arrivalDays: number | null;
  /** The usual weekly change, for someone who has no daily target yet. */
  usualKg: number;
  gaining: boolean;
  tooFast: boolean;
}

/** What there is to say about the goal. It is "reached" only when a body-fat goal, if there is one, is reached too. */
export type GoalLine =
  | { kind: 'reached' | 'dateGone' | 'started' | 'dated' | 'onTrack' | 'noPace' }
  | { kind: 'fatUnknown'; toPct: number }
  | { kind: 'fatLeft'; fromPct: number; toPct: number; leftKg: number }
  | { kind: 'ahead'; kg: number; arrivalDays: number | null }
  | BehindLine
  | PacedLine;

function atGoalWeight(fat: FatGoal | null): GoalLine {
  if (!fat || fat.progress?.reached) return { kind: 'reached' };
  if (!fat.progress) return { kind: 'fatUnknown', toPct: fat.goalPct };
  return { kind: 'fatLeft', fromPct: fat.progress.currentPct, toPct: fat.goalPct, leftKg: fat.progress.leftKg };
}

function behind({ currentKg, goalKg, aheadKg, neededWeeklyKg }: GoalProgress): BehindLine {
  const gaining = goalKg > currentKg;
  const neededKg = neededWeeklyKg === null ? null : Math.abs(neededWeeklyKg);
  const fastestKg = gaining ? currentKg * MAX_GAIN_WEEKLY_FRACTION : (safeDailyDeficit(currentKg) * 7) / KCAL_PER_KG;
  const tooFast = neededKg !== null && neededKg > fastestKg;
  return { kind: 'behind', kg: Math.abs(aheadKg ?? 0), neededKg, gaining, tooFast };
}

function paced({ currentKg, goalKg, arrivalDays }: GoalProgress, weeklyKg: number): PacedLine {
  const gaining = goalKg > currentKg;
  const usualKg = currentKg * (gaining ? GAIN_WEEKLY_FRACTION : MODERATE_WEEKLY_FRACTION);
  const tooFast = gaining && weeklyKg > currentKg * MAX_GAIN_WEEKLY_FRACTION;
  return { kind: 'paced', weeklyKg, arrivalDays, usualKg, gaining, tooFast };
}

export function goalLine(progress: GoalProgress, weighInCount: number, fat: FatGoal | null = null): GoalLine {
  const { status, daysLeft, aheadKg, weeklyKg, arrivalDays } = progress;
  if (status === 'reached') return atGoalWeight(fat);
  if (daysLeft !== null && daysLeft <= 0) return { kind: 'dateGone' };
  if (weighInCount < 2) return { kind: 'started' };
  // Nothing is known of a course until a weigh-in follows the choice of its date.
  if (daysLeft !== null && progress.currentDate <= progress.planFrom.date) return { kind: 'dated' };
  if (status === 'behind') return behind(progress);
  if (status === 'ahead') return { kind: 'ahead', kg: aheadKg ?? 0, arrivalDays };
  if (status === 'onTrack') return { kind: 'onTrack' };
  return weeklyKg === null ? { kind: 'noPace' } : paced(progress, weeklyKg);
}
