/*
 * Checks what the JSON repository does with its one stored document when saves overlap, fail or
 * find no room, and when the document it opens can't be read. Storage is a fake whose values the
 * tests read and write through `storedValues`. Failures are made by replacing `keyValue.set`,
 * after which a test compares the stored document with what the repository holds in memory.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { aFood } from '@/lib/catalog/testing/foods';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { keyValue, storedValues } from '@/platform/storage/keyValue.fake';
import { idsOf } from '../../testing/stores';
import { JsonMealRepository } from './jsonRepository';

const KEY = 'velmaris.diary';

const saved = () => JSON.parse(storedValues.get(KEY) ?? '');

/**
 * Stands in for storage that takes just the texts that pass `fits`. The error's name matters: the
 * document code gives up the foods on a quota error, and rethrows others.
 */
function limitStorage(fits: (text: string) => boolean): void {
  vi.spyOn(keyValue, 'set').mockImplementation(async (key, text) => {
    if (!fits(text)) throw new DOMException('Full', 'QuotaExceededError');
    storedValues.set(key, text);
  });
}

beforeEach(() => {
  storedValues.clear();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('changes made while a save runs go out together in the next one', async () => {
  const diary = await JsonMealRepository.open();
  let meanwhile: Promise<void>[] = [];
  // Three meals are created while the first save is writing. That write stores nothing here, so
  // 'a' too reaches storage with the second one.
  const set = vi.spyOn(keyValue, 'set').mockImplementationOnce(async () => {
    meanwhile = ['b', 'c', 'd'].map((id) => diary.createMeal(aMeal({ id })));
  });

  await diary.createMeal(aMeal({ id: 'a' }));
  await Promise.all(meanwhile);
  expect(set).toHaveBeenCalledTimes(2);
  expect(idsOf(saved().meals)).toEqual(['a', 'b', 'c', 'd']);
});

test('a change that could not be saved is taken back, so that another try doubles nothing', async () => {
  const diary = await JsonMealRepository.open();
  await diary.createMeal(aMeal({ id: 'a' }));
  vi.spyOn(keyValue, 'set').mockRejectedValueOnce(new Error('Disk failure'));

  await expect(diary.createMeal(aMeal({ id: 'b' }))).rejects.toThrow('Disk failure');
  await diary.createMeal(aMeal({ id: 'c' }));
  expect(idsOf(saved().meals)).toEqual(['a', 'c']);
  // Memory has to match the document as well, or 'b' would come back with a later save.
  expect(saved()).toMatchObject(await diary.exportDiary());
});

test('a save that fails is made up for by one that waits', async () => {
  const diary = await JsonMealRepository.open();
  let waiting: Promise<void> | undefined;
  // By the time this save fails, the one for 'b' is already waiting. It covers 'a' too, so
  // creating 'a' succeeds in spite of the failure.
  vi.spyOn(keyValue, 'set').mockImplementationOnce(async () => {
    waiting = diary.createMeal(aMeal({ id: 'b' }));
    throw new Error('Disk failure');
  });

  await diary.createMeal(aMeal({ id: 'a' }));
  await waiting;
  expect(idsOf(saved().meals)).toEqual(['a', 'b']);
});

const FETA = anItem({ mealId: 'live', foodId: 'feta' });

test.each<[string, (diary: JsonMealRepository) => Promise<unknown>]>([
  ['deletion', (diary) => diary.softDeleteMeal('live')],
  ['restored meal', (diary) => diary.restoreMeal('deleted')],
  ['label', (diary) => diary.relabelItem('live', 'feta', FETA, { ...FETA, kcalPer100g: 300 })],
])('a %s that could not be saved is saved by another try', async (_change, attempt) => {
  const diary = await JsonMealRepository.open();
  await diary.createMeal(aMeal({ id: 'live' }), [FETA]);
  await diary.createMeal(aMeal({ id: 'deleted', deletedAt: '2025-03-14T12:00:00.000Z' }));
  const before = saved();
  vi.spyOn(keyValue, 'set').mockRejectedValueOnce(new Error('Disk failure'));

  await expect(attempt(diary)).rejects.toThrow('Disk failure');
  expect(saved()).toEqual(before);
  // The same call again must do the whole change, although the first try had already made it in
  // memory.
  await attempt(diary);
  expect(saved()).not.toEqual(before);
  expect(saved()).toMatchObject(await diary.exportDiary());
});

test('on full storage the foods make way for the meals, until there is room again', async () => {
  const diary = await JsonMealRepository.open();
  await diary.upsertFood(aFood({ source: 'user' }));

  // `foods` is written last, so a text ends this way just when the foods have been given up. The
  // full document fails and the second attempt fits.
  limitStorage((text) => text.endsWith('"foods":[]}'));
  await diary.createMeal(aMeal());
  expect(saved()).toMatchObject({ meals: [{ id: 'meal-1' }], foods: [] });

  limitStorage(() => true);
  // The food was dropped from the document but not from memory, so the next save that fits brings
  // it back.
  await diary.softDeleteMeal('meal-1');
  expect(saved().foods).toHaveLength(1);
});

test('when nothing fits, the last good document stays and the change lives in memory', async () => {
  const diary = await JsonMealRepository.open();
  await diary.createMeal(aMeal({ id: 'saved' }));

  limitStorage(() => false);
  // Resolves although nothing was stored: full storage counts as no failure, and the meal is kept
  // for the push.
  await diary.createMeal(aMeal({ id: 'unsaved' }));
  expect(idsOf(saved().meals)).toEqual(['saved']);
  expect(idsOf((await diary.exportForPush()).meals)).toEqual(['saved', 'unsaved']);
  expect(console.warn).toHaveBeenCalledWith(expect.stringContaining('diary cache full'), expect.any(DOMException));
});

// In turn: JSON that breaks off, a list where an object belongs, and an object whose `meals` is no
// list.
test.each(['{"meals":[{"id":"cut off', '[]', '{"meals":"none"}'])(
  'the unreadable document %s is set aside',
  async (text) => {
    storedValues.set(KEY, text);
    await (await JsonMealRepository.open()).createMeal(aMeal());

    expect(idsOf(saved().meals)).toEqual(['meal-1']);
    // The key it was moved to contains the time, so the test looks for the text among the values.
    expect([...storedValues.values()]).toContain(text);
  },
);

test('an unreadable document that cannot be set aside is not opened over', async () => {
  storedValues.set(KEY, '{"meals":[');
  limitStorage(() => false);

  // Opening has to fail here. An empty diary would overwrite the unreadable document at its next
  // save.
  await expect(JsonMealRepository.open()).rejects.toThrow('Full');
  expect(storedValues.get(KEY)).toBe('{"meals":[');
});

test('catalog foods in a stored document are dropped at once', async () => {
  const own = aFood({ externalId: 'own', source: 'user' });
  storedValues.set(KEY, JSON.stringify({ foods: [aFood(), own] }));
  // Opening alone rewrites the document, without any change to the diary. The lists that it lacked
  // are filled in as empty.
  await JsonMealRepository.open();

  expect(saved()).toEqual({ meals: [], items: [], foods: [own], sentStamps: {} });
});
