import { useEffect, useState } from 'react';
import { colorScheme } from '@/platform/appearance/colorScheme';
import type { Scheme } from '@/platform/appearance/colorScheme.port';
import { useSettings } from '@/state/settings';
import { applyTheme } from './scheme';

/** Keeps the stored theme preference in force, and returns the scheme that results. For the root layout. */
export function useTheme(): Scheme {
  const loaded = useSettings.useHasLoaded();
  const pref = useSettings((settings) => settings.themePref);
  const [scheme, setScheme] = useState<Scheme>('light');

  useEffect(() => {
    if (!loaded) return;
    const apply = () => setScheme(applyTheme(pref));
    apply();
    return colorScheme.watchSystemScheme(apply);
  }, [loaded, pref]);

  return scheme;
}
