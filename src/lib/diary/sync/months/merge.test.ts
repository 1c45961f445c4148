/*
 * Checks how a cloud month is merged with the device's copy: which version of a meal wins, what
 * becomes of its items and photo, and which meals count as sent. Most tests call the pure merge
 * with one meal per side; the last two go through a test repository, where files and concurrent
 * writes matter.
 */
import { expect, test } from 'vitest';
import type { DiaryRows, MealFields } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { storedPhotos } from '@/platform/photos/store/photoStore.fake';
import { discardLocalPhoto } from '../../photos/mealPhotos';
import { openTestRepository } from '../../testing/repository';
import { currentGeneration } from '../generation';
import { mergeSnapshots } from './merge';
import { mergeMonthLocally } from './mergeMonth';

const EARLY = '2025-03-14T12:00:00.000Z';
const LATE = '2025-03-14T13:00:00.000Z';

/** One side's copy of a meal. Its notes and its item are named after the side. */
function copyOn(side: string, fields: Partial<MealFields>): DiaryRows {
  const meal = aMeal({ notes: side, ...fields });
  return { meals: [meal], items: [anItem({ id: `${side}-item`, mealId: meal.id })] };
}

// Stamps are compared as instants, not as text: 13:30 at +02:00 is 11:30 UTC, so the device's
// 12:00 is later. With equal or unreadable stamps neither is later, and the cloud's copy stays.
test.each([
  [LATE, EARLY, 'device'],
  [EARLY, LATE, 'cloud'],
  [EARLY, EARLY, 'cloud'],
  [EARLY, '2025-03-14T13:30:00+02:00', 'device'],
  ['never', 'unknown', 'cloud'],
])('of copies stamped %s here and %s in the cloud, the %s one wins with its items', (here, there, winner) => {
  expect(mergeSnapshots(copyOn('device', { updatedAt: here }), copyOn('cloud', { updatedAt: there }))).toMatchObject({
    meals: [{ notes: winner }],
    items: [{ id: `${winner}-item` }],
  });
});

test('a winner without items ends without them, and what only one side holds stays', () => {
  const device = { meals: [aMeal({ id: 'ours' }), aMeal()], items: [anItem()] };
  // Holds malformed rows on purpose. Those without an id are filtered out, while the item without
  // a meal has an id and drops out only because no winner claims it.
  const cloud = JSON.stringify({
    meals: [aMeal({ updatedAt: LATE }), null, { notes: 'no id' }, aMeal({ id: 'theirs' })],
    items: [anItem({ id: 'kept', mealId: 'theirs' }), { id: 'no meal' }, { mealId: 'theirs' }],
  });
  // The cloud's meals come first, then those that only the device has. The device's item of meal-1
  // is gone, since the winning copy came without any.
  expect(mergeSnapshots(device, JSON.parse(cloud))).toMatchObject({
    meals: [{ id: 'meal-1', updatedAt: LATE }, { id: 'theirs' }, { id: 'ours' }],
    items: [{ id: 'kept' }],
  });
});

// In both cases the remote path is on the losing side, and the local uri on the device's.
test.each([
  ['the cloud wins', { photoRemotePath: 'meal-1' }, { updatedAt: LATE }],
  ['the device wins', { updatedAt: LATE }, { photoRemotePath: 'meal-1' }],
])('when %s, the photo that either side knows of is kept', (_winner, here, there) => {
  const { meals } = mergeSnapshots(
    copyOn('device', { photoLocalUri: 'file:///own.jpg', ...here }),
    copyOn('cloud', there),
  );
  expect(meals).toMatchObject([{ photoLocalUri: 'file:///own.jpg', photoRemotePath: 'meal-1' }]);
});

// A meal counts as sent if the cloud has the merged version and lacks no photo path that the
// merged meal holds. A tombstone is excused from the path.
test.each<[string, Partial<MealFields>, Partial<MealFields>, boolean]>([
  ['the same version', {}, {}, true],
  ['a later version', {}, { updatedAt: LATE }, true],
  ['an earlier version', { updatedAt: LATE }, {}, false],
  ["no photo's path", { photoRemotePath: 'meal-1' }, {}, false],
  ['a bare tombstone', { deletedAt: EARLY, photoRemotePath: 'meal-1' }, { deletedAt: EARLY }, true],
  ['only another meal', {}, { id: 'other' }, false],
])('whether a meal counts as sent when the cloud holds %s', (_what, here, there, sent) => {
  const { sentIds } = mergeSnapshots(
    copyOn('device', { updatedAt: EARLY, ...here }),
    copyOn('cloud', { updatedAt: EARLY, ...there }),
  );
  expect(sentIds.includes('meal-1')).toBe(sent);
});

// The stamps are equal, so the cloud's copy wins the tie, yet the device's status has to survive
// it.
test('the echo of a meal that is being read leaves it being read', () => {
  const { meals } = mergeSnapshots(
    copyOn('device', { status: 'analyzing' }),
    copyOn('cloud', { status: 'needs_manual' }),
  );
  expect(meals).toMatchObject([{ status: 'analyzing' }]);
});

test('nothing that is received can name a file of the device', async () => {
  await openTestRepository([aMeal()]);
  // The first is named outright by the received uri, the second is where an id with parent steps
  // could lead.
  const files = ['file:///private.db', 'file:///photos/kept/../../private.jpg'];
  for (const uri of files) storedPhotos.set(uri, 'data:,private');
  const received = ['meal-1', '../../private'].map((id) => aMeal({ id, updatedAt: LATE, photoLocalUri: files[0] }));

  const merged = await mergeMonthLocally('2025-03', { meals: received }, currentGeneration());
  // Discarding would delete a file that a merged meal still pointed to, so both files must be left
  // afterwards.
  await Promise.all(merged.map(discardLocalPhoto));
  expect(merged.map((meal) => meal.photoLocalUri)).toEqual(['', '']);
  expect([...storedPhotos.keys()]).toEqual(files);
});

test('a meal that is logged while its month is being merged survives', async () => {
  const diary = await openTestRepository();
  // Both start at once, so the new meal may arrive between the merge's reading of the month and
  // its rewriting.
  await Promise.all([
    mergeMonthLocally('2025-03', { meals: [aMeal()] }, currentGeneration()),
    diary.createMeal(aMeal({ id: 'meanwhile' })),
  ]);
  expect(await diary.listMealsByDate('2025-03-14')).toHaveLength(2);
});
