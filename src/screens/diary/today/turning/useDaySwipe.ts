import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { swipeStep, TURN_DX } from '@/lib/diary/days/turning';
import type { LocalDate } from '@/lib/time/localDate';
import { useLatest } from '@/lib/values/useLatest';
import { lightPressFeedback } from '@/platform/device/haptics';
import { timing } from '@/ui/motion/animate';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { type Direction, SLIDE, settleSlide, useSlideIn } from '@/ui/motion/useSlideIn';
import { sideDrag } from '@/ui/swipe/sideDrag';

/** The share of the finger's travel that the page and the cue follow. */
const FOLLOW = 0.35;
const START_DX = 16;
/** A touch that goes this far up or down first is a scroll. */
const SCROLL_DY = 14;
const TURN_MS = 90;
const CUE_RETURN_MS = 160;

/** The cue's value from which letting go turns the day. */
export const SWIPE_TURN_SHIFT = TURN_DX * FOLLOW;

export type DaySwipe = ReturnType<typeof useDaySwipe>;

/**
 * Turns the day by a sideways drag. `gesture` goes on the area that takes it, `style` on the page that slides. `settled`
 * says that the drawn day is the one that was turned to. The cue needs to be drawn only once the page was `swiped`.
 */
export function useDaySwipe(day: LocalDate, settled: boolean, onTurn: (step: Direction) => void) {
  const { shift, style, arriveFrom } = useSlideIn(day);
  const cue = useAnimatedValue(0);
  const cueShown = useAnimatedValue(1);
  const [swiped, setSwiped] = useState(false);
  const latestOnTurn = useLatest(onTurn);

  // A day that is left before it was drawn slides nothing in. And a new day may replace what the finger is on, which then
  // never tells that it was let go.
  const wasSettled = useRef(settled);
  useLayoutEffect(() => {
    const arrived = settled && !wasSettled.current;
    wasSettled.current = settled;
    if (!arrived) return;
    cue.setValue(0);
    settleSlide(shift);
  }, [settled, cue, shift]);

  const gesture = useMemo(() => {
    let armed = false;
    let turning = false;

    function follow(dx: number) {
      shift.setValue(dx * FOLLOW);
      cue.setValue(dx * FOLLOW);
      const past = Math.abs(dx) >= TURN_DX;
      if (past && !armed) lightPressFeedback();
      armed = past;
    }

    function springBack() {
      timing(cue, 0, CUE_RETURN_MS).start();
      settleSlide(shift);
    }

    function turn(step: Direction) {
      if (!armed) lightPressFeedback();
      turning = true;
      // The next day is drawn while this one leaves, and then takes its place.
      arriveFrom(step);
      latestOnTurn.current(step);
      Animated.parallel([timing(shift, -step * SLIDE, TURN_MS), timing(cueShown, 0, TURN_MS)]).start(() => {
        turning = false;
        cue.setValue(0);
        cueShown.setValue(1);
      });
    }

    return sideDrag({
      takes: (dx) => !turning && Math.abs(dx) >= START_DX,
      givesUp: (dx, dy) => Math.abs(dy) >= SCROLL_DY && Math.abs(dy) > Math.abs(dx),
      onStart() {
        armed = false;
        setSwiped(true);
      },
      onMove: follow,
      onRelease(dx, vx) {
        const step = swipeStep(dx, vx);
        if (step === 0) springBack();
        else turn(step);
      },
      onCancel: springBack,
    });
  }, [shift, cue, cueShown, arriveFrom]);

  return { gesture, style, cue, cueShown, swiped, arriveFrom };
}
