import { useT } from '@/i18n/useT';
import { restartApp } from '@/platform/launch/restartApp';
import { Button } from '@/ui/controls/Button';
import { BootNotice } from './boot/BootNotice';

/** Stands in for a screen that threw, or whose script did not arrive. React remembers the latter until a restart. */
export function ScreenFailed() {
  const t = useT();
  return (
    <BootNotice danger icon="alert-circle-outline" title={t.screenFailedTitle} body={t.screenFailedBody}>
      <Button label={t.retry} onPress={restartApp} />
    </BootNotice>
  );
}
