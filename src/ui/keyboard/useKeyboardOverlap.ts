/*
 * Measures the view each time the keyboard reports a frame, and keeps the overlap as state.
 */
import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import { keyboard } from '@/platform/input/keyboard';

/** How far the on-screen keyboard covers the bottom of a view. */
export function useKeyboardOverlap(view: RefObject<View | null>): number {
  const [overlap, setOverlap] = useState(0);

  useEffect(
    () =>
      keyboard.watch((frame) => {
        if (!frame) return setOverlap(0);
        view.current?.measureInWindow((_left, top, _width, height) => {
          // A view from 100 to 800 under a keyboard starting at 500 gives 300; one ending above it
          // gives 0.
          setOverlap(Math.max(0, Math.round(top + height - frame.top)));
        });
      }),
    [view],
  );

  return overlap;
}
