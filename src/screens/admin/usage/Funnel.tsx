/*
 * Draws the visitor funnel as four bars with their counts, in the fixed order of STEPS.
 */
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import type { FunnelCounts } from '@/lib/admin/usage/wire';
import { ShareRow } from '../kit/figures/ShareRow';
import { Section } from '../kit/Section';

/**
 * The order matters, since each percentage is worked out against the entry before it.
 */
const STEPS = ['visitors', 'people', 'logged', 'returned'] as const;

interface FunnelProps {
  counts: FunnelCounts;
}

/** A bar is a step's share of all visitors; the percentage beside it is of the step before. */
export function Funnel({ counts }: FunnelProps) {
  const t = useT();
  const { count, percent } = useFormat();

  return (
    <Section title={t.admActFunnel}>
      {STEPS.map((step, index) => {
        const n = counts[step];
        // Undefined for the first step, which therefore shows a bare count. With 200 visitors, 50
        // people and 20 logged, the logged bar is 20 / 200 = 0.1 long, while its percentage
        // compares 20 with 50.
        const previous = STEPS[index - 1];
        return (
          <ShareRow
            key={step}
            label={t.admActFunnelSteps[step]}
            share={counts.visitors ? n / counts.visitors : 0}
            right={previous ? `${count(n)} · ${percent(n, counts[previous])}` : count(n)}
          />
        );
      })}
    </Section>
  );
}
