/*
 * Keeps the native splash screen up until `hide`, which then fades it out over 250 ms.
 */
import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';
import type { Splash } from './splash.port';

const FADE_MS = 250;

export const splash: Splash = {
  hold() {
    void preventAutoHideAsync();
    setOptions({ fade: true, duration: FADE_MS });
  },
  hide,
};
