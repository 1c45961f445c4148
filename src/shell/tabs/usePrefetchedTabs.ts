import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { useEffect } from 'react';
import type { Tab } from '@/state/stored/tabBar';
import { afterIdle } from '../afterIdle';

const PREFETCHED_TABS: readonly Tab[] = ['log', 'progress', 'settings'];
const FIRST_DELAY_MS = 1200;
const GAP_MS = 350;

/**
 * Draws the most used tabs ahead of their first press, one at a time. It asks the tabs' own navigator:
 * under another screen, the router would prefetch a second set of tabs.
 */
export function usePrefetchedTabs(navigation: BottomTabBarProps['navigation']): void {
  useEffect(() => {
    const cancels = PREFETCHED_TABS.map((tab, position) =>
      afterIdle(FIRST_DELAY_MS + GAP_MS * position, () => {
        const { routeNames, index } = navigation.getState();
        if (routeNames.includes(tab) && routeNames[index] !== tab) navigation.preload(tab);
      }),
    );
    return () => {
      for (const cancel of cancels) cancel();
    };
  }, [navigation]);
}
