/*
 * Adds two independent notes under a body chart: the time of the last sync, if the shown metric
 * has health entries, and a button to enter a weight, if the health series has none for today.
 */
import { router } from 'expo-router';
import { useT } from '@/i18n/useT';
import { HealthGateway } from '@/lib/body/health/gateway';
import { useHealth } from '@/lib/body/health/useHealth';
import { formatTime } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import type { HealthMetric } from '@/platform/health/health.port';
import { Button } from '@/ui/controls/Button';
import { Muted } from '@/ui/text/Muted';

interface MeasurementsSourceProps {
  metric: HealthMetric;
  today: LocalDate;
}

/** Says so when measurements come from the health store, and asks for today's weight unless that brought it. */
export function MeasurementsSource({ metric, today }: MeasurementsSourceProps) {
  const t = useT();
  // A sync that brought nothing for this metric yields null, so the note is left out.
  const syncedAt = useHealth((health) => (health.series[metric].length > 0 ? health.syncedAt : null));
  // Only the last entry is compared, so the series must run from oldest to newest. An empty series
  // gives undefined, which never equals today, and the button shows.
  const weighedToday = useHealth((health) => health.series.weightKg.at(-1)?.date === today);
  return (
    <>
      {syncedAt ? <Muted>{t.healthFrom(formatTime(syncedAt), HealthGateway.appName)}</Muted> : null}
      {weighedToday ? null : (
        <Button variant="secondary" label={t.writeWeightToday} onPress={() => router.push('/about-you')} />
      )}
    </>
  );
}
