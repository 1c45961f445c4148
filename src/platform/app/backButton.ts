/*
 * Lets a claim take the phone's back press through `BackHandler`, which asks the latest listener
 * first.
 */
import { BackHandler } from 'react-native';
import type { BackButton } from './backButton.port';

export const backButton: BackButton = {
  setUp() {},
  claim(onBack) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack();
      // True marks the press as handled, so neither an earlier listener nor the default exit
      // follows.
      return true;
    });
    return () => subscription.remove();
  },
};
