/*
 * Draws the settings row for installing the app: an action while a route to the home screen
 * exists, a plain confirmation after an install, nothing otherwise.
 */
import { useT } from '@/i18n/useT';
import { SettingsRow } from '@/ui/rows/SettingsRow';
import { canInstall } from './route';
import { useInstall } from './useInstall';
import { useInstallAction } from './useInstallAction';

export function InstallRow() {
  const t = useT();
  const { route, justInstalled } = useInstall();
  const { install, sheet } = useInstallAction();

  // On a desktop the used-up prompt leaves the route at 'none', so justInstalled alone keeps the
  // confirmation in place.
  if (!canInstall(route) && !justInstalled) return null;
  if (justInstalled) return <SettingsRow icon="checkmark-circle-outline" label={t.installRow} value={t.installDone} />;

  const value = route === 'prompt' ? t.installRowOneTap : t.installRowHow;
  return (
    <>
      <SettingsRow icon="add-circle-outline" label={t.installRow} value={value} onPress={install} />
      {sheet}
    </>
  );
}
