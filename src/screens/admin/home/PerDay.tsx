/*
 * Draws one bar per day for either people or meals, with a small switch beside the title to choose
 * between them. The chosen key selects the bar values, the colour and the period total together,
 * so each entry of CHARTS needs a field in both `days` and `totals` and a colour in BAR_COLORS.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import type { ServiceSummary } from '@/lib/admin/home/wire';
import { colors } from '@/ui/theme/tokens';
import { DayBars } from '../kit/figures/DayBars';
import { Section } from '../kit/Section';
import { Segmented } from '../kit/Segmented';

const CHARTS = ['people', 'meals'] as const;
const BAR_COLORS = { people: colors.oliveMid, meals: colors.clayFill };

type PerDayProps = Pick<ServiceSummary, 'days' | 'totals'>;

export function PerDay({ days, totals }: PerDayProps) {
  const t = useT();
  const { count } = useFormat();
  const [chart, setChart] = useState<(typeof CHARTS)[number]>('people');
  const options = CHARTS.map((key) => ({ key, label: t.admHomeCharts[key] }));

  // Keyed by chart, the bars are mounted anew on a switch, which drops the picked day and brings
  // the total back.
  return (
    <Section title={t.admHomePerDay} aside={<Segmented small options={options} value={chart} onChange={setChart} />}>
      <DayBars
        key={chart}
        days={days}
        value={(index) => days[index]?.[chart] ?? 0}
        format={count}
        color={BAR_COLORS[chart]}
        summary={t.admActInPeriod(count(totals[chart]))}
      />
    </Section>
  );
}
