/*
 * Shows one row about the app's version, chosen by how the app runs: an update row for the
 * installed web app or the native app, otherwise the date of the last change.
 */
import { useT, useUiLocale } from '@/i18n/useT';
import { formatDateWithYear } from '@/lib/time/format';
import { appShell, isInstalledWebApp } from '@/shell/install/appShell';
import { NativeUpdateRow } from '@/shell/updates/NativeUpdateRow';
import { releasedAt } from '@/shell/updates/releasedAt';
import { UpdateRow } from '@/shell/updates/UpdateRow';
import { SettingsRow } from '@/ui/rows/SettingsRow';

export function VersionRow() {
  const t = useT();
  const locale = useUiLocale();
  const released = releasedAt();

  if (isInstalledWebApp()) return <UpdateRow />;
  if (appShell() === 'native') return <NativeUpdateRow />;
  // Without a release date there is nothing to tell, so the row is left out.
  if (!released) return null;
  return <SettingsRow icon="time-outline" label={t.lastChanged(formatDateWithYear(released, locale))} />;
}
