import { useSyncExternalStore } from 'react';
import { useT } from '@/i18n/useT';
import { colorScheme } from '@/platform/appearance/colorScheme';
import { saveSettings } from '@/state/saveSettings';
import { useSettings } from '@/state/settings';
import { resolveScheme } from '../theme/scheme';
import { QuickSwitch } from './QuickSwitch';

const OTHER_SCHEME = {
  light: { scheme: 'dark', icon: 'moon-outline', label: 'themeDark' },
  dark: { scheme: 'light', icon: 'sunny-outline', label: 'themeLight' },
} as const;

/** Flips between light and dark. The phone has only the light palette, so there it draws nothing. */
export function ThemeSwitch() {
  const t = useT();
  const pref = useSettings((settings) => settings.themePref);
  const systemScheme = useSyncExternalStore(colorScheme.watchSystemScheme, colorScheme.systemScheme);
  if (!colorScheme.switchable) return null;

  const { scheme, icon, label } = OTHER_SCHEME[resolveScheme(pref, systemScheme)];
  // Flipping back to what the system shows follows the system again.
  const flip = () => saveSettings({ themePref: scheme === systemScheme ? 'system' : scheme });
  return <QuickSwitch icon={icon} label={t[label]} onPress={flip} testID={`theme-${scheme}`} />;
}
