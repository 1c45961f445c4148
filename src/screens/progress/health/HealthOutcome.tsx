import { useT } from '@/i18n/useT';
import { HealthGateway } from '@/lib/body/health/gateway';
import type { HealthResult } from '@/lib/body/health/syncHealth';
import { Banner } from '@/ui/notices/Banner';

interface HealthOutcomeProps {
  outcome: HealthResult | null;
}

/** Speaks only when connecting brought nothing: what was read shows by itself. */
export function HealthOutcome({ outcome }: HealthOutcomeProps) {
  const t = useT();
  if (outcome === 'failed') return <Banner tone="danger">{t.healthFailed(HealthGateway.appName)}</Banner>;
  return outcome === 'empty' ? <Banner>{t.healthNothingReadAndroid}</Banner> : null;
}
