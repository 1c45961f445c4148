/*
 * Runs the Android health store against a mocked Health Connect, so grouping by day, filtering and
 * unit conversion are checked without a device. Each test first sets what the library answers,
 * then calls the store and compares the days, flags or height that come back, in places also the
 * arguments passed on. Times are written as local ones and converted to instants, as the store
 * turns instants back into local dates.
 */
import * as healthConnect from 'react-native-health-connect';
import { VelmarisHealth } from './health';

jest.mock('react-native-health-connect');

const library = jest.mocked(healthConnect);

function allow(...recordTypes: healthConnect.RecordType[]): void {
  // Replaces the whole list of grants, so a kind that is not named here counts as refused.
  library.getGrantedPermissions.mockResolvedValue(
    recordTypes.map((recordType) => ({ accessType: 'read', recordType })),
  );
}

function instant(localTime: string): string {
  return new Date(localTime).toISOString();
}

function weighing(localTime: string, inKilograms: number): healthConnect.RecordResult<'Weight'> {
  // The store reads only the kilograms; the other units are 0 just to complete the type.
  const weight = { inKilograms, inGrams: 0, inMilligrams: 0, inMicrograms: 0, inOunces: 0, inPounds: 0 };
  return { time: instant(localTime), weight };
}

function length(inMeters: number) {
  return { inMeters, inKilometers: inMeters / 1000, inMiles: 0, inInches: 0, inFeet: 0 };
}

function walk(startTime: string, meters: number): healthConnect.AggregationGroupResult<'Distance'> {
  return { startTime, endTime: '', result: { DISTANCE: length(meters), dataOrigins: [] } };
}

// Also drops the prepared answers, not just the recorded calls, so no grant or page reaches the
// next test.
beforeEach(() => jest.resetAllMocks());

test('a day weighs what was last measured on it, across pages', async () => {
  allow('Weight');
  // The token on the first page makes the reader ask again, and its absence on the second ends the
  // loop. March 2 is on both pages: 80.5 is stored first, then overwritten by the later 80.
  library.readRecords
    .mockResolvedValueOnce({
      records: [weighing('2025-03-01T00:10', 81), weighing('2025-03-02T07:00', 80.5)],
      pageToken: 'next',
    })
    .mockResolvedValueOnce({ records: [weighing('2025-03-02T23:50', 80)] });

  expect(await VelmarisHealth.readDaily('weightKg', '2025-03-01')).toEqual([
    { date: '2025-03-01', value: 81 },
    { date: '2025-03-02', value: 80 },
  ]);
  expect(library.readRecords).toHaveBeenLastCalledWith('Weight', expect.objectContaining({ pageToken: 'next' }));
});

test('walking is summed from local midnight, without the days that have none', async () => {
  allow('Distance');
  // The day with 0 meters is filtered out; 4200 meters become 4.2 kilometers.
  library.aggregateGroupByPeriod.mockResolvedValue([walk('2025-03-01T00:00', 0), walk('2025-03-02T00:00', 4200)]);

  expect(await VelmarisHealth.readDaily('walkKm', '2025-03-01')).toEqual([{ date: '2025-03-02', value: 4.2 }]);
  expect(library.aggregateGroupByPeriod.mock.lastCall).toMatchObject([
    { timeRangeFilter: { startTime: instant('2025-03-01T00:00') }, timeRangeSlicer: { period: 'DAYS', length: 1 } },
  ]);
});

test('each kind of record is allowed by itself', async () => {
  // With only height granted, both metrics answer false while the height is still read: 1.75
  // meters times 100 gives 175.
  allow('Height');
  const measured: healthConnect.RecordResult<'Height'> = { time: instant('2020-01-01T12:00'), height: length(1.75) };
  library.readRecords.mockResolvedValue({ records: [measured] });

  expect(await VelmarisHealth.mayRead('steps')).toBe(false);
  expect(await VelmarisHealth.mayRead('bodyFatPct')).toBe(false);
  expect(await VelmarisHealth.readHeightCm()).toBe(175);
});

test('access is granted when anything may be read', async () => {
  library.requestPermission
    .mockResolvedValueOnce([])
    .mockResolvedValueOnce([{ accessType: 'read', recordType: 'Steps' }]);
  expect([await VelmarisHealth.requestAccess(), await VelmarisHealth.requestAccess()]).toEqual([false, true]);
});
