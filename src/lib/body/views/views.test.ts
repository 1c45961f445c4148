/*
 * Checks how daily measurements become the metrics, charts and figures of the body views, and
 * which periods the food menu offers. The tests share a fixed today and a fixed journey, and name
 * just the inputs they change. metricOf builds the metric of one series, viewOf passes it on to
 * bodyView, and rising gives values whose mean and change can be worked out by hand.
 */
import { assert, expect, test } from 'vitest';
import { shiftLocalDate } from '@/lib/time/localDate';
import type { HealthSeries } from '../health/useHealth';
import type { DayValue } from '../series/dayValue';
import { days } from '../testing/days';
import { type BodyMetric, bodyMetrics, signedChange } from './bodyMetrics';
import { bodyView } from './bodyView';
import { foodPeriod, foodPeriods } from './foodPeriods';

const TODAY = '2025-06-15';
/**
 * Tests spread their own series over this one, so a measure they leave out counts as having no
 * measurements.
 */
const NOTHING: HealthSeries = { weightKg: [], bodyFatPct: [], steps: [], walkKm: [], activeKcal: [] };
const JOURNEY = { startDate: '2025-05-01', startKg: 82, goalKg: 75, planFrom: { date: '2025-05-01', value: 82 } };

/** Up to today, each day one more than the day before. */
function rising(count: number): DayValue[] {
  // The last index falls on today: rising(3) gives 0 on 13 June, 1 on 14 June and 2 on 15 June.
  return Array.from({ length: count }, (_, index) => ({
    date: shiftLocalDate(TODAY, index + 1 - count),
    value: index,
  }));
}

function metricOf(series: Partial<HealthSeries>): BodyMetric {
  // Takes the first metric offered, so a caller should fill one series only.
  const [metric] = bodyMetrics({ ...NOTHING, ...series }, 'metric', 'en');
  assert(metric);
  return metric;
}

function viewOf(series: Partial<HealthSeries>, inputs: Partial<Parameters<typeof bodyView>[0]> = {}) {
  const defaults = { chosenSpan: 'goal', progress: JOURNEY, targetDate: null, units: 'metric', today: TODAY } as const;
  // The inputs come last, so they replace any default, the metric included.
  return bodyView({ metric: metricOf(series), ...defaults, ...inputs });
}

test('only measures with measurements are offered, in the units and the numbers of the user', () => {
  const series = {
    ...NOTHING,
    weightKg: days({ [TODAY]: 80 }),
    steps: days({ [TODAY]: 12499.6 }),
    walkKm: days({ [TODAY]: 10 }),
  };
  // Body fat and active energy are empty here and must yield no row.
  const shown = bodyMetrics(series, 'imperial', 'el').flatMap(({ rows, value, tick, unit }) =>
    rows.map((row) => [value(row.value), tick(row.value), unit]),
  );
  expect(shown).toEqual([
    ['176,4', '176,4', 'lb'],
    ['12.500', '12,5K', ''],
    ['6,2', '6,2', 'mi'],
  ]);
});

test.each([
  ['weightKg', -2.44, '−2.4 kg'],
  ['weightKg', 0, '0 kg'],
  ['bodyFatPct', 0.5, '+0.5%'],
])('a change of %s by %d reads %s', (measure, change, text) => {
  expect(signedChange(metricOf({ [measure]: rising(1) }), change)).toBe(text);
});

test.each([
  ['no date', null, '2025-06-29', undefined],
  ['a date to come', '2025-09-01', '2025-09-01', days({ '2025-05-01': 82, '2025-09-01': 75 })],
  ['a date that has passed', '2025-06-01', '2025-06-29', days({ '2025-05-01': 82, '2025-06-01': 75 })],
  ['a date before its start', '2025-04-01', '2025-06-29', undefined],
])('the journey of a goal with %s', (_, targetDate, to, guide) => {
  // Without a date still to come, the chart runs 14 days past today. The guide needs a target
  // after the start, but that target may already have passed.
  const { chart } = viewOf({ weightKg: rising(60) }, { targetDate });
  expect([chart.from, chart.to, chart.guide]).toEqual(['2025-05-01', to, guide]);
  // 31 days of May and 15 of June; the 14 earlier values of the 60 are left out.
  expect(chart.points).toHaveLength(46);
});

test.each([
  ['goal', 'quarter', 14, 153.5],
  ['month', 'month', 31, 184],
  ['all', 'all', 8, 99.5],
] as const)(
  'steps asked for by %s show the %s in %d bars, and the mean of the days',
  (chosenSpan, span, bars, mean) => {
    const view = viewOf({ steps: rising(200) }, { chosenSpan });
    // Steps have no goal span, so 'goal' falls back to 'quarter'. Its mean is that of the last 92
    // values, 108 to 199, which is 153.5, however many bars they are drawn in.
    expect(view).toMatchObject({ span, stats: { mean }, change: null });
    expect(view.chart.points).toHaveLength(bars);
    expect(view.spans).not.toContain('goal');
  },
);

test.each([
  [150, 150],
  [151, 22],
])('a line of %d measurements has %d points, and the change of the measurements themselves', (count, points) => {
  const view = viewOf({ bodyFatPct: rising(count) }, { chosenSpan: 'all' });
  // Past 150 measurements the line is thinned, 151 days to 22 points, yet the change stays last
  // less first: 150 - 0.
  expect([view.chart.points.length, view.change]).toEqual([points, count - 1]);
});

test('one weigh-in is too few, while old ones leave an empty span', () => {
  const month = { chosenSpan: 'month' } as const;
  // The single value is 0, so this also shows that a zero counts as a measurement.
  expect(viewOf({ weightKg: rising(1) }, month)).toMatchObject({ tooFew: true, change: null, stats: { last: 0 } });
  expect(viewOf({ weightKg: days({ '2024-01-01': 90, '2024-02-01': 88 }) }, month)).toMatchObject({
    tooFew: false,
    stats: null,
  });
});

test('a journey shows its start also when that day had no weigh-in', () => {
  const before = { '2025-04-20': 83, '2025-04-28': 82 };
  expect(viewOf({ weightKg: days(before) })).toMatchObject({ stats: { last: 82 }, change: null });
  // The change counts from the 82 kg of the start: 81 - 82 = -1.
  expect(viewOf({ weightKg: days({ ...before, '2025-05-09': 81 }) }).change).toBe(-1);
});

test('the food periods reach five months back, and still hold the choice of the day before', () => {
  // The 31st is the hard case, as February and November have no such day, and still each month
  // must appear once.
  const periods = foodPeriods('2025-03-31', 'en');
  expect(periods.map(({ label }) => label).join(', ')).toBe(
    'This week, March 2025, February 2025, January 2025, December 2024, November 2024, October 2024, 2025',
  );
  // Index 1 is the current month, after the week. Both days share the month's start as anchor,
  // hence the same value.
  expect(periods[1]?.value).toBe(foodPeriod('month', '2025-03-30').value);
});
