/*
 * Runs the diary's queries and hooks against a test repository, through a real QueryClient and
 * under a fake clock. `client` is shared with the helpers below and replaced before each test,
 * along with the repository, which then holds just `lunch`. The tests look at the cache itself:
 * which keys it holds, in what order, and which of them are invalidated. That order is the one in
 * which the queries were first made, so the order of reads in a test matters.
 */
import { onlineManager, QueryClient, QueryObserver } from '@tanstack/react-query';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { markAnalyzing } from '@/lib/analysis/progress/analyzing';
import type { Period } from '@/lib/time/period';
import { syncMealToCloud } from '../sync/scheduler';
import { pass, renderHook } from '../testing/renderHook';
import { openTestRepository } from '../testing/repository';
import { idsOf, mealOf } from '../testing/stores';
import { diaryKeys, invalidateDiary, invalidateEverything, invalidateSynced, patchMealInCache } from './cache';
import { useMeal, usePeriodMeals, useTurningMeals } from './hooks';
import { dayQuery, historyQuery, mealQuery, rangeQuery, recentDaysQuery } from './reads';
import { removeMealFromDiary, restoreMealToDiary } from './removal';

vi.mock('@/lib/usage/track');
vi.mock('../sync/scheduler');

const DAY = '2025-03-14';
const lunch = mealOf('lunch', ['feta']);

let client: QueryClient;

/**
 * A key becomes one line of text, so a day's list reads 'meals 2025-03-14' and a single meal 'meal
 * lunch'.
 */
const cachedKeys = () =>
  client
    .getQueryCache()
    .getAll()
    .map((query) => query.queryKey.join(' '));
const invalidKeys = () =>
  client
    .getQueryCache()
    .findAll({ predicate: (query) => query.state.isInvalidated })
    .map((query) => query.queryKey[0]);

/**
 * Puts five entries into the cache in a fixed order: day, range, history, recent days, meal.
 * Expectations further down list them in that order.
 */
async function readEverything(): Promise<void> {
  await client.fetchQuery(dayQuery(DAY));
  await client.fetchQuery(rangeQuery(DAY, DAY));
  await client.fetchQuery(historyQuery(28));
  await client.fetchQuery(recentDaysQuery(31));
  await client.fetchQuery(mealQuery('lunch'));
}

beforeEach(async () => {
  // The clock stands on DAY, so `lunch` falls within the days that the history counts back from
  // now.
  vi.useFakeTimers({ now: new Date('2025-03-14T20:00:00.000Z') });
  client = new QueryClient();
  await openTestRepository([lunch]);
  // Vitest runs the function that a `beforeEach` returns once the test is over.
  return () => vi.useRealTimers();
});

test('the diary is read without a network', async () => {
  // The manager is global, so it has to be set back or later tests would run offline.
  onlineManager.setOnline(false);
  onTestFinished(() => onlineManager.setOnline(true));
  // Not awaited: a query that waited for the network would never settle, and the test would hang
  // instead of failing on the expectation.
  void client.prefetchQuery(dayQuery(DAY));
  await vi.advanceTimersByTimeAsync(0);

  expect(client.getQueryData(diaryKeys.day(DAY))).toEqual([lunch]);
});

test('reading a day or a meal settles the meals whose reading was lost, and reading a range does not', async () => {
  const analyzing = { status: 'analyzing' } as const;
  const diary = await openTestRepository([
    mealOf('empty', [], analyzing),
    mealOf('filled', ['feta'], analyzing),
    mealOf('running', [], analyzing),
  ]);
  // Being marked is what tells 'running' from 'empty'. Both are analyzing without items, but only
  // the unmarked one is settled.
  markAnalyzing('running');

  // The range has to be read first, since the two reads after it write the settled statuses to the
  // store.
  expect(await client.fetchQuery(rangeQuery(DAY, DAY))).toMatchObject([analyzing, analyzing, analyzing]);
  expect(await client.fetchQuery(mealQuery('filled'))).toMatchObject({ status: 'logged' });
  const day = await client.fetchQuery(dayQuery(DAY));
  expect(day.map((meal) => meal.status)).toEqual(['needs_manual', 'logged', 'analyzing']);
  expect(await diary.listMealsByDate(DAY)).toEqual(day);
});

test('settling never overwrites an outcome that was written after the read', async () => {
  const diary = await openTestRepository([mealOf('lunch', [], { status: 'analyzing' })]);
  // Left running, so that the update can land between reading the meal and settling it. The
  // settling edit looks at the current copy, finds 'queued' and leaves it.
  const read = client.fetchQuery(mealQuery('lunch'));
  await diary.updateMeal('lunch', { status: 'queued' });

  expect((await read)?.status).toBe('queued');
});

test('invalidating reaches every list, and a meal only when it is named or a sync may have changed it', async () => {
  await readEverything();
  await invalidateDiary(client);
  expect(invalidKeys()).toEqual(['meals', 'meals-range', 'history', 'days']);

  for (const invalidate of [() => invalidateDiary(client, 'lunch'), () => invalidateSynced(client)]) {
    // A successful read clears the invalidated mark, so the second round doesn't pass on what the
    // first one left behind.
    await client.fetchQuery(mealQuery('lunch'));
    expect(invalidKeys()).not.toContain('meal');
    await invalidate();
    expect(invalidKeys()).toContain('meal');
  }
});

test.each([invalidateDiary, invalidateEverything])(
  '%o does not settle for a first read that is under way',
  async (invalidate) => {
    const diary = await openTestRepository([lunch]);
    // The first read answers with an empty list after 100 ms. Later ones reach the repository and
    // find `lunch`.
    vi.spyOn(diary, 'listMealsByDate').mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 100, [])));
    onTestFinished(new QueryObserver(client, dayQuery(DAY)).subscribe(() => {}));

    // By default, invalidating joins a first read that has no data yet, and its outdated empty
    // list would then stay in the cache.
    void invalidate(client);
    await vi.advanceTimersByTimeAsync(100);
    expect(client.getQueryData(diaryKeys.day(DAY))).toEqual([lunch]);
  },
);

test('a patch shows wherever its meal is cached, and touches nothing else', async () => {
  await readEverything();
  await invalidateDiary(client, 'lunch');
  // Writing to an entry would clear its invalidated mark. Five marks still standing show that a
  // patch for an unknown meal wrote to none.
  patchMealInCache(client, 'unknown', { userPortion: 0.1 });
  expect([cachedKeys().length, invalidKeys().length]).toEqual([5, 5]);

  patchMealInCache(client, 'lunch', { userPortion: 0.5 });
  const half = { ...lunch, userPortion: 0.5 };
  // The recent days hold counts and no meals, so the fourth entry stays as it was.
  expect(client.getQueriesData({}).map(([, data]) => data)).toEqual([
    [half],
    [half],
    [half],
    [{ localDate: DAY, mealCount: 1 }],
    half,
  ]);
});

test('a deleted meal leaves the cache without a read, an undo brings it back, and both are pushed', async () => {
  await readEverything();
  await removeMealFromDiary('lunch', client);
  // Nothing observes these queries, so invalidating them starts no read: the empty list comes from
  // the change to the cache.
  expect(client.getQueryData(diaryKeys.day(DAY))).toEqual([]);
  expect(cachedKeys()).not.toContain('meal lunch');
  expect(await client.fetchQuery(rangeQuery(DAY, DAY))).toEqual([]);

  await restoreMealToDiary('lunch', client);
  // With an endless `staleTime` the empty list cached above would be served again, unless the undo
  // had invalidated it.
  expect(idsOf(await client.fetchQuery({ ...rangeQuery(DAY, DAY), staleTime: Infinity }))).toEqual(['lunch']);
  expect(syncMealToCloud).toHaveBeenCalledTimes(2);
});

/**
 * `renderHook` hands its hook a single value, hence the pair.
 */
function usePeriod([anchor, period]: [string, Period]) {
  return usePeriodMeals(anchor, period);
}

describe('on screen', () => {
  test("a meal shows at once from its day's list, and an empty id reads nothing", async () => {
    await client.fetchQuery(dayQuery(DAY));
    const { results, rerender } = await renderHook(useMeal, 'lunch', client);
    expect(results[0]).toMatchObject({ data: lunch, isPlaceholderData: true });

    await rerender('');
    expect(results.at(-1)).toMatchObject({ data: undefined, fetchStatus: 'idle' });
  });

  test('a day stays until the next has been read, and its neighbours are read ahead', async () => {
    const { results, rerender } = await renderHook((date: string) => useTurningMeals(date).data, DAY, client);
    await pass(1);
    expect(cachedKeys()).toEqual(['meals 2025-03-14', 'meals 2025-03-13', 'meals 2025-03-15']);

    // Drops the earlier renders, so that the expectation sees the turn alone: `lunch` first, then
    // the empty day, with no undefined between them.
    results.length = 0;
    await rerender('2025-01-01');
    await pass(0);
    expect(results.map((meals) => meals && idsOf(meals))).toEqual([['lunch'], []]);
  });

  test('neighbouring periods are read once the paging has paused, but never years', async () => {
    const { rerender } = await renderHook(usePeriod, [DAY, 'year'], client);
    await pass(250);
    await rerender([DAY, 'month']);
    // One short of the 250 that the week gets below, so no neighbours of March are read. The year
    // had its full 250 and still has none.
    await pass(249);
    await rerender([DAY, 'week']);
    await pass(250);

    expect(cachedKeys()).toEqual([
      'meals-range 2025-01-01 2025-12-31',
      'meals-range 2025-03-01 2025-03-31',
      'meals-range 2025-03-10 2025-03-16',
      'meals-range 2025-03-03 2025-03-09',
      'meals-range 2025-03-17 2025-03-23',
    ]);
  });
});
