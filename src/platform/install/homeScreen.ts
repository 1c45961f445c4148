/*
 * Always answers as the phone's own app, without any browser or install events.
 */
import type { HomeScreen } from './homeScreen.port';

export const homeScreen: HomeScreen = { shell: () => 'native', browser: () => null, watch() {} };
