/*
 * Checks that calendar days stay whole whatever the clock does. The first group runs in two time
 * zones, around the days on which their clocks change; the tests after it cover day numbers,
 * malformed dates, short months and empty ranges. Noon carries a day into a `Date`, while counting
 * goes through day numbers in UTC, and both ways have to agree.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { HOUR_MS } from './instant';
import {
  dayNumber,
  daysBetween,
  eachLocalDate,
  isLocalDate,
  localDateOf,
  parseLocalDate,
  shiftLocalDate,
  shiftLocalMonth,
} from './localDate';
import { periodBounds } from './period';

// Santiago changes its clocks at midnight, so one of its days has no 00:00.
describe.each([
  { zone: 'Europe/Athens', shortDay: '2025-03-30', longDay: '2025-10-26' },
  { zone: 'America/Santiago', shortDay: '2025-09-07', longDay: '2025-04-06' },
])('in $zone', ({ zone, shortDay, longDay }) => {
  // Node applies a new TZ to dates made from then on, so each zone can be tried in one process.
  beforeEach(() => void vi.stubEnv('TZ', zone));
  afterEach(() => void vi.unstubAllEnvs());

  // The hours from the noon before to the noon of the day itself: one fewer when clocks go
  // forward, one more when they go back.
  test.each([
    [shortDay, 23],
    [longDay, 25],
  ])('the clock change of %s moves no day', (day, hours) => {
    const before = shiftLocalDate(day, -1);
    expect(parseLocalDate(day).getTime() - parseLocalDate(before).getTime()).toBe(hours * HOUR_MS);
    expect(parseLocalDate(day).getHours()).toBe(12);
    expect(shiftLocalDate(before, 1)).toBe(day);
    // All four of these days are Sundays, so the week of the day before ends on them.
    expect(periodBounds(before, 'week').end).toBe(day);
  });

  // The length shows a skipped day and the set a repeated one.
  test('a year has each of its days once', () => {
    const days = eachLocalDate('2025-01-01', '2025-12-31');
    expect([days.length, new Set(days).size]).toEqual([365, 365]);
  });
});

test('an instant belongs to its local day, not to its day in UTC', () => {
  expect(localDateOf(new Date('2025-03-03T22:30:00Z'))).toBe('2025-03-04');
});

test('days are numbered from 1970', () => {
  expect(['1969-12-31', '1970-01-01', '2025-03-31'].map(dayNumber)).toEqual([-1, 0, 20178]);
});

// `Number` ignores the spaces around a part. A date with slashes has no hyphen to split at, so its
// year is NaN, and so is the count.
test('days are counted across a clock change, a new year and a day that rolls over', () => {
  expect(daysBetween('2025-03-30', ' 2025-03-31 ')).toBe(1);
  expect(daysBetween('2025-03-31', '2025-03-01')).toBe(-30);
  expect(daysBetween('30/03/2025', '2025-03-31')).toBeNaN();
  expect(shiftLocalDate('2025-12-31', 1)).toBe('2026-01-01');
  expect(shiftLocalDate('2025-02-30', 0)).toBe('2025-03-02');
});

// Year 0001 fails because `Date.UTC` reads the years 0 to 99 as 1900 to 1999, so the day comes
// back as 1901-01-01.
test('only a real calendar day is a local date', () => {
  const values = ['2024-02-29', '2025-02-29', '2025-13-01', ' 2025-01-01', '0001-01-01', '', undefined, ['2025-01-01']];
  expect([...values, '2025-3-1', '30/03/2025'].filter(isLocalDate)).toEqual(['2024-02-29']);
});

test('a shorter month takes its last day', () => {
  expect(shiftLocalMonth('2025-01-31', 1)).toBe('2025-02-28');
});

test('a range that ends before it starts is empty', () => {
  expect(eachLocalDate('2025-03-05', '2025-03-03')).toEqual([]);
});
