import { Animated, Easing } from 'react-native';
import { timing } from '../motion/animate';
import { prefersReducedMotion } from '../motion/reducedMotion';

const HALF_BEAT_MS = 800;

const pulse = new Animated.Value(0);
let members = 0;
let loop: Animated.CompositeAnimation | null = null;

export const pulseOpacity = pulse.interpolate({ inputRange: [0, 1, 2], outputRange: [1, 0.45, 1] });

/** Out and back as one curve: a sequence of two would return to the script thread at every turn. */
function thereAndBack(progress: number): number {
  const ease = Easing.inOut(Easing.ease);
  return progress < 0.5 ? ease(2 * progress) / 2 : 0.5 + ease(2 * progress - 1) / 2;
}

async function start(): Promise<void> {
  const reducedMotion = await prefersReducedMotion();
  if (reducedMotion || loop || members === 0) return;
  loop = Animated.loop(timing(pulse, 2, 2 * HALF_BEAT_MS, { easing: thereAndBack, isInteraction: false }));
  loop.start();
}

function stop(): void {
  loop?.stop();
  loop = null;
  pulse.setValue(0);
}

/** One loop serves every skeleton, so they fade together. It runs until the last one calls the returned function. */
export function joinPulse(): () => void {
  members += 1;
  if (members === 1) void start();
  return () => {
    members -= 1;
    if (members === 0) stop();
  };
}
