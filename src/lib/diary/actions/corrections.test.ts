/*
 * Runs the corrections of a stored meal (a second reading of its photo, an amendment from a note,
 * and the undoing of both) against a test diary and a scripted service. The scripted reply plays
 * the part of the model, and the stored meal is then read back from the repository. Cases that
 * need the original photo open the diary through `openWithPhoto`, the others through `openDiary`
 * alone. A scripted function in place of a reply makes a change while the request is still open,
 * which is how overlapping edits are produced. `pushed` shows whether a correction reached the
 * cloud sync.
 */
import { expect, test } from 'vitest';
import { aFood } from '@/lib/catalog/testing/foods';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import type { Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { keepFullUntilUploaded } from '../photos/files';
import { PLATE_PHOTO } from '../testing/photos';
import { changeMealWhen } from './changeMealWhen';
import { amendMealFromNote, restoreMealVersion, reviseMealFromHint } from './corrections';
import { addFoodsToMeal } from './logFoods';
import { labelsOf, openDiary, seeing } from './testing/diary';

const coffee = { food: aFood({ nameEn: 'Coffee' }), grams: 200 };

/**
 * The items use their labels as ids. Service replies name foods to drop in lower case, so "pork"
 * has to match the item labelled "Pork".
 */
const lunch = aMeal({
  dishNameEn: 'Pork and bread',
  hiddenCalorieWarnings: ['oil'],
  items: ['Pork', 'Bread'].map((label, sortOrder) => anItem({ id: label, label, labelEn: label, sortOrder })),
});

/**
 * A new reading starts from the full photo, not from the stored meal. Without this step
 * `reviseMealFromHint` stops with `noPhoto`.
 */
async function openWithPhoto(meal: Meal) {
  const diary = await openDiary(meal);
  await keepFullUntilUploaded(meal.id, PLATE_PHOTO);
  return diary;
}

// A hint is the user's own word, so it sets `userEditedAt`, and its line break and outer spaces
// are tidied first. A reading without a hint leaves the field null, as it was on the meal.
test.each([
  [' it is\nchicken ', 'it is chicken', expect.any(String)],
  [undefined, undefined, null],
])('reading again with the hint %j replaces the items and leaves the slot', async (text, hint, userEditedAt) => {
  const { repository, queryClient, pushed } = await openWithPhoto(lunch);
  // The reply guesses dinner on purpose: the meal must stay at lunch, since a second reading may
  // not move it.
  const sent = scriptService(seeing(['Chicken'], { mealSlotGuess: 'dinner' }));

  // The answer is the meal from before the reading, which the caller hands to `restoreMealVersion`
  // for an undo.
  expect(await reviseMealFromHint(lunch.id, text, queryClient)).toEqual(lunch);

  const revised = { status: 'logged', mealSlot: 'lunch', userEditedAt, items: [{ label: 'Chicken' }] };
  expect(await repository.getMeal(lunch.id)).toMatchObject(revised);
  expect(await sent[0]?.json()).toEqual({
    mealId: lunch.id,
    photoDataUrl: PLATE_PHOTO,
    hint,
    promptVersion: expect.any(String),
  });
  expect(pushed).toHaveBeenCalledOnce();
});

// The checks run in this order: hint, meal, photo. The last case has a usable hint and an existing
// meal, and fails because the diary was opened without a photo.
test.each([
  [lunch.id, 'x', 'tooShort'],
  ['another', 'chicken', 'mealGone'],
  [lunch.id, 'chicken', 'noPhoto'],
])('reading %s again with "%s" is refused as %s', async (mealId, hint, reason) => {
  const { repository, queryClient } = await openDiary(lunch);
  await expect(reviseMealFromHint(mealId, hint, queryClient)).rejects.toMatchObject({ reason });
  expect(await repository.getMeal(lunch.id)).toEqual(lunch);
});

// A failed reading must not leave a meal "analyzing". With Pork and Bread on it the meal settles
// as logged, with no items it needs filling by hand, and a queued meal goes back to its queue.
test.each<[Partial<Meal>, string]>([
  [{ status: 'analyzing' }, 'logged'],
  [{ status: 'analyzing', items: [] }, 'needs_manual'],
  [{ status: 'queued', items: [] }, 'queued'],
])('when reading again fails, a meal with %j ends as %s', async (fields, status) => {
  const { repository, queryClient, pushed } = await openWithPhoto({ ...lunch, ...fields });
  scriptService(refusal(503));

  await expect(reviseMealFromHint(lunch.id, '', queryClient)).rejects.toThrow('Analyze server 503');

  // `status` comes after the spread, so it replaces the starting status from `fields` in the
  // expected object.
  expect(await repository.getMeal(lunch.id)).toMatchObject({ ...fields, status });
  expect(pushed).not.toHaveBeenCalled();
});

test.each([
  ['read again', reviseMealFromHint, ['Chicken', 'Coffee']],
  ['amended', amendMealFromNote, ['Chicken', 'Bread', 'Coffee']],
])('a food added while the meal is being %s stays', async (_case, correct, labels) => {
  const { repository, queryClient } = await openWithPhoto(lunch);
  // Coffee is added while the service is still working, after the request was built from the meal
  // without it. The write that follows must take the stored meal into account, not the earlier
  // copy.
  scriptService(async () => {
    await addFoodsToMeal(lunch.id, [coffee], queryClient);
    return seeing(['Chicken'], { droppedNames: ['pork'] });
  });

  await correct(lunch.id, 'it is chicken', queryClient);

  expect(labelsOf(await repository.getMeal(lunch.id))).toEqual(labels);
});

// The new dish name is taken when something really leaves the meal. Beer isn't on it, so the
// second case adds Wine and keeps "Pork and bread"; the third drops both items and ends as
// `needs_manual`.
test.each([
  { added: ['Chicken'], droppedNames: ['pork'], dishNameEn: 'New name', status: 'logged' },
  { added: ['Wine'], droppedNames: ['beer'], dishNameEn: 'Pork and bread', status: 'logged' },
  { added: [], droppedNames: ['pork', 'bread'], dishNameEn: 'New name', status: 'needs_manual' },
])('adding $added and dropping $droppedNames gives $dishNameEn, $status', async ({ added, droppedNames, ...after }) => {
  const { repository, queryClient } = await openDiary(lunch);
  scriptService(seeing(added, { droppedNames, dishNameEn: 'New name', hiddenCalorieWarnings: ['sauce', 'oil'] }));

  await amendMealFromNote(lunch.id, 'a note', queryClient);

  // The warnings are joined without repeats, old ones first: "oil" with "sauce, oil" gives "oil,
  // sauce".
  expect(await repository.getMeal(lunch.id)).toMatchObject({ ...after, hiddenCalorieWarnings: ['oil', 'sauce'] });
});

// Fries aren't on the meal and nothing is added, so the edit throws before it has a result to
// store. The new name in the reply must not slip through by itself.
test('a note that drops only what the meal lacks fails, and writes nothing', async () => {
  const { repository, queryClient, pushed } = await openDiary(lunch);
  scriptService(seeing([], { droppedNames: ['fries'], dishNameEn: 'New name' }));

  await expect(amendMealFromNote(lunch.id, 'no fries', queryClient)).rejects.toThrow(
    'That note changes nothing on the meal.',
  );

  expect(await repository.getMeal(lunch.id)).toEqual(lunch);
  expect(pushed).not.toHaveBeenCalled();
});

test.each([
  ['a new reading', reviseMealFromHint],
  ['an amendment', amendMealFromNote],
])('undoing %s brings back all but the time, which was changed since', async (_case, correct) => {
  const { repository, queryClient } = await openWithPhoto(lunch);
  scriptService(seeing(['Chicken'], { droppedNames: ['pork'], hiddenCalorieWarnings: ['sauce'] }));

  const prior = await correct(lunch.id, 'it is chicken', queryClient);
  // The move falls between the correction and its undo. The day, slot and time it sets must
  // outlive `restoreMealVersion`.
  await changeMealWhen(lunch.id, { mealSlot: 'dinner', localDate: '2025-03-15', clock: '21:00' }, queryClient);
  await restoreMealVersion(prior, queryClient);

  // The whole meal is compared, so a field that the undo forgets would show up here. 21:00 on the
  // clock is stored as 19:00 UTC, and `updatedAt` must differ because the undo is itself a write.
  expect(await repository.getMeal(lunch.id)).toEqual({
    ...lunch,
    mealSlot: 'dinner',
    localDate: '2025-03-15',
    loggedAt: '2025-03-15T19:00:00.000Z',
    updatedAt: expect.not.stringMatching(lunch.updatedAt),
  });
});
