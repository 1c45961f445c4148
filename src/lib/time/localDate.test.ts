import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { HOUR_MS } from './instant';
import { eachLocalDate, localDateOf, parseLocalDate, shiftLocalDate, shiftLocalMonth } from './localDate';
import { periodBounds } from './period';

// Santiago changes its clocks at midnight, so one of its days has no 00:00.
describe.each([
  { zone: 'Europe/Athens', shortDay: '2025-03-30', longDay: '2025-10-26' },
  { zone: 'America/Santiago', shortDay: '2025-09-07', longDay: '2025-04-06' },
])('in $zone', ({ zone, shortDay, longDay }) => {
  beforeEach(() => void vi.stubEnv('TZ', zone));
  afterEach(() => void vi.unstubAllEnvs());

  test.each([
    [shortDay, 23],
    [longDay, 25],
  ])('the clock change of %s moves no day', (day, hours) => {
    const before = shiftLocalDate(day, -1);
    expect(parseLocalDate(day).getTime() - parseLocalDate(before).getTime()).toBe(hours * HOUR_MS);
    expect(parseLocalDate(day).getHours()).toBe(12);
    expect(shiftLocalDate(before, 1)).toBe(day);
    expect(periodBounds(before, 'week').end).toBe(day);
  });

  test('a year has each of its days once', () => {
    const days = eachLocalDate('2025-01-01', '2025-12-31');
    expect([days.length, new Set(days).size]).toEqual([365, 365]);
  });
});

test('an instant belongs to its local day, not to its day in UTC', () => {
  expect(localDateOf(new Date('2025-03-03T22:30:00Z'))).toBe('2025-03-04');
});

test('a shorter month takes its last day', () => {
  expect(shiftLocalMonth('2025-01-31', 1)).toBe('2025-02-28');
});

test('a range that ends before it starts is empty', () => {
  expect(eachLocalDate('2025-03-05', '2025-03-03')).toEqual([]);
});
