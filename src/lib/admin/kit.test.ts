/*
 * Exercises the console's shared helpers: periods, number and date formats, and the texts shown
 * for failures. The cases sit on edges such as short months, leap days, half values and missing
 * amounts. Each test builds its own input, so they can run in any order.
 */
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import { explainFailure } from './errorWords';
import { dateFormats, numberFormats } from './formats';
import { moveEnd, type PeriodKey, periodFor } from './periods';

// Both ends count, so seven days up to 3 March 2024 start on 26 February, across a leap day. A
// year up to 29 February 2024 would start on 30 February 2023, which rolls over to 2 March.
test.each<[PeriodKey, string, string, string]>([
  ['d7', '2024-03-03', '2024-02-26', '2024-03-03'],
  ['d30', '2024-03-03', '2024-02-03', '2024-03-03'],
  ['custom', '2024-03-03', '2024-02-03', '2024-03-03'],
  ['month', '2024-03-01', '2024-03-01', '2024-03-01'],
  ['lastMonth', '2024-03-15', '2024-02-01', '2024-02-29'],
  ['lastMonth', '2024-01-10', '2023-12-01', '2023-12-31'],
  ['year', '2024-02-29', '2023-03-02', '2024-02-29'],
  ['year', '2024-12-31', '2024-01-01', '2024-12-31'],
])('"%s" late on %s runs from %s to %s', (key, today, from, to) => {
  expect(periodFor(key, new Date(`${today}T23:59:00`))).toEqual({ from, to });
});

test('moving an end never gives a period that the service refuses', () => {
  const march = { from: '2024-03-01', to: '2024-03-31' };
  expect(moveEnd(march, 'from', '2024-02-10')).toEqual({ from: '2024-02-10', to: '2024-03-31' });
  expect(moveEnd(march, 'to', '2024-02-10')).toEqual({ from: '2024-02-10', to: '2024-02-10' });
  // More than four years lie between this start and 31 March 2024, beyond the limit of 732 days,
  // so only the chosen day is left.
  expect(moveEnd(march, 'from', '2020-01-01')).toEqual({ from: '2020-01-01', to: '2020-01-01' });
});

test('the smaller an amount of dollars, the more decimals it gets', () => {
  const amounts = [null, Number.NaN, 0, 0.004, 12.5, 99.999, 1234.4];
  expect(amounts.map(numberFormats('en').usd)).toEqual(['$0', '$0', '$0', '$0.0040', '$12.50', '$100.00', '$1,234']);
  expect(numberFormats('el').usd(12.5)).toMatch(/^12,50\s\$$/);
});

test('counts and shares are whole, and a share of nothing is a dash', () => {
  const { count, percent, decimal } = numberFormats('el');
  expect([undefined, -0.2, 2.5, 12_345].map(count)).toEqual(['0', '0', '3', '12.345']);
  expect([percent(1, 3), percent(1, 0), decimal(2.04), decimal(2.25)]).toEqual(['33%', '—', '2', '2,3']);
});

test('a day is read as it is written, and a distance has one unit', () => {
  const { day, ago } = dateFormats('en');
  expect(day('2024-03-05T23:30:00Z')).toBe('6 Mar 2024');
  // 70 hours are about 2.92 days, so the distance is rounded, not cut down to 2.
  expect(ago(new Date(Date.now() - 70 * 3_600_000).toISOString())).toBe('3 days ago');
});

test('error words become texts; any other message is kept as details', () => {
  expect(explainFailure(new Error('locked'), EN)).toEqual({ text: EN.admSessionEnded });
  expect(explainFailure(new Error('load:503'), EN)).toEqual({ text: EN.admLoadFailed('503') });
  expect(explainFailure('act:401', EN)).toEqual({ text: EN.admActionFailed('401') });
  // Four digits after `act:` do not count as a status, so the whole message is kept.
  expect(explainFailure('act:4041', EN)).toEqual({ text: EN.admActionRefused, details: 'act:4041' });
});
