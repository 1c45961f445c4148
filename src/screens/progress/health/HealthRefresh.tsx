/*
 * Lets a connected user read the health store again by hand and tells how it went. The button
 * starts the read and shows it as loading, and the outcome then picks the banner's text.
 */
import { useT } from '@/i18n/useT';
import { HealthGateway, useHealthAvailable } from '@/lib/body/health/gateway';
import { syncHealth } from '@/lib/body/health/syncHealth';
import { useHealth } from '@/lib/body/health/useHealth';
import { useHealthRead } from '@/lib/body/health/useHealthConnect';
import { Button } from '@/ui/controls/Button';
import { Banner } from '@/ui/notices/Banner';

/** Reads the health store now, for somebody who has connected it. */
export function HealthRefresh() {
  const t = useT();
  const connected = useHealth((health) => health.connected);
  const available = useHealthAvailable();
  const { reading, outcome, start } = useHealthRead(syncHealth);
  // Comes after the hooks, which must run in the same order on each render.
  if (!connected || !available) return null;

  const { appName } = HealthGateway;
  // Keyed by outcome, so each result of a read needs an entry here.
  const messages = { read: t.updatedFromHealth, empty: t.healthNothingReadAndroid, failed: t.healthFailed(appName) };
  return (
    <>
      <Button variant="ghost" label={t.refreshHealth(appName)} loading={reading} onPress={start} />
      {outcome ? <Banner>{messages[outcome]}</Banner> : null}
    </>
  );
}
