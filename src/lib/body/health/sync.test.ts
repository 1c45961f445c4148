/*
 * Runs connecting, syncing and watching against a fake phone store, and checks what ends up in the
 * health store and the settings. Both stores are shared by all tests, so they are emptied before
 * each one, and the fake phone gets the same few days again. The clock stands still unless a test
 * moves it, which lets stamps be compared exactly. Failures, refusals and badly timed resets are
 * made by replacing single answers of VelmarisHealth.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { DAY_MS, HOUR_MS, nowIso } from '@/lib/time/instant';
import { setForeground } from '@/platform/app/foreground.fake';
import { phoneHealth, VelmarisHealth } from '@/platform/health/health.fake';
import { useSettings } from '@/state/settings';
import { DEFAULT_SETTINGS, type SettingsState } from '@/state/stored/settingsState';
import type { Snapshot } from '@/state/stored/snapshots';
import { resetPlan } from '../form/resetPlan';
import { days } from '../testing/days';
import { readWhole } from './history';
import { connectHealth, syncHealth } from './syncHealth';
import { useHealth } from './useHealth';
import { watchHealth } from './watchHealth';

const NOW = Date.parse('2025-03-10T10:00:00Z');
const health = useHealth.getState;
const settings = useSettings.getState;

function manualOn(asOf: string): Snapshot[] {
  return [{ id: 'manual', asOf, weightKg: 85, bodyFatPct: null, heightCm: null, source: 'manual' }];
}

/** The fake store answers at once, so whatever was started has ended by then. */
function settled(): Promise<void> {
  return new Promise((resolve) => setImmediate(resolve));
}

beforeEach(async () => {
  // Only the date is faked. With setImmediate faked too, settled() would wait forever.
  vi.useFakeTimers({ toFake: ['Date'], now: NOW });
  await Promise.all([useHealth.loaded, useSettings.loaded]);
  // Clearing also raises the count of clearings, so a sync that an earlier test left hanging is
  // not joined by this one.
  health().clear();
  useSettings.setState(DEFAULT_SETTINGS);
  phoneHealth.days = { weightKg: days({ '2025-03-05': 81, '2025-03-09': 80 }), bodyFatPct: days({ '2025-03-07': 24 }) };
  phoneHealth.heightCm = 175;
});

afterEach(() => vi.useRealTimers());

test('connecting reads the history, and fills in the body and its snapshots', async () => {
  expect(await connectHealth()).toBe('read');
  expect(health()).toMatchObject({
    connected: true,
    syncedAt: nowIso(),
    historyAt: nowIso(),
    historyWay: 2,
    series: phoneHealth.days,
  });
  expect(settings()).toMatchObject({ currentWeightKg: 80, currentBodyFatPct: 24, heightCm: 175 });
  // Newest day first: 9, 7 and 5 March, each with just what was measured on that day.
  expect(settings().snapshots.map(({ weightKg, bodyFatPct }) => [weightKg, bodyFatPct])).toEqual([
    [80, null],
    [null, 24],
    [81, null],
  ]);
});

test('a later sync reads the last week again, and stamps the settings only for a change', async () => {
  await connectHealth();
  const stamp = nowIso();
  vi.setSystemTime(NOW + HOUR_MS);
  await syncHealth();
  // An hour is too short for another whole read, and the same values came back, so only syncedAt
  // moves on.
  expect([settings().settingsUpdatedAt, health().historyAt, health().syncedAt]).toEqual([stamp, stamp, nowIso()]);

  // The last known day is 9 March, so the read starts seven days earlier, on 2 March. The 90 of 1
  // March is therefore left out, and the 80 of 9 March disappears because the phone no longer
  // gives it.
  phoneHealth.days.weightKg = days({ '2025-03-01': 90, '2025-03-02': 83, '2025-03-05': 82 });
  await syncHealth();
  expect(health().series.weightKg).toEqual(days({ '2025-03-02': 83, '2025-03-05': 82 }));
  expect(settings().currentWeightKg).toBe(82);
  expect(settings().snapshots.map(({ weightKg }) => weightKg)).toEqual([null, 82, 83]);
});

test('with its permissions taken back, the store is said to give nothing, and what it gave stays', async () => {
  await connectHealth();
  const { series, syncedAt } = health();
  vi.setSystemTime(NOW + DAY_MS);
  vi.spyOn(VelmarisHealth, 'mayRead').mockResolvedValue(false);

  // A day has passed, so a whole read is due, but every metric answers null. Then setSeries is not
  // called, and the snapshots are made again from the series that was kept.
  expect(await syncHealth()).toBe('empty');
  expect(health()).toMatchObject({ series, syncedAt });
  expect(settings().snapshots).toHaveLength(3);
});

// The phone's newest weight, 80, is from 9 March. The first two rows need a local time two hours
// ahead of UTC: 22:30 is then already 9 March and the manual 85 wins, while 21:30 is still 8 March
// and it loses.
test.each<[string, Partial<SettingsState>, Partial<SettingsState>]>([
  ['a weight written down on the same day', { snapshots: manualOn('2025-03-08T22:30:00Z') }, { currentWeightKg: 85 }],
  ['one written down the day before', { snapshots: manualOn('2025-03-08T21:30:00Z') }, { currentWeightKg: 80 }],
  ['a known height', { heightCm: 170 }, { heightCm: 170 }],
])('the newest measurements against %s', async (_, before, after) => {
  useSettings.setState({ currentWeightKg: 85, ...before });
  await syncHealth();
  expect(settings()).toMatchObject(after);
});

test('implausible measurements stay out of the body, and no older one takes their place', async () => {
  phoneHealth.days = { weightKg: days({ '2025-03-05': 81, '2025-03-09': 8 }) };
  phoneHealth.heightCm = 17;
  await syncHealth();
  expect(settings()).toMatchObject({ currentWeightKg: null, heightCm: null });
});

// Each row lists how many days the widening windows bring, and how many are kept. 5, 5, 7, 7, 7
// goes on after the first repeat, since the 7 starts the count anew, and ends at the second repeat
// in a row. In the last row the twelfth window, 4380 days back, is the first to reach past the
// start of 2014.
test.each([
  ['no measurements', [0, 0], 0],
  ['a pause of a year', [5, 5, 7, 7, 7], 7],
  ['a longer window that brings less', [5, 9, 4], 9],
  ['measurements back to 2014', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12], 12],
])('the history of %s', async (_, counts, kept) => {
  const read = vi.spyOn(VelmarisHealth, 'readDaily');
  for (const count of counts) read.mockResolvedValueOnce(Array(count).fill({ date: '2025-03-01', value: 1 }));
  expect(await readWhole('steps')).toHaveLength(kept);
  // The number of calls shows that reading stopped at the last count listed, not just that the
  // right days were kept.
  expect(read).toHaveBeenCalledTimes(counts.length);
});

test('callers share one sync, which says so when the phone holds nothing', async () => {
  phoneHealth.days = {};
  const read = vi.spyOn(VelmarisHealth, 'readHeightCm');
  // The second call comes before the first has ended, and gets its promise. The phone still holds
  // a height, but only days count towards 'read'.
  expect(await Promise.all([syncHealth(), syncHealth()])).toEqual(['empty', 'empty']);
  expect(read).toHaveBeenCalledOnce();
});

test('a refusal and a failure change nothing, and can be tried again', async () => {
  vi.spyOn(VelmarisHealth, 'requestAccess').mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('gone'));
  expect([await connectHealth(), await connectHealth(), health().connected]).toEqual(['failed', 'failed', false]);

  vi.spyOn(VelmarisHealth, 'readDaily').mockRejectedValueOnce(new Error('busy'));
  expect(await connectHealth()).toBe('failed');
  // Access was granted before the read began, so the connection stays. One metric's rejected read
  // fails the whole sync before setSeries, so the other metrics are not stored either.
  expect(health()).toMatchObject({ connected: true, syncedAt: null, series: { bodyFatPct: [] } });
  expect(await syncHealth()).toBe('read');
});

/**
 * Lets all other work finish, resets, and only then answers as if nothing had happened. The code
 * under test thus resumes with a good answer that it must not use.
 */
async function afterReset<Answer>(answer: Answer): Promise<Answer> {
  await settled();
  resetPlan();
  return answer;
}

// One row for each wait that is followed by a look at the clearings. In the last one the series
// and snapshots are already written when the reset removes them, so only the height is left to
// hold back.
test.each([
  ['access', () => vi.spyOn(VelmarisHealth, 'requestAccess').mockImplementationOnce(() => afterReset(true))],
  ['the days', () => vi.spyOn(VelmarisHealth, 'readDaily').mockImplementationOnce(() => afterReset([]))],
  ['the height', () => vi.spyOn(VelmarisHealth, 'readHeightCm').mockImplementationOnce(() => afterReset(175))],
])('a reset during the wait for %s leaves nothing behind', async (_, resetMeanwhile) => {
  resetMeanwhile();
  await connectHealth();
  expect(health()).toMatchObject({ connected: false, syncedAt: null, series: { weightKg: [], bodyFatPct: [] } });
  expect(settings()).toMatchObject({ currentWeightKg: null, heightCm: null, snapshots: [] });
});

test('connecting after a reset does not join the sync from before it', async () => {
  // This read never ends, so its sync stays the running one. Joining it would hang; the raised
  // count makes connectHealth start its own.
  vi.spyOn(VelmarisHealth, 'readDaily').mockReturnValueOnce(new Promise(() => {}));
  void syncHealth();
  health().clear();
  expect(await connectHealth()).toBe('read');
});

test('the watcher syncs on a return after an hour, reads it all after a day, and stops', async () => {
  async function returnAfter(ms: number) {
    vi.setSystemTime(NOW + ms);
    setForeground(true);
    await settled();
    // Stamps as distances from NOW: 0 is the moment of connecting, null means not stamped yet.
    return [health().syncedAt, health().historyAt].map((stamp) => stamp && Date.parse(stamp) - NOW);
  }

  const stop = watchHealth();
  onTestFinished(stop);
  expect(await returnAfter(0)).toEqual([null, null]);
  await connectHealth();
  // One millisecond short of the hour nothing is read; at the full hour it is, and at the full day
  // the history too.
  expect(await returnAfter(HOUR_MS - 1)).toEqual([0, 0]);
  expect(await returnAfter(HOUR_MS)).toEqual([HOUR_MS, 0]);
  expect(await returnAfter(DAY_MS)).toEqual([DAY_MS, DAY_MS]);
  stop();
  expect(await returnAfter(2 * DAY_MS)).toEqual([DAY_MS, DAY_MS]);
});

test('the watcher starts by reading again a history that was read in an older way', async () => {
  // Both stamps are fresh, so the older historyWay is the only reason for a sync. It starts
  // without any return to the app.
  useHealth.setState({ connected: true, syncedAt: nowIso(), historyAt: nowIso(), historyWay: 1 });
  onTestFinished(watchHealth());
  await settled();
  expect(health().historyWay).toBe(2);
});
