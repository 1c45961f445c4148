/*
 * Charts one nutrient over one period, with the daily targets and a date warning below. The chosen
 * period drives the meal query, while the chosen metric only changes how the loaded meals are
 * summed, so switching metric needs no new query. The card's content goes from error to skeleton
 * to chart, in that order of precedence.
 */
import { useState } from 'react';
import { formatKcal, formatMacroG } from '@/i18n/amounts';
import { useT, useUiLocale } from '@/i18n/useT';
import { usePlan } from '@/lib/body/usePlan';
import { foodPeriod, foodPeriods } from '@/lib/body/views/foodPeriods';
import { usePeriodMeals } from '@/lib/diary/queries/hooks';
import { useDiaryArriving } from '@/shell/refresh/useDiaryArriving';
import { RetryBanner } from '@/ui/notices/RetryBanner';
import { Skeleton } from '@/ui/notices/Skeleton';
import { Muted } from '@/ui/text/Muted';
import { ChartCard } from '../chart/ChartCard';
import { ChartMenu } from '../chart/ChartMenu';
import { DateWarning } from '../goal/date/DateWarning';
import { IntakeChart } from './IntakeChart';
import { INTAKE_METRICS, type IntakeMetric } from './intakeMetrics';

/** What was eaten, day by day, against the daily targets. */
export function FoodProgress() {
  const t = useT();
  const locale = useUiLocale();
  const { today, math, targets, effort } = usePlan();
  const [metric, setMetric] = useState<IntakeMetric>(INTAKE_METRICS[0]);
  // The function form works out the default month on the first render only.
  const [chosen, setChosen] = useState(() => foodPeriod('month', today));
  const { data: meals, isError, refetch } = usePeriodMeals(chosen.anchor, chosen.period);
  // Diary entries on their way matter only while there are no meals to show. An empty result then
  // counts as still loading, which keeps the chart's empty state from flashing up too early.
  const arriving = useDiaryArriving() && !meals?.length;

  function content() {
    // Comes first, since a failed query may have no meals and would otherwise stay on the
    // skeleton.
    if (isError) {
      return <RetryBanner message={t.periodLoadError} onRetry={() => void refetch()} />;
    }
    if (!meals || arriving) return <Skeleton height={180} />;
    return <IntakeChart meals={meals} metric={metric} targets={targets} />;
  }

  // Adds the translated label that ChartMenu needs and keeps the other fields, so a picked option
  // can go straight into setMetric.
  const metrics = INTAKE_METRICS.map((each) => ({ ...each, label: t[each.name] }));
  const menus = (
    <>
      <ChartMenu strong title={t.pickMetric} value={metric.value} options={metrics} onChange={setMetric} />
      <ChartMenu title={t.pickPeriod} value={chosen.value} options={foodPeriods(today, locale)} onChange={setChosen} />
    </>
  );

  return (
    <>
      <ChartCard menus={menus}>{content()}</ChartCard>
      {targets ? <Muted>{t.foodDaily(formatKcal(targets.kcal), formatMacroG(targets.proteinG))}</Muted> : null}
      <DateWarning math={math} effort={effort} today={today} ofGainToo />
    </>
  );
}
