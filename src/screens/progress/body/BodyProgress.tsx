/*
 * Shows one body metric as a chart with two menus, or a start card when no metric comes back. The
 * health series and the two progress series are merged into one list of metrics, and the chosen
 * metric is looked up in it. bodyView then combines that metric, the chosen span, the goal and
 * today into the view that feeds both the chart and the range menu. Both choices are local state,
 * so they start again at weight and the goal span on each mount.
 */
import { useMemo, useState } from 'react';
import { useT, useUiLocale } from '@/i18n/useT';
import { useHealth } from '@/lib/body/health/useHealth';
import { useHealthConnect } from '@/lib/body/health/useHealthConnect';
import type { GoalProgress } from '@/lib/body/progress/goalProgress';
import { useBodyFats, useWeighIns } from '@/lib/body/progress/useBodySeries';
import { type BodyMetric, bodyMetrics } from '@/lib/body/views/bodyMetrics';
import { bodyView, type Span } from '@/lib/body/views/bodyView';
import type { LocalDate } from '@/lib/time/localDate';
import { useToday } from '@/lib/time/useToday';
import type { HealthMetric } from '@/platform/health/health.port';
import { useSettings } from '@/state/settings';
import { ChartCard } from '../chart/ChartCard';
import { ChartMenu } from '../chart/ChartMenu';
import { ConnectRow } from '../health/ConnectRow';
import { HealthOutcome } from '../health/HealthOutcome';
import { BodyChart } from './BodyChart';
import { MeasurementsSource } from './MeasurementsSource';
import { StartCard } from './StartCard';

interface BodyProgressProps {
  progress: GoalProgress | null;
  targetDate: LocalDate | null;
}

function useBodyMetrics(): BodyMetric[] {
  const locale = useUiLocale();
  const units = useSettings((settings) => settings.units);
  const series = useHealth((health) => health.series);
  const weightKg = useWeighIns();
  const bodyFatPct = useBodyFats();
  // Order matters in the merged object: weightKg and bodyFatPct come after the spread, so they
  // replace series of the same name from the health state.
  return useMemo(
    () => bodyMetrics({ ...series, weightKg, bodyFatPct }, units, locale),
    [series, weightKg, bodyFatPct, units, locale],
  );
}

/** One measure of the body at a time, over a span. */
export function BodyProgress({ progress, targetDate }: BodyProgressProps) {
  const t = useT();
  const health = useHealthConnect();
  const units = useSettings((settings) => settings.units);
  const today = useToday();
  const metrics = useBodyMetrics();
  const [chosenMetric, setChosenMetric] = useState<HealthMetric>('weightKg');
  const [chosenSpan, setChosenSpan] = useState<Span>('goal');
  // The chosen id is kept even while its metric is absent from the list, and the first metric
  // stands in. An empty list gives undefined, which leads to the start card below.
  const shown = metrics.find(({ id }) => id === chosenMetric) ?? metrics[0];

  function chartCard(metric: BodyMetric) {
    // The range menu takes its value from view.span and not from chosenSpan, so it names the span
    // that is drawn even where the two differ.
    const view = bodyView({ metric, chosenSpan, progress, targetDate, units, today });
    const menus = (
      <>
        <ChartMenu
          strong
          title={t.pickMetric}
          value={metric.id}
          options={metrics.map(({ id, label }) => ({ value: id, label }))}
          onChange={({ value }) => setChosenMetric(value)}
        />
        {view.tooFew ? null : (
          <ChartMenu
            title={t.pickRange}
            value={view.span}
            options={view.spans.map((value) => ({ value, label: t.rangeName[value] }))}
            onChange={({ value }) => setChosenSpan(value)}
          />
        )}
      </>
    );
    return (
      <ChartCard menus={menus}>
        <BodyChart metric={metric} view={view} />
        <MeasurementsSource metric={metric.id} today={today} />
        {health.canConnect ? <ConnectRow health={health} /> : null}
      </ChartCard>
    );
  }

  return (
    <>
      <HealthOutcome outcome={health.outcome} />
      {shown ? chartCard(shown) : <StartCard health={health} />}
    </>
  );
}
