/*
 * Drives a test service through its HTTP API and checks what is left of a meal that is deleted,
 * restored or moved to another month. One service and one scripted model serve the whole run, so
 * rows are looked up by person. The tests push meals with chosen stamps, let time pass, run the
 * sweep, and then compare admin views, database rows or the months in a sync reply.
 */
import { eq } from 'drizzle-orm';
import { afterAll, expect, test } from 'vitest';
import type { MonthsPutReply } from '@/lib/diary/sync/wire';
import type { Meal } from '@/lib/meal/records';
import { DAY_MS, nowIso } from '@/lib/time/instant';
import { today } from '../clock';
import { startHousekeeping, sweep } from '../housekeeping';
import { modelCallContents } from '../modelCalls/schema';
import type { SignedIn } from '../testing/client';
import { databaseContents } from '../testing/contents';
import { aJpeg, dataUrlOf, mealOf, pushOf } from '../testing/records';
import { startScriptedModel } from '../testing/scripted/scriptedModel';
import { startTestService } from '../testing/service';
import { letTimePass } from '../testing/time';

const model = await startScriptedModel();
// An empty answer will do: the tests need the stored request, not any foods.
model.answer({ items: [] });
const service = await startTestService(model.settings);
afterAll(() => Promise.all([service.close(), model.close()]));

const push = (person: SignedIn, meal: Meal) => person.put<MonthsPutReply>('/api/sync', pushOf(meal));
/**
 * Both stamps are the same, and updatedAt has to be newer than that of the stored copy for the
 * deletion to win the merge.
 */
const deleted = (meal: Meal, deletedAt = nowIso()) => ({ ...meal, deletedAt, updatedAt: deletedAt });

/** A meal that says `word` wherever the service keeps something of it. */
async function logMeal(person: SignedIn, id: string, word: string): Promise<Meal> {
  // The photo, the analysis and the event below all carry this id, because the traces of a meal
  // are found by it.
  const meal = mealOf(id, [word], { notes: word, dishNameEn: word, photoRemotePath: id });
  const photo = dataUrlOf(aJpeg());
  const events = [{ name: 'meal_amend', at: nowIso(), props: { mealId: id, note: word } }];
  await person.put('/api/photo', { id, dataUrl: photo });
  await person.post('/api/analyze', { mealId: id, photoDataUrl: photo, hint: word });
  await person.post('/api/events', { device: 'd', platform: 'web', events });
  await push(person, meal);
  return meal;
}

test('admins see nothing of a deleted meal, until its deletion is undone', async () => {
  const [person, admin] = [await service.signIn(), await service.signInAdmin()];
  const meal = await logMeal(person, 'lunch', 'secret');
  const [reading] = await service.db.select().from(modelCallContents).where(eq(modelCallContents.personId, person.id));
  const period = `from=${today()}&to=${today()}`;
  const lists = [`person-photos?id=${person.id}`, `analyses?${period}`, `activity?${period}`];
  const pictures = [`person-photo?user=${person.id}&id=lunch`, `analysis-media?id=${reading?.callId}`];
  // Gives five booleans, three for lists that contain the word and two for pictures that are
  // served, and asks anew at each call.
  const shown = () =>
    Promise.all([
      ...lists.map(async (path) => (await (await admin.fetch(`/api/admin/${path}`)).text()).includes('secret')),
      ...pictures.map(async (path) => (await admin.fetch(`/api/admin/${path}`)).ok),
    ]);

  await push(person, deleted(meal));
  expect(await shown()).toEqual(Array(5).fill(false));
  // The undo is the undeleted meal under a newer stamp. Its traces were only hidden, so all five
  // views show them again.
  await push(person, { ...meal, updatedAt: nowIso() });
  expect(await shown()).toEqual(Array(5).fill(true));
});

test.each([
  ['a right clock', 0],
  ['a clock that runs ahead', 400 * DAY_MS],
])('90 days after a deletion under %s only the bare tombstone is left, for good', async (_clock, ahead) => {
  const person = await service.signIn();
  // A stamp 400 days ahead must not delay the erasure: counted from that stamp, it would be due
  // only after 490 days.
  const tombstone = deleted(await logMeal(person, 'gone', 'secret'), new Date(Date.now() + ahead).toISOString());
  await logMeal(person, 'kept', 'public');
  await push(person, tombstone);
  // 'gone' is the id of the meal and 'secret' its text, so the two words tell a bare tombstone
  // from one with content.
  async function tablesWith(word: string) {
    const tables = Object.entries(await databaseContents(service.db));
    const holding = tables.filter(([, rows]) => rows.some((row) => row.includes(person.id) && row.includes(word)));
    return holding.map(([name]) => name).sort();
  }
  const everywhere = ['events', 'meal_items', 'meals', 'model_call_contents', 'photos'];

  // Day 89 is still within the grace period, and the two days added below lead to day 91.
  letTimePass(89 * DAY_MS);
  await sweep(service);
  await person.get('/api/auth');
  expect(await tablesWith('gone')).toEqual(everywhere);

  letTimePass(2 * DAY_MS);
  // The empty close keeps the database open for the checks that follow. The sweep has to be
  // finished once startHousekeeping resolves.
  (await startHousekeeping({ db: service.db, close: async () => {} }))();
  expect([await tablesWith('gone'), await tablesWith('secret')]).toEqual([['meals'], []]);
  expect(await tablesWith('kept')).toEqual(everywhere);

  const { months } = (await person.get<MonthsPutReply>('/api/sync?months=2025-03')).body;
  await sweep(service);
  // The old tombstone still has its notes, but the bare one was stamped at least a millisecond
  // later and wins, so the months stay as they were.
  expect((await push(person, tombstone)).body.months).toEqual(months);
});

test('a meal that has moved to another month outlives the copies that it leaves, also once they are forgotten', async () => {
  const person = await service.signIn();
  const old = mealOf('2f9c1f0e-5d0b-4c43-9a55-000000000001', ['feta']);
  const moved = mealOf('2f9c1f0e-5d0b-4c43-9a55-000000000002', ['soup'], { localDate: '2025-04-02' });
  // A move is two pushes: the old id is deleted with the very stamp that the meal has under its
  // new id in April.
  await push(person, deleted(old, moved.updatedAt));
  await push(person, moved);
  await sweep(service);
  // The edit keeps the stamp of the move, so it ties with the deletion in March and must still
  // stay alive.
  const again = await push(person, { ...moved, notes: 'with oil' });
  expect(again.body.months).toMatchObject({ '2025-04': { meals: [{ deletedAt: null }] } });

  // Going back to March takes a newer stamp. The April copy is then deleted, with its own
  // updatedAt as the time of deletion.
  const revived = { ...old, updatedAt: nowIso() };
  expect((await push(person, revived)).body.months).toMatchObject({
    '2025-03': { meals: [{ deletedAt: null }] },
    '2025-04': { meals: [{ deletedAt: moved.updatedAt }] },
  });
  expect((await push(person, { ...revived, notes: 'with oil' })).body.months).toMatchObject({
    '2025-03': { meals: [{ deletedAt: null }] },
  });
});
