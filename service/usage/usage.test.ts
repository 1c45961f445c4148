/*
 * Checks what the service stores of the events and app opens that are sent to it. Requests go in
 * over HTTP, and the rows are then read straight from the database, where the owner, the corrected
 * time and the order of the properties can be seen.
 */
import { eq } from 'drizzle-orm';
import { afterAll, expect, test } from 'vitest';
import { DAY_MS, HOUR_MS } from '@/lib/time/instant';
import { fromNow } from '../clock';
import { findPerson } from '../people/people';
import { type Client, clientAt } from '../testing/client';
import { startTestService } from '../testing/service';
import { letTimePass } from '../testing/time';
import { appOpens, events } from './schema';

const service = await startTestService();
afterAll(service.close);

async function recorded(sender: Client, sent: object[]) {
  // A new device id for each call picks out the rows of this batch from those of other tests.
  const device = crypto.randomUUID();
  const { status } = await sender.post('/api/events', { device, platform: 'web', appVersion: null, events: sent });
  expect(status).toBe(200);
  return service.db.select().from(events).where(eq(events.device, device)).orderBy(events.id);
}

test("an event is its sender's, or a visitor's without a live session, and keeps the order of its properties", async () => {
  const person = await service.signIn();
  const at = fromNow(-HOUR_MS);
  const search = { name: 'search', at, props: { results: 0, query: 'φέτα', ok: false } };

  const [own] = await recorded(person, [search]);
  expect(own).toMatchObject({ ...search, personId: person.id, platform: 'web' });
  // toMatchObject ignores the order of keys, so it is compared here by itself.
  expect(Object.keys(own?.props ?? {})).toEqual(['results', 'query', 'ok']);
  expect(await recorded(service.visitor, [search])).toMatchObject([{ personId: null }]);
  // A token without a session is no error: the batch is taken as a visitor's.
  expect(await recorded(clientAt(service.url, 'dead'), [search])).toMatchObject([{ personId: null }]);
  expect(await recorded(person, [])).toEqual([]);
});

test('a full batch is taken, and a wrong clock cannot date it into the future', async () => {
  // Stamped a day ahead; the service pulls such times back to the moment of arrival.
  const event = { name: 'meal_foods', at: fromNow(DAY_MS), props: { foods: 'φ'.repeat(200) } };
  const rows = await recorded(service.visitor, Array(500).fill(event));
  expect(rows.filter((row) => row.at <= new Date())).toHaveLength(500);
});

test('an app open is recorded, and is when the person was last seen', async () => {
  const person = await service.signIn();
  // The session began a day before the app open, so a last-seen time from the sign-in would fail
  // the check below.
  letTimePass(DAY_MS);
  await person.post('/api/activity');

  expect(await service.db.$count(appOpens, eq(appOpens.personId, person.id))).toBe(1);
  expect((await findPerson(service.db, person.email))?.lastSeenAt?.getTime()).toBeGreaterThan(Date.now() - HOUR_MS);
});

test('visitors cannot fill the database with events, nor use up what a person may send', async () => {
  // An event holds some 6 kB (30 texts of 200) and a batch of 150 nearly 1 MB, just within the
  // body limit. Twelve come to about 11 MB, past the 10 MB a day but far from 300 batches a
  // minute.
  const props = Object.fromEntries(Array.from({ length: 30 }, (_, at) => [`p${at}`, 'x'.repeat(200)]));
  const batch = { device: 'd', platform: 'web', events: Array(150).fill({ name: 'flood', at: new Date(), props }) };
  const statuses: number[] = [];
  for (let sent = 0; sent < 12; sent++) statuses.push((await service.visitor.post('/api/events', batch)).status);

  expect([statuses[0], statuses.at(-1)]).toEqual([200, 429]);
  // The address is the same, but a person's bytes are counted by id.
  expect((await (await service.signIn()).post('/api/events', batch)).status).toBe(200);
});
