/*
 * Covers the parsing of a typed time and the moving of a meal to another day. Within its month a
 * meal is updated in place; across months a copy with a new id replaces it, and the old one stays
 * behind as deleted. The copy needs its own photo before the old meal goes, so several tests
 * script the download and what happens during it.
 */
import { expect, test } from 'vitest';
import { scriptService } from '@/lib/cloud/testing/scriptedService';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { bytesOf, storedPhotos } from '@/platform/photos/store/photoStore.fake';
import { cacheFull, keepThumb } from '../photos/files';
import { foldersOf, PLATE_PHOTO, PLATE_THUMB, photoFile } from '../testing/photos';
import { changeMealWhen } from './changeMealWhen';
import { parseClock, type TimeChoice } from './mealTime';
import { labelsOf, openDiary } from './testing/diary';

/**
 * Half past midnight on 1 April at UTC+3 is still 21:30 on 31 March in UTC. So the month has to be
 * judged by the local date, not by `loggedAt`.
 */
const APRIL: TimeChoice = { mealSlot: 'dinner', localDate: '2025-04-01', clock: '00:30' };

const lunch = aMeal({ items: [anItem()] });
const uploaded = { ...lunch, photoRemotePath: lunch.id };

// In three or four bare digits the last two are the minutes, so `123` is 01:23. One or two digits
// are an hour, which rules out `24`, and minutes after a colon need both digits.
test.each([
  [' 7 ', '07:00'],
  ['7.30', '07:30'],
  ['123', '01:23'],
  ['2359', '23:59'],
  ['24', null],
  ['7:60', null],
  ['7:5', null],
  ['', null],
])('"%s" is the time %s', (text, clock) => {
  expect(parseClock(text)).toBe(clock);
});

test('a meal keeps its id within its month', async () => {
  const { repository, queryClient } = await openDiary(lunch);

  expect(await changeMealWhen(lunch.id, { ...APRIL, localDate: '2025-03-01' }, queryClient)).toBe(lunch.id);

  // At UTC+2 the instant falls in February, yet the id stays, because the local date is still in
  // March.
  const moved = { localDate: '2025-03-01', loggedAt: '2025-02-28T22:30:00.000Z', items: lunch.items };
  expect(await repository.getMeal(lunch.id)).toMatchObject(moved);
  await expect(changeMealWhen('another', APRIL, queryClient)).rejects.toThrow('That meal is gone.');
});

test('a meal that leaves its month is made anew, and leaves a tombstone', async () => {
  const { repository, queryClient, pushed } = await openDiary(lunch);

  const id = await changeMealWhen(lunch.id, APRIL, queryClient);

  const moved = await repository.getMeal(id);
  // The copy's id adds 12 characters to `meal-1`, its items get ids of their own, and the edit
  // carries the same stamp as the write.
  expect(moved).toEqual({
    ...lunch,
    id: expect.stringMatching(/^meal-1.{12}$/),
    mealSlot: 'dinner',
    localDate: '2025-04-01',
    loggedAt: '2025-03-31T21:30:00.000Z',
    updatedAt: expect.not.stringMatching(lunch.updatedAt),
    userEditedAt: moved?.updatedAt,
    items: [anItem({ id: expect.not.stringMatching('item-1'), mealId: id })],
  });
  expect((await repository.exportMonth('2025-03')).meals).toMatchObject([
    { id: lunch.id, deletedAt: expect.any(String) },
  ]);
  // One push is enough for both months, as the move is announced once, under the old id.
  expect(pushed).toHaveBeenCalledOnce();
});

test.each([
  ['the device', () => cacheFull(lunch.id, PLATE_PHOTO), PLATE_PHOTO],
  ['the cloud', () => scriptService(new Response(new Uint8Array(bytesOf(PLATE_PHOTO)))), PLATE_PHOTO],
  ['the thumbnail, when offline', () => scriptService(new Error('offline')), PLATE_THUMB],
])("the copy's photo comes from %s, and stays out of the cache until it is uploaded", async (_case, offer, photo) => {
  const { repository, queryClient } = await openDiary({ ...uploaded, photoLocalUri: photoFile('thumbs', lunch.id) });
  // The thumbnail is there in every case, so the first two also show that the full photo wins over
  // it.
  await keepThumb(lunch.id, PLATE_THUMB);
  await offer();

  const id = await changeMealWhen(lunch.id, APRIL, queryClient);

  expect(foldersOf(id)).toEqual(['thumbs', 'kept']);
  expect(storedPhotos.get(photoFile('kept', id))).toBe(photo);
  expect(await repository.getMeal(id)).toMatchObject({ photoRemotePath: null, photoLocalUri: photoFile('thumbs', id) });
});

test('what becomes of a meal while its photo is fetched holds for the copy', async () => {
  const { repository, queryClient } = await openDiary(uploaded);
  // Makes the change in mid-download, between the two times that the move reads the meal.
  const photoAfter = (change: () => Promise<void>) => async () => {
    await change();
    return new Response(new Uint8Array(bytesOf(PLATE_PHOTO)));
  };

  scriptService(photoAfter(() => repository.softDeleteMeal(lunch.id)));
  // The second read finds the meal deleted and throws before anything is written, so April stays
  // empty.
  await expect(changeMealWhen(lunch.id, APRIL, queryClient)).rejects.toThrow('That meal is gone.');
  expect(await repository.listMealsByDate(APRIL.localDate)).toEqual([]);

  await repository.restoreMeal(lunch.id);
  scriptService(photoAfter(() => repository.replaceItems(lunch.id, [anItem({ label: 'Soup' })])));
  const id = await changeMealWhen(lunch.id, APRIL, queryClient);
  // The items come from the second read; those of the first would still be the old ones.
  expect(labelsOf(await repository.getMeal(id))).toEqual(['Soup']);
});

test("a meal whose photo can't be had stays where it is", async () => {
  const { repository, queryClient } = await openDiary(uploaded);
  scriptService(new Error('offline'));

  await expect(changeMealWhen(lunch.id, APRIL, queryClient)).rejects.toMatchObject({ name: 'MoveMealError' });

  // The range spans both months, to show that the meal is unchanged and that no copy was made.
  expect(await repository.listMealsInRange('2025-03-01', '2025-04-30')).toEqual([uploaded]);
});
