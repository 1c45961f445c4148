/*
 * Reports no mouse and watches nothing, so callers need no platform check.
 */
import type { Mouse } from './mouse.port';

export const mouse: Mouse = {
  isPresent: () => false,
  watchPresence: () => () => {},
  scrollSideways: () => () => {},
};
