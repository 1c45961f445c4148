import { instantOf } from '@/lib/time/instant';
import { type LocalDate, localDateOf } from '@/lib/time/localDate';
import { positiveOrZero } from '@/lib/values/numbers';
import type { Snapshot } from '@/state/stored/snapshots';
import { type DayValue, mergeDays } from './dayValue';

export type Measure = 'weightKg' | 'bodyFatPct';

export function dayOf({ asOf }: Snapshot): LocalDate {
  const instant = Date.parse(asOf);
  return Number.isNaN(instant) ? asOf.slice(0, 'yyyy-MM-dd'.length) : localDateOf(instant);
}

/** The last measurement of each local day. The fallback stands in when no snapshot holds the measure. */
export function measureSeries(
  snapshots: readonly Snapshot[],
  measure: Measure,
  fallback: DayValue | null = null,
): DayValue[] {
  const points = [...snapshots]
    .sort((a, b) => instantOf(a.asOf) - instantOf(b.asOf))
    .map((snapshot) => ({ date: dayOf(snapshot), value: positiveOrZero(snapshot[measure]) }))
    .filter(({ value }) => value > 0);
  if (points.length === 0 && fallback && fallback.value > 0) return [fallback];
  return mergeDays(points);
}
