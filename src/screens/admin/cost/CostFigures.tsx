/*
 * Draws three blocks of the cost view: the headline figures, a pair of charts by day and the share
 * of each kind. Every component takes just its own slice of `CostOverview` and formats it through
 * `useFormat`, so the caller fetches once and hands out the parts.
 */
import { useT } from '@/i18n/useT';
import { spendingShare } from '@/lib/admin/cost/shares';
import type { CostOverview } from '@/lib/admin/cost/wire';
import { useFormat } from '@/lib/admin/formats';
import { kindName } from '@/lib/admin/readings/kinds';
import { colors } from '@/ui/theme/tokens';
import { Columns } from '../kit/Columns';
import { Empty } from '../kit/Empty';
import { DayBars } from '../kit/figures/DayBars';
import { ShareRow } from '../kit/figures/ShareRow';
import { Stat, StatRow } from '../kit/figures/Stat';
import { Section } from '../kit/Section';

export function CostFigures({ totals }: Pick<CostOverview, 'totals'>) {
  const t = useT();
  const { count, usd } = useFormat();
  // `people` divides the total for the per-person figure, so zero is caught and shown as 0 instead
  // of NaN or Infinity; a cost of 12 over 4 people gives 3. Zero failures leave the note out.
  const { cost, todayCost, monthCost, calls, failures, people } = totals;
  return (
    <StatRow>
      <Stat label={t.admKpiCost} value={usd(cost)} />
      <Stat label={t.admKpiToday} value={usd(todayCost)} />
      <Stat label={t.admKpiMonth} value={usd(monthCost)} />
      <Stat label={t.admKpiCalls} value={count(calls)} note={failures ? t.admKpiFailures(failures) : undefined} />
      <Stat label={t.admKpiPerPerson} value={usd(people ? cost / people : 0)} />
    </StatRow>
  );
}

/**
 * `DayBars` asks for its values by index into `days`, and an index without a day counts as 0.
 */
export function CostByDay({ days }: Pick<CostOverview, 'days'>) {
  const t = useT();
  const { count, usd } = useFormat();
  return (
    <Columns>
      <Section title={t.admChartCost}>
        <DayBars days={days} value={(index) => days[index]?.cost ?? 0} format={usd} color={colors.clay} />
      </Section>
      <Section title={t.admChartCalls}>
        <DayBars days={days} value={(index) => days[index]?.calls ?? 0} format={count} color={colors.gold} />
      </Section>
    </Columns>
  );
}

export function CostByKind({ kinds }: Pick<CostOverview, 'kinds'>) {
  const t = useT();
  const { count, usd } = useFormat();
  if (kinds.length === 0) return <Empty>{t.admNoData}</Empty>;
  // Each share is worked out against the whole `kinds` list, so pass the full list rather than a
  // filtered one. `use.kind` serves as the React key and has to be unique.
  return kinds.map((use) => (
    <ShareRow
      key={use.kind}
      label={kindName(t, use.kind)}
      share={spendingShare(use, kinds)}
      right={`${count(use.calls)} · ${usd(use.cost)}`}
    />
  ));
}
