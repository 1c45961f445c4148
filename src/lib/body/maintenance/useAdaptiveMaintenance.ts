/*
 * Feeds the estimate with the meals and weigh-ins of the person, fetching only the days of its
 * window.
 */
import { useMemo } from 'react';
import { useMealsInRange } from '@/lib/diary/queries/hooks';
import { periodSummary } from '@/lib/diary/summary';
import type { LocalDate } from '@/lib/time/localDate';
import { useSnapshotSeries } from '../progress/useBodySeries';
import { adaptiveMaintenance, type MaintenanceEstimate, windowStartOf } from './adaptiveMaintenance';

export function useAdaptiveMaintenance(today: LocalDate): MaintenanceEstimate {
  // The default window must match the one in adaptiveMaintenance, so neither call names a length.
  // Until meals arrive, the estimate reports missing days.
  const { data: meals } = useMealsInRange(windowStartOf(today), today);
  const weighIns = useSnapshotSeries('weightKg');
  return useMemo(
    () => adaptiveMaintenance({ intakeByDate: periodSummary(meals ?? []).byDate, weighIns, today }),
    [meals, weighIns, today],
  );
}
