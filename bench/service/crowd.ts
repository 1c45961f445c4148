/*
 * Keeps a crowd of devices pushing and pulling, kills the cluster halfway, and checks that each
 * acknowledged meal is still stored. The devices share one `Run`, and the devices of one person
 * share a `Diary`. `measureCrowd` moves the phase around the crash, which lets `attempt` tell a
 * request that was cut off from one that failed. Stored meals are compared only after the devices
 * have stopped, since until then a newer version could still arrive.
 */
import { setTimeout } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import type { MonthsPutReply, SyncIndex } from '@/lib/diary/sync/wire';
import type { Meal } from '@/lib/meal/records';
import { sumBy } from '@/lib/values/lists';
import { type Client, clientAt, type Reply, type SignedIn } from '../../service/testing/client';
import { mealOf, pushOf } from '../../service/testing/records';
import { signInByMail } from '../../service/testing/signIn';
import { percentile } from '../support/measure';
import { report, reportAtLeast, reportAtMost } from '../support/report';
import type { Cluster } from './cluster';

const PEOPLE = 50;
const DEVICES_EACH = 2;
/** Of load before the kill, and again after the restart. */
const HALF_MS = 8000;
const RETRY_MS = 200;
/**
 * Each write of a diary adds a millisecond, so its versions have distinct stamps in order: write 3
 * gets 2025-07-01T00:00:00.003Z.
 */
const FIRST_STAMP = Date.UTC(2025, 6, 1);

interface Diary {
  owner: SignedIn;
  writes: number;
  /** The newest version of each meal for which a push was answered. */
  acknowledged: Map<string, Meal>;
}

interface Run {
  over: boolean;
  /** Odd from the kill until the restart. */
  phase: number;
  failures: number;
  times: number[];
}

export async function measureCrowd(cluster: Cluster): Promise<void> {
  const diaries = await Promise.all(
    Array.from({ length: PEOPLE }, async (_, number): Promise<Diary> => {
      const owner = await signInByMail(cluster.instance(number), `person${number}@example.com`);
      return { owner, writes: 0, acknowledged: new Map() };
    }),
  );

  const run: Run = { over: false, phase: 0, failures: 0, times: [] };
  // Devices are numbered within a person, so with two instances a person's two devices talk to
  // different ones.
  const devices = diaries.flatMap((diary) =>
    Array.from({ length: DEVICES_EACH }, (_, number) =>
      runDevice(run, clientAt(cluster.instance(number).url, diary.owner.token), diary),
    ),
  );
  await setTimeout(HALF_MS);
  // Raised before the kill, so that a request that breaks as the processes die already finds the
  // phase odd.
  run.phase++;
  await cluster.crash();
  run.phase++;
  await setTimeout(HALF_MS);
  run.over = true;
  // Taken before the devices wind down, so late answers don't count. The divisor is the two
  // halves, 16 seconds, without the restart between them.
  report('requests a second', run.times.length / ((2 * HALF_MS) / 1000));
  await Promise.all(devices);

  report(`p95, with ${devices.length} devices that never pause`, percentile(run.times, 95), 'ms');
  report('memory of an instance', cluster.megabytes(), 'MB');
  reportAtMost('failed requests, but for those that the kill cut off', run.failures, 0);
  const acknowledged = sumBy(diaries, (diary) => diary.acknowledged.size);
  // Without this, a run in which nothing was acknowledged would pass the check for lost meals.
  reportAtLeast('meals acknowledged', acknowledged, PEOPLE);
  const lost = await Promise.all(diaries.map(lostMeals));
  reportAtMost('of those, missing or not in their newest version', lost.flat().length, 0);
}

/** Pushes a meal, then pulls the months that its sibling has changed, over and over. */
async function runDevice(run: Run, device: Client, diary: Diary): Promise<void> {
  const versions = new Map<string, string | undefined>();
  const note = (reply?: MonthsPutReply) => {
    for (const [key, month] of Object.entries(reply?.months ?? {})) versions.set(key, month.updatedAt);
  };

  while (!run.over) {
    const meal = nextWrite(diary);
    const pushed = await attempt(run, () => device.put<MonthsPutReply>('/api/sync', pushOf(meal)));
    // Read after the push, because the sibling may have had a newer version answered meanwhile.
    // ISO stamps of this form sort as text, so an older version that is answered late doesn't
    // replace it.
    const newest = diary.acknowledged.get(meal.id)?.updatedAt ?? '';
    if (pushed && meal.updatedAt > newest) diary.acknowledged.set(meal.id, meal);
    note(pushed);

    const index = await attempt(run, () => device.get<SyncIndex>('/api/sync?v=2'));
    const stale = Object.entries(index?.months ?? {}).filter(([key, month]) => versions.get(key) !== month.updatedAt);
    const keys = stale.map(([key]) => key);
    // The array turns into a comma-separated list, as in `months=2025-01,2025-02`.
    if (keys.length > 0) note(await attempt(run, () => device.get<MonthsPutReply>(`/api/sync?months=${keys}`)));
  }
}

/** Every meal is written twice in a row, so a person's two devices often race for the same one. */
function nextWrite(diary: Diary): Meal {
  // Read and raised in one step without awaiting, so the two devices never take the same write.
  // Writes 12 and 13 are both `meal6`, in 2025-01, but with different foods, so the versions can
  // be told apart.
  const write = diary.writes++;
  const number = Math.floor(write / 2);
  return mealOf(`meal${number}`, [`bread${write}`, `feta${write}`, `olives${write}`], {
    localDate: `2025-0${1 + (number % 6)}-14`,
    updatedAt: new Date(FIRST_STAMP + write).toISOString(),
  });
}

/** A request that the kill cuts off is sent again, as the app would. Any other that goes wrong is a failure. */
async function attempt<Body>(run: Run, send: () => Promise<Reply<Body>>): Promise<Body | undefined> {
  for (;;) {
    const { phase } = run;
    const start = performance.now();
    // Only a missing reply becomes undefined; an answer with another status is kept, and counts as
    // a failure even during the restart.
    const reply = await send().catch(() => undefined);
    if (reply?.status === 200) {
      // Covers the try that succeeded, without earlier tries or the waits between them.
      run.times.push(performance.now() - start);
      return reply.body;
    }
    // The phase at the start catches requests sent while the cluster was down, and the comparison
    // those sent before the kill: one that starts in phase 0 and breaks in phase 1 is retried, one
    // that starts and breaks in phase 2 is not.
    const cutOff = !reply && (phase % 2 === 1 || phase !== run.phase);
    if (!cutOff) {
      run.failures++;
      return undefined;
    }
    await setTimeout(RETRY_MS);
  }
}

async function lostMeals({ owner, acknowledged }: Diary): Promise<Meal[]> {
  const { body } = await owner.get<{ meals: Meal[] }>('/api/account');
  const stored = new Map(body.meals.map((meal) => [meal.id, meal]));
  // A meal that is missing compares as undefined, so it counts as lost too.
  return [...acknowledged.values()].filter((meal) => !isDeepStrictEqual(stored.get(meal.id), meal));
}
