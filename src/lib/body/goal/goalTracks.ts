/*
 * Turns the weight goal, and a body-fat goal beside it, into bars with a name, a filled share and
 * both ends written out. The weight bar decides whether there is anything to show: without a
 * current weight or a goal, or with the two equal, the list is empty, body fat included.
 */
import { formatDecimal } from '@/i18n/numbers';
import type { StringTable } from '@/i18n/strings';
import type { Profile } from '@/state/stored/profile';
import type { FatProgress } from '../progress/fatProgress';
import { nearness } from '../progress/goalProgress';
import { formatWeightWithUnit } from '../units';

const LEAST_SPAN = { kg: 2, fatPoints: 3 };

/** A bar from now to the goal. */
export interface GoalTrack {
  name: string;
  fraction: number;
  now: string;
  goal: string;
}

export type TrackProfile = Pick<Profile, 'units' | 'currentWeightKg' | 'goalWeightKg' | 'goalStartWeightKg'>;

/**
 * A reached goal fills the bar outright, even where the two percentages still differ a little.
 */
function fatTrack(t: StringTable, { startPct, currentPct, goalPct, reached }: FatProgress): GoalTrack {
  return {
    name: t.goalRowFat,
    fraction: reached ? 1 : nearness(startPct, currentPct, goalPct, LEAST_SPAN.fatPoints),
    now: `${formatDecimal(currentPct)}%`,
    goal: `${formatDecimal(goalPct)}%`,
  };
}

export function goalTracks(
  t: StringTable,
  profile: TrackProfile,
  reached: boolean,
  fat: FatProgress | null,
): GoalTrack[] {
  const { units, currentWeightKg: current, goalWeightKg: goal, goalStartWeightKg: start } = profile;
  if (current === null || goal === null || current === goal) return [];
  // Without a recorded start, the way is measured from the current weight itself.
  const weight = {
    name: t.goalRowWeight,
    fraction: reached ? 1 : nearness(start ?? current, current, goal, LEAST_SPAN.kg),
    now: formatWeightWithUnit(current, units),
    goal: formatWeightWithUnit(goal, units),
  };
  return fat ? [weight, fatTrack(t, fat)] : [weight];
}
