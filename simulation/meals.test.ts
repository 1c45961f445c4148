/*
 * Plays one person's diary across several devices and checks what they and the cloud end up with,
 * whatever the clock, the network or the order of syncs does. A device stores an edit locally,
 * where it counts as unsent until a push has been answered. The world then decides the fate of the
 * requests: finish lets them through unless it is told otherwise, while intercept holds one so
 * that the test can act in between.
 */
import { QueryObserver } from '@tanstack/react-query';
import { afterAll, describe, expect, onTestFinished, test } from 'vitest';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/lib/time/instant';
import { mealOf } from '../service/testing/records';
import { startTestService } from '../service/testing/service';
import { cloudOf, hasCloudPhoto } from './world/cloud';
import type { Device } from './world/device';
import type { Exchange } from './world/network';
import { openingScene } from './world/scene';
import { losing, OFFLINE, type World } from './world/world';

const service = await startTestService();
afterAll(service.close);

test('months travel six to a write and, after the newest, twelve to a read, and only when they have changed', async () => {
  const { world, eleni, phone } = await openingScene(service);
  // Month numbers of Date start at 0, so these run from February 2023 to February 2024: thirteen
  // months. The 15th stays in its month even if the time zone moves it by a day.
  for (let month = 1; month <= 13; month++) {
    await phone.store(
      mealOf(`m${month}`, ['feta'], { localDate: new Date(2023, month, 15).toISOString().slice(0, 10) }),
    );
  }
  await world.sync(phone);
  const tablet = await world.addSignedInDevice('tablet', eleni);
  const lines = world.network.sent.map(({ line }) => line);
  // An encoded comma parts the months of a request, so the pieces count them: one for the newest,
  // then the twelve others in a single read.
  expect(lines.filter((line) => line.includes('months=')).map((line) => line.split('%2C').length)).toEqual([1, 12]);
  const { meals, items } = (await cloudOf(eleni)).diary;
  expect(await tablet.diary.exportDiary()).toEqual({
    meals: expect.arrayContaining(meals),
    items: expect.arrayContaining(items),
  });

  expect(world.network.sent.filter(({ sender, line }) => sender === 'tablet' && line.startsWith('PUT'))).toEqual([]);

  await world.sync(phone);
  // With nothing changed, a sync costs one request, which asks for no months.
  expect(world.network.sent.slice(lines.length).map(({ line }) => line)).toEqual(['GET /api/sync?v=2']);
});

test('a new device shows the newest month before it asks for the older ones', async () => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf('older', ['feta'], { localDate: '2024-11-30' }));
  await phone.store(mealOf('newest', ['feta'], { localDate: '2025-01-01' }));
  await world.sync(phone);

  const tablet = await world.addDevice('tablet');
  // Stands for an open screen: while it has a subscriber, invalidating the query makes it read
  // again. It lists the meals of all days, so the older month shows up in it too.
  const day = new QueryObserver(tablet.queryClient, {
    queryKey: ['meals', '2025-01-01'],
    queryFn: () => tablet.mealIds(),
  });
  onTestFinished(day.subscribe(() => {}));
  const signIn = tablet.signIn(await world.newSession(eleni));
  // Held here, the request for the older month proves the order: the newest meal must be on the
  // screen before this one is answered.
  const request = await world.intercept('GET /api/sync?months=2024-11');
  expect(day.getCurrentResult().data).toEqual(['newest']);

  await request.answer();
  await world.finish(signIn);
  expect(day.getCurrentResult().data).toEqual(['newest', 'older']);
});

test('after a start the screens read the diary again only if something has come', async () => {
  const { world, eleni, phone } = await openingScene(service);
  const tablet = await world.addSignedInDevice('tablet', eleni);
  async function mustReadAgain(): Promise<boolean | undefined> {
    await phone.restart();
    // Fresh data clears the mark, so a mark found after the start was set by the start.
    phone.queryClient.setQueryData(['meals'], []);
    await world.finish(phone.app.bootCloudSession(phone.queryClient));
    return phone.queryClient.getQueryState(['meals'])?.isInvalidated;
  }
  expect(await mustReadAgain()).toBe(false);

  await tablet.store(mealOf('theirs', ['feta']));
  await world.sync(tablet);
  expect(await mustReadAgain()).toBe(true);
});

test('a meal that is changed while a push runs is sent by the next one', async () => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf('lunch', ['feta']));
  const push = phone.app.pushCloudNow();
  // The held request already carries the old version, so its reply must not mark the edit made
  // below as sent.
  const request = await world.intercept('PUT /api/sync');
  await phone.diary.updateMeal('lunch', { notes: 'with oil' });
  await request.answer();
  await push;
  expect(await phone.app.unsentWork()).toMatchObject({ meals: 1 });
  await world.sync(phone);
  expect((await cloudOf(eleni)).diary.meals).toMatchObject([{ notes: 'with oil' }]);
});

test('a push whose reply is lost saves nothing, and is sent again', async () => {
  const { world, phone } = await openingScene(service);
  await phone.store(mealOf('lunch', ['feta']));
  // The push reaches the service but the phone never hears of it, so the same meal goes out twice
  // and must be accepted the second time too.
  const push = world.finish(phone.app.pushCloudNow(), (exchange) => exchange.arrive().then(exchange.lose));
  await expect(push).rejects.toThrow('Network request failed');
  expect(await phone.app.unsentWork()).toMatchObject({ meals: 1 });
  await world.finish(phone.app.pushCloudNow());
  expect(await phone.app.unsentWork()).toBeNull();
});

test('a meal logged after the clock was set back is pushed, also when the clock has caught up by then', async () => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf('lunch', ['feta']));
  await world.sync(phone);

  // Dinner now gets an earlier stamp than lunch, which has already been sent; picking what is
  // newer than the last push would miss it.
  world.clock.jump(-HOUR_MS);
  await phone.store(mealOf('dinner', ['soup']));
  phone.app.scheduleCloudPush();
  await phone.restart();
  // One hour back and two ahead leave the clock an hour past where it began. After the restart the
  // phone has just what it stored to tell it that dinner is unsent.
  world.clock.jump(2 * HOUR_MS);
  await world.sync(phone);
  expect((await cloudOf(eleni)).liveIds).toEqual(['dinner', 'lunch']);
});

test('what was stamped a year ahead is sent once, and can still be changed and deleted', async () => {
  const { world, eleni, phone } = await openingScene(service);
  phone.clockErrorMs = 365 * DAY_MS;
  await phone.store(mealOf('lunch', ['feta']));
  phone.settings.setSettings({ currentWeightKg: 80 });
  // With the clock right again, the deletion and the new weight come a year before the stamps that
  // they must beat.
  phone.clockErrorMs = 0;
  await world.sync(phone);
  expect(await phone.app.unsentWork()).toBeNull();

  await phone.diary.softDeleteMeal('lunch');
  phone.settings.setSettings({ currentWeightKg: 79 });
  await world.sync(phone);
  expect(await cloudOf(eleni)).toMatchObject({ liveIds: [], settings: { currentWeightKg: 79 } });
});

test.each<[string, (world: World, exchange: Exchange) => unknown]>([
  ['refused as too large', (_world, exchange) => exchange.refuse(413)],
  ['too slow', (world, exchange) => world.clock.pass(MINUTE_MS).then(exchange.lose)],
])('a push that is %s goes on in smaller pieces, past a meal that the service refuses', async (_how, befall) => {
  const { world, eleni, phone } = await openingScene(service);
  // The fourth meal has a NUL in its notes, which the service refuses whatever the size of the
  // push.
  for (let n = 0; n < 20; n++) await phone.store(mealOf(`m${n}`, ['feta'], { notes: n === 3 ? 'a\0b' : null }));
  phone.settings.setSettings({ heightCm: 170, baskets: [{ id: 'bad', name: 'a\0b', lines: [] }] });
  await world.sync(phone, async (exchange) => {
    // Bodies over 8000 characters meet the fault, so the push has to be split until its pieces are
    // smaller.
    await (exchange.body.length > 8000 ? befall(world, exchange) : exchange.answer());
  });
  // Nineteen of twenty meals arrive. The height gets through without the spoiled basket, for which
  // the settings still count as unsent.
  expect(await cloudOf(eleni)).toMatchObject({ liveIds: { length: 19 }, settings: { heightCm: 170 } });
  expect(await phone.app.unsentWork()).toEqual({ meals: 1, settings: true });
});

test('what a restore has cost the service is sent again, even by a device that is only signing out', async () => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf('edited', ['feta']));
  await world.sync(phone);
  // Keeps the state of this moment; calling restore later undoes in the cloud what has followed.
  const restore = await world.backUp(eleni);
  await phone.diary.updateMeal('edited', { notes: 'with oil' });
  await phone.store(mealOf('april', ['soup'], { localDate: '2025-04-01' }));
  await phone.attachPhoto('april');
  phone.settings.setSettings({ goalWeightKg: 60 });
  await world.sync(phone);
  const before = await cloudOf(eleni);

  await restore();
  // Null says that nothing is left unsent, although the phone had sent it all once before the
  // restore.
  expect(await world.finish(phone.app.pushEverything())).toBeNull();
  expect([await cloudOf(eleni), await hasCloudPhoto(eleni, 'april')]).toEqual([before, true]);
});

test('a reading on an idle device loses to what the person did to the meal on another, even earlier', async () => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf('lunch', [], { status: 'queued', notes: 'a soup' }));
  await world.sync(phone);
  const laptop = await world.addSignedInDevice('laptop', eleni);
  await world.clock.pass(MINUTE_MS);
  // Not synced yet, so the laptop still sees a queued meal and makes its reading after this edit.
  await phone.diary.editMeal('lunch', () => ({ status: 'logged', items: mealOf('lunch', ['feta']).items }));

  expect(await world.finish(laptop.app.drainAnalysisQueue(laptop.queryClient))).toBe(1);
  for (const device of [laptop, phone]) await world.sync(device);
  expect((await cloudOf(eleni)).diary.items).toMatchObject([{ label: 'feta' }]);
});

test('the analysis queue spends no reading on a meal that another device has filled', async () => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf('lunch', [], { status: 'queued', notes: 'a soup' }));
  await world.sync(phone);
  const laptop = await world.addSignedInDevice('laptop', eleni);
  await world.finish(phone.app.drainAnalysisQueue(phone.queryClient));
  expect(await phone.diary.getMeal('lunch')).toMatchObject({ status: 'logged' });
  await world.sync(phone);
  // The test has not synced the laptop since, so it has to learn within the drain that the meal is
  // filled.
  expect(await world.finish(laptop.app.drainAnalysisQueue(laptop.queryClient))).toBe(0);
});

test('a deleted meal goes for good after 90 days, with its photo, unless a later edit has revived it', async () => {
  const { world, eleni, phone } = await openingScene(service);
  for (const id of ['gone', 'revived']) await phone.store(mealOf(id, ['feta']));
  await phone.attachPhoto('gone');
  await world.sync(phone);
  const tablet = await world.addSignedInDevice('tablet', eleni);
  for (const id of ['gone', 'revived']) await phone.diary.softDeleteMeal(id);
  await world.sync(phone);

  // The tablet has not heard of the deletions, and edits its live copy after the 90 days are over.
  world.clock.jump(91 * DAY_MS);
  await tablet.diary.updateMeal('revived', { notes: 'still here' });
  // Goes first, so that the later edit is in the cloud before the phone drops what is past its
  // time.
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
  // Within this quarter of a minute the repeated pull is lost as well, yet the phone's own meal
  // must get out.
  await world.wait(MINUTE_MS / 4, losing('GET /api/sync'));
  expect((await cloudOf(eleni)).liveIds).toEqual(['ours', 'theirs']);

  phone.queryClient.setQueryData(['meals'], []);
  await world.wait(MINUTE_MS / 4);
  expect(await phone.mealIds()).toEqual(['ours', 'theirs']);
  expect(phone.queryClient.getQueryState(['meals'])?.isInvalidated).toBe(true);
});

type Edit = (device: Device, mealId: string) => Promise<unknown>;
type Step = [name: 'phone' | 'tablet', edit: Edit];

const note: Edit = ({ diary }, mealId) => diary.updateMeal(mealId, { notes: 'with oil' });
const remove: Edit = ({ diary }, mealId) => diary.softDeleteMeal(mealId);
function moveTo(localDate: string): Edit {
  return ({ app, queryClient }, mealId) =>
    app.changeMealWhen(mealId, { localDate, mealSlot: 'lunch', clock: '13:00' }, queryClient);
}
const LUNCH = '2f9c1f0e-5d0b-4c43-9a55-6d1b7f3e8a20';
const move: Step = ['phone', moveTo('2025-02-03')];

// In both cases January is not read again: its request is lost, or the push brings just the month
// it wrote to. The copy from there must go all the same.
test.each<[string, (world: World, tablet: Device) => Promise<unknown>]>([
  ['a pull', (world, { app }) => world.finish(app.pullAndMergeCloud(), losing('GET /api/sync?months=2025-01'))],
  [
    'a push',
    async (world, tablet) => {
      await tablet.store(mealOf('dinner', ['soup'], { localDate: '2025-02-02' }));
      await world.finish(tablet.app.pushCloudNow());
    },
  ],
])('a moved meal is there once on another device, also when %s brings only its new month', async (_what, work) => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf(LUNCH, ['feta'], { localDate: '2025-01-14' }));
  await world.sync(phone);
  const tablet = await world.addSignedInDevice('tablet', eleni);
  await world.clock.pass(SECOND_MS);
  await moveTo('2025-02-03')(phone, LUNCH);
  await world.sync(phone);

  // The pull may fail because of the lost read; what it merged before that is what counts.
  await work(world, tablet).catch(() => undefined);
  const meals = await tablet.diary.listMealsInRange('2025-01-01', '2025-02-28');
  expect(meals.filter(({ id }) => id !== 'dinner')).toMatchObject([{ localDate: '2025-02-03' }]);
});

test('a meal stays when its move and a change on another device have the same stamp', async () => {
  const { world, eleni, phone } = await openingScene(service);
  // The meal is stamped a day ahead, and both the move and the note have to beat that stamp, which
  // is how they come to share one.
  phone.clockErrorMs = DAY_MS;
  await phone.store(mealOf(LUNCH, ['feta'], { localDate: '2025-01-14' }));
  phone.clockErrorMs = 0;
  await world.sync(phone);
  const tablet = await world.addSignedInDevice('tablet', eleni);
  await moveTo('2025-02-03')(phone, LUNCH);
  await note(tablet, LUNCH);
  for (const device of [tablet, phone, phone, tablet]) await world.finish(device.app.pushCloudNow());
  for (const device of [phone, tablet, phone]) await world.sync(device);
  // Which of the two changes wins is left open; the meal must be neither lost nor doubled.
  expect((await cloudOf(eleni)).liveIds).toHaveLength(1);
});

describe.each<[Step[0], Step[0]]>([
  ['phone', 'tablet'],
  ['tablet', 'phone'],
])('a meal that moves to another month on the phone, when the %s syncs before the %s,', (first, second) => {
  // Each case lists its steps in order of time and then the meals that are left, as date and
  // notes; null means that there are no notes.
  test.each<[string, Step[], string[]]>([
    ['is back with a later note', [move, ['tablet', note]], ['2025-01-14 with oil']],
    ['moves on after an earlier note', [['tablet', note], move], ['2025-02-03 null']],
    ['ends where it was last moved to', [move, ['tablet', moveTo('2024-12-20')]], ['2024-12-20 null']],
    [
      'is there once after two more moves',
      [move, ['phone', moveTo('2025-01-20')], ['tablet', note]],
      ['2025-01-14 with oil'],
    ],
    ['goes with a later deletion', [move, ['tablet', remove]], []],
    ['is deleted despite an earlier note', [move, ['tablet', note], ['phone', remove]], []],
  ])('%s', async (_what, steps, left) => {
    const { world, eleni, phone } = await openingScene(service);
    await phone.store(mealOf(LUNCH, ['feta'], { localDate: '2025-01-14' }));
    await phone.attachPhoto(LUNCH);
    await world.sync(phone);
    const devices = { phone, tablet: await world.addSignedInDevice('tablet', eleni) };
    const mealsOn = ({ diary }: Device) => diary.listMealsInRange('2024-12-01', '2025-02-28');
    for (const [name, edit] of steps) {
      // A second between steps gives each a later stamp, which is what makes a note earlier or
      // later than a move.
      await world.clock.pass(SECOND_MS);
      // The id is read from the device that acts, so a step does not rely on the meal still being
      // LUNCH after a move.
      for (const { id } of await mealsOn(devices[name])) await edit(devices[name], id);
    }

    // The first goes again at the end to fetch what the second has sent.
    for (const name of [first, second, first]) await world.sync(devices[name]);
    for (const device of [phone, devices.tablet]) {
      const meals = await mealsOn(device);
      expect(meals.map(({ localDate, notes }) => `${localDate} ${notes}`)).toEqual(left);
      // A meal that is left must still have its photo in the cloud, wherever its moves have taken
      // it.
      for (const { photoRemotePath } of meals) expect(await hasCloudPhoto(eleni, photoRemotePath ?? '')).toBe(true);
    }
  });
});
