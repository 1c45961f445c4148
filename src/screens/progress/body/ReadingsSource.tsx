/*
 * Shows either the time of the last sync or a button that leads to entering a weight, never both.
 */
import { router } from 'expo-router';
import { useT } from '@/i18n/useT';
import { HealthGateway } from '@/lib/body/health/gateway';
import { useHealth } from '@/lib/body/health/useHealth';
import { formatTime } from '@/lib/time/format';
import { Button } from '@/ui/controls/Button';
import { Muted } from '@/ui/text/Muted';

/** Says where the readings come from, or else asks for today's. */
export function ReadingsSource() {
  const t = useT();
  // A sync time left from an earlier connection is ignored while disconnected, so the button
  // appears then too.
  const syncedAt = useHealth((health) => (health.connected ? health.syncedAt : null));
  if (syncedAt) return <Muted>{t.healthFrom(formatTime(syncedAt), HealthGateway.appName)}</Muted>;
  return <Button variant="secondary" label={t.writeWeightToday} onPress={() => router.push('/about-you')} />;
}
