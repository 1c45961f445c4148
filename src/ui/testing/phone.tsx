/*
 * Gives tests a phone-sized window with safe areas, and stands in for the device's clock and
 * keyboard. Everything that can change state runs inside `act`, so a test sees the finished
 * render.
 */
import { act, render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { DeviceEventEmitter, Dimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const INSETS = { top: 24, right: 0, bottom: 34, left: 0 };
const WINDOW_HEIGHT = 844;

function SafeArea({ children }: PropsWithChildren) {
  return <SafeAreaInsetsContext value={INSETS}>{children}</SafeAreaInsetsContext>;
}

/** Renders in a window of that width, and waits for what loads at mount: icons, settings, reduced motion. */
export async function renderOnPhone(element: ReactElement, width = 390): Promise<void> {
  // Set before rendering, so that the first render already reads this size. It stays in force
  // until the next call.
  Dimensions.set({ window: { width, height: WINDOW_HEIGHT, scale: 2, fontScale: 1 } });
  render(element, { wrapper: SafeArea });
  await act(async () => {});
}

/** Needs Jest's fake timers. */
export async function passTime(ms: number): Promise<void> {
  // The async variant also lets promises run between timers.
  await act(() => jest.advanceTimersByTimeAsync(ms));
}

export function showKeyboard(height: number): void {
  // The top edge follows from the window height: a keyboard of 300 starts at 844 - 300 = 544.
  act(() =>
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height, screenY: WINDOW_HEIGHT - height } }),
  );
}

export function hideKeyboard(): void {
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
}
