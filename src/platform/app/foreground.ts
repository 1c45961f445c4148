import { AppState } from 'react-native';
import type { Foreground } from './foreground.port';

export const foreground: Foreground = {
  isActive: () => AppState.currentState === 'active',
  watch(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
    return () => subscription.remove();
  },
};
