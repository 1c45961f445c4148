/*
 * Follows meal photos between one person's devices and a test service, over a network that can
 * lose or hold a chosen request. One service runs for all the tests, and each opens its own scene
 * on it. The first four start from `photoLeftBehind`, where the meal has synced but its photo has
 * not, and the order in which devices then sync decides who learns of a change first.
 */
import { afterAll, describe, expect, test } from 'vitest';
import { SECOND_MS } from '@/lib/time/instant';
import { mealOf } from '../service/testing/records';
import { startTestService } from '../service/testing/service';
import { idle } from './world/clock';
import { cloudOf, hasCloudPhoto } from './world/cloud';
import type { Device } from './world/device';
import { openingScene } from './world/scene';
import { losing } from './world/world';

const service = await startTestService();
afterAll(service.close);

/** The meal is in the cloud and on the tablet, but its photo is only on the phone. */
async function photoLeftBehind(mealId = 'lunch') {
  // The tablet joins only after the phone's sync, so its sign-in finds the meal already in the
  // cloud, without a photo.
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf(mealId, ['feta']));
  await phone.attachPhoto(mealId);
  await world.sync(phone, losing('PUT /api/photo'));
  return { world, eleni, phone, tablet: await world.addSignedInDevice('tablet', eleni) };
}

test('a photo that fails holds up no meal, and reaches the other devices later, even past a failed push', async () => {
  const { world, phone, tablet } = await photoLeftBehind();
  expect(phone.warnings).toEqual(['photo upload failed; keeping the local copy']);
  expect(phone.app.storage.storedPhotos.has('file:///photos/kept/lunch.jpg')).toBe(true);

  // The push fails here, yet the kept copy is gone afterwards: the upload had already gone
  // through. Only the third sync can tell the cloud where the photo is.
  await expect(world.sync(phone, losing('PUT /api/sync'))).rejects.toThrow();
  expect(phone.app.storage.storedPhotos.has('file:///photos/kept/lunch.jpg')).toBe(false);
  await world.sync(phone);
  await world.sync(tablet);
  expect(await tablet.diary.getMeal('lunch')).toMatchObject({
    photoRemotePath: 'lunch',
    photoLocalUri: 'file:///photos/thumbs/lunch.jpg',
  });
});

test('a late upload does not bring back a meal that another device has deleted', async () => {
  const { world, eleni, phone, tablet } = await photoLeftBehind();
  await tablet.diary.softDeleteMeal('lunch');
  await world.sync(tablet);
  // The phone pushes without a pull first, so it uploads for a meal whose deletion it has not
  // heard of. The file under `cached` shows that the upload did happen.
  await world.finish(phone.app.pushCloudNow());
  expect(phone.app.storage.storedPhotos.has('file:///photos/cached/lunch.jpg')).toBe(true);
  expect((await cloudOf(eleni)).liveIds).toEqual([]);
  expect(await phone.diary.getMeal('lunch')).toBeNull();
});

describe('a photo that only the phone has stays with its meal', () => {
  const LUNCH = '2f9c1f0e-5d0b-4c43-9a55-6d1b7f3e8a20';
  const move = ({ app, queryClient }: Device) =>
    app.changeMealWhen(LUNCH, { localDate: '2025-02-03', mealSlot: 'lunch', clock: '13:00' }, queryClient);

  test('when the tablet moves that to another month', async () => {
    const { world, eleni, phone, tablet } = await photoLeftBehind(LUNCH);
    const movedId = await move(tablet);
    // The tablet goes first, so that the phone meets the move in its own sync and can send the
    // file under the new id.
    for (const device of [tablet, phone]) await world.sync(device);
    expect(await hasCloudPhoto(eleni, movedId)).toBe(true);
  });

  test('when the tablet changes the copy that the phone has moved and forgotten', async () => {
    const { world, eleni, phone, tablet } = await photoLeftBehind(LUNCH);
    await move(phone);
    await world.sync(phone);
    await phone.restart();
    await world.finish(phone.app.tidyPhotoFiles());

    // Gives the tablet's edit a later time than the phone's move, so the old copy is the one that
    // ends up live.
    await world.clock.pass(SECOND_MS);
    await tablet.diary.updateMeal(LUNCH, { notes: 'with oil' });
    for (const device of [tablet, phone]) await world.sync(device);
    expect((await cloudOf(eleni)).liveIds).toEqual([LUNCH]);
    expect(await hasCloudPhoto(eleni, LUNCH)).toBe(true);
  });
});

test('recent photos are fetched after the pull, three at a time and newest first, past one that fails', async () => {
  const { world, eleni, phone } = await openingScene(service);
  // Stored out of date order, so that newest first can't come about from the order of storing.
  const days = ['2024-11-26', '2024-11-27', '2025-01-02', '2025-01-20', '2025-01-10'];
  for (const day of days) {
    await phone.store(mealOf(day, ['feta'], { localDate: day }));
    await phone.attachPhoto(day);
  }
  await world.sync(phone);

  const tablet = await world.addDevice('tablet');
  // Not awaited yet, because signing in needs the reply that the next line lets through.
  const signIn = tablet.signIn(eleni);
  await (await world.intercept('GET /api/sync?months=2024-11')).answer();
  await signIn;
  await idle();
  // The photo requests are still unanswered, so the open ones show the limit of three. The id is
  // what follows the equals sign: `GET /api/photo?id=2025-01-20` gives `2025-01-20`.
  const asked = [...world.network.open].map(({ line }) => line.split('=')[1]);
  expect(asked).toEqual(['2025-01-20', '2025-01-10', '2025-01-02']);

  await world.drain(losing('GET /api/photo?id=2025-01-10'));
  const fetched = (await tablet.diary.listPhotoRows()).filter((row) => row.photoLocalUri).map(({ id }) => id);
  // 2024-11-27 had to wait for a free place and still came, despite the failure; 2024-11-26 is a
  // day too old to be fetched.
  expect(fetched.sort()).toEqual(['2024-11-27', '2025-01-02', '2025-01-20']);
  expect(tablet.warnings).toEqual(['photo download failed']);
});

test('a meal that is moved while a push overtakes its photo is sent, even if the photo is not', async () => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf('lunch', ['feta']));
  await phone.attachPhoto('lunch');
  await world.sync(phone);
  // Without its local file the move has to download the photo, which opens a gap for the push to
  // slip into.
  phone.app.storage.storedPhotos.delete('file:///photos/cached/lunch.jpg');

  const when = { localDate: '2025-01-28', mealSlot: 'lunch', clock: '13:00' } as const;
  const move = phone.app.changeMealWhen('lunch', when, phone.queryClient);
  const download = await world.intercept('GET /api/photo');
  phone.settings.setSettings({ units: 'imperial' });
  await world.sync(phone);
  await download.answer();
  const movedId = await move;
  await world.sync(phone, losing('PUT /api/photo'));
  expect((await cloudOf(eleni)).liveIds).toEqual([movedId]);
});
