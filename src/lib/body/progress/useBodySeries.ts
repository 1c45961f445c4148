/*
 * Gives components the weight and body fat series, kept up to date with the store. Snapshots from
 * the settings become one series, health data supplies another, and the two are merged by day.
 * Both steps are memoised, so the result keeps its identity until an input changes.
 */
import { useMemo } from 'react';
import { useToday } from '@/lib/time/useToday';
import { useSettings } from '@/state/settings';
import type { Measure } from '@/state/stored/snapshots';
import { useHealth } from '../health/useHealth';
import { type DayValue, mergeDays } from '../series/dayValue';
import { CURRENT_VALUES, measureSeries } from '../series/measureSeries';

/** From the snapshots alone. Until one is recorded, the current value stands as today's. */
export function useSnapshotSeries(measure: Measure): DayValue[] {
  const snapshots = useSettings((settings) => settings.snapshots);
  const current = useSettings((settings) => settings[CURRENT_VALUES[measure]]);
  const today = useToday();
  // The merge below depends on this array, so a new one on each render would defeat its memo.
  // Today is a dependency because the fallback carries its date.
  return useMemo(
    () => measureSeries(snapshots, measure, current === null ? null : { date: today, value: current }),
    [snapshots, measure, current, today],
  );
}

function useBodySeries(measure: Measure): DayValue[] {
  const fromHealth = useHealth((health) => health.series[measure]);
  const fromSnapshots = useSnapshotSeries(measure);
  // The later argument wins a shared day, so a snapshot replaces the health value. That holds for
  // the fallback too, which lands on today.
  return useMemo(() => mergeDays(fromHealth, fromSnapshots), [fromHealth, fromSnapshots]);
}

export function useWeighIns(): DayValue[] {
  return useBodySeries('weightKg');
}

export function useBodyFats(): DayValue[] {
  return useBodySeries('bodyFatPct');
}
