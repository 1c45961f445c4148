/*
 * Holds the animated values of one dialog layer and plays them in and out as `visible` changes.
 * The panel's vertical place is the sum of `drop`, which belongs to the entrance and exit, and
 * `drag`, which is only reset here and otherwise left to the caller.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';
import { gestures } from '@/platform/input/gestures';
import { AT_REST, spring, timing } from '../motion/animate';

const FADE_IN_MS = 200;
const EXIT_MS = 160;
const SCALE_SPRING = { friction: 7, tension: 140 };

const MOTIONS = {
  card: { from: { scale: 0.92, drop: 12 }, to: { scale: 0.96, drop: 8 }, rise: { friction: 8, tension: 120 } },
  sheet: { from: { scale: 1, drop: 28 }, to: { scale: 1, drop: 20 }, rise: { friction: 8, tension: 92 } },
};

export type DialogSize = keyof typeof MOTIONS;

function createValues() {
  const opacity = new Animated.Value(0);
  const scale = new Animated.Value(1);
  const drop = new Animated.Value(0);
  const drag = new Animated.Value(0);
  const panelStyle = { opacity, transform: [{ translateY: Animated.add(drop, drag) }, { scale }] };
  return { opacity, scale, drop, drag, panelStyle };
}

type DialogValues = ReturnType<typeof createValues>;

function enter({ opacity, scale, drop, drag }: DialogValues, size: DialogSize): void {
  const { from, rise } = MOTIONS[size];
  // Setting a value stops the animation running on it, so an entrance that interrupts an exit
  // begins from these points and not from where the exit had got to.
  opacity.setValue(0);
  scale.setValue(from.scale);
  drop.setValue(from.drop);
  drag.setValue(0);
  timing(opacity, 1, FADE_IN_MS).start();
  spring(scale, 1, SCALE_SPRING).start();
  spring(drop, 0, { ...rise, ...AT_REST }).start();
}

/**
 * `drag` is left alone, so a sheet that was dragged down fades where it is and does not jump back
 * up. The three timings are equally long, so the end of one stands for all.
 */
function exit({ opacity, scale, drop }: DialogValues, size: DialogSize, onEnd: () => void): void {
  const { to } = MOTIONS[size];
  timing(scale, to.scale, EXIT_MS).start();
  timing(drop, to.drop, EXIT_MS).start();
  timing(opacity, 0, EXIT_MS).start(onEnd);
}

/** Plays the entrance and the exit. `onExited` follows even an exit that was cut short, or an unseen layer would stay. */
export function useDialogMotion(visible: boolean, size: DialogSize, onExited: () => void): DialogValues {
  const [values] = useState(createValues);
  const reportExit = useEffectEvent(onExited);

  useLayoutEffect(() => {
    if (visible) {
      gestures.clearBrowserSelection();
      enter(values, size);
    } else {
      exit(values, size, () => reportExit());
    }
  }, [visible, size, values]);

  return values;
}
