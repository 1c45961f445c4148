/*
 * Checks how snapshots become a series with one value a day, and how two such series merge.
 */
import { expect, test } from 'vitest';
import type { Snapshot } from '@/state/stored/snapshots';
import { mergeDays } from './dayValue';
import { measureSeries } from './measureSeries';

/**
 * The time is read in the local zone and stored as a UTC instant, so the cases speak of local days
 * wherever they run.
 */
function weighed(localTime: string, weightKg: number | null): Snapshot {
  const asOf = new Date(localTime).toISOString();
  return { id: asOf, asOf, weightKg, bodyFatPct: null, heightCm: null, source: 'manual' };
}

// The input is newest first, so the 80.5 of 23:30 wins over the 80 of 07:00 only if the snapshots
// are sorted. The null leaves no point, and the fallback is ignored because real values exist.
test('each local day keeps its last measurement', () => {
  const newestFirst = [
    weighed('2025-03-03T08:00', null),
    weighed('2025-03-02T00:30', 79),
    weighed('2025-03-01T23:30', 80.5),
    weighed('2025-03-01T07:00', 80),
  ];
  expect(measureSeries(newestFirst, 'weightKg', { date: '2025-03-09', value: 70 })).toEqual([
    { date: '2025-03-01', value: 80.5 },
    { date: '2025-03-02', value: 79 },
  ]);
});

// The snapshot holds a weight but no body fat, so the fallback applies; a fallback of 0 gives an
// empty series.
test('a positive fallback stands in when no snapshot holds the measure', () => {
  const withFallback = (value: number) =>
    measureSeries([weighed('2025-03-01T07:00', 80)], 'bodyFatPct', { date: '2025-02-01', value });
  expect([withFallback(22), withFallback(0)]).toEqual([[{ date: '2025-02-01', value: 22 }], []]);
});

test('merged series are in order, and the overriding one wins a shared day', () => {
  const day = (number: number, value: number) => ({ date: `2025-03-0${number}`, value });
  expect(mergeDays([day(2, 1), day(3, 1)], [day(1, 2), day(2, 2)])).toEqual([day(1, 2), day(2, 2), day(3, 1)]);
});
