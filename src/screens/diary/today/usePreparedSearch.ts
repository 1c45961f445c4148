import { type NativeStackNavigationProp, router, useNavigation } from 'expo-router';
import { useCallback } from 'react';
import { afterIdle } from '@/shell/afterIdle';
import { SEARCH_ROUTE } from '@/ui/food/logWays/ways';
import { useWhileFocused } from '@/ui/page/useWhileFocused';

const DELAY_MS = 600;

type RootStack = NativeStackNavigationProp<Record<string, undefined>>;

/** Draws the food search ahead of time, so that it opens at once. For a screen in the tabs. */
export function usePreparedSearch(): void {
  const stack = useNavigation().getParent<RootStack>();
  useWhileFocused(
    useCallback(() => {
      // Asking again would throw away the one that is ready.
      const isPrepared = () => stack.getState().preloadedRoutes.some(({ name }) => name === 'add-food');
      return afterIdle(DELAY_MS, () => isPrepared() || router.prefetch(SEARCH_ROUTE));
    }, [stack]),
  );
}
