import { colorScheme } from '@/platform/appearance/colorScheme';
import type { Scheme } from '@/platform/appearance/colorScheme.port';
import type { ThemePref } from '@/state/stored/themePref';

export function resolveScheme(pref: ThemePref, systemScheme: Scheme | null): Scheme {
  return pref === 'system' ? (systemScheme ?? 'light') : pref;
}

/** Puts the preference into force and returns the scheme that results. The phone is always light. */
export function applyTheme(pref: ThemePref): Scheme {
  if (!colorScheme.switchable) return 'light';
  colorScheme.force(pref === 'system' ? null : pref);
  return resolveScheme(pref, colorScheme.systemScheme());
}
