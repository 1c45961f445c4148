/*
 * Checks that pushing one changed meal doesn't get much dearer as the diary grows from 1 month to
 * 120. `pusher` fills a diary and returns only the push, so the filling stays out of the times
 * that `medians` takes.
 */
import { MONTHS_PER_PUT } from '@/lib/diary/sync/wire';
import type { Meal } from '@/lib/meal/records';
import { chunk } from '@/lib/values/lists';
import type { Client } from '../../service/testing/client';
import { mealOf, pushOf } from '../../service/testing/records';
import { signInByMail } from '../../service/testing/signIn';
import { medians } from '../support/measure';
import { report, reportAtMost } from '../support/report';
import type { Cluster } from './cluster';

/**
 * That makes 125 meals in the short diary and 15,000 in the long one.
 */
const MEALS_A_MONTH = 125;
const ROUNDS = 60;

/** Each diary has a database to itself: in a shared one, a scan of a whole table would slow both alike. */
export async function measureLongDiary(forShort: Cluster, forLong: Cluster): Promise<void> {
  const cost = await medians({ short: await pusher(forShort, 1), long: await pusher(forLong, 120) }, ROUNDS);
  report('pushing one meal, with a month of diary', cost('short'), 'ms');
  report('pushing one meal, with ten years', cost('long'), 'ms');
  reportAtMost('ten years against a month', cost('long') / cost('short'), 1.5, '×');
}

/** Stores a diary of so many months, and gives the work of pushing one changed meal of the latest. */
async function pusher(cluster: Cluster, months: number): Promise<() => Promise<void>> {
  const device = await signInByMail(cluster.instance(0), 'diarist@example.com');
  const diary = Array.from({ length: months }, (_, monthsAgo) => monthOfMeals(monthsAgo));
  // Sent in batches, because one push may hold only so many months.
  for (const batch of chunk(diary, MONTHS_PER_PUT)) await push(device, batch.flat());

  let stamp = Date.now();
  // Counting up gives each push a later stamp than the last, even within one millisecond, so the
  // meal is a changed one every time.
  return () => push(device, [mealAt(0, 0, new Date(stamp++))]);
}

function monthOfMeals(monthsAgo: number): Meal[] {
  return Array.from({ length: MEALS_A_MONTH }, (_, number) => mealAt(monthsAgo, number));
}

function mealAt(monthsAgo: number, number: number, changed?: Date): Meal {
  // Negative months roll back into earlier years: 13 months ago is December 2023. Days stay within
  // 1 to 28, which every month has.
  const eaten = new Date(Date.UTC(2025, -monthsAgo, 1 + (number % 28)));
  return mealOf(`meal${monthsAgo}-${number}`, ['bread', 'feta', 'olives'], {
    localDate: eaten.toISOString().slice(0, 10),
    updatedAt: (changed ?? eaten).toISOString(),
  });
}

async function push(device: Client, meals: Meal[]): Promise<void> {
  const { status } = await device.put('/api/sync', pushOf(...meals));
  // A refused push would otherwise be timed as if it had been stored.
  if (status !== 200) throw new Error(`A push was answered with ${status}`);
}
