import { useEffect, useRef } from 'react';
import { timing } from '@/ui/motion/animate';
import { prefersReducedMotion } from '@/ui/motion/reducedMotion';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { MOTIONS, type MotionName } from './tables/motions';

/** The style of an icon that plays its motion whenever its tab gains the focus, though not as it first appears. */
export function useIconMotion(name: MotionName, focused: boolean) {
  const { duration, easing, style } = MOTIONS[name];
  const run = useAnimatedValue(1);
  const wasFocused = useRef(focused);

  useEffect(() => {
    let due = focused && !wasFocused.current;
    wasFocused.current = focused;
    if (!due) return;

    void prefersReducedMotion().then((reduced) => {
      if (reduced || !due) return;
      run.setValue(0);
      timing(run, 1, duration, { easing }).start();
    });
    return () => {
      due = false;
    };
  }, [focused, run, duration, easing]);

  return style(run);
}
