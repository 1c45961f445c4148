/*
 * Takes a deletion and its undo through failing writes, on a test repository whose methods reject
 * once and then work as usual. What the person would see is read from the undo store, and pressing
 * the button is calling the offer's undo. Polling is needed because the offers change after
 * promises that deleteWithUndo doesn't hand back.
 */
import { QueryClient } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { stringsFor } from '@/i18n/strings';
import { aMeal } from '@/lib/meal/testing/meals';
import { useUndo } from '@/state/undo';
import { openTestRepository } from '../testing/repository';
import { deleteWithUndo } from './deleteWithUndo';

vi.mock('@/lib/usage/track');
vi.mock('../sync/scheduler');

const t = stringsFor('en');
const MEAL = aMeal();

const offered = () => useUndo.getState().offer?.message;
const takeOffer = () => useUndo.getState().offer?.undo();

test('a deletion and a restore that fail say so, and can be tried again', async () => {
  const repository = await openTestRepository([MEAL]);
  const mealCount = async () => (await repository.listMealsByDate(MEAL.localDate)).length;
  vi.spyOn(repository, 'softDeleteMeal').mockRejectedValueOnce(new Error('The disk is full'));
  vi.spyOn(repository, 'restoreMeal').mockRejectedValueOnce(new Error('The disk is full'));

  deleteWithUndo(MEAL.id, new QueryClient(), t);
  // The offer is there at once, before the write has had time to fail.
  expect(offered()).toBe(t.mealDeleted);
  await expect.poll(offered).toBe(t.accountActionFailed);

  // The offer on show is now the retry, which calls deleteWithUndo again and so ends in a fresh
  // offer to restore.
  takeOffer();
  await expect.poll(mealCount).toBe(0);
  expect(offered()).toBe(t.mealDeleted);

  takeOffer();
  await expect.poll(offered).toBe(t.accountActionFailed);
  takeOffer();
  await expect.poll(mealCount).toBe(1);
});

test('a deletion that fails once it was undone leaves the meal be, and has nothing to offer', async () => {
  const repository = await openTestRepository([MEAL]);
  vi.spyOn(repository, 'softDeleteMeal').mockRejectedValueOnce(new Error('The disk is full'));
  const restored = vi.spyOn(repository, 'restoreMeal');

  deleteWithUndo(MEAL.id, new QueryClient(), t);
  // This marks the deletion as undone before its rejection is handled, so the failure shows
  // nothing. The store is then cleared, so that an offer made late would be noticed.
  takeOffer();
  useUndo.getState().clear();
  await expect.poll(() => restored.mock.calls).toEqual([[MEAL.id]]);
  expect(offered()).toBeUndefined();
});
