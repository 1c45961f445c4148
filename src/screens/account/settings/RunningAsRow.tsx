/*
 * Tells how the app is running. `appShell()` picks one of three entries, whose icon and value are
 * spread into the row. A further shell would need its own entry.
 */
import { useT } from '@/i18n/useT';
import { appShell } from '@/shell/install/appShell';
import { SettingsRow } from '@/ui/rows/SettingsRow';

export function RunningAsRow() {
  const t = useT();
  const shells = {
    browser: { icon: 'globe-outline', value: t.appShellBrowser },
    installed: { icon: 'home-outline', value: t.appShellInstalled },
    native: { icon: 'phone-portrait-outline', value: t.appShellNative('Android') },
  } as const;
  return <SettingsRow first label={t.appShell} {...shells[appShell()]} />;
}
