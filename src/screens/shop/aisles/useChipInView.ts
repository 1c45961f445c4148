/*
 * Keeps the latest chip of a scrolling strip in view. The scroller, the strip's metrics and the
 * chips' places may arrive in any order, so each arrival and each new choice calls `reveal`, which
 * does nothing until all it needs is there.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';
import { offsetToReveal, type StripMetrics } from '@/ui/scroll/strip';

/** Scrolls the latest chip into view, as soon as both it and the strip have been measured. */
export function useChipInView(latest: string | undefined) {
  // State and not a ref, because its arrival has to make a new `reveal` and so run the effect
  // again.
  const [scroller, setScroller] = useState<ScrollView | null>(null);
  const [places] = useState(() => new Map<string, LayoutRectangle>());
  const metrics = useRef<StripMetrics>(null);
  const pending = useRef(latest);

  const reveal = useCallback(() => {
    const chip = pending.current && places.get(pending.current);
    if (!chip || !scroller || !metrics.current?.width) return;
    // Cleared once the chip is dealt with, so that a later measurement doesn't pull the strip back
    // after the user has scrolled on.
    pending.current = undefined;
    const x = offsetToReveal(metrics.current, chip);
    if (x !== null) scroller.scrollTo({ x, animated: true });
  }, [places, scroller]);

  useEffect(() => {
    pending.current = latest;
    reveal();
  }, [latest, reveal]);

  function onMetrics(measured: StripMetrics) {
    metrics.current = measured;
    reveal();
  }

  function measureChip(kind: string, { nativeEvent }: LayoutChangeEvent) {
    places.set(kind, nativeEvent.layout);
    reveal();
  }

  return { strip: { scrollRef: setScroller, onMetrics }, measureChip };
}
