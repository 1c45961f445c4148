/*
 * Runs rows through the app's client against a freshly started service and returns the outcomes in
 * the order of the rows. It overwrites the shared `build` addresses and the stored session, so two
 * calls must not overlap.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { writeSessionToken } from '@/lib/cloud/session';
import { chunk } from '@/lib/values/lists';
import { build } from '@/platform/app/build';
import { spawnService } from '../../service/testing/process';
import { signInByMail } from '../../service/testing/signIn';

/** Fewer than the service allows one person in an hour. */
const READINGS_A_PERSON = 100;

/** Has the app's own client read every row at a real service. */
export async function readAll<Row, Outcome>(
  settings: Record<string, string>,
  rows: readonly Row[],
  read: (row: Row) => Promise<Outcome>,
): Promise<Outcome[]> {
  const DATA_DIR = await mkdtemp(join(tmpdir(), 'velmaris-'));
  const READINGS_PER_DAY = String(READINGS_A_PERSON);
  const service = await spawnService({ ...settings, DATA_DIR, WEB_DIR: 'public', READINGS_PER_DAY });
  build.apiUrl = service.url;
  build.analyzeUrl = `${service.url}/api/analyze`;
  const outcomes: Outcome[] = [];
  try {
    // Each chunk signs in as a new person, so nobody passes the daily limit set above: 250 rows
    // need three people, with 100, 100 and 50.
    for (const [number, ownRows] of chunk(rows, READINGS_A_PERSON).entries()) {
      await writeSessionToken((await signInByMail(service, `eater${number}@example.com`)).token);
      for (const row of ownRows) outcomes.push(await read(row));
    }
  } finally {
    // The service stops first, since its data lies in the folder that is then deleted. Both steps
    // also run when a reading throws.
    await service.stop();
    await rm(DATA_DIR, { recursive: true, force: true });
  }
  return outcomes;
}
