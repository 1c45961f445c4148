/*
 * Checks how days, periods, clock times and durations are worded in English and Greek. The present
 * is fixed at 10 January 2025, because headings and the choice to write a year depend on today.
 * The expected clock times hold for a time zone two hours ahead of UTC in March.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  formatDateWithYear,
  formatElapsed,
  formatLocalDateDayMonth,
  formatLocalDateHeading,
  formatLocalDateLong,
  formatPeriodLabel,
  formatTime,
} from './format';

// Without fake timers this replaces the date alone, and `useRealTimers` puts the real one back.
beforeEach(() => void vi.setSystemTime('2025-01-10T08:00:00Z'));
afterEach(() => void vi.useRealTimers());

test('a week names its first year only when it spans two', () => {
  expect(formatPeriodLabel('2025-03-05', 'week')).toBe('3 Mar – 9 Mar 2025');
  expect(formatPeriodLabel('2025-12-31', 'week')).toBe('29 Dec 2025 – 4 Jan 2026');
});

test('a Greek month is nominative alone and genitive inside a date', () => {
  expect(formatPeriodLabel('2025-03-05', 'month', 'el')).toBe('Μάρτιος 2025');
  expect(formatLocalDateLong('2025-03-03', 'el')).toBe('Δευτέρα 3 Μαρτίου');
});

test('the days next to today are headed by name', () => {
  const headings = ['2025-01-09', '2025-01-10', '2025-01-11'].map((date) => formatLocalDateHeading(date, 'el'));
  expect(headings).toEqual(['Χθες', 'Σήμερα', 'Αύριο']);
  expect(formatLocalDateHeading('2025-01-12')).toBe('Sun 12 Jan');
});

test('a day of another year names it', () => {
  expect(formatLocalDateDayMonth('2025-12-31')).toBe('31 December');
  expect(formatLocalDateDayMonth('2024-12-31')).toBe('31 December 2024');
  expect(formatLocalDateLong('2026-01-01')).toBe('Thursday 1 January 2026');
});

// 22:30 in UTC is 00:30 on the next local day, hence 4 March.
test('an instant is shown in local time', () => {
  expect(formatTime('2025-03-03T09:05:00.000Z')).toBe('11:05');
  expect(formatDateWithYear('2025-03-03T22:30:00.000Z')).toBe('4 March 2025');
});

// 9900 ms shows as 0:09: a second that has begun is not counted.
test('elapsed time counts whole seconds', () => {
  expect([0, 9900, 65_000].map(formatElapsed)).toEqual(['0:00', '0:09', '1:05']);
});
