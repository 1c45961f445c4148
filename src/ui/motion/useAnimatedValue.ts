import { useState } from 'react';
import { Animated } from 'react-native';

/** React Native has a hook of this name, but its web build does not. */
export function useAnimatedValue(initial: number): Animated.Value {
  return useState(() => new Animated.Value(initial))[0];
}
