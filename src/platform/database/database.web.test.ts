/*
 * Runs the browser's `openDatabase` against a mocked SQLite opener, and records whether each
 * failed launch ends in a reload or passes the error on. The tab lock is stubbed and the handover
 * takes 0 ms.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { startAfresh } from '../page/startAfresh';
import { connect } from './database.fake';
import { openDatabase } from './database.web';
import { openExpoSqlite } from './expoSqlite';

vi.mock('./expoSqlite', () => ({ openExpoSqlite: vi.fn() }));
vi.mock('./tabLock', () => ({ takeTabLock: vi.fn(), HANDOVER_MS: 0 }));
vi.mock('../page/startAfresh');

/** What becomes of so many launches, in each of which SQLite fails in that way. */
async function launches(count: number, failure: string): Promise<string[]> {
  vi.mocked(openExpoSqlite).mockRejectedValue(new Error(failure));
  // Rejects with a marker, which tells a launch that reached the reload from one that threw
  // SQLite's error.
  vi.mocked(startAfresh).mockRejectedValue('reload');
  const outcomes: string[] = [];
  while (outcomes.length < count) {
    await openDatabase('diary.db', () => {}).catch((end) => outcomes.push(end === 'reload' ? end : 'fallback'));
  }
  return outcomes;
}

// A successful open sets the stored count of retries back to 0, so no row inherits the retries of
// the one before.
beforeEach(async () => {
  vi.stubGlobal('isSecureContext', true);
  vi.mocked(openExpoSqlite).mockResolvedValue(connect());
  await openDatabase('diary.db', () => {});
});

// An InvalidStateError reloads three times and then gives up; a NoModificationAllowedError doesn't
// use up retries; other errors give up at once.
test.each([
  ['InvalidStateError: The object is in an invalid state.', ['reload', 'reload', 'reload', 'fallback', 'fallback']],
  ['NoModificationAllowedError: taken', ['reload', 'reload', 'reload', 'reload', 'reload']],
  ['SecurityError: private window', ['fallback']],
  ['InvalidStateError: again, after the file has opened', ['reload']],
])('a file that fails with %s', async (failure, outcomes) => {
  expect(await launches(outcomes.length, failure)).toEqual(outcomes);
});
