/*
 * Tests the SQLite store against real database files and fakes of single calls. `interceptedDiary`
 * puts a hook in front of each statement, which the tests use to make a chosen one fail, to hold
 * one up, or to record its query plan. Where it matters what was really committed, a second
 * connection to the same file looks at it. The last group covers opening old or awkward files and
 * deciding when to vacuum.
 */
import { describe, expect, test, vi } from 'vitest';
import { emptyMicros } from '@/lib/catalog/micros';
import { aFood } from '@/lib/catalog/testing/foods';
import { aMeal } from '@/lib/meal/testing/meals';
import { connect } from '@/platform/database/database.fake';
import type { SqlValue } from '@/platform/database/database.port';
import { FIRST_VERSION_SQL } from '../../testing/firstVersion';
import { idsOf, mealOf, rowsOf, temporaryDatabaseFile } from '../../testing/stores';
import type { MealRepository } from '../repository';
import { SqliteMealRepository } from './sqliteRepository';

type Interceptor = (sql: string, values?: SqlValue[]) => unknown;

/** A diary of two months, whose every later statement first goes through `intercept`, which may throw or wait. */
async function interceptedDiary(intercept: Interceptor, file?: string): Promise<MealRepository> {
  const db = connect(file);
  // Does nothing until the diary is open and filled, so that a hook sees only the statements of
  // the test itself.
  let before: Interceptor = () => {};
  const diary = await SqliteMealRepository.open({
    // The `async` wrapper turns an error thrown by the hook into a rejection, as from a real
    // database, and a promise from the hook delays the statement until it settles.
    exec: async (sql) => Promise.resolve(before(sql)).then(() => db.exec(sql)),
    run: async (sql, values) => Promise.resolve(before(sql, values)).then(() => db.run(sql, values)),
    all: async (sql, values) => Promise.resolve(before(sql, values)).then(() => db.all(sql, values)),
  });
  // 'misfiled' is stored in February, while the pulled rows below have the same id in March.
  // Writing March therefore has to remove a meal of another month too.
  const { meals, items } = rowsOf(
    mealOf('lunch', ['bread', 'feta']),
    mealOf('misfiled', ['tea'], { localDate: '2025-02-01' }),
  );
  await diary.replaceDiary(meals, items);
  before = intercept;
  return diary;
}

const pulled = rowsOf(
  mealOf('misfiled', ['soup']),
  ...Array.from({ length: 120 }, (_, index) => mealOf(`m${index}`, ['rice'])),
);
const newItems = mealOf('lunch', ['olives', 'wine']).items;

test.each<[string, (diary: MealRepository) => Promise<unknown>]>([
  ['replacing a month', (diary) => diary.replaceMonth('2025-03', pulled.meals, pulled.items)],
  [
    'merging a month',
    (diary) => diary.mergeMonth('2025-03', () => ({ ...pulled, sentIds: pulled.meals.map(({ id }) => id) })),
  ],
  ['replacing items', (diary) => diary.replaceItems('lunch', newItems)],
  ['replacing the diary', (diary) => diary.replaceDiary(pulled.meals, pulled.items)],
  ['logging a meal', (diary) => diary.createMeal(aMeal({ id: 'new' }), mealOf('new', ['rice']).items)],
  ['replacing a meal', (diary) => diary.replaceMeal('lunch', aMeal({ id: 'new' }), mealOf('new', ['rice']).items)],
  ['purging meals', (diary) => diary.purgeMeals(['lunch', 'misfiled'])],
])('%s leaves the diary as it was, whichever statement fails', async (_name, write) => {
  const file = temporaryDatabaseFile();
  // Counts down to the statement that fails. With 2, two statements pass and the third throws. The
  // counter is then at -1 and no longer hits 0, so a rollback gets through.
  let statementsLeft = -1;
  const diary = await interceptedDiary(() => {
    if (statementsLeft-- === 0) throw new Error('Disk failure');
  }, file);
  const onDisk = await SqliteMealRepository.open(connect(file));
  const old = await diary.exportDiary();

  let failures = 0;
  // Each round lets one more statement pass than the last, so that every statement of the write
  // fails once. The loop ends when the write finishes before its turn to fail comes.
  for (; ; failures++) {
    statementsLeft = failures;
    const outcome = await write(diary).then(() => 'written', String);
    statementsLeft = -1;
    if (outcome === 'written') break;
    expect(outcome).toBe('Error: Disk failure');
    // The writing connection would show changes that were left in an open transaction, and the
    // other one those that were committed too early. Both have to show the old diary.
    expect([await diary.exportDiary(), await onDisk.exportDiary()]).toEqual([old, old]);
  }

  // Guards against a loop that proves nothing because the write was over after hardly any
  // statements.
  expect(failures).toBeGreaterThanOrEqual(4);
  expect(await onDisk.exportDiary()).not.toEqual(old);
  expect(await onDisk.exportDiary()).toEqual(await diary.exportDiary());
});

test('what is asked for during a transaction neither sees it nor rolls back with it', async () => {
  const file = temporaryDatabaseFile();
  let meanwhile: Promise<unknown[]> | undefined;
  const diary = await interceptedDiary(async (sql) => {
    // Acts at the first insert of an item, when the transaction is open and has already changed
    // something. The check of `meanwhile` keeps later inserts from starting it all again.
    if (meanwhile || !sql.startsWith('INSERT INTO meal_items')) return;
    // Not awaited here: these calls wait for the transaction, which waits for this hook, so
    // awaiting them would block both for good.
    meanwhile = Promise.all([
      diary.listMealsByDate('2025-03-14').then(idsOf),
      diary.createMeal(aMeal({ id: 'new' })),
      diary.setMealPhoto('lunch', { photoLocalUri: 'file:///thumb.jpg' }),
      diary.upsertFood(aFood({ source: 'user' })),
    ]);
    // Gives the calls time to slip into the transaction, if they could, before it fails and rolls
    // back.
    await new Promise((resolve) => setTimeout(resolve, 20));
    throw new Error('Disk failure');
  }, file);

  await expect(diary.replaceMonth('2025-03', pulled.meals, pulled.items)).rejects.toThrow('Disk failure');
  // The read shows neither the pulled meals, which were rolled back, nor 'new', which was asked
  // for after it.
  expect((await meanwhile)?.[0]).toEqual(['lunch']);
  expect(await diary.listMealsByDate('2025-03-14')).toMatchObject([
    { id: 'lunch', photoLocalUri: 'file:///thumb.jpg' },
    { id: 'new' },
  ]);
  expect(await connect(file).all('SELECT source FROM foods')).toEqual([{ source: 'user' }]);
});

test('a read waits for no other read, and a write for all that were asked for before it', async () => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Only the query for recent days has a `GROUP BY` here, so that one read hangs until `answer` is
  // called.
  const diary = await interceptedDiary((sql) => (sql.includes('GROUP BY') ? answered : undefined));
  const done: string[] = [];
  const days = diary.listRecentDays().then(([day]) => done.push(`${day?.mealCount} on a day`));
  // This would never come back if reads waited for each other.
  expect(await diary.getMeal('lunch')).toMatchObject({ id: 'lunch' });
  const deletion = diary.softDeleteMeal('lunch').then(() => done.push('deleted'));
  const later = diary.getMeal('lunch').then((meal) => done.push(`then ${meal}`));
  // The deletion can't win the race while the first read hangs. Twenty milliseconds without an
  // answer count as waiting.
  expect(await Promise.race([deletion, new Promise((resolve) => setTimeout(resolve, 20, 'waits'))])).toBe('waits');

  answer();
  await Promise.all([days, deletion, later]);
  // The first read still counts the meal, and the one asked for after the deletion no longer finds
  // it.
  expect(done).toEqual(['1 on a day', 'deleted', 'then null']);
});

test('everyday reads and writes never go through the whole diary', async () => {
  const file = temporaryDatabaseFile();
  const plans: string[] = [];
  const diary = await interceptedDiary(async (sql, values) => {
    // The plan is asked for on another connection, so that the question itself isn't intercepted.
    // It depends on the schema and not on uncommitted rows.
    const steps = await connect(file).all<{ detail: string }>(`EXPLAIN QUERY PLAN ${sql}`, values);
    plans.push(...steps.map((step) => step.detail));
  }, file);

  await diary.listMealsByDate('2025-03-14');
  await diary.listLoggedMeals();
  await diary.listQueuedMealIds();
  await diary.editMeal('lunch', () => ({ items: newItems }));
  await diary.exportForPush();
  await diary.mergeMonth('2025-03', (stored) => ({ ...stored, sentIds: ['lunch'] }));

  // These indexes hold only the few meals that are asked for.
  const scans = plans.filter((step) => step.startsWith('SCAN meal'));
  // The prefix 'SCAN meal' covers both `meals` and `meal_items`. A scan is accepted only over one
  // of the small partial indexes.
  expect(scans.filter((step) => !/meals_(awaiting_upload|queued|undated|unsent)_idx/.test(step))).toEqual([]);
  // Shows that plans were recorded at all, since an empty list would pass the check above.
  expect(plans).toContainEqual(expect.stringContaining('meals_unsent_idx'));
});

test('a food that could not be stored or removed is, by another try', async () => {
  const file = temporaryDatabaseFile();
  let failing = false;
  const diary = await interceptedDiary(() => {
    if (failing) throw new Error('Disk failure');
  }, file);

  for (const [write, foodsLeft] of [
    [() => diary.upsertFood(aFood({ externalId: 'own', source: 'user' })), [{ external_id: 'own' }]],
    [() => diary.removeFood('own'), []],
  ] as const) {
    failing = true;
    // The failed attempt must not leave the food list in memory believing that the change is
    // stored, or the second try would have nothing to write.
    await expect(write()).rejects.toThrow('Disk failure');
    failing = false;
    await write();
    expect(await connect(file).all('SELECT external_id FROM foods')).toEqual(foodsLeft);
  }
});

describe('the file', () => {
  test('of the first version gains the later columns, and damaged texts read as empty', async () => {
    const db = connect();
    await db.exec(FIRST_VERSION_SQL);
    // JSON that breaks off in the middle, as a damaged file might hold.
    await db.exec(`UPDATE meals SET hidden_calorie_warnings = '{"oil'`);

    const diary = await SqliteMealRepository.open(db);
    // Storing `nova` works only if opening the file has added its column.
    await diary.upsertFood(aFood({ source: 'user', nova: 2 }));
    expect(await diary.getMeal('lunch')).toMatchObject({
      hiddenCalorieWarnings: [],
      items: [{ micros: emptyMicros(), kind: null }],
    });
    expect(await db.all('SELECT nova FROM foods')).toEqual([{ nova: 2 }]);
  });

  test('opens when its journal mode cannot be changed', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const db = connect();
    // Only the first statement of the opening fails. Those after it run as usual, so the tables
    // still get created.
    vi.spyOn(db, 'exec').mockRejectedValueOnce(new Error('No shared memory'));

    expect(await (await SqliteMealRepository.open(db)).isEmpty()).toBe(true);
    expect(warn).toHaveBeenCalledWith('diary journal unchanged', expect.any(Error));
  });

  // Both the number of free pages and their share count. 255 of 1000 is over a quarter but too few
  // pages, 256 of 1280 is exactly a fifth and enough, and 300 of 2000 is only 15 percent.
  test.each([
    { free: 255, pages: 1000, vacuums: false },
    { free: 256, pages: 1280, vacuums: true },
    { free: 300, pages: 2000, vacuums: false },
  ])('with $free free pages of $pages is vacuumed: $vacuums', async ({ free, pages, vacuums }) => {
    const db = connect();
    const diary = await SqliteMealRepository.open(db);
    vi.spyOn(db, 'all').mockResolvedValue([{ page_count: pages, freelist_count: free }]);
    const exec = vi.spyOn(db, 'exec');

    await diary.compact();
    expect(exec.mock.calls).toEqual(vacuums ? [['VACUUM']] : []);
  });
});
