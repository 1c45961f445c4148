/*
 * Drives a meal editor over a test repository and a real query client, and looks at three places:
 * the stored meal, the cached meal and the editor's unsaved draft. Each test opens a meal through
 * editing(), makes changes that start saving without being awaited, then lets time pass with
 * storedAfter before it reads the repository. Failures are made by letting one repository call
 * reject.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { aFood } from '@/lib/catalog/testing/foods';
import type { Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { labelsOf, openDiary } from '../actions/testing/diary';
import { noteLabelFound } from '../items/foundLabels';
import { cachedMeal } from '../queries/cache';
import { mealQuery } from '../queries/reads';
import { createMealEditor } from './mealEditor';
import { addFood, removeItems, setPortion } from './plate';

const BREAD = anItem({ label: 'Bread', foodId: 'bread' });
const FETA = aFood({ id: 'feta', nameEn: 'Feta', nameEl: null });

// With fake timers, time moves only when a test advances it, so a test decides how long a save has
// had.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

async function editing(fields: Partial<Meal> = {}) {
  const meal = aMeal({ items: [BREAD], ...fields });
  const diary = await openDiary(meal);
  // The editor takes the meal from the query cache and drops a change when it isn't there, so the
  // cache has to be filled first.
  await diary.queryClient.fetchQuery(mealQuery(meal.id));
  const onFailure = vi.fn();

  async function storedAfter(ms: number) {
    // Advancing by 0 ms still lets pending promises run, which is how tests ask for what is saved
    // without any delay.
    await vi.advanceTimersByTimeAsync(ms);
    return diary.repository.getMeal(meal.id);
  }
  return { ...diary, onFailure, storedAfter, editor: createMealEditor(meal.id, diary.queryClient, onFailure) };
}

test('an adjustment is saved at once, and a preview never', async () => {
  const { editor, storedAfter } = await editing({ portionSource: 'model_guess' });
  editor.adjust(setPortion(0.75));
  editor.adjust(setPortion(0.5));
  editor.preview(setPortion(0.1));

  expect(await storedAfter(0)).toMatchObject({ userPortion: 0.5, portionSource: 'user' });
  // The draft goes once the save that wrote it has ended and no newer draft has taken its place.
  expect(editor.unsaved.getState().draft).toBeNull();
});

test('foods added just after an adjustment are saved with it, and not overwritten', async () => {
  const { editor, storedAfter, queryClient } = await editing();
  editor.adjust(setPortion(0.5));
  // This starts from the draft that the adjustment left, not from the stored plate, so the portion
  // of 0.5 is kept.
  editor.changeList(addFood(FETA, 30));
  const eaten = { userPortion: 0.5, items: [{ label: 'Bread' }, { label: 'Feta' }] };
  // Read with no await in between: the cache shows both changes before the writes have ended.
  expect(cachedMeal(queryClient, 'meal-1')).toMatchObject(eaten);

  expect(await storedAfter(1000)).toMatchObject(eaten);
});

test('a meal needs foods once its last is removed, and is logged again when it comes back', async () => {
  const { editor, storedAfter } = await editing();
  editor.changeList(removeItems(() => true));
  expect(await storedAfter(0)).toMatchObject({ status: 'needs_manual' });
  // The draft is gone after the save, so this change starts from the cached plate, now empty.
  editor.changeList((plate) => ({ ...plate, items: [BREAD] }));
  expect(await storedAfter(0)).toMatchObject({ status: 'logged' });
});

test('a queued meal stays in the queue until it has a food', async () => {
  const { editor, storedAfter } = await editing({ status: 'queued', items: [] });
  editor.adjust(setPortion(0.5));
  // An amount alone doesn't take the meal out of the queue; the food added next does.
  expect(await storedAfter(400)).toMatchObject({ status: 'queued', userPortion: 0.5 });
  editor.changeList(addFood(FETA, 30));
  expect(await storedAfter(0)).toMatchObject({ status: 'logged', dishNameEn: 'Feta' });
});

test.each([
  ['made from its foods follows them', 'Bread', ['Bread and Feta', 'Feta']],
  ['that a model gave stays', 'Toast', ['Toast', 'Toast']],
])('a title %s', async (_case, title, [afterAdding, afterRemoving]) => {
  // The first title equals the one made from this item's label, so it is rebuilt with the list.
  // "Toast" doesn't, so it is left alone.
  const items = [{ ...BREAD, labelEn: 'Bread', labelEl: null }];
  const { editor, storedAfter } = await editing({ items, dishNameEn: title, dishNameEl: title });
  editor.changeList(addFood(FETA, 30));
  expect(await storedAfter(0)).toMatchObject({ dishNameEn: afterAdding });
  editor.changeList(removeItems(({ id }) => id === BREAD.id));
  expect(await storedAfter(0)).toMatchObject({ dishNameEn: afterRemoving });
});

test('a label that arrived meanwhile is not overwritten by the older copy of its item', async () => {
  // The finding is noted under a meal id, so an id of its own keeps it away from the "meal-1" of
  // other tests.
  const { editor, storedAfter } = await editing({ id: 'relabelled', items: [{ ...BREAD, mealId: 'relabelled' }] });
  // The editor's cached bread doesn't have the 255 yet, so saving its plate as it stands would
  // write the old value back.
  noteLabelFound('relabelled', 'bread', BREAD, { ...BREAD, kcalPer100g: 255 });
  editor.adjust(setPortion(0.5));
  expect(await storedAfter(400)).toMatchObject({ items: [{ kcalPer100g: 255 }] });
});

test('a failed save is reported, and what it showed is taken back', async () => {
  const { editor, storedAfter, repository, queryClient, onFailure, pushed } = await editing();
  vi.spyOn(repository, 'editMeal').mockRejectedValueOnce(new Error('disk full'));
  editor.changeList(addFood(FETA, 30));
  await storedAfter(0);

  expect(onFailure).toHaveBeenCalledOnce();
  expect(pushed).not.toHaveBeenCalled();
  expect(editor.unsaved.getState().draft).toBeNull();
  // Marked as out of date, the cached meal is to be read again, which takes the unsaved Feta off
  // the screen.
  expect(queryClient.getQueryState(mealQuery('meal-1').queryKey)?.isInvalidated).toBe(true);
});

test('a deletion drops every later change', async () => {
  const { editor, storedAfter, repository } = await editing();
  editor.adjust(setPortion(0.5));
  // The first call marks the meal as deleted before it waits for anything, so the second answers
  // false and the Feta is dropped.
  const deletions = Promise.all([editor.deleteMeal(), editor.deleteMeal()]);
  editor.changeList(addFood(FETA, 30));
  expect(await deletions).toEqual([true, false]);

  // Brought back so that it can be read: the portion, saved before the deletion, is there and the
  // Feta is not.
  await repository.restoreMeal('meal-1');
  expect(await storedAfter(1000)).toMatchObject({ userPortion: 0.5, items: [{ label: 'Bread' }] });
});

test('after a failed deletion, which is reported, edits are saved again', async () => {
  const { editor, storedAfter, repository, onFailure } = await editing();
  vi.spyOn(repository, 'softDeleteMeal').mockRejectedValueOnce(new Error('disk full'));
  // A failure takes the deleted mark off again; otherwise the edit below would be dropped in
  // silence.
  expect(await editor.deleteMeal()).toBe(false);
  expect(onFailure).toHaveBeenCalledOnce();

  editor.changeList(addFood(FETA, 30));
  expect(labelsOf(await storedAfter(0))).toEqual(['Bread', 'Feta']);
});
