/*
 * Checks export, reset and deletion of an account over HTTP, and then looks into the database for
 * what is left. `busyPerson` fills an account with marked data, and several tests make a second
 * such person, whose rows must come through untouched. Two tests compare lists in the code with
 * the real tables and fields, so that a new one fails until somebody decides what becomes of it.
 * The tests share one database, so they look for one person's id or compare with contents read
 * beforehand.
 */
import { getTableName } from 'drizzle-orm';
import { afterAll, expect, test } from 'vitest';
import type { MonthsPutReply, SyncIndex } from '@/lib/diary/sync/wire';
import { chunk } from '@/lib/values/lists';
import { BLANK_FIELDS } from '../sync/erasure';
import { databaseContents } from '../testing/contents';
import { aJpeg, dataUrlOf, mealOf, pushOf } from '../testing/records';
import { newEmail, startTestService } from '../testing/service';
import { signInByMail } from '../testing/signIn';
import { BELONGINGS } from './belongings';

const service = await startTestService({ LOCAL_SIGN_UP: 'closed' });
afterAll(service.close);

const STAMP = '2025-03-15T08:00:00.000Z';
/**
 * The words "private" and "rice" are markers: the reset test searches the stored rows for them.
 */
const lunch = mealOf('lunch', ['rice'], { notes: 'private', dishNameEn: 'private', photoRemotePath: 'lunch' });
/**
 * Stamped far ahead, so a reset that used the present time alone would lose to this copy.
 */
const fromAFastClock = mealOf('early', ['figs'], { updatedAt: '2099-01-01T00:00:00.000Z' });
const deleted = mealOf('deleted', ['private'], { deletedAt: STAMP });
const search = { name: 'search', at: STAMP, props: { query: 'private' } };

async function busyPerson() {
  const person = await service.signIn({ invites: 1 });
  const diary = pushOf(lunch, fromAFastClock, deleted);
  const replies = [
    await person.put('/api/sync', { ...diary, settings: { heightCm: 170 }, settingsUpdatedAt: STAMP }),
    await person.put('/api/photo', { id: 'lunch', dataUrl: dataUrlOf(aJpeg()) }),
    await person.post('/api/account', { action: 'invite', email: newEmail() }),
    await person.post('/api/feedback', { text: 'Lovely', app: { platform: 'web', shell: 'browser' } }),
    await person.post('/api/events', { device: 'd', platform: 'web', events: [search] }),
    await person.post('/api/activity'),
  ];
  // A refused request would leave nothing to erase, and the later checks would pass for the wrong
  // reason. Comparing the failed replies with an empty list also shows them when the test fails.
  expect(replies.filter((reply) => reply.status !== 200)).toEqual([]);
  return person;
}

test("the export holds the person's own data, under their new name", async () => {
  const [person] = [await busyPerson(), await busyPerson()];
  const user = { id: person.id, name: 'Ελένη', email: person.email };
  // The name goes in with spaces around it and has to come back trimmed.
  expect((await person.post('/api/account', { action: 'rename', name: ' Ελένη ' })).body).toEqual({ user });

  // `toMatchObject` compares the length of arrays too, so a row of the second person, or the
  // deleted meal, would fail here.
  expect((await person.get('/api/account')).body).toMatchObject({
    user,
    settings: { heightCm: 170 },
    meals: [fromAFastClock, lunch],
    photos: [{ id: 'lunch' }],
    invitations: [{ usedAt: null }],
    feedback: [{ text: 'Lovely' }],
    events: [{ props: search.props }],
    appOpens: { length: 1 },
  });
});

test('a list of many pages is exported whole', async () => {
  const person = await service.signIn();
  // With 1000 rows to a page, 2500 events are read as 1000, 1000 and 500, so the test covers full
  // pages and a short last one.
  const numbers = Array.from({ length: 2500 }, (_, n) => n);
  for (const some of chunk(numbers, 500)) {
    const events = some.map((n) => ({ ...search, props: { n } }));
    await person.post('/api/events', { device: 'd', platform: 'web', events });
  }
  // The order counts as well: a row that is skipped, repeated or moved between pages breaks the
  // match.
  expect((await person.get('/api/account')).body.events).toMatchObject(numbers.map((n) => ({ props: { n } })));
});

test("every table is on the list of a person's belongings, or is known to be nobody's", async () => {
  const ofOperators = ['admins', 'admin_sessions', 'open_domains'];
  const ofProducts = ['off_answers', 'price_changes'];
  const hashesOnly = ['former_people', 'limit_counts'];
  const listed = BELONGINGS.flatMap(({ tables }) => tables.map(getTableName));
  // Both sides are sorted, so only the names matter. A table that is on two lists fails as well,
  // since its name then comes twice.
  expect(Object.keys(await databaseContents(service.db)).sort()).toEqual(
    [...listed, ...ofOperators, ...ofProducts, ...hashesOnly].sort(),
  );
});

test('every field of a meal is blanked in a bare tombstone, or is known to tell nothing of it', () => {
  // These stay in a tombstone, which still has to find its meal and win over older copies.
  const forMerging = ['id', 'userId', 'localDate', 'loggedAt', 'createdAt', 'updatedAt', 'deletedAt'];
  const technical = ['status', 'analysisVersion', 'photoLocalUri'];
  expect(Object.keys(lunch).sort()).toEqual(
    [...Object.keys(BLANK_FIELDS), 'items', ...forMerging, ...technical].sort(),
  );
});

test("a reset leaves empty tombstones that beat every device's copy, and no photos, settings or events", async () => {
  const [person, bystander] = [await busyPerson(), await busyPerson()];
  const before = (await person.get<SyncIndex>('/api/sync?v=2')).body;
  await person.post('/api/account', { action: 'reset' });

  const after = (await person.get<SyncIndex>('/api/sync?v=2')).body;
  expect(after.settings).toEqual({ snapshots: [], baskets: [] });
  // One millisecond past the stamp it was saved with, so the erasure is newer than the copy that a
  // device holds.
  expect(after.settingStamps).toEqual({ heightCm: Date.parse(STAMP) + 1 });
  expect(after.months).not.toEqual(before.months);
  expect((await person.get('/api/photo?id=lunch')).status).toBe(404);
  const rows = Object.values(await databaseContents(service.db)).flat();
  // The bystander's rows hold the same words, so only rows that also carry this person's id count
  // as leftovers.
  expect(rows.filter((row) => row.includes(person.id) && /private|rice/.test(row))).toEqual([]);

  // Plays a device that still has its old copies and sends them again. Lunch, the early meal and
  // the one deleted before must all stay tombstones, even against the stamp of 2099.
  const march = (await person.put<MonthsPutReply>('/api/sync', pushOf(lunch, fromAFastClock))).body.months?.['2025-03'];
  expect(march?.meals.filter((meal) => meal.deletedAt)).toHaveLength(3);
  expect(march?.items).toEqual([]);
  expect(JSON.stringify(march)).not.toContain('private');
  expect((await bystander.get('/api/account')).body).toMatchObject({
    meals: { length: 2 },
    photos: { length: 1 },
    settings: { heightCm: 170 },
  });
});

test('deleting leaves nothing of the person; they may come back uninvited, as somebody new', async () => {
  // Somebody else's data is there first, so the comparison below also shows that deleting one
  // person takes nothing from another.
  await busyPerson();
  const before = await databaseContents(service.db);
  const person = await busyPerson();
  await person.delete('/api/account');

  expect((await person.get('/api/auth')).status).toBe(401);
  // Compares the whole database with its state before the person came. Just two tables may differ:
  // the counts of limits, and the one row that remembers a former person without showing the
  // address. That single row means that no earlier test here may delete an account.
  expect(await databaseContents(service.db)).toEqual({
    ...before,
    limit_counts: expect.anything(),
    former_people: [expect.not.stringContaining(person.email)],
  });
  expect((await signInByMail(service, person.email)).id).not.toBe(person.id);
});

test('requests that race the deletion fail cleanly', async () => {
  const person = await service.signIn();
  const writes = () => [person.put('/api/sync', pushOf(lunch)), person.post('/api/activity')];
  // All are sent without waiting, so a write may land before, during or after the deletion. Being
  // refused is fine, but a server error is not, and no row may bring the person's id back.
  const replies = await Promise.all([...writes(), person.delete('/api/account'), ...writes(), ...writes()]);
  expect(replies.filter((reply) => reply.status >= 500)).toEqual([]);
  expect(JSON.stringify(await databaseContents(service.db))).not.toContain(person.id);
});

test('no stamp that a device can store makes a reset fail', async () => {
  const person = await service.signIn();
  // One millisecond past the end of 9998 is still a plain date in 9999. Past the end of 9999,
  // `toISOString` writes the year as +010000, which no longer has the usual form.
  for (const year of [9998, 9999]) {
    await person.put('/api/sync', pushOf(mealOf(`in-${year}`, [], { updatedAt: `${year}-12-31T23:59:59.999Z` })));
  }
  expect((await person.post('/api/account', { action: 'reset' })).status).toBe(200);
});
