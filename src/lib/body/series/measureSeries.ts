import { instantOf } from '@/lib/time/instant';
import { positiveOrZero } from '@/lib/values/numbers';
import { dayOf, type Measure, type Snapshot } from '@/state/stored/snapshots';
import { type DayValue, mergeDays } from './dayValue';

/** The settings that hold each measure's latest value. */
export const CURRENT_VALUES = { weightKg: 'currentWeightKg', bodyFatPct: 'currentBodyFatPct' } as const;

/** What the person wrote down wins its day: a health measurement's time of day is not known. */
function byAuthority(a: Snapshot, b: Snapshot): number {
  return Number(a.source === 'manual') - Number(b.source === 'manual') || instantOf(a.asOf) - instantOf(b.asOf);
}

/** One measurement for each local day. The fallback stands in when no snapshot holds the measure. */
export function measureSeries(
  snapshots: readonly Snapshot[],
  measure: Measure,
  fallback: DayValue | null = null,
): DayValue[] {
  const points = [...snapshots]
    .sort(byAuthority)
    .map((snapshot) => ({ date: dayOf(snapshot), value: positiveOrZero(snapshot[measure]) }))
    .filter(({ value }) => value > 0);
  if (points.length === 0 && fallback && fallback.value > 0) return [fallback];
  return mergeDays(points);
}
