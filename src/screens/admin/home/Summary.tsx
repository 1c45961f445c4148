/*
 * Loads the summary of a period and hands it to HomeSummary. An error wins over any data; without
 * one, Loaded holds the place with a block 320 high until there is a reply.
 */
import { useHome } from '@/lib/admin/home/summary';
import type { PeriodRange } from '@/lib/admin/periods';
import type { WaitingItem } from '@/lib/admin/place';
import { ErrorNote } from '../kit/ErrorNote';
import { Loaded } from '../kit/Loaded';
import { HomeSummary } from './HomeSummary';

interface SummaryProps {
  period: PeriodRange;
  onOpen: (target: WaitingItem) => void;
}

export function Summary({ period, onOpen }: SummaryProps) {
  const { data, error } = useHome(period);
  if (error) return <ErrorNote error={error} />;
  return (
    <Loaded reply={data} height={320}>
      {(summary) => <HomeSummary data={summary} onOpen={onOpen} />}
    </Loaded>
  );
}
