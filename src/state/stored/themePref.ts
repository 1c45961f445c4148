/*
 * Narrows a stored value to a known theme preference; null tells parseSettings to leave the field
 * out.
 */
import { isOneOf } from '@/lib/values/lists';

export const THEME_PREFS = ['system', 'light', 'dark'] as const;

export type ThemePref = (typeof THEME_PREFS)[number];

export function parseThemePref(value: unknown): ThemePref | null {
  return isOneOf(THEME_PREFS, value) ? value : null;
}
