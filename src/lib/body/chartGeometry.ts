import { dateOfDay, dayNumber, type LocalDate } from '@/lib/time/localDate';
import { unique } from '@/lib/values/lists';
import { clamp } from '@/lib/values/numbers';
import { axisTicks } from './axisTicks';
import type { DayValue } from './series/dayValue';

export const PLOT_HEIGHT = 150;
/** Left of the plot, for the ticks' labels. */
export const GUTTER = 40;
export const RIGHT_MARGIN = 8;

const BAR = { gap: 2, minWidth: 2, maxWidth: 24, corner: 4 };
/** An axis longer than this many days is labelled by month. */
const DAY_LABELS_UP_TO = 300;

/** What a chart shows. A line places its points by date, bars by their position in the list. */
export interface ChartData {
  kind: 'line' | 'bars';
  /** Oldest first. */
  points: readonly DayValue[];
  /** The ends of the time axis, when they are not the first and the last point. */
  from?: LocalDate;
  to?: LocalDate;
  /** A line behind the series. */
  guide?: readonly DayValue[];
  level?: { value: number; label: string };
  /** The smallest range of the value axis, so that a wobble does not look like a trend. */
  minSpan?: number;
}

export interface Mark extends DayValue {
  x: number;
  y: number;
}

export interface ChartGeometry {
  ticks: { value: number; y: number }[];
  marks: Mark[];
  guide: Mark[];
  level: { label: string; y: number } | null;
  barWidth: number;
}

function dayRange({ points, from, to }: ChartData): { first: number; last: number } {
  const [start, end] = [from ?? points.at(0)?.date, to ?? points.at(-1)?.date];
  const last = end ? dayNumber(end) : 0;
  const first = start ? dayNumber(start) : last - 1;
  return { first, last: Math.max(last, first + 1) };
}

/** The dates under the plot, at its ends and in its middle, and the pattern to write them in. */
export function axisDates(data: ChartData): { dates: LocalDate[]; pattern: string } {
  const { kind, points } = data;
  const { first, last } = dayRange(data);
  const dates =
    kind === 'bars'
      ? [points.at(0), points.at(points.length / 2), points.at(-1)].flatMap((point) => point?.date ?? [])
      : [first, Math.round((first + last) / 2), last].map(dateOfDay);
  return { dates: unique(dates), pattern: last - first > DAY_LABELS_UP_TO ? 'MMM yy' : 'd MMM' };
}

function valueTicks({ kind, points, guide = [], level, minSpan }: ChartData): number[] {
  const values = [...points, ...guide, ...(level ? [level] : [])].map(({ value }) => value);
  return axisTicks(kind === 'bars' ? 0 : Math.min(...values), Math.max(...values), minSpan);
}

/** `width` includes the gutter and the margin. */
export function chartGeometry(data: ChartData, width: number): ChartGeometry {
  const { kind, points, guide = [], level } = data;
  const plotWidth = Math.max(1, width - GUTTER - RIGHT_MARGIN);
  const slot = plotWidth / points.length;
  const { first, last } = dayRange(data);
  const ticks = valueTicks(data);
  const [bottom, top] = [Math.min(...ticks), Math.max(...ticks)];

  const yOf = (value: number) => PLOT_HEIGHT * (1 - (value - bottom) / (top - bottom));
  const markAt = (point: DayValue, offset: number) => ({ ...point, x: GUTTER + offset, y: yOf(point.value) });
  const byDate = (point: DayValue) => markAt(point, ((dayNumber(point.date) - first) / (last - first)) * plotWidth);
  const bySlot = (point: DayValue, index: number) => markAt(point, (index + 0.5) * slot);

  return {
    ticks: ticks.map((value) => ({ value, y: yOf(value) })),
    marks: points.map(kind === 'bars' ? bySlot : byDate),
    guide: guide.map(byDate),
    level: level ? { label: level.label, y: yOf(level.value) } : null,
    barWidth: clamp(slot - BAR.gap, BAR.minWidth, BAR.maxWidth),
  };
}

/** Of two that are equally near, the earlier. */
export function nearestMark(marks: readonly Mark[], x: number): Mark | undefined {
  let nearest = marks[0];
  for (const mark of marks) if (nearest && Math.abs(mark.x - x) < Math.abs(nearest.x - x)) nearest = mark;
  return nearest;
}

// The shapes, as SVG path data.

export function linePath(marks: readonly Mark[]): string {
  return marks.map(({ x, y }, index) => `${index === 0 ? 'M' : 'L'}${x} ${y}`).join(' ');
}

export function areaPath(marks: readonly Mark[]): string {
  const [first] = marks;
  return first ? `${linePath(marks)} V${PLOT_HEIGHT} H${first.x} Z` : '';
}

function barPath({ x, y }: Mark, width: number): string {
  const [left, right] = [x - width / 2, x + width / 2];
  const corner = Math.min(BAR.corner, width / 2, PLOT_HEIGHT - y);
  const top = `Q${left} ${y} ${left + corner} ${y} H${right - corner} Q${right} ${y} ${right} ${y + corner}`;
  return `M${left} ${PLOT_HEIGHT} V${y + corner} ${top} V${PLOT_HEIGHT} Z`;
}

export function barsPath({ marks, barWidth }: ChartGeometry): string {
  return marks.map((mark) => barPath(mark, barWidth)).join(' ');
}
