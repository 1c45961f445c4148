/*
 * Reports the phone's keyboard through React Native's events and focus state; the two steps that
 * carry typed text over to a new field do nothing here.
 */
import { Keyboard, TextInput } from 'react-native';
import type { OnScreenKeyboard } from './keyboard.port';

export const keyboard: OnScreenKeyboard = {
  standsOnInset: true,
  watch(listener) {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      listener({ top: endCoordinates.screenY, height: endCoordinates.height }),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => listener(null));
    // Both subscriptions must go, or the listener would still hear half of the events.
    return () => {
      shown.remove();
      hidden.remove();
    };
  },
  isTyping: () => TextInput.State.currentlyFocusedInput() !== null,
  dismiss: () => Keyboard.dismiss(),
  prime() {},
  passOnTyped() {},
};
