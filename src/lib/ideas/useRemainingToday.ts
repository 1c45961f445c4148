import { useMemo } from 'react';
import { remainingMacros } from '@/lib/body/targets/dailyTargets';
import { usePlan } from '@/lib/body/usePlan';
import type { Macros } from '@/lib/catalog/macros';
import { useMeals } from '@/lib/diary/queries/hooks';
import { dayMacros } from '@/lib/meal/macros';

/** What is left of today's targets; null without targets, and until the day has been read. */
export function useRemainingToday(): Macros | null {
  const { today, targets } = usePlan();
  const { data: meals } = useMeals(today);
  return useMemo(() => (targets && meals ? remainingMacros(dayMacros(meals), targets) : null), [targets, meals]);
}
