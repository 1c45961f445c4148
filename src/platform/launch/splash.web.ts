/*
 * Both calls do nothing, so callers need no platform check.
 */
import type { Splash } from './splash.port';

export const splash: Splash = { hold() {}, hide() {} };
