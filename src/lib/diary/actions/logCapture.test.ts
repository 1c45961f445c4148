/*
 * Follows photos and descriptions from the press to the end of their reading, with a scripted
 * service in place of the real one. The log call resolves while the reading is still going on, so
 * the tests look at the meal once straight away where that matters and again through
 * `afterReading`. Replies given as functions change the diary in the middle of a request. The
 * shutter mark in `useCapture` is shared by both ways of logging, so a test that logs twice has to
 * reckon with it.
 */
import { QueryObserver } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { useReadings } from '@/lib/analysis/allowance/readings';
import { aFood } from '@/lib/catalog/testing/foods';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { localDateOf } from '@/lib/time/localDate';
import { fakeJpegFile } from '@/platform/photos/images.fake';
import { useCapture } from '@/state/capture';
import { dayQuery } from '../queries/reads';
import { getRepository } from '../store/openRepository';
import { foldersOf, PLATE_PHOTO, photoFile } from '../testing/photos';
import { logDescriptionAsMeal, logPhotoAsMeal } from './logCapture';
import { addFoodsToMeal } from './logFoods';
import { afterReading, labelsOf, openDiary, seeing } from './testing/diary';

/**
 * Large enough to pass the size check, unlike the 300 by 200 photo used further down.
 */
const SIZE = { width: 2560, height: 1920 };
const coffee = { food: aFood({ nameEn: 'Coffee' }), grams: 200 };

const shot = (size = SIZE) => ({ uri: fakeJpegFile(size), ...size });

/**
 * Lets a scripted reply find the meal while its request is open, without waiting for the log call
 * to hand over the id. It relies on the diary holding one meal.
 */
async function onlyMealId(): Promise<string> {
  const { meals } = await getRepository().exportDiary();
  return meals[0]?.id ?? '';
}

test('a photo is a meal of today at once, and is then read and kept', async () => {
  const { repository, queryClient, tracked, pushed } = await openDiary();
  // Another day is on screen, yet the photo must land on today. Descriptions behave differently
  // and go to the day shown.
  useCapture.getState().setViewedDate('2025-03-13');
  const sent = scriptService(seeing(['Moussaka', 'Salad'], { mealSlotGuess: 'dinner', suggestedUserPortion: 0.5 }));

  const { mealId } = await logPhotoAsMeal({ ...shot(), queryClient });
  // Looked up before the reading is awaited: the meal is already stored and "analyzing".
  expect(await repository.getMeal(mealId)).toMatchObject({ status: 'analyzing', localDate: localDateOf() });

  // A first reading may set the slot and the portion, here dinner and 0.5. A second reading of a
  // logged meal leaves the slot alone.
  expect(await afterReading(mealId)).toMatchObject({
    status: 'logged',
    mealSlot: 'dinner',
    userPortion: 0.5,
    photoLocalUri: photoFile('thumbs', mealId),
    items: [
      { rawModelLabel: 'Moussaka', sortOrder: 0, packId: null },
      { rawModelLabel: 'Salad', sortOrder: 1 },
    ],
  });
  expect(await sent[0]?.json()).toMatchObject({ mealId, photoDataUrl: PLATE_PHOTO });
  expect(foldersOf(mealId)).toEqual(['thumbs', 'kept']);
  expect(tracked).toHaveBeenCalledWith('analysis', expect.objectContaining({ kind: 'photo', ok: true, items: 2 }));
  expect(pushed).toHaveBeenCalled();
});

test('a day on screen never takes a new meal for one whose reading was lost', async () => {
  const { queryClient } = await openDiary();
  scriptService(seeing(['Moussaka']), seeing(['Soup']));
  const statuses = new Set<string>();
  // A live query reads the day again at each invalidation, so it can catch a meal between being
  // stored and being marked. Each status it sees is collected.
  const stop = new QueryObserver(queryClient, dayQuery(localDateOf())).subscribe(({ data = [] }) => {
    for (const meal of data) statuses.add(meal.status);
  });

  await afterReading((await logPhotoAsMeal({ ...shot(), queryClient })).mealId);
  // Clears the last press; otherwise the description would be refused as `tooSoon`.
  useCapture.setState({ lastShutterAt: 0 });
  await afterReading((await logDescriptionAsMeal('a soup', queryClient)).mealId);
  stop();

  // A set keeps the order of first appearance. Any further status here would mean that some read
  // had taken a running reading for a lost one.
  expect([...statuses]).toEqual(['analyzing', 'logged']);
});

test('a short text costs no press of the shutter, a small photo does, and neither is stored', async () => {
  const { repository, queryClient } = await openDiary();

  // The length is checked before the shutter is marked, so the photo that follows gets as far as
  // its size check.
  await expect(logDescriptionAsMeal(' ab ', queryClient)).rejects.toMatchObject({ reason: 'tooShort' });
  const small = { ...shot({ width: 300, height: 200 }), queryClient };
  // Here the mark comes before the size check, so the refused photo still uses up the press. Both
  // attempts after it are `tooSoon`.
  await expect(logPhotoAsMeal(small)).rejects.toMatchObject({ reason: 'tooSmall' });
  await expect(logPhotoAsMeal({ ...shot(), queryClient })).rejects.toMatchObject({ reason: 'tooSoon' });
  await expect(logDescriptionAsMeal('a soup', queryClient)).rejects.toMatchObject({ reason: 'tooSoon' });
  expect(await repository.isEmpty()).toBe(true);
});

test("a photo that can't be prepared leaves a meal to fill by hand, and asks nothing of the service", async () => {
  const { queryClient, pushed } = await openDiary();
  const sent = scriptService();

  // No width or height is given, so the size check is skipped and the missing file comes to light
  // during preparation, after the meal is stored.
  const { mealId } = await logPhotoAsMeal({ uri: 'file:///gone.jpg', queryClient });

  expect(await afterReading(mealId)).toMatchObject({ status: 'needs_manual' });
  expect(sent).toEqual([]);
  expect(pushed).toHaveBeenCalledOnce();
});

test("a photo that can't be kept is read all the same", async () => {
  const { repository, queryClient } = await openDiary();
  scriptService(seeing(['Moussaka']));
  // Fails the step that records the thumbnail. The reading runs beside it and must not be brought
  // down, and the meal goes on pointing at the camera's own file.
  vi.spyOn(repository, 'setMealPhoto').mockRejectedValue(new Error('disk full'));
  const photo = shot();

  const { mealId } = await logPhotoAsMeal({ ...photo, queryClient });

  expect(await afterReading(mealId)).toMatchObject({ status: 'logged', photoLocalUri: photo.uri });
});

// A service that can't be reached leaves the meal queued. An answer without food, or a used-up
// allowance, leaves it to be filled by hand, and the allowance case also lists the meal among the
// refused readings.
test.each([
  ['is unreachable', new Error('offline'), 'queued', false],
  ['sees no food', seeing([]), 'needs_manual', false],
  ['has no readings left', refusal(429, { code: 'readings_used_up', resetsAt: 'tomorrow' }), 'needs_manual', true],
])('a described meal stays on its day when the service %s', async (_case, answer, status, usedUp) => {
  const { queryClient, tracked } = await openDiary();
  useCapture.getState().setViewedDate('2025-03-13');
  scriptService(answer);

  const { mealId } = await logDescriptionAsMeal(' a soup ', queryClient);

  expect(await afterReading(mealId)).toMatchObject({ status, localDate: '2025-03-13', notes: 'a soup', items: [] });
  const event = { kind: 'describe', ok: false, queued: status === 'queued', usedUp };
  expect(tracked).toHaveBeenCalledWith('analysis', expect.objectContaining(event));
  expect(useReadings.getState().refused.includes(mealId)).toBe(usedUp);
});

// Coffee arrives while the meal is "analyzing". When the reading fails or finds nothing, that one
// food is enough to settle the meal as logged instead of queued or `needs_manual`.
test.each([
  ['answers', seeing(['Soup']), ['Soup', 'Coffee']],
  ['is unavailable', refusal(503), ['Coffee']],
  ['sees no food', seeing([]), ['Coffee']],
])('a food added during the reading stays and counts when the service %s', async (_case, reply, labels) => {
  const { queryClient } = await openDiary();
  scriptService(async () => {
    await addFoodsToMeal(await onlyMealId(), [coffee], queryClient);
    return reply;
  });

  const meal = await afterReading((await logDescriptionAsMeal('a soup', queryClient)).mealId);

  expect(meal?.status).toBe('logged');
  expect(labelsOf(meal)).toEqual(labels);
});

// The outcome is written even though the meal is deleted by then, but it must not bring the meal
// back. Undoing the deletion shows Soup from the reading beside the Coffee added before.
test('a meal deleted during its reading stays deleted, and is whole when the deletion is undone', async () => {
  const { repository, queryClient } = await openDiary();
  scriptService(async () => {
    await addFoodsToMeal(await onlyMealId(), [coffee], queryClient);
    await repository.softDeleteMeal(await onlyMealId());
    return seeing(['Soup']);
  });

  const { mealId } = await logDescriptionAsMeal('a soup', queryClient);
  expect(await afterReading(mealId)).toBeNull();

  await repository.restoreMeal(mealId);
  expect(labelsOf(await repository.getMeal(mealId))).toEqual(['Soup', 'Coffee']);
});
