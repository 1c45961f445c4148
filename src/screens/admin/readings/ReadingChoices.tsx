/*
 * Two pickers for narrowing the readings, one by outcome and one by kind. Neither keeps a choice
 * of its own: the value comes from the parent and a change goes back to it. Their counts are
 * optional, so both can be drawn before the figures have loaded.
 */
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import { ALL_KINDS } from '@/lib/admin/readings/filters';
import { kindName } from '@/lib/admin/readings/kinds';
import type { ReadingOutcome, ReadingsSummary } from '@/lib/admin/readings/wire';
import { Segmented, type SegmentOption } from '../kit/Segmented';

interface OutcomeChoiceProps {
  summary: ReadingsSummary | undefined;
  value: ReadingOutcome;
  onChange: (outcome: ReadingOutcome) => void;
}

export function OutcomeChoice({ summary, value, onChange }: OutcomeChoiceProps) {
  const t = useT();
  const { count } = useFormat();
  // The wider figure wins whenever it is present, even at 0, since ?? skips just null and
  // undefined. Without a summary the option has no count.
  const failures = summary && count(summary.outcomes.failedAll ?? summary.outcomes.failed);
  const options: SegmentOption<ReadingOutcome>[] = [
    { key: 'all', label: t.admOutcomes.all },
    { key: 'failed', label: t.admOutcomes.failed, count: failures },
  ];
  return <Segmented quiet options={options} value={value} onChange={onChange} />;
}

interface KindChoiceProps {
  counts: Record<string, number> | undefined;
  value: string;
  onChange: (kind: string) => void;
}

export function KindChoice({ counts, value, onChange }: KindChoiceProps) {
  const t = useT();
  const { count } = useFormat();
  // Counts of 4 and 2 give two options ending in "(4)" and "(2)", after the one for all kinds.
  // Without counts that one stands alone.
  const kinds = Object.entries(counts ?? {}).map(([key, n]) => ({ key, label: `${kindName(t, key)} (${count(n)})` }));
  const options = [{ key: ALL_KINDS, label: t.admAllKinds }, ...kinds];
  return <Segmented small label={t.admKind} options={options} value={value} onChange={onChange} />;
}
