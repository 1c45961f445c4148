/*
 * Checks how a device behaves when the service has no room for its data: a refused meal waits, the
 * others pass, and the requests stay few. Each test opens a scene with a person and a phone, lets
 * syncs or simulated time run, and counts the PUT lines on the network. The last one does so for a
 * deleted meal after housekeeping.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { DAY_MS, HOUR_MS } from '@/lib/time/instant';
import { sweep } from '../service/housekeeping';
import { dailyLimits } from '../service/limits/bounds';
import { release, spend } from '../service/limits/limits';
import { mealOf, pushOf } from '../service/testing/records';
import { startTestService } from '../service/testing/service';
import { cloudOf } from './world/cloud';
import { openingScene } from './world/scene';
import type { World } from './world/world';

vi.setConfig({ testTimeout: 120_000 });

const service = await startTestService();
afterAll(service.close);

const pushesIn = (world: World) => world.network.sent.filter(({ line }) => line === 'PUT /api/sync').length;

test('a meal for which its month has no room stays on the device, holds up no other, and is not sent in a loop', async () => {
  const { world, eleni, phone } = await openingScene(service);
  // About 2 MB each, from 200 warnings of 10,000 characters; two fill the month so far that a
  // third finds no room.
  const wordy = (id: string) =>
    mealOf(id, [], { notes: 'x'.repeat(10_000), hiddenCalorieWarnings: Array(200).fill('x'.repeat(10_000)) });
  // These two are sent by her own client, so the phone has no part in filling the month.
  await eleni.put('/api/sync', pushOf(wordy('a'), wordy('b')));
  await phone.store(wordy('refused'));
  await phone.store(mealOf('small', ['feta']));
  await world.sync(phone);

  // Counted after the refusal, so a retry within the next hour would show.
  const pushes = pushesIn(world);
  await world.wait(HOUR_MS);
  expect(pushesIn(world)).toBe(pushes);
  expect((await cloudOf(eleni)).liveIds).toEqual(['a', 'b', 'small']);
  expect(await phone.mealIds()).toContain('refused');
  expect(await phone.app.unsentWork()).toMatchObject({ meals: 1 });
});

test("past the day's bytes a device backs off, and sends its meal when it may", async () => {
  const { world, eleni, phone } = await openingScene(service);
  const { kilobytes } = dailyLimits('PUT', '/api/sync');
  // Uses up the whole day's allowance; a refusal of this very call is ignored.
  await spend(service.db, kilobytes, eleni.id, kilobytes.max).catch(() => {});
  await phone.store(mealOf('lunch', ['feta']));
  phone.app.scheduleCloudPush();
  await world.wait(HOUR_MS);
  // Fewer than 20 in an hour means more than three minutes between tries on average.
  expect(pushesIn(world)).toBeLessThan(20);
  expect((await cloudOf(eleni)).liveIds).toEqual([]);

  // The test schedules no further push: the pending retry has to send the meal.
  await release(service.db, kilobytes, eleni.id);
  await world.wait(HOUR_MS);
  expect((await cloudOf(eleni)).liveIds).toEqual(['lunch']);
});

test('a tombstone that the service has stripped is not sent again', async () => {
  const { world, eleni, phone } = await openingScene(service);
  // One day past the 90 after which a deleted meal goes for good.
  const deletedAt = new Date(Date.now() - 91 * DAY_MS).toISOString();
  await phone.store(mealOf('lunch', ['feta'], { notes: 'private', photoRemotePath: 'lunch', deletedAt }));
  await world.finish(phone.app.pushCloudNow());
  expect((await cloudOf(eleni)).diary.meals).toMatchObject([{ notes: 'private' }]);

  await sweep(service);
  const pushes = pushesIn(world);
  // Twice, so that a push set off by what the first sync brought would show too.
  await world.sync(phone);
  await world.sync(phone);
  expect(pushesIn(world)).toBe(pushes);
  expect((await cloudOf(eleni)).diary).toMatchObject({ meals: [{ notes: null, photoRemotePath: null }], items: [] });
});
