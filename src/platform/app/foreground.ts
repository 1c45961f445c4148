import { AppState } from 'react-native';
import type { Foreground } from './foreground.port';

export const foreground: Foreground = {
  // Right after the launch the state may not be known yet.
  isActive: () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive',
  watch(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(state === 'active'));
    return () => subscription.remove();
  },
};
