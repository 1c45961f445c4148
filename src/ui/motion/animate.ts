import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/device/animation';

// Both run off the script thread where they can, which holds for opacity and transforms only.
// To animate a size or a position, pass `useNativeDriver: false`.

type TimingOptions = Partial<Omit<Animated.TimingAnimationConfig, 'toValue' | 'duration'>>;
type SpringOptions = Partial<Omit<Animated.SpringAnimationConfig, 'toValue'>>;

/** For a spring over pixels: it ends once nothing is seen to move, which spares more than half of its frames. */
export const AT_REST = { restDisplacementThreshold: 0.5, restSpeedThreshold: 10 };

export function timing(value: Animated.Value, toValue: number, duration: number, options?: TimingOptions) {
  return Animated.timing(value, { useNativeDriver: NATIVE_DRIVER, ...options, toValue, duration });
}

export function spring(value: Animated.Value, toValue: number, options?: SpringOptions) {
  return Animated.spring(value, { useNativeDriver: NATIVE_DRIVER, ...options, toValue });
}
