/*
 * Passes the family name on unchanged and leaves the text size alone, so the scale never changes.
 */
import type { Typography } from './typography.port';

export const typography: Typography = {
  fontFamily: (name) => name,
  readWebFontScale: () => 1,
  watchWebFontScale: () => () => {},
};
