/*
 * Compares each status with the one before it: opening a meal already logged gives no tick, nor
 * does a reading that ends in needs_manual.
 */
import { useEffect, useRef } from 'react';
import type { MealStatus } from '@/lib/meal/records';
import { lightPressFeedback } from '@/platform/device/haptics';

/** Gives a haptic tick when a reading succeeds. */
export function useTickWhenRead(status: MealStatus): void {
  const before = useRef(status);

  useEffect(() => {
    if (before.current === 'analyzing' && status === 'logged') lightPressFeedback();
    before.current = status;
  }, [status]);
}
