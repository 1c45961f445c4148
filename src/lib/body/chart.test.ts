/*
 * Checks the numbers behind a chart: round ticks first, then the marks placed between them, then
 * the lookup by pointer and the dates on the time axis. The same three points serve as a line and
 * as bars, so the expected positions differ only by the rules of each kind.
 */
import { expect, test } from 'vitest';
import { roundTo } from '@/lib/values/numbers';
import { axisTicks } from './axisTicks';
import { axisDates, type ChartData, chartGeometry, nearestMark } from './chartGeometry';
import { days } from './testing/days';

/** Leaves a plot of 300. */
const WIDTH = 348;
const POINTS = days({ '2025-03-01': 80, '2025-03-02': 79, '2025-03-06': 78 });
const LINE: ChartData = { kind: 'line', points: POINTS, to: '2025-03-11' };
const BARS: ChartData = { kind: 'bars', points: POINTS };

function positions(data: ChartData): number[][] {
  return chartGeometry(data, WIDTH).marks.map(({ x, y }) => [roundTo(x, 1), roundTo(y, 1)]);
}

// From -3 to 4 the span is 7, and 2.5 is the first step that covers it in three gaps. Rounding
// both ends outwards can add a gap, hence five ticks.
test.each([
  [70.2, 72.8, 2, [70, 71, 72, 73]],
  [18.4, 19.1, 2, [18, 19, 20]],
  [62, 95, 2, [60, 80, 100]],
  [80, 80, 2, [80, 81]],
  [0, 2150, 1, [0, 1000, 2000, 3000]],
  [0, 12000, 1, [0, 5000, 10000, 15000]],
  [0, 7.3, 1, [0, 2.5, 5, 7.5]],
  [0, 0, 1, [0, 0.5]],
  [-3, 4, 1, [-5, -2.5, 0, 2.5, 5]],
])('the ticks from %d to %d', (low, high, minSpan, ticks) => {
  expect(axisTicks(low, high, minSpan)).toEqual(ticks);
});

test('a line is placed by date; bars are placed in turn, and rise from 0', () => {
  // Ten days share 300 units, so 6 March lies 5 × 30 beyond the gutter of 40.
  expect(positions(LINE)).toEqual([
    [40, 0],
    [70, 75],
    [190, 150],
  ]);
  // Each bar stands in the middle of a slot of 100. The ticks reach from 0 to 100, so 80 lies at
  // 150 × 0.2 = 30.
  expect(positions(BARS)).toEqual([
    [90, 30],
    [190, 31.5],
    [290, 33],
  ]);
});

test('the value axis makes room for the level and the guide', () => {
  const data = { ...LINE, level: { value: 70, label: 'Goal' }, guide: days({ '2025-03-01': 85, '2025-03-11': 75 }) };
  expect(chartGeometry(data, WIDTH)).toMatchObject({ level: { y: 150 }, guide: [{ x: 40, y: 0 }, { x: 340 }] });
});

// The first two marks of the line are at 40 and 70, so 55 is a tie.
test.each([
  [LINE, 55, '2025-03-01'],
  [LINE, 56, '2025-03-02'],
  [BARS, -20, '2025-03-01'],
  [BARS, 141, '2025-03-02'],
  [BARS, 900, '2025-03-06'],
])('the pointer picks the nearest day, the earlier of two (%#)', (data, x, date) => {
  expect(nearestMark(chartGeometry(data, WIDTH).marks, x)?.date).toBe(date);
});

test.each([
  [BARS, ['2025-03-01', '2025-03-02', '2025-03-06'], 'd MMM'],
  [{ ...BARS, points: POINTS.slice(0, 1) }, ['2025-03-01'], 'd MMM'],
  [{ ...LINE, to: '2025-12-26' }, ['2025-03-01', '2025-07-29', '2025-12-26'], 'd MMM'],
  [{ ...LINE, to: '2025-12-27' }, ['2025-03-01', '2025-07-30', '2025-12-27'], 'MMM yy'],
])('the time axis names its ends and its middle, by month past 300 days (%#)', (data, dates, pattern) => {
  expect(axisDates(data)).toEqual({ dates, pattern });
});
