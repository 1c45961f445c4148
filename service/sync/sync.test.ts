/*
 * Tests the sync routes over HTTP, against one running service and its database. The tests share
 * that service and stay apart by signing in anew, so ids such as "a" can be used again. Most of
 * them push meals or settings and then compare the reply with a pull, the index or the whole
 * database. As versions are random, they are only compared with one another and never with a fixed
 * value.
 */
import { afterAll, expect, test } from 'vitest';
import type { MonthsPut, MonthsPutReply, SyncIndex } from '@/lib/diary/sync/wire';
import type { Meal } from '@/lib/meal/records';
import { anItem } from '@/lib/meal/testing/meals';
import type { Client } from '../testing/client';
import { databaseContents } from '../testing/contents';
import { mealOf, pushOf } from '../testing/records';
import { startTestService } from '../testing/service';

const service = await startTestService();
afterAll(service.close);

const MARCH = '2025-03';
const APRIL = { localDate: '2025-04-02' };
/**
 * Minutes after noon UTC on 14 March 2025, as Date.UTC counts months from 0: at(5) is 12:05.
 */
const at = (minute: number) => new Date(Date.UTC(2025, 2, 14, 12, minute)).toISOString();

const put = (device: Client, body: MonthsPut) => device.put<MonthsPutReply>('/api/sync', body);
/**
 * Gives only March from the reply. A meal with the APRIL date is sent too, but its month has to be
 * looked up in another way.
 */
const push = async (device: Client, ...meals: Meal[]) => (await put(device, pushOf(...meals))).body.months?.[MARCH];
const index = async (device: Client) => (await device.get<SyncIndex>('/api/sync?v=2')).body;
const pull = async (device: Client, keys = MARCH) =>
  (await device.get<MonthsPutReply>(`/api/sync?months=${encodeURIComponent(keys)}`)).body.months;
/**
 * What the service should answer for March if it holds just these meals.
 */
const marchOf = (...meals: Meal[]) => ({ ...pushOf(...meals).months[MARCH], updatedAt: expect.any(String) });

test('a push adds to the month, and the reply, the index and a pull agree on all of it', async () => {
  const device = await service.signIn();
  const [lunch, dinner] = [mealOf('a', ['rice', 'feta']), mealOf('b', ['soup'], { notes: 'Φακές 🍲' })];
  await push(device, lunch, mealOf('c', [], APRIL));

  const march = await push(device, dinner);
  expect(march).toEqual(marchOf(lunch, dinner));
  // February was asked for but never written, so the answer has no key for it.
  expect(await pull(device, '2025-02,2025-03')).toEqual({ [MARCH]: march });
  expect((await index(device)).months).toEqual({
    [MARCH]: { updatedAt: march?.updatedAt },
    '2025-04': { updatedAt: expect.any(String) },
  });
});

test('a repeat or an empty month changes nothing, not even the version', async () => {
  const device = await service.signIn();
  const march = await push(device, mealOf('a', ['rice', 'feta']));
  const before = await index(device);

  expect(await push(device, mealOf('a', ['rice', 'feta']))).toEqual(march);
  // With no changed meals, writeMeals returns before it draws a version or adds a row. May is
  // therefore answered as empty, yet stays out of the index.
  const empty = await put(device, { months: { [MARCH]: { meals: [] }, '2025-05': { meals: [], items: [] } } });
  expect(empty.body.months).toMatchObject({ [MARCH]: march, '2025-05': { meals: [] } });
  expect(await index(device)).toEqual(before);
});

/**
 * The fixed point of the cases below: copy(4) is earlier, copy(5) a tie and copy(6) later. The
 * copies hold soup in place of rice and feta, so the items show which side won.
 */
const stored = mealOf('a', ['rice', 'feta'], { updatedAt: at(5) });
const copy = (minute: number, fields: Partial<Meal> = {}) =>
  mealOf('a', ['soup'], { updatedAt: at(minute), ...fields });
const photo = { photoRemotePath: 'a' };

// The columns are the name, the first push, the second push and what must be kept. In the case
// about instants, 14:04+02:00 is 12:04 UTC: earlier than the stored 12:05, although as text it
// sorts after it.
test.each<[string, Meal, Meal, Meal]>([
  ['a later copy wins with its items', stored, copy(6), copy(6)],
  ['a later copy without items empties the meal', stored, copy(6, { items: [] }), copy(6, { items: [] })],
  ['a tie takes the sent copy', stored, copy(5), copy(5)],
  ['an earlier copy loses', stored, copy(4), stored],
  ['stamps are instants, not texts', stored, copy(0, { updatedAt: '2025-03-14T14:04:00+02:00' }), stored],
  ['a deletion is kept against an earlier copy', copy(6, { deletedAt: at(6) }), stored, copy(6, { deletedAt: at(6) })],
  ['a later copy keeps the known photo', { ...stored, ...photo }, copy(6), copy(6, photo)],
  ['an earlier copy still brings its photo', stored, copy(4, photo), { ...stored, ...photo }],
  ["a device's own file is not passed on", stored, copy(6, { photoLocalUri: 'file:///secret' }), copy(6)],
  ['half an emoji is mended', stored, copy(6, { notes: 'ok \ud83c' }), copy(6, { notes: 'ok \ufffd' })],
])('%s', async (_name, first, second, kept) => {
  const device = await service.signIn();
  const before = await push(device, first);
  const after = await push(device, second);

  // No photo is ever uploaded here, so a kept path makes the service ask for "a". toEqual treats
  // undefined as absent.
  expect(after).toEqual({ ...marchOf(kept), missingPhotos: kept.photoRemotePath ? ['a'] : undefined });
  expect(await pull(device)).toEqual({ [MARCH]: after });
  // The version may stay only where the second push changes nothing. The deletion case builds its
  // expected meal anew, so it is not the same object as the first, and is recognised by its second
  // push instead.
  expect(after?.updatedAt === before?.updatedAt).toBe(kept === first || second === stored);
});

test('devices that push at once lose nothing, and each change has a version of its own', async () => {
  const device = await service.signIn();
  const minutes = Array.from({ length: 12 }, (_, minute) => minute);
  // Each push brings a meal of its own as well as a copy of "a", so it changes the month whatever
  // its turn. That leaves 12 + 1 = 13 meals, and "a" ends at minute 11 in any order. Twelve draws
  // from about two billion versions practically never clash.
  const replies = await Promise.all(minutes.map((minute) => push(device, mealOf(`own${minute}`, []), copy(minute))));

  const march = (await pull(device))?.[MARCH];
  expect(march?.meals).toHaveLength(13);
  expect(march?.meals.find((meal) => meal.id === 'a')?.updatedAt).toBe(at(11));
  expect(new Set(replies.map((reply) => reply?.updatedAt)).size).toBe(12);
});

test('a month with more rows than one statement takes is stored whole', async () => {
  const device = await service.signIn();
  // With 1000 rows to a statement, the meals go in as 1000 and 100, the items as 1000, 1000 and
  // 200.
  await push(device, ...Array.from({ length: 1100 }, (_, n) => mealOf(`m${n}`, ['rice', 'feta'])));
  expect((await pull(device))?.[MARCH]).toMatchObject({ meals: { length: 1100 }, items: { length: 2200 } });
});

// What version 1.0.0 of the app sends. The list never grows: a later field has to be optional in a request.
const FIRST_FIELDS = `meals id userId loggedAt localDate timezone mealSlot status photoLocalUri photoRemotePath userPortion
  portionSource notes modelId analysisVersion confidenceOverall autoSaved userEditedAt deletedAt createdAt updatedAt
  dishNameEl dishNameEn servingContext portionRationale hiddenCalorieWarnings
  items mealId sortOrder label labelEl labelEn rawModelLabel foodId estimatedGramsFull userGramsOverride itemPortion
  kcalPer100g proteinGPer100g carbGPer100g fatGPer100g fiberGPer100g micros source confidence visible kind packId`;

test('an app that knows none of the later fields can still send its meals', async () => {
  const device = await service.signIn();
  // A list as the second argument of JSON.stringify keeps only the named keys, at every depth. One
  // list therefore has to name the fields of meals and items together, and the keys "meals" and
  // "items" as well.
  const sent = JSON.parse(JSON.stringify(pushOf(stored).months[MARCH], FIRST_FIELDS.split(/\s+/)));
  expect((await put(device, { months: { [MARCH]: sent } })).body.months?.[MARCH]).toMatchObject(sent);
});

test("two people's diaries never meet, even under the same ids", async () => {
  const [eleni, nikos] = [await service.signIn(), await service.signIn()];
  await push(eleni, stored);
  expect([await pull(nikos), (await index(nikos)).months]).toEqual([{}, {}]);

  // A later deletion of the same meal id would win within one diary. Here it must not touch the
  // first person's copy.
  await push(nikos, { ...stored, updatedAt: at(9), deletedAt: at(9) });
  expect(await pull(eleni)).toEqual({ [MARCH]: marchOf(stored) });
});

/**
 * Only the date moves to April, while the ids stay. copy(9) thus becomes a second meal "a" beside
 * the one stored in March.
 */
const april = (meal: Meal) => pushOf({ ...meal, ...APRIL }).months;
const fresh = mealOf('new', []);

// The refusals come from different depths. SentMonths turns down a wrong month, a repeated meal or
// an item without its meal before anything is read. The account is checked inside push, and an id
// that is already taken shows only when insertAll gets fewer rows back than it sent.
test.each<[string, MonthsPut['months']]>([
  ['a meal under the wrong month', { '2025-04': { meals: [fresh] } }],
  ['a meal twice', { '2025-04': { meals: [mealOf('new', [], APRIL), mealOf('new', [], APRIL)] } }],
  ['an item without its meal', { '2025-04': { meals: [], items: [anItem()] } }],
  ['an item twice', april(mealOf('new', ['rice', 'rice']))],
  ['an item of a meal in another month', april({ ...fresh, items: [anItem({ id: 'a-rice', mealId: 'new' })] })],
  ['the id of a meal in another month', april(copy(9))],
  ['a stamp that is no instant', april({ ...fresh, updatedAt: 'yesterday' })],
  ['a stamp that no calendar holds', april({ ...fresh, createdAt: '0000-01-01T00:00:00.000Z' })],
  ['an id that is a path', april(mealOf('../new', []))],
  ['a photo that is a path', april({ ...fresh, photoRemotePath: '../a' })],
  ["another account's meal", april({ ...fresh, userId: 'somebody-else' })],
])('%s is refused, and the rest of the push with it', async (_name, bad) => {
  const device = await service.signIn();
  await push(device, stored);
  const before = await databaseContents(service.db);

  // The good March meal comes before the bad April one. Where the refusal comes only inside push,
  // March has already been written and must be undone with the rest.
  const months = { ...pushOf(mealOf('good', ['figs'])).months, ...bad };
  const { status } = await put(device, { months, settings: { units: 'metric' }, settingsUpdatedAt: at(1) });
  expect([400, 403, 409]).toContain(status);
  // Counts of requests may change even when a push is refused, so that table is left out of the
  // comparison.
  expect(await databaseContents(service.db)).toEqual({ ...before, limit_counts: expect.anything() });
});

test("an older app's whole settings are stored only under a later stamp, without keys that are not synced", async () => {
  const device = await service.signIn();
  async function send(heightCm: number, minute: number) {
    // tabBar is not among the synced settings and must be missing from each answer.
    const settings = { heightCm, tabBar: ['log'] };
    return (await put(device, { months: {}, settings, settingsUpdatedAt: at(minute) })).body;
  }
  const held = (heightCm: number, minute: number) => ({
    months: {},
    settings: { heightCm, snapshots: [], baskets: [] },
    settingStamps: { heightCm: Date.parse(at(minute)) },
    settingsUpdatedAt: at(minute),
  });

  expect(await send(170, 5)).toEqual(held(170, 5));
  expect(await send(160, 4)).toEqual(held(170, 5));
  // A tie keeps the stored settings, unlike a meal, where a tie takes the sent copy.
  expect(await send(160, 5)).toEqual(held(170, 5));
  expect(await send(180, 6)).toEqual(held(180, 6));
  // Without a stamp of either kind the body is refused, and the index below shows that the height
  // is still 180.
  expect((await put(device, { months: {}, settings: { heightCm: 1 } })).status).toBe(400);
  expect(await index(device)).toEqual(held(180, 6));
});

test('an older app adds weigh-ins and baskets, but removes none and brings none back', async () => {
  const device = await service.signIn();
  // A stamp without its basket records a removal. Basket b1 must stay away even though the older
  // app sends it again at minute 1, far later than stamp 1.
  await put(device, { months: {}, settings: {}, settingStamps: { 'baskets/b1': 1 } });
  for (const minute of [1, 2, 3]) {
    // Each push lacks the entries of the one before, as an app with a shortened list would, and
    // those must stay.
    const settings = { snapshots: [{ id: `w${minute}`, asOf: at(minute) }], baskets: [{ id: `b${minute}` }] };
    await put(device, { months: {}, settings, settingsUpdatedAt: at(minute) });
  }
  expect((await index(device)).settings).toMatchObject({
    snapshots: [{ id: 'w3' }, { id: 'w2' }, { id: 'w1' }],
    baskets: [{ id: 'b2' }, { id: 'b3' }],
  });
});

test('entries that race are all kept, the weigh-ins newest first, under a stamp that an older app sees move', async () => {
  const device = await service.signIn();
  await put(device, { months: {}, settings: { heightCm: 170 }, settingsUpdatedAt: at(30) });
  const weighIns = [3, 2, 1].map((minute) => ({ id: `w${minute}`, asOf: at(minute) }));
  // Sent oldest first but expected newest first, so the order of sending cannot pass for the right
  // result.
  await Promise.all(
    weighIns
      .toReversed()
      .map((one) =>
        put(device, { months: {}, settings: { snapshots: [one] }, settingStamps: { [`snapshots/${one.id}`]: 1 } }),
      ),
  );

  const { settings, settingsUpdatedAt } = await index(device);
  expect(settings).toMatchObject({ heightCm: 170, snapshots: weighIns });
  // The new entries carry stamp 1, far below at(30), so the highest stamp alone would not move.
  // writeLater goes at least a millisecond past the stored time with each write, which makes three
  // here.
  expect(Date.parse(settingsUpdatedAt ?? '')).toBeGreaterThan(Date.parse(at(30)));
});
