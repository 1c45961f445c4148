/*
 * Turns meals into a bar per point for one nutrient, headed by the daily average. Meals are
 * grouped by date, reduced to the chosen field and then summarised; without statistics an empty
 * state replaces the chart. The same formatter serves the figure, the bars' values, the target's
 * label and the spoken description, so they agree.
 */
import { useMemo } from 'react';
import { formatKcal, formatMacroG } from '@/i18n/amounts';
import { useT } from '@/i18n/useT';
import { intakeSeries, rangeStats } from '@/lib/body/series/summaries';
import type { DailyTargets } from '@/lib/body/targets/dailyTargets';
import { dateMacrosMap } from '@/lib/diary/summary';
import type { Meal } from '@/lib/meal/records';
import { EmptyState } from '@/ui/notices/EmptyState';
import { ChartFigure } from '../chart/ChartFigure';
import { TimeChart } from '../chart/TimeChart';
import type { IntakeMetric } from './intakeMetrics';

interface IntakeChartProps {
  meals: readonly Meal[];
  metric: IntakeMetric;
  targets: DailyTargets | null;
}

export function IntakeChart({ meals, metric: { value: field, name, aimedAt }, targets }: IntakeChartProps) {
  const t = useT();
  // Memoized so that TimeChart's points are not rebuilt while meals and field stay the same.
  const points = useMemo(() => intakeSeries(dateMacrosMap(meals), field), [meals, field]);
  const stats = rangeStats(points);
  if (!stats)
    return <EmptyState icon="restaurant-outline" title={t.progressFoodEmptyTitle} body={t.progressFoodEmpty} />;

  const { format, unit } =
    field === 'kcal' ? { format: formatKcal, unit: t.kcalUnit } : { format: formatMacroG, unit: 'g' };
  // Falsy in each case without a line: carbohydrate and fat have aimedAt false, targets may be
  // null, and a target of 0 is skipped too.
  const target = aimedAt && targets?.[field];
  const level = target ? { value: target, label: `${t.planGoalMark} ${format(target)}` } : undefined;

  return (
    <>
      <ChartFigure figure={format(stats.mean)} unit={unit} aside={t.statDailyAverage} />
      <TimeChart
        data={{ kind: 'bars', points, level }}
        formatValue={format}
        unit={unit}
        describe={t.bodyChartDescribe(t[name], format(stats.low), format(stats.high))}
      />
    </>
  );
}
