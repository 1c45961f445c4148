/*
 * Holds the SQLite and JSON repositories to the same behaviour by running every test against both.
 * Each test begins with empty storage, an empty catalog and a clock that stands at NOW, so stamps
 * can be compared exactly. `diary` is the repository under test, and `reopen` opens another one on
 * the same stored data, which shows what was really saved rather than just held in memory. The
 * groups cover meals, sync, photos and foods.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { loadCatalogFoods, retiredCatalogFoods } from '@/lib/catalog/load/catalog';
import { emptyMicros } from '@/lib/catalog/micros';
import { aFood } from '@/lib/catalog/testing/foods';
import type { Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { connect } from '@/platform/database/database.fake';
import { storedValues } from '@/platform/storage/keyValue.fake';
import { idsOf, mealOf, rowsOf, temporaryDatabaseFile } from '../testing/stores';
import { JsonMealRepository } from './json/jsonRepository';
import type { MealRepository } from './repository';
import { SqliteMealRepository } from './sqlite/sqliteRepository';

// The catalog's functions become mocks, so each test decides which foods it offers and can count
// how often it was loaded.
vi.mock('@/lib/catalog/load/catalog');

const NOW = '2025-03-20T10:00:00.000Z';
const LONG_AGO = '2024-01-01T00:00:00.000Z';

afterEach(() => {
  vi.useRealTimers();
});

// Only SQLite uses the file. The JSON repository finds its data again in `storedValues`, so
// reopening works for both as long as that map isn't cleared in between.
describe.each([
  { name: 'SQLite', open: (file: string) => SqliteMealRepository.open(connect(file)) },
  { name: 'JSON', open: () => JsonMealRepository.open() },
])('the $name repository', ({ open }) => {
  let diary: MealRepository;
  let reopen: () => Promise<MealRepository>;

  // Stores meals one after the other with the stamps they were given, which lets a test choose its
  // own `updatedAt` and `deletedAt`.
  async function store(...meals: Meal[]): Promise<void> {
    for (const meal of meals) await diary.createMeal(meal, meal.items);
  }

  // Reads from a reopened diary and mixes the ids of meals and items, so an item left behind by a
  // removed meal shows up too. Sorting makes the order of the export irrelevant.
  async function storedIds(): Promise<string[]> {
    const { meals, items } = await (await reopen()).exportDiary();
    return idsOf([...meals, ...items]).sort();
  }

  beforeEach(async () => {
    // This replaces only the date, not the timers, so asynchronous work goes on as usual while the
    // time stands still.
    vi.setSystemTime(NOW);
    // The reset also drops counted calls and one-time results left by the previous test, which the
    // checks on loading the catalog depend on.
    vi.mocked(loadCatalogFoods).mockReset().mockResolvedValue([]);
    vi.mocked(retiredCatalogFoods).mockReturnValue([]);
    storedValues.clear();
    const file = temporaryDatabaseFile();
    reopen = () => open(file);
    diary = await reopen();
  });

  describe('meals', () => {
    test('a meal comes back whole after a restart, with its items in order', async () => {
      // The values are ones that storage easily loses or changes: `false`, a 0 that is not the
      // same as null, nested micros, and text with quotes, SQL comment marks and Greek letters.
      const first = anItem({ id: 'b', visible: false, kind: 'feta', packId: 'p1', userGramsOverride: 0 });
      const second = anItem({ id: 'a', sortOrder: 1, micros: { ...emptyMicros(), ironMg: 1.5 } });
      const meal = aMeal({
        autoSaved: true,
        notes: "φέτα'); --",
        hiddenCalorieWarnings: ['λάδι'],
        items: [first, second],
      });
      expect(await diary.isEmpty()).toBe(true);
      // The items go in as 'a', 'b' and must come back as 'b', 'a'. Neither the order of writing
      // nor that of the ids gives this, only `sortOrder` does.
      await diary.createMeal(meal, [second, first]);

      const restarted = await reopen();
      expect(await restarted.getMeal(meal.id)).toEqual(meal);
      expect((await restarted.exportDiary()).meals).toEqual(rowsOf(meal).meals);
      expect(await restarted.isEmpty()).toBe(false);
    });

    test('lists hold the live meals of their days, latest first', async () => {
      await store(
        aMeal({ id: 'too-old', localDate: '2025-02-19', loggedAt: '2025-02-19T10:00:00.000Z' }),
        aMeal({ id: 'oldest', localDate: '2025-02-20', loggedAt: '2025-02-20T10:00:00.000Z' }),
        aMeal({ id: 'lunch' }),
        aMeal({ id: 'dinner', status: 'queued', loggedAt: '2025-03-14T19:00:00.000Z' }),
        aMeal({ id: 'breakfast', status: 'queued', loggedAt: '2025-03-14T06:00:00.000Z' }),
        aMeal({ id: 'deleted', status: 'queued', localDate: '2025-03-15', deletedAt: NOW }),
      );

      expect(idsOf(await diary.listMealsByDate('2025-03-14'))).toEqual(['dinner', 'lunch', 'breakfast']);
      expect(idsOf(await diary.listMealsInRange('2025-02-19', '2025-02-20'))).toEqual(['oldest', 'too-old']);
      expect(await diary.listMealsByDate('2025-03-15')).toEqual([]);
      // 'oldest' was logged exactly 28 days before NOW and is still listed, while 'too-old', a day
      // earlier, is not. The queued meals are left out.
      expect(idsOf(await diary.listLoggedMeals())).toEqual(['lunch', 'oldest']);
      // Queued meals come earliest first, the reverse of the other lists, and the deleted one is
      // not among them.
      expect(await diary.listQueuedMealIds()).toEqual(['breakfast', 'dinner']);
      // Queued meals count towards a day, which makes 3 for 14 March. 15 March has only a deleted
      // meal and doesn't take up one of the 2 places, and 19 February falls past the limit.
      expect(await diary.listRecentDays(2)).toEqual([
        { localDate: '2025-03-14', mealCount: 3 },
        { localDate: '2025-02-20', mealCount: 1 },
      ]);
    });

    test('more meals than fit one statement each keep their own items', async () => {
      const meals = Array.from({ length: 401 }, (_, index) => mealOf(`m${index}`, ['bread', 'feta']));
      const rows = rowsOf(...meals);
      await diary.replaceDiary(rows.meals, rows.items);
      const read = await diary.listMealsByDate('2025-03-14');
      // All 802 item ids must be there exactly once. The next check compares the last meal, m400,
      // whole, so that its items are also known to hang on the right meal.
      expect(read.flatMap((meal) => idsOf(meal.items)).sort()).toEqual(idsOf(rows.items).sort());
      expect(read).toContainEqual(meals.at(-1));

      // Purging leaves no rows at all, neither tombstones nor items, unlike a soft deletion.
      await diary.purgeMeals(idsOf(meals));
      expect(await storedIds()).toEqual([]);
    });

    // The tests below share this meal. Its items have the places 0 and 1, so the olives, with 2,
    // come last when they are added.
    const lunch = mealOf('lunch', ['bread', 'feta']);
    const [bread, feta] = [anItem(lunch.items[0]), anItem(lunch.items[1])];
    const olives = anItem({ id: 'olives', mealId: 'lunch', sortOrder: 2 });
    const label = {
      kcalPer100g: 264,
      proteinGPer100g: 14,
      carbGPer100g: 4,
      fatGPer100g: 21,
      fiberGPer100g: 1,
      micros: { ...emptyMicros(), fiberG: 1 },
    };

    // Each row gives a write and the fields it should change. The writes are functions because
    // `diary` is only assigned before each test, after this table has been built. In the patch,
    // null is stored but an undefined `status` must leave the old one in place.
    test.each<[string, () => Promise<unknown>, Partial<Meal>]>([
      [
        'a patch',
        () =>
          diary.updateMeal('lunch', {
            autoSaved: true,
            hiddenCalorieWarnings: ['oil'],
            confidenceOverall: null,
            status: undefined,
          }),
        { autoSaved: true, hiddenCalorieWarnings: ['oil'], confidenceOverall: null },
      ],
      ['new items', () => diary.replaceItems('lunch', [olives]), { items: [olives] }],
      ['an added item', () => diary.upsertItem(olives), { items: [bread, feta, olives] }],
      [
        'a changed item',
        () => diary.upsertItem({ ...bread, visible: false }),
        { items: [{ ...bread, visible: false }, feta] },
      ],
      ['a label', () => diary.relabelItem('lunch', 'feta', feta, label), { items: [bread, { ...feta, ...label }] }],
      [
        'an edit',
        () => diary.editMeal('lunch', ({ items }) => ({ notes: 'no bread', items: items.slice(1) })),
        { notes: 'no bread', items: [feta] },
      ],
      [
        'a deletion that is undone',
        () => Promise.all([diary.softDeleteMeal('lunch'), diary.restoreMeal('lunch')]),
        { updatedAt: '2025-03-20T10:00:00.010Z' },
      ],
    ])('%s is stored and stamped, and leaves other meals alone', async (_name, write, change) => {
      const other = mealOf('other', ['feta']);
      await store(lunch, other);
      await write();

      const restarted = await reopen();
      // The stamp is NOW unless the row says otherwise. The undone deletion does: though the clock
      // stands still, restoring stamps the meal 10 ms after NOW, so that it counts as later than
      // the deletion.
      expect(await restarted.getMeal('lunch')).toEqual({ ...lunch, updatedAt: NOW, ...change });
      expect(await restarted.getMeal('other')).toEqual(other);
    });

    test('writes that find nothing to change leave the diary as it was', async () => {
      await store(lunch);
      // The caller passes the item as it last saw it. Its kcalPer100g no longer matches the stored
      // item, so the label is refused and the answer is false.
      expect(await diary.relabelItem('lunch', 'feta', { ...feta, kcalPer100g: 120.0001 }, label)).toBe(false);
      // Returning null from the edit calls it off: the meal comes back as it was, without a new
      // stamp.
      expect(await diary.editMeal('lunch', () => null)).toEqual(lunch);
      await diary.setMealPhoto('lunch', {});
      await diary.updateMeal('missing', { notes: 'x' });
      await diary.softDeleteMeal('missing');
      // Writing items for an unknown meal neither fails nor stores them, as they would belong to
      // no meal.
      await diary.replaceItems('missing', [anItem({ mealId: 'missing' })]);
      await diary.upsertItem(anItem({ mealId: 'missing' }));

      expect(await diary.exportDiary()).toEqual(rowsOf(lunch));
    });

    test('a deleted meal can be neither read nor edited, but is still exported', async () => {
      await store(lunch);
      await diary.softDeleteMeal('lunch');

      expect(await diary.getMeal('lunch')).toBeNull();
      expect(await diary.editMeal('lunch', () => ({ notes: 'late' }))).toBeNull();
      // The row stays with its items, and the deletion sets both `deletedAt` and `updatedAt`, so
      // sync can pass it on.
      expect(await diary.exportMonth('2025-03')).toEqual(rowsOf({ ...lunch, deletedAt: NOW, updatedAt: NOW }));
    });

    test('an edit that asks for it reaches a deleted meal, which stays deleted', async () => {
      await store(lunch);
      await diary.softDeleteMeal('lunch');

      // Without `evenDeleted` the edit would get null, as in the test above. With it the items
      // change, but `deletedAt` stays as it was.
      const edited = await diary.editMeal('lunch', ({ items }) => ({ items: items.slice(1) }), { evenDeleted: true });
      expect(edited).toMatchObject({ deletedAt: NOW, items: [feta] });
    });

    test('a meal makes way for another, and was deleted no later than that one was made', async () => {
      const dinner = mealOf('dinner', ['soup']);
      await store(lunch);
      await diary.replaceMeal('lunch', dinner, dinner.items);
      expect(await (await reopen()).listMealsByDate('2025-03-14')).toEqual([dinner]);
      const { meals } = await diary.exportMonth('2025-03');
      // The deletion takes its time from the new meal's own stamp, not from the clock.
      expect(meals.find(({ id }) => id === 'lunch')?.deletedAt).toBe(dinner.updatedAt);
    });

    test('edits that overlap each build on the one before', async () => {
      await store(mealOf('lunch', []));
      const add = (item: typeof bread) => diary.editMeal('lunch', ({ items }) => ({ items: [...items, item] }));
      // The three edits start without waiting for each other. Had they all read the empty meal,
      // the lengths would be 1, 1, 1 and two items would be lost.
      const results = await Promise.all([add(bread), add(feta), add(olives)]);

      expect(results.map((meal) => meal?.items.length)).toEqual([1, 2, 3]);
    });
  });

  describe('sync', () => {
    test('a push gathers what changed since it was sent, tombstones and photos to upload', async () => {
      await store(
        ...['edited', 'untouched', 'uploaded'].map((id) => mealOf(id, ['feta'])),
        aMeal({ id: 'tombstone', deletedAt: LONG_AGO }),
        aMeal({ id: 'with-photo', photoLocalUri: 'file:///a.jpg' }),
      );
      // The merge returns the month unchanged but names all five meals as sent, so that only what
      // happens after it counts as unsent.
      await diary.mergeMonth('2025-03', (stored) => ({ ...stored, sentIds: stored.meals.map(({ id }) => id) }));
      await diary.updateMeal('edited', { notes: 'cold' });
      // This sets no new stamp on the meal, yet it must still make the meal unsent.
      await diary.setMealPhoto('uploaded', { photoRemotePath: 'uploaded' });
      // The old stamp shows that a meal is unsent because it was never sent, not because its time
      // is recent.
      await store(aMeal({ id: 'new', updatedAt: LONG_AGO }));

      const { meals, items, unsentIds } = await diary.exportForPush();
      // 'tombstone' and 'with-photo' come along although they were sent: one is deleted, the other
      // has a local photo and no remote path. Only 'untouched' stays out.
      expect(idsOf(meals).sort()).toEqual(['edited', 'new', 'tombstone', 'uploaded', 'with-photo']);
      expect(idsOf(items).sort()).toEqual(['edited-feta', 'uploaded-feta']);
      expect(unsentIds).toEqual(new Set(['edited', 'new', 'uploaded']));
    });

    test('the copies of a meal that has moved are found, also the deleted ones', async () => {
      // The two ids differ only in their last digit. The first one alone is not listed, but once
      // the second is stored both are, even though the first is deleted.
      const [old, moved] = [1, 2].map((copy) => `2f9c1f0e-5d0b-4c43-9a55-00000000000${copy}`);
      await store(aMeal({ id: old, deletedAt: NOW }), aMeal({ id: 'other' }));
      expect(await diary.listMovedMeals()).toEqual([]);
      await store(aMeal({ id: moved, localDate: '2025-05-01' }));
      expect(idsOf(await diary.listMovedMeals()).sort()).toEqual([old, moved]);
    });

    test('a month holds the meals of its days, and those without a day by when they were logged', async () => {
      await store(
        aMeal({ id: 'late', localDate: '2025-05-31', loggedAt: '2025-06-01T01:00:00.000Z' }),
        aMeal({ id: 'undated', localDate: '', loggedAt: '2025-06-01T01:00:00.000Z' }),
        aMeal({ id: 'timeless', localDate: '', loggedAt: '' }),
      );
      const months = await Promise.all(['2025-05', '2025-06', '0000-00'].map((month) => diary.exportMonth(month)));

      // 'late' belongs to May by its own day although its UTC time is in June. 'undated' falls
      // back on that time, and 'timeless', with neither, lands in '0000-00', so each meal still
      // has a month.
      expect(months.map(({ meals }) => idsOf(meals))).toEqual([['late'], ['undated'], ['timeless']]);
    });

    test('replacing a month also removes copies of its meals from other months', async () => {
      await store(
        mealOf('march', ['bread'], { deletedAt: NOW }),
        mealOf('misfiled', ['bread'], { localDate: '2025-02-28' }),
        mealOf('april', ['bread'], { localDate: '2025-04-01' }),
      );
      const { meals, items } = rowsOf(mealOf('misfiled', ['feta']));
      // 'march' goes, though it was a tombstone, since the new rows don't include it. The February
      // copy of 'misfiled' goes with its bread, because its id now belongs to March. April is not
      // touched.
      await diary.replaceMonth('2025-03', meals, items);

      expect(await storedIds()).toEqual(['april', 'april-bread', 'misfiled', 'misfiled-feta']);
    });

    test('meals logged just before and during a merge survive it', async () => {
      const pulled = rowsOf(mealOf('pulled', ['feta']));
      // Not awaited on purpose: the merge starts while this write may still be under way, and must
      // see its meal all the same.
      const before = diary.createMeal(aMeal({ id: 'before' }));
      const merge = diary.mergeMonth('2025-03', ({ meals, items }) => ({
        meals: [...meals, ...pulled.meals],
        items: [...items, ...pulled.items],
        sentIds: [],
      }));
      await Promise.all([before, merge, diary.createMeal(aMeal({ id: 'during' }))]);

      // 'during' was asked for after the merge, so the merge result doesn't have it. The store
      // does, which shows that the merge didn't overwrite it with what it had read.
      expect(idsOf((await merge).meals)).toEqual(['before', 'pulled']);
      expect(await storedIds()).toEqual(['before', 'during', 'pulled', 'pulled-feta']);
    });

    test('a merge that throws writes nothing', async () => {
      await store(aMeal());
      const merge = diary.mergeMonth('2025-03', () => {
        throw new Error('Signed out');
      });

      // The callback's error reaches the caller as it is, and the meal stored before is still
      // there.
      await expect(merge).rejects.toThrow('Signed out');
      expect(await storedIds()).toEqual(['meal-1']);
    });
  });

  describe('photos', () => {
    test('setting a photo changes only the given field, and no stamp', async () => {
      const meal = aMeal({ photoRemotePath: 'meal-1' });
      await store(meal);
      await diary.setMealPhoto(meal.id, { photoLocalUri: 'file:///thumb.jpg' });

      // Everything else must equal the meal as it was stored, including `updatedAt` and the remote
      // path that was not passed.
      expect(await (await reopen()).getMeal(meal.id)).toEqual({ ...meal, photoLocalUri: 'file:///thumb.jpg' });
    });

    test('photos are listed for deleted meals too, and inline ones can be told apart', async () => {
      const inline = 'data:image/jpeg;base64,AAAA';
      await store(
        aMeal({ id: 'none' }),
        aMeal({ id: 'file', photoLocalUri: 'file:///a.jpg', deletedAt: NOW }),
        aMeal({ id: 'inline', photoLocalUri: inline, photoRemotePath: 'inline' }),
      );

      // 'none' has no photo and is left out. The deleted meal is listed and flagged as `deleted`.
      expect(await diary.listPhotoRows()).toEqual([
        { id: 'file', localDate: '2025-03-14', photoLocalUri: 'file:///a.jpg', photoRemotePath: null, deleted: true },
        { id: 'inline', localDate: '2025-03-14', photoLocalUri: inline, photoRemotePath: 'inline', deleted: false },
      ]);
      expect(await diary.listInlinePhotoIds()).toEqual(['inline']);
      // Asking for the inline photo of a meal whose photo is a file gives null, not the file's
      // address.
      expect([await diary.inlinePhotoOf('inline'), await diary.inlinePhotoOf('file')]).toEqual([inline, null]);
    });
  });

  describe('foods', () => {
    const own = aFood({
      externalId: 'label:1',
      source: 'user',
      aliases: ['δικό μου'],
      drink: false,
      group: 'dairy',
      nova: 1,
    });

    test('only foods that the catalog would not bring back outlive a restart, also of an emptied diary', async () => {
      const scanned = aFood({ externalId: 'off:1', source: 'off' });
      for (const food of [own, scanned, aFood({ externalId: 'off:2', source: 'off' }), aFood()])
        await diary.upsertFood(food);
      // Clears the meals only. The foods must survive it.
      await diary.replaceFood(aFood({ externalId: 'dish' }));
      await diary.removeFood('off:2');
      await diary.replaceDiary([], []);

      // Five foods were written and one removed, which leaves 4. The mocked catalog is empty, so
      // after a restart only the user's own food and the scanned one are left.
      expect(await diary.listFoods()).toHaveLength(4);
      expect(await (await reopen()).listFoods()).toEqual([own, scanned]);
    });

    test("the user's own values give way to a replacement, but to neither a lookup nor the catalog", async () => {
      const lookedUp = { ...own, source: 'off', kcal100g: 999 } as const;
      // The catalog offers the same food with 999 kcal, so the user's values have two rivals: this
      // one and the lookup written below.
      vi.mocked(loadCatalogFoods).mockResolvedValue([lookedUp]);
      await diary.upsertFood(own);
      await diary.upsertFood(lookedUp);
      expect(await diary.listFoods()).toEqual([own]);

      await diary.replaceFood({ ...own, kcal100g: 50 });
      // The catalog still offers 999 when the diary is reopened, and the replacement's 50 must
      // hold against it.
      expect(await (await reopen()).listFoods()).toEqual([{ ...own, kcal100g: 50 }]);
    });

    test('the catalog is merged once, with the retired foods that live meals refer to', async () => {
      const [current, eaten, deleted] = [
        aFood({ id: 'current' }),
        aFood({ id: 'eaten', externalId: 'a' }),
        aFood({ id: 'deleted', externalId: 'b' }),
      ];
      vi.mocked(loadCatalogFoods).mockResolvedValue([current]);
      vi.mocked(retiredCatalogFoods).mockReturnValue([eaten, deleted]);
      await store(mealOf('live', ['eaten']), mealOf('gone', ['deleted'], { deletedAt: NOW }));

      // Both calls need the catalog at the same moment and must share one load. 'eaten' is retired
      // but a live meal has it. 'deleted' occurs only in a deleted meal and is not brought back.
      const [foods] = await Promise.all([diary.listFoods(), diary.ensureCatalog()]);
      expect(idsOf(foods)).toEqual(['current', 'eaten']);
      expect(loadCatalogFoods).toHaveBeenCalledOnce();
    });

    test('a catalog that failed to load is asked for again', async () => {
      vi.mocked(loadCatalogFoods)
        .mockRejectedValueOnce(new Error('offline'))
        .mockResolvedValue([aFood({ id: 'late' })]);

      // The failed load must not be remembered, or the second call would fail with the same error.
      await expect(diary.listFoods()).rejects.toThrow('offline');
      expect(idsOf(await diary.listFoods())).toEqual(['late']);
    });

    test('a search ranks what was just logged first', async () => {
      const names = ['apple', 'pear'];
      vi.mocked(loadCatalogFoods).mockResolvedValue(names.map((id) => aFood({ id, externalId: id, nameEn: id })));
      await store(mealOf('snack', ['apple']));
      expect(idsOf(await diary.searchFoods(''))).toEqual(['apple', 'pear']);

      // The search before this has already ranked the foods once. Swapping the snack's item must
      // change that ranking, so an order kept from the first search would fail here.
      await diary.replaceItems('snack', mealOf('snack', ['pear']).items);
      expect(idsOf(await diary.searchFoods(''))).toEqual(['pear', 'apple']);
    });
  });
});
