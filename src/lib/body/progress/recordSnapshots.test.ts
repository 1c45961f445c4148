/*
 * Runs the recording of manual and imported measurements against the real settings store and reads
 * the outcome back as one series for each measure. Each manual entry sets the clock, puts the
 * value into the store and then records it, since recording takes both from there. The store is
 * shared by the tests, so it is reset before each one, and the clock and time zone are restored
 * afterwards. The cases cover the single entry a day, corrections, imports and changes of time
 * zone.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { eachLocalDate } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import { DEFAULT_SETTINGS } from '@/state/stored/settingsState';
import { type Measure, parseSnapshots } from '@/state/stored/snapshots';
import { CURRENT_VALUES, measureSeries } from '../series/measureSeries';
import { days } from '../testing/days';
import { importHealthSnapshots, recordManualSnapshot } from './recordSnapshots';

/**
 * Called anew for each read, because a state object taken earlier does not show later updates.
 */
const settings = useSettings.getState;
const seriesOf = (measure: Measure) => measureSeries(settings().snapshots, measure);
const measurement = (date: string, weightKg: number | null) => ({ date, weightKg, bodyFatPct: null });

function writeDown(at: string, measure: Measure, value: number | null): void {
  // Without fake timers this mocks only the date, so promises and timers keep running. The text
  // has no offset and is read in the current time zone, so a zone has to be stubbed before this
  // call.
  vi.setSystemTime(at);
  // Must come before the recording, which takes its value from the current setting.
  useSettings.setState({ [CURRENT_VALUES[measure]]: value });
  recordManualSnapshot(measure);
}

beforeEach(async () => {
  // The defaults go in after loading, so that loaded state cannot replace them.
  await useSettings.loaded;
  useSettings.setState(DEFAULT_SETTINGS);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test('every day keeps one entry, on a plateau too, and none is evicted', () => {
  const dates = eachLocalDate('2025-01-01', '2025-06-30');
  // The second weight of a day replaces the 81 with 80, and the body fat joins the same entry. An
  // unchanged weight on the next day still gets an entry of its own.
  for (const date of dates) {
    writeDown(`${date}T07:00`, 'weightKg', 81);
    writeDown(`${date}T07:01`, 'bodyFatPct', 25);
    writeDown(`${date}T07:02`, 'weightKg', 80);
  }
  expect(settings().snapshots).toHaveLength(dates.length);
  expect(seriesOf('weightKg')).toEqual(dates.map((date) => ({ date, value: 80 })));
  expect(seriesOf('bodyFatPct')).toHaveLength(dates.length);
});

test('a body fat is no weigh-in, a repeat changes nothing, and an emptied field takes back only its day', () => {
  writeDown('2025-03-01T07:00', 'weightKg', 80);
  writeDown('2025-03-09T07:00', 'bodyFatPct', 25);
  // Recording a repeat returns before it saves, so neither the snapshots nor the time of the last
  // update may change.
  const { snapshots, settingsUpdatedAt } = settings();
  writeDown('2025-03-09T20:00', 'bodyFatPct', 25);
  expect(settings()).toMatchObject({ snapshots, settingsUpdatedAt });

  // Emptying the field removes the mistyped 97 of 10 March, while the 80 of 1 March remains.
  writeDown('2025-03-10T07:00', 'weightKg', 97);
  writeDown('2025-03-10T07:01', 'weightKg', null);
  expect(seriesOf('weightKg')).toEqual(days({ '2025-03-01': 80 }));
});

test('only a weight of the start day corrects the start', () => {
  // The 68 stands for a wrong start. The weight of 1 March replaces it because the day matches
  // goalStartDate; the 85 of the next day does not.
  useSettings.setState({ goalWeightKg: 78, goalStartDate: '2025-03-01', goalStartWeightKg: 68 });
  writeDown('2025-03-01T07:00', 'weightKg', 86);
  writeDown('2025-03-02T07:00', 'weightKg', 85);
  expect(settings().goalStartWeightKg).toBe(86);
});

test('an import touches only the days that differ, and a weight written down wins its day', () => {
  importHealthSnapshots([measurement('2025-03-01', 82), measurement('2025-03-02', 81)]);
  const oldest = settings().snapshots.at(-1);
  writeDown('2025-03-03T07:00', 'weightKg', 80);
  // The null takes back the imported 81 of 2 March. The 90 loses to the 80 written down on 3
  // March, so the latest weight and the current value stay as they were.
  importHealthSnapshots([measurement('2025-03-02', null), measurement('2025-03-03', 90)]);

  expect(seriesOf('weightKg')).toEqual(days({ '2025-03-01': 82, '2025-03-03': 80 }));
  expect([settings().snapshots.at(-1), settings().currentWeightKg]).toEqual([oldest, 80]);
});

test('a measurement stays on the day on which it was made, wherever the person travels', () => {
  vi.stubEnv('TZ', 'America/New_York');
  importHealthSnapshots([measurement('2025-05-10', 80)]);
  // This moment is already 09:00 on 12 May in Sydney. If the day were derived again from the
  // instant, the 79.5 would move to 12 May and lose its place to the 79.1.
  writeDown('2025-05-11T19:00', 'weightKg', 79.5);
  vi.stubEnv('TZ', 'Australia/Sydney');
  writeDown('2025-05-12T20:00', 'weightKg', 79.1);

  const reread = parseSnapshots(settings().snapshots);
  expect(measureSeries(reread, 'weightKg')).toEqual(days({ '2025-05-10': 80, '2025-05-11': 79.5, '2025-05-12': 79.1 }));
});

test('after a journey west into the day before, the last weight still counts', () => {
  vi.stubEnv('TZ', 'Asia/Tokyo');
  writeDown('2025-12-25T07:00', 'weightKg', 80);
  vi.stubEnv('TZ', 'America/Los_Angeles');
  // Half past four in Los Angeles is two and a half hours after the Tokyo entry, yet on an earlier
  // local day. The entry of 25 December has to go, or its 80 would sort last and pass for the
  // latest weight.
  writeDown('2025-12-24T16:30', 'weightKg', 76);
  expect(seriesOf('weightKg')).toEqual(days({ '2025-12-24': 76 }));
});
