import { type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import type { Units } from '@/state/stored/profile';
import type { ChartData } from '../chartGeometry';
import type { GoalProgress } from '../progress/goalProgress';
import { type DayValue, mergeDays } from '../series/dayValue';
import { type Bucket, bucketDays, type RangeStats, rangeStats } from '../series/summaries';
import { kgToDisplay } from '../units';
import type { BodyMetric } from './bodyMetrics';

const CALENDAR_SPANS = ['month', 'quarter', 'year', 'all'] as const;

type CalendarSpan = (typeof CALENDAR_SPANS)[number];

/** "goal" is the whole journey. */
export type Span = 'goal' | CalendarSpan;

const SPAN_DAYS = { month: 30, quarter: 91, year: 365 };
const BAR_BUCKETS: Partial<Record<Span, Bucket>> = { quarter: 'week', year: 'week', all: 'month' };
const MOST_LINE_POINTS = 150;
const LINE_MIN_SPAN = 2;
/** How far a journey without a date to come is drawn ahead. */
const OPEN_END_DAYS = 14;

type Journey = Pick<GoalProgress, 'startDate' | 'startKg' | 'goalKg' | 'planFrom'>;

interface BodyViewInputs {
  metric: BodyMetric;
  chosenSpan: Span;
  progress: Journey | null;
  targetDate: LocalDate | null;
  units: Units;
  today: LocalDate;
}

export interface BodyView {
  spans: readonly Span[];
  span: Span;
  /** Of the days in the span, never of the averages that are drawn for them. */
  stats: RangeStats | null;
  /** Null for bars, and for a single day. */
  change: number | null;
  /** A line needs two measurements, in whatever span. */
  tooFew: boolean;
  chart: ChartData;
}

type Frame = Pick<ChartData, 'from' | 'to' | 'guide'> & { span: Span };

function journeyFrame({ startDate, planFrom, goalKg }: Journey, { targetDate, units, today }: BodyViewInputs): Frame {
  const to = targetDate && targetDate > today ? targetDate : shiftLocalDate(today, OPEN_END_DAYS);
  if (!targetDate || targetDate <= planFrom.date) return { span: 'goal', from: startDate, to };
  const guide = [
    { date: planFrom.date, value: kgToDisplay(planFrom.value, units) },
    { date: targetDate, value: kgToDisplay(goalKg, units) },
  ];
  return { span: 'goal', from: startDate, to, guide };
}

/** A journey can start on a day without a weigh-in, from the last one before it. */
function startOf({ startDate, startKg }: Journey, units: Units): DayValue {
  return { date: startDate, value: kgToDisplay(startKg, units) };
}

function calendarFrame(span: CalendarSpan, today: LocalDate): Frame {
  return { span, from: span === 'all' ? undefined : shiftLocalDate(today, -SPAN_DAYS[span]), to: today };
}

function frameOf(journey: Journey | null, inputs: BodyViewInputs): Frame {
  const { chosenSpan, today } = inputs;
  if (chosenSpan !== 'goal') return calendarFrame(chosenSpan, today);
  return journey ? journeyFrame(journey, inputs) : calendarFrame('quarter', today);
}

function barChart(days: DayValue[], span: Span): ChartData {
  const bucket = BAR_BUCKETS[span];
  return { kind: 'bars', points: bucket ? bucketDays(days, bucket) : days };
}

function lineChart(days: DayValue[], { from, to, guide }: Frame): ChartData {
  const points = days.length > MOST_LINE_POINTS ? bucketDays(days, 'week') : days;
  return { kind: 'line', points, from, to, guide, minSpan: LINE_MIN_SPAN };
}

/** What the body's card shows of one measure. Only the weight knows the journey. */
export function bodyView(inputs: BodyViewInputs): BodyView {
  const { id, rows, bars } = inputs.metric;
  const journey = id === 'weightKg' ? inputs.progress : null;
  const frame = frameOf(journey, inputs);
  const measured = rows.filter(({ date }) => date >= (frame.from ?? ''));
  const days = journey && frame.span === 'goal' ? mergeDays([startOf(journey, inputs.units)], measured) : measured;
  const stats = rangeStats(days);

  return {
    spans: journey ? ['goal', ...CALENDAR_SPANS] : CALENDAR_SPANS,
    span: frame.span,
    stats,
    change: stats && !bars && days.length > 1 ? stats.change : null,
    tooFew: !bars && rows.length < 2,
    chart: bars ? barChart(days, frame.span) : lineChart(days, frame),
  };
}
