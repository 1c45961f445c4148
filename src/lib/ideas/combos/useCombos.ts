import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';
import { remainingMacros } from '@/lib/body/targets/dailyTargets';
import { usePlan } from '@/lib/body/usePlan';
import type { Macros } from '@/lib/catalog/macros';
import { useLoggedHistory, useMeals } from '@/lib/diary/queries/hooks';
import { getRepository } from '@/lib/diary/store/openRepository';
import { dayMacros } from '@/lib/meal/macros';
import { whenIdle } from '@/platform/launch/idle';
import { buildCombos } from './buildCombos';
import type { Combo } from './combo';

interface Combos {
  /** Null while they are first worked out. */
  combos: Combo[] | null;
  remaining: Macros | null;
  hasMetrics: boolean;
  historyFailed: boolean;
  retryHistory(): void;
}

/** The combinations for what is left of today. A day or a catalog that cannot be read counts as empty. */
export function useCombos(): Combos {
  const { today, targets, hasMetrics } = usePlan();
  const day = useMeals(today);
  const history = useLoggedHistory();
  const catalog = useQuery({
    queryKey: ['foods-catalog'],
    queryFn: () => getRepository().listFoods(),
    staleTime: Number.POSITIVE_INFINITY,
  });
  const remaining = useMemo(() => targets && remainingMacros(dayMacros(day.data ?? []), targets), [targets, day.data]);
  const loading = day.isPending || history.isPending || catalog.isPending;
  const [combos, setCombos] = useState<Combo[] | null>(null);

  useEffect(() => {
    // An answer from half of the data would show "nothing fits" for a moment.
    if (loading) return;
    return whenIdle(() => {
      try {
        setCombos(buildCombos({ remaining, foods: catalog.data ?? [], history: history.data }));
      } catch (failure) {
        console.warn('[plan] ideas', failure);
        setCombos([]);
      }
    });
  }, [loading, remaining, catalog.data, history.data]);

  return {
    combos: loading ? null : combos,
    remaining,
    hasMetrics,
    historyFailed: history.isError,
    retryHistory: () => void history.refetch(),
  };
}
