import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { View } from 'react-native';
import { pull } from '@/platform/input/pull';
import { spring } from '@/ui/motion/animate';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { PULL_THRESHOLD, pullDistance } from './pullDistance';

/** A spinner that only flickers reads as a refresh that did not happen. */
const SHORTEST_SPIN_MS = 600;

/** `frame` goes on the view around the list. `offset` is how far the app's own gesture has moved that list down. */
export function usePullToRefresh(work: () => Promise<unknown>) {
  const frame = useRef<View>(null);
  const offset = useAnimatedValue(0);
  const [refreshing, setRefreshing] = useState(false);
  const settleAt = (distance: number) => spring(offset, distance, { bounciness: 4 }).start();

  async function run() {
    setRefreshing(true);
    try {
      await Promise.all([work(), new Promise((resolve) => setTimeout(resolve, SHORTEST_SPIN_MS))]);
    } catch (failure) {
      console.warn('refresh failed', failure);
    }
    setRefreshing(false);
    settleAt(0);
  }

  const release = useEffectEvent((drag: number) => {
    if (pullDistance(drag) < PULL_THRESHOLD) return settleAt(0);
    settleAt(PULL_THRESHOLD);
    void run();
  });

  useEffect(() => {
    if (refreshing) return;
    return pull.watch(frame.current, {
      onMove: (drag) => offset.setValue(pullDistance(drag)),
      onEnd: (drag) => release(drag),
    });
  }, [refreshing, offset]);

  return { frame, offset, refreshing, run };
}
