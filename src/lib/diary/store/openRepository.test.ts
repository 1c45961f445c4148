/*
 * Plays out several launches on one device to check which store the diary opens in, when the sync
 * state is dropped and how meals saved in JSON reach SQLite. Each launch gets fresh modules, while
 * `file` and `deviceValues` carry over what a device would keep. The JSON store is chosen by
 * making the opening of the database throw. Within a test the launches build on each other, so
 * their order matters.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { connect } from '@/platform/database/database.fake';
import { temporaryDatabaseFile } from '../testing/stores';
import type { DbBackend } from './repository';

const SYNCED = { monthVersions: { '2025-03': '7' } };
const NEVER_SYNCED = { monthVersions: {} };

let file: string;
let deviceValues: Map<string, string>;

/** A new process on the same device. */
async function launch(backend: DbBackend) {
  // The open repository lives in a module variable, so without this reset the next launch would
  // get the previous one's. Modules that belong to the launch must be imported dynamically after
  // this line.
  vi.resetModules();
  const { keyValue, storedValues } = await import('@/platform/storage/keyValue.fake');
  for (const [key, value] of deviceValues) storedValues.set(key, value);
  // From here on this launch writes straight into the map that the next launch copies.
  deviceValues = storedValues;
  vi.spyOn(await import('@/platform/database/database.fake'), 'openDatabase').mockImplementation(async () => {
    if (backend === 'json') throw new Error('No SQLite');
    return connect(file);
  });
  // Imported once storage is filled, so that the account can find what the last launch saved.
  const { useAccount } = await import('@/state/account');
  return { keyValue, account: useAccount.getState, ...(await import('./openRepository')) };
}

async function syncAMeal(backend: DbBackend, userId = 'eleni') {
  const app = await launch(backend);
  await (await app.initDatabase()).createMeal(aMeal({ userId }));
  // The versions are set after the diary has opened, since opening is what may reset them.
  app.account().setAccount({ lastUserId: userId, ...SYNCED });
  return app;
}

async function accountAfterLaunch(backend: DbBackend) {
  const app = await launch(backend);
  await app.initDatabase();
  return app.account();
}

beforeEach(() => {
  file = temporaryDatabaseFile();
  deviceValues = new Map();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test.each(['sqlite', 'json'] as const)('the diary opens once, on %s', async (backend) => {
  const { initDatabase, getRepository, getDbBackend } = await launch(backend);
  expect(getRepository).toThrow('Database is not ready yet');

  const opened = await initDatabase();
  expect(await initDatabase()).toBe(opened);
  expect(getRepository()).toBe(opened);
  expect(getDbBackend()).toBe(backend);
  // The fallback warns once. The second initDatabase returns the held repository without trying
  // SQLite again.
  expect(console.warn).toHaveBeenCalledTimes(backend === 'json' ? 1 : 0);
});

test('when neither store opens, the failure stands until a retry succeeds', async () => {
  const { initDatabase, getRepository, keyValue } = await launch('json');
  // The rejection is a string, so initDatabase puts its own Error in its place. It happens only
  // once, which lets the second attempt through.
  vi.spyOn(keyValue, 'get').mockRejectedValueOnce('not an error');

  await expect(initDatabase()).rejects.toThrow('Could not open the diary');
  expect(getRepository).toThrow('Could not open the diary');
  expect(await initDatabase()).toBe(getRepository());
});

describe('the sync state', () => {
  test.each(['sqlite', 'json'] as const)('outlives a restart on %s', async (backend) => {
    await syncAMeal(backend);
    expect(await accountAfterLaunch(backend)).toMatchObject(SYNCED);
  });

  test('starts afresh at each change of backend', async () => {
    await syncAMeal('sqlite');
    expect(await accountAfterLaunch('json')).toMatchObject(NEVER_SYNCED);

    // This sets versions again, now alongside the JSON diary. They must not pass for versions of
    // the SQLite file, even though that file can show the meal afterwards.
    await syncAMeal('json');
    const app = await launch('sqlite');
    expect(await (await app.initDatabase()).getMeal('meal-1')).not.toBeNull();
    expect(app.account()).toMatchObject(NEVER_SYNCED);
  });

  test('starts afresh when the file was lost', async () => {
    await syncAMeal('sqlite');
    // A new path stands for the lost file. The stored account still has its versions, but the
    // diary they describe is empty.
    file = temporaryDatabaseFile();
    expect(await accountAfterLaunch('sqlite')).toMatchObject(NEVER_SYNCED);
  });

  test('starts afresh when full storage kept the last changes from being saved', async () => {
    const { keyValue, getRepository } = await syncAMeal('json');
    // From now on nothing reaches storage, so 'pulled' exists only in this launch's memory. If the
    // versions survived, the next launch would take March for complete without that meal.
    vi.spyOn(keyValue, 'set').mockRejectedValue(new Error('Quota exceeded'));
    await getRepository().createMeal(aMeal({ id: 'pulled' }));

    expect(await accountAfterLaunch('json')).toMatchObject(NEVER_SYNCED);
  });
});

test("a change of backend doesn't bring back the diary of an earlier person", async () => {
  await syncAMeal('sqlite', 'eleni');
  await syncAMeal('json', 'nikos');

  const { initDatabase } = await launch('sqlite');
  // Matching against an array also compares its length, so the first person's meal must be gone
  // from the file.
  expect((await (await initDatabase()).exportDiary()).meals).toMatchObject([{ userId: 'nikos' }]);
});

describe('when SQLite opens after a launch without it', () => {
  const [EARLY, LATE] = ['2025-03-14T10:00:00.000Z', '2025-03-14T11:00:00.000Z'];

  async function storeMeals(backend: DbBackend, meals: Partial<Meal>[]) {
    const app = await launch(backend);
    const repository = await app.initDatabase();
    app.account().setAccount({ lastUserId: 'eleni', ...SYNCED });
    for (const fields of meals) {
      const meal = aMeal({ userId: 'eleni', updatedAt: EARLY, ...fields });
      // The item's id names the backend, so a test can tell which copy of a meal its items came
      // from.
      await repository.createMeal(meal, [anItem({ id: `${meal.id} on ${backend}`, mealId: meal.id })]);
    }
    return app;
  }

  test('the later copy of each meal stays, to be sent, and the document goes', async () => {
    await storeMeals('sqlite', [
      { id: 'untouched' },
      { id: 'edited', photoLocalUri: 'idb:thumbs/edited' },
      { id: 'moved', updatedAt: LATE, localDate: '2025-02-28' },
    ]);
    // 'edited' is later here and replaces the file's copy. 'moved' is earlier here, so the file's
    // copy stays. 'new' has no rival and is added.
    await storeMeals('json', [{ id: 'edited', updatedAt: LATE }, { id: 'moved' }, { id: 'new' }]);

    const { initDatabase, keyValue, account } = await launch('sqlite');
    const { meals, items } = await (await initDatabase()).exportDiary();
    expect(items.map(({ id }) => id).sort()).toEqual([
      'edited on json',
      'moved on sqlite',
      'new on json',
      'untouched on sqlite',
    ]);
    // The JSON copy won but was stored without a photo, so the takeover fills in the address from
    // the file's copy.
    expect(meals.find(({ id }) => id === 'edited')?.photoLocalUri).toBe('idb:thumbs/edited');
    expect(account()).toMatchObject(NEVER_SYNCED);
    expect(await keyValue.get('velmaris.diary')).toBeNull();
  });

  test('what was erased meanwhile goes from the file too, and only that', async () => {
    await storeMeals('sqlite', [{ id: 'erased' }]);
    await storeMeals('json', []);
    // Erasing runs while the JSON store is open, so 'erased' still sits in the SQLite file and can
    // go only at a launch that opens it. The dynamic import makes it act on the modules of the
    // current launch.
    await (await import('@/lib/account/session/erase')).resetEverything();
    await storeMeals('json', [{ id: 'next' }]);
    await storeMeals('sqlite', [{ id: 'last' }]);

    // One more launch shows that the erasure isn't repeated: 'next', which came over from JSON,
    // and 'last', written after the file had opened, both stay.
    const { meals } = await (await (await launch('sqlite')).initDatabase()).exportDiary();
    expect(meals.map(({ id }) => id).sort()).toEqual(['last', 'next']);
  });

  test.each(['nikos', null])('the meals of an earlier person go with it, on the device of %s', async (lastUserId) => {
    // The account changes after the meal was stored, so the document holds a meal whose owner is
    // no longer the last user. It is not taken over, yet the document is removed.
    (await storeMeals('json', [{}])).account().setAccount({ lastUserId });

    const { initDatabase, keyValue } = await launch('sqlite');
    expect(await (await initDatabase()).isEmpty()).toBe(true);
    expect(await keyValue.get('velmaris.diary')).toBeNull();
  });
});
