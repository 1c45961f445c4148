import { afterAll, expect, test } from 'vitest';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '@/lib/time/instant';
import { mealOf } from '../service/testing/records';
import { startTestService } from '../service/testing/service';
import { cloudOf } from './world/cloud';
import { openingScene } from './world/scene';
import { losing, OFFLINE } from './world/world';

const service = await startTestService();
afterAll(service.close);

test('months travel six to a write and twelve to a read, and only when they have changed', async () => {
  const { world, eleni, phone } = await openingScene(service);
  for (let month = 1; month <= 13; month++) {
    await phone.store(
      mealOf(`m${month}`, ['feta'], { localDate: new Date(2023, month, 15).toISOString().slice(0, 10) }),
    );
  }
  await world.sync(phone);
  const tablet = await world.addSignedInDevice('tablet', eleni);
  const lines = world.network.sent.map(({ line }) => line);
  expect(lines.filter((line) => line.includes('months=')).map((line) => line.split('%2C').length)).toEqual([12, 1]);
  expect(await tablet.diary.exportDiary()).toEqual((await cloudOf(eleni)).diary);

  const before = { sent: lines.length, ...phone.account };
  await world.sync(phone);
  expect(world.network.sent.slice(before.sent).map(({ line }) => line)).toEqual(['GET /api/sync?v=2']);
  expect(phone.account.syncCursor).toBe(before.syncCursor);
});

test('a meal that is changed while a push runs is sent by the next one', async () => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf('lunch', ['feta']));
  const push = phone.app.pushCloudNow();
  const request = await world.intercept('PUT /api/sync');
  await phone.diary.updateMeal('lunch', { notes: 'with oil' });
  await request.answer();
  await push;
  expect(await phone.app.unsentMeals()).toBe(1);
  await world.sync(phone);
  expect((await cloudOf(eleni)).diary.meals).toMatchObject([{ notes: 'with oil' }]);
});

test('a push whose reply is lost saves nothing, and is sent again', async () => {
  const { world, phone } = await openingScene(service);
  await phone.store(mealOf('lunch', ['feta']));
  const push = world.finish(phone.app.pushCloudNow(), (exchange) => exchange.arrive().then(exchange.lose));
  await expect(push).rejects.toThrow('Network request failed');
  expect(phone.account).toMatchObject({ syncCursor: null, lastSyncAt: null, monthVersions: {} });
  await world.finish(phone.app.pushCloudNow());
  expect(phone.account.monthVersions).toEqual({ '2025-03': '1' });
});

test('a meal logged after the clock was set back is pushed, also when the clock has caught up by then', async () => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf('lunch', ['feta']));
  await world.sync(phone);

  world.clock.jump(-HOUR_MS);
  await phone.store(mealOf('dinner', ['soup']));
  phone.app.scheduleCloudPush();
  await phone.restart();
  world.clock.jump(2 * HOUR_MS);
  await world.sync(phone);
  expect((await cloudOf(eleni)).liveIds).toEqual(['dinner', 'lunch']);
});

test('a deleted meal goes for good after 90 days, with its photo, unless a later edit has revived it', async () => {
  const { world, eleni, phone } = await openingScene(service);
  for (const id of ['gone', 'revived']) await phone.store(mealOf(id, ['feta']));
  await phone.attachPhoto('gone');
  await world.sync(phone);
  const tablet = await world.addSignedInDevice('tablet', eleni);
  for (const id of ['gone', 'revived']) await phone.diary.softDeleteMeal(id);
  await world.sync(phone);

  world.clock.jump(91 * DAY_MS);
  await tablet.diary.updateMeal('revived', { notes: 'still here' });
  await world.finish(tablet.app.pushCloudNow());
  await world.finish(phone.app.pushCloudNow());
  expect(await phone.diary.exportDiary()).toMatchObject({ meals: [{ notes: 'still here' }], items: [{}] });
  expect([...phone.app.storage.storedPhotos.keys()].filter((uri) => uri.includes('gone'))).toEqual([]);
});

test('a pull that fails at the start is made up before the push, which does not wait for it to succeed', async () => {
  const { world, eleni, phone } = await openingScene(service);
  const tablet = await world.addSignedInDevice('tablet', eleni);
  await tablet.store(mealOf('theirs', ['feta']));
  await world.sync(tablet);
  await phone.store(mealOf('ours', ['soup'], { localDate: '2025-01-20' }));

  await phone.restart();
  await world.finish(phone.app.bootCloudSession(phone.queryClient), OFFLINE);
  expect(phone.warnings).toEqual(['cloud session']);
  await world.wait(MINUTE_MS / 4, losing('GET /api/sync'));
  expect((await cloudOf(eleni)).liveIds).toEqual(['ours', 'theirs']);

  phone.queryClient.setQueryData(['meals'], []);
  await world.wait(MINUTE_MS / 4);
  expect(await phone.mealIds()).toEqual(['ours', 'theirs']);
  expect(phone.queryClient.getQueryState(['meals'])?.isInvalidated).toBe(true);
});
