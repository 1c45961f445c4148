/*
 * Runs the three kinds of reading, by photo, description and amendment, against a scripted service
 * and a catalog of two foods. Each test queues a reply, starts a reading, then looks at the
 * request that went out, at the grounded result or at the error. The photo store, the session and
 * the allowance are shared state that the tests write or read directly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { aFood } from '@/lib/catalog/testing/foods';
import { writeSessionToken } from '@/lib/cloud/session';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { aMeal } from '@/lib/meal/testing/meals';
import { storedPhotos } from '@/platform/photos/store/photoStore.fake';
import { useReadings } from '../allowance/readings';
import { anAnswer, aVisionItem } from '../testing/answers';
import { analyzeMealAmendment, analyzeMealDescription, analyzeMealPhoto } from './analyzeMeal';

// Both foods could match "Feta", so a result with the id "feta" proves that the sample was
// filtered out before matching.
vi.mock('@/lib/catalog/load/catalog', () => ({
  loadCatalogFoods: async () => [
    // The closer name, but made up: no reading may be grounded on it.
    aFood({ id: 'sample', externalId: 'pk:1', nameEn: 'Feta cheese', sample: true }),
    aFood({ id: 'feta', nameEn: 'Feta' }),
  ],
}));

const PHOTO = 'data:image/jpeg;base64,AAAA';
const promptVersion = 'vision-2026-09-b-el';

/**
 * Functions rather than constants, since the body of a Response can be read only once.
 */
const feta = () => Response.json(anAnswer([aVisionItem('Feta', { estimatedGrams: 40 })]));
const nothing = (fields = {}) => Response.json(anAnswer([], fields));

const READINGS = {
  photo: () => analyzeMealPhoto('m1', PHOTO),
  description: () => analyzeMealDescription('m1', 'some feta'),
  amendment: () => analyzeMealAmendment(aMeal(), 'no bread'),
};

// Failures that become a null answer are logged with console.warn, which would clutter the output
// of the tests that provoke them.
beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
});

test('a photo goes out with the session and the hint, and comes back grounded', async () => {
  await writeSessionToken('token');
  storedPhotos.set('file:///plate.jpg', PHOTO);
  const sent = scriptService(feta());

  const { items } = await analyzeMealPhoto('m1', 'file:///plate.jpg', { hint: 'it is feta' });

  expect(items).toMatchObject([{ foodId: 'feta', estimatedGrams: 40 }]);
  expect(sent[0]?.headers.get('Authorization')).toBe('Bearer token');
  expect(await sent[0]?.json()).toEqual({ mealId: 'm1', photoDataUrl: PHOTO, hint: 'it is feta', promptVersion });
});

// The empty hint turns into undefined, which JSON.stringify leaves out, so the body has no hint
// key at all.
test('a photo that cannot be read goes as its address', async () => {
  const sent = scriptService(feta());
  await analyzeMealPhoto('m1', 'file:///gone.jpg', { hint: '' });
  expect(await sent[0]?.json()).toEqual({ mealId: 'm1', photoUri: 'file:///gone.jpg', promptVersion });
});

// " ab " trims to 2 characters, below the minimum of 3, and " a " to 1, below 2. Both fail before
// any request, so the first one sent is the long description: trimmed first, then cut from 2001 to
// 2000.
test('a long description is cut, and too short a text is not sent', async () => {
  const sent = scriptService(feta());
  await expect(analyzeMealDescription('m1', ' ab ')).rejects.toThrow('Description too short');
  await expect(analyzeMealAmendment(aMeal(), ' a ')).rejects.toThrow('Tell it a little more');
  await analyzeMealDescription('m1', ` ${'a'.repeat(2001)}`);
  expect(await sent[0]?.json()).toEqual({ mealId: 'm1', description: 'a'.repeat(2000), promptVersion });
});

test('an amendment may only drop foods', async () => {
  const sent = scriptService(nothing({ droppedNames: ['Bread'] }));
  expect(await READINGS.amendment()).toMatchObject({ analysis: { items: [] }, droppedNames: ['Bread'] });
  expect(await sent[0]?.json()).toMatchObject({ mealId: aMeal().id, amend: { note: 'no bread' }, promptVersion });
});

// A 403 without the refusal code is a plain failure and gets the same general message as an empty
// answer, whereas a 503 and a used-up allowance keep their own. For an amendment, an answer
// without items or drops and an unusable body are told apart.
test.each([
  ['photo', nothing(), 'Could not identify foods in that photo.'],
  ['photo', refusal(403), 'Could not identify foods in that photo.'],
  ['photo', refusal(503), 'Analyze server 503'],
  ['description', nothing(), 'Could not identify foods in that description.'],
  ['description', refusal(429, { code: 'readings_used_up' }), 'Today’s AI readings are used up'],
  ['amendment', nothing(), 'That note changes nothing on the meal.'],
  ['amendment', Response.json(null), 'Could not work out that change.'],
] as const)('a failed %s tells why (%#)', async (reading, reply, message) => {
  scriptService(reply);
  await expect(READINGS[reading]()).rejects.toThrow(message);
});

// The allowance is stored as soon as the answer is parsed, before the empty list of items makes
// the reading fail.
test('a reading that found nothing still counts against the allowance', async () => {
  scriptService(nothing({ readings: { left: 7, resetsAt: '2025-03-15T00:00:00.000Z' } }));
  await expect(READINGS.photo()).rejects.toThrow();
  expect(useReadings.getState().left).toBe(7);
});
