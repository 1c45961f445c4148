/*
 * Shows one body metric over a period: a headline figure with a note beside it, then a time chart
 * or a message explaining why there is none. The statistics and chart points arrive ready in the
 * view, and the metric supplies the formatting.
 */
import { useT } from '@/i18n/useT';
import type { ChartData } from '@/lib/body/chartGeometry';
import { formatWeight, kgToDisplay } from '@/lib/body/units';
import { type BodyMetric, signedChange, withUnit } from '@/lib/body/views/bodyMetrics';
import type { BodyView } from '@/lib/body/views/bodyView';
import { useSettings } from '@/state/settings';
import { Muted } from '@/ui/text/Muted';
import { ChartFigure } from '../chart/ChartFigure';
import { TimeChart } from '../chart/TimeChart';

interface BodyChartProps {
  metric: BodyMetric;
  view: BodyView;
}

/**
 * The line's value is converted to the display units, whereas formatWeight takes the kilograms and
 * the units itself; converting before that call would convert twice.
 */
function useGoalLevel(): ChartData['level'] {
  const t = useT();
  const units = useSettings((settings) => settings.units);
  const goalKg = useSettings((settings) => settings.goalWeightKg);
  if (goalKg === null) return undefined;
  return { value: kgToDisplay(goalKg, units), label: `${t.planGoalMark} ${formatWeight(goalKg, units)}` };
}

export function BodyChart({ metric, view: { span, stats, change, tooFew, chart } }: BodyChartProps) {
  const t = useT();
  const goalLevel = useGoalLevel();
  // A bar metric is summed up by its daily average, the others by their latest value. Without
  // stats this is undefined and shows as a dash, while a real 0 is still printed.
  const figure = metric.bars ? stats?.mean : stats?.last;
  const changeText = change === null ? null : `${signedChange(metric, change)} ${t.changeIn[span]}`;

  // With too few points the figure stays but a message takes the chart's place. The goal line is
  // added for weight only, as the goal is a weight.
  return (
    <>
      <ChartFigure
        figure={figure === undefined ? '—' : metric.value(figure)}
        unit={metric.unit}
        aside={metric.bars ? t.statDailyAverage : changeText}
      />
      {stats && !tooFew ? (
        <TimeChart
          data={{ ...chart, level: metric.id === 'weightKg' ? goalLevel : undefined }}
          formatValue={metric.value}
          formatTick={metric.tick}
          unit={metric.unit}
          describe={t.bodyChartDescribe(metric.label, withUnit(metric, stats.low), withUnit(metric, stats.high))}
        />
      ) : (
        <Muted>{tooFew ? t.bodyOneWeighIn : t.bodyRangeEmpty}</Muted>
      )}
    </>
  );
}
