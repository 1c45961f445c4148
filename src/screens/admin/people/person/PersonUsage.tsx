/*
 * Draws the usage part of a person's report: cost and opens per day as bars, then the calls by
 * kind, the proposals by status and the recent calls. It fetches nothing and keeps no state; the
 * figures come from the report it is given.
 */
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import type { PersonReport } from '@/lib/admin/people/wire';
import { kindName } from '@/lib/admin/readings/kinds';
import { ownValue } from '@/lib/values/records';
import { Muted } from '@/ui/text/Muted';
import { colors } from '@/ui/theme/tokens';
import { Columns } from '../../kit/Columns';
import { Empty } from '../../kit/Empty';
import { DayBars } from '../../kit/figures/DayBars';
import { ShareRow } from '../../kit/figures/ShareRow';
import { Section } from '../../kit/Section';
import { RecentCalls } from './RecentCalls';

interface PersonUsageProps {
  report: PersonReport;
}

export function PersonUsage({ report: { days, kinds, proposals, recent } }: PersonUsageProps) {
  const t = useT();
  const { count, usd } = useFormat();
  // Bars are measured against the busiest kind, not the sum: 40 and 10 calls give shares of 1 and
  // 0.25. The 0 keeps Math.max from returning -Infinity when there are no kinds.
  const mostCalls = Math.max(0, ...kinds.map(({ calls }) => calls));
  // A status without a translation appears under its raw key. With no proposals the list is empty,
  // and the line below shows a zero instead.
  const links = Object.entries(proposals).map(
    ([status, made]) => `${ownValue(t.admPropStatuses, status) ?? status} ${count(made)}`,
  );

  return (
    <>
      <Columns>
        <Section title={t.admChartCost}>
          <DayBars days={days} value={(index) => days[index]?.cost ?? 0} format={usd} color={colors.clayFill} />
        </Section>
        <Section title={t.admChartOpens}>
          <DayBars days={days} value={(index) => days[index]?.opens ?? 0} format={count} />
        </Section>
      </Columns>
      <Columns>
        <Section title={t.admByKind}>
          {kinds.length === 0 ? <Empty>{t.admNoData}</Empty> : null}
          {kinds.map(({ kind, calls, cost }) => (
            <ShareRow
              key={kind}
              label={kindName(t, kind)}
              share={mostCalls > 0 ? calls / mostCalls : 0}
              right={`${count(calls)} · ${usd(cost)}`}
            />
          ))}
          <Muted>{`${t.admLinksMade}: ${links.join(' · ') || count(0)}`}</Muted>
        </Section>
        <Section title={t.admRecent}>
          <RecentCalls calls={recent} />
        </Section>
      </Columns>
    </>
  );
}
