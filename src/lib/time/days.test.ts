/*
 * Checks the counting of calendar days between date strings, and which values pass as a date.
 */
import { expect, test } from 'vitest';
import { addDays, daysBetween, isLocalDate } from './days';

test('days are counted across a clock change, a new year and a day that rolls over', () => {
  // In Europe this day has 23 hours and must still count as one. Blanks around a date are ignored
  // here, though `isLocalDate` refuses them.
  expect(daysBetween('2025-03-30', ' 2025-03-31 ')).toBe(1);
  expect(daysBetween('2025-03-31', '2025-03-01')).toBe(-30);
  expect(addDays('2025-12-31', 1)).toBe('2026-01-01');
  // February 2025 has 28 days, so its 30th becomes 2 March.
  expect(addDays('2025-02-30', 0)).toBe('2025-03-02');
});

test('a malformed date gives nothing', () => {
  expect(daysBetween('30/03/2025', '2025-03-31')).toBeNull();
  expect(addDays('2025-3-1', 1)).toBeNull();
});

test('only a real calendar day is a local date', () => {
  const values = ['2024-02-29', '2025-02-29', '2025-13-01', ' 2025-01-01', '0001-01-01', '', undefined, ['2025-01-01']];
  expect(values.filter(isLocalDate)).toEqual(['2024-02-29']);
});
