/*
 * Exercises the console's handling of people through the HTTP routes: the list, the report on one
 * person, their photos, invitations, and changes to accounts. One service and one admin serve all
 * the tests, and rows from earlier tests stay in the database. Each test therefore makes its own
 * people or addresses, and narrows what it reads to them by a mail domain, an address or an id.
 * Readings and app opens are partly inserted directly, because their times have to fall on chosen
 * days.
 */
import { randomUUID } from 'node:crypto';
import { eq } from 'drizzle-orm';
import { afterAll, expect, test } from 'vitest';
import type { OpenInvite, PeoplePage, PersonFacts, PersonPhotosPage, PersonReport } from '@/lib/admin/people/wire';
import { modelCallContents, modelCalls } from '../../modelCalls/schema';
import { people } from '../../people/schema';
import { proposals } from '../../proposals/schema';
import type { SignedIn } from '../../testing/client';
import { databaseContents } from '../../testing/contents';
import { lastMailTo } from '../../testing/outbox';
import { labelProposal } from '../../testing/proposals';
import { aJpeg, dataUrlOf, mealOf, pushOf } from '../../testing/records';
import { newEmail, startTestService } from '../../testing/service';
import { signInByMail } from '../../testing/signIn';
import { appOpens } from '../../usage/schema';

const service = await startTestService({ LOCAL_SIGN_UP: 'closed' });
afterAll(service.close);
const { db } = service;
const admin = await service.signInAdmin();

/**
 * Three whole Greek days, both ends included. The figures expected below depend on which times
 * fall inside.
 */
const PERIOD = { from: '2025-03-13', to: '2025-03-15' };

/**
 * Leaves the status unchecked, as several tests expect a 404 or a 409.
 */
function act<Body>(action: string, fields: object = {}) {
  return admin.post<Body>('/api/admin', { action, ...fields });
}

async function read<Body>(path: string, query: Record<string, string>): Promise<Body> {
  // The query comes last, so a test could also replace the period.
  const reply = await admin.get<Body>(`/api/admin/${path}?${new URLSearchParams({ ...PERIOD, ...query })}`);
  expect(reply.status).toBe(200);
  return reply.body;
}

async function namesListed(query: Record<string, string>): Promise<string[]> {
  return (await read<PeoplePage>('people', query)).people.map(({ name }) => name);
}

/**
 * By default a successful reading of a photo that cost 0.25. `fields` is spread last and overrides
 * any of it.
 */
async function recordCall(person: SignedIn, at: string, fields: Partial<typeof modelCalls.$inferInsert> = {}) {
  const id = randomUUID();
  const usage = { model: 'm', ok: true, ms: 1, inputTokens: 1, audioTokens: 0, outputTokens: 1, cost: 0.25 };
  await db
    .insert(modelCalls)
    .values({ id, personId: person.id, kind: 'photo', createdAt: new Date(at), ...usage, ...fields });
  // Keeps the person's id and name beside the call, so that the deletion test has something that
  // must disappear.
  await db.insert(modelCallContents).values({ callId: id, personId: person.id, input: { hint: person.name } });
  return id;
}

/**
 * Leaves three photos: one of the meal and two of the label. Returns the proposal's id, which the
 * label photos are listed under.
 */
async function uploadPhotos(person: SignedIn): Promise<string> {
  const meal = mealOf('lunch', ['rice'], { userId: person.id, dishNameEl: 'Γεμιστά', mealSlot: 'lunch' });
  const picture = dataUrlOf(aJpeg());
  await person.put('/api/sync', pushOf(meal));
  // The photo has the meal's id, which is how it gets a day, a slot and a name in the list.
  await person.put('/api/photo', { id: 'lunch', dataUrl: picture });
  const proposal = { ...labelProposal('5201234567894'), photos: [picture, picture] };
  return (await person.post<{ id: string }>('/api/proposals', proposal)).body.id;
}

async function invitesTo(email: string): Promise<OpenInvite[]> {
  const { invites } = (await act<{ invites: OpenInvite[] }>('invites')).body;
  // Other tests leave open invitations behind, so the list is narrowed to one address.
  return invites.filter((invite) => invite.email === email);
}

/**
 * Asking does not use the invitation up: it is still listed as open afterwards.
 */
async function worksAsInvitation(token?: string): Promise<boolean> {
  return (await service.visitor.post('/api/auth', { action: 'invite', token })).status === 200;
}

test('people are found whatever the capitals and accents, filtered, and sorted as Greek is', async () => {
  // A domain of their own lets the search pick out exactly these three people.
  const email = () => newEmail('find.gr');
  await service.signIn({ name: 'Κώστας', email: email(), trusted: true });
  await service.signIn({ name: 'Ήρα', email: email(), inactive: true });
  await service.signIn({ name: 'Δάφνη', email: email(), lastSeenAt: null });

  // In lower case the last letter turns into a final sigma, which does not occur at that place in
  // the name. The search finds it because both forms are folded into one.
  expect(await namesListed({ q: 'ΚΩΣ' })).toEqual(['Κώστας']);
  // In an SQL pattern this would match everybody; here it is an ordinary character.
  expect(await namesListed({ q: '%' })).toEqual([]);
  // By character code the accented Ή would come before Δ, so this order shows that names are
  // collated as Greek.
  expect(await namesListed({ q: 'FIND.gr', sort: 'name', dir: 'asc' })).toEqual(['Δάφνη', 'Ήρα', 'Κώστας']);
  // No direction is given, so the order is descending.
  expect(await namesListed({ q: 'find.gr', sort: 'name', status: 'active' })).toEqual(['Κώστας', 'Δάφνη']);
  expect(await namesListed({ q: 'find.gr', status: 'inactive' })).toEqual(['Ήρα']);
  expect(await namesListed({ q: 'find.gr', status: 'trusted' })).toEqual(['Κώστας']);
});

test('pages hold everybody once, those never seen come last, and a page past the end is the last', async () => {
  await service.signIn({ name: 'Seen', email: newEmail('pages.gr') });
  // Inserted directly, these people have never been seen, so they share the lowest place in the
  // default order by last visit.
  await db
    .insert(people)
    .values(Array.from({ length: 29 }, (_, n) => ({ name: `P${n}`, email: newEmail('pages.gr') })));

  const first = await namesListed({ q: 'pages.gr' });
  // Thirty people at 25 a page make two pages, so page 9 becomes page 2.
  const last = await read<PeoplePage>('people', { q: 'pages.gr', page: '9' });
  expect(first[0]).toBe('Seen');
  expect(last).toMatchObject({ page: 2, pageSize: 25, total: 30 });
  // The 29 unseen people tie in the sort. Two separate requests yield 30 different names only if
  // the ties are settled the same way both times.
  expect(new Set([...first, ...last.people.map(({ name }) => name)]).size).toBe(30);
});

test.each(['activeDays', 'calls', 'cost'])('a sort by %s brings the busiest from a later page', async (sort) => {
  const domain = `${sort.toLowerCase()}.gr`;
  const busiest = await service.signIn({ email: newEmail(domain) });
  // With 25 newer idle people, the busiest comes 26th in the order of the query, beyond the first
  // page. Sorting a page by itself would miss them.
  await db.insert(people).values(Array.from({ length: 25 }, () => ({ name: 'Idle', email: newEmail(domain) })));
  await recordCall(busiest, '2025-03-14T10:00:00Z');
  // A call to the model is no proof of activity, so the active day needs this app open.
  await db.insert(appOpens).values({ personId: busiest.id, at: new Date('2025-03-14T10:00:00Z') });

  const [first] = (await read<PeoplePage>('people', { q: domain, sort })).people;
  // All the figures are filled in for the rows shown, whichever of them decided the order.
  expect(first).toMatchObject({ id: busiest.id, activeDays: 1, calls: 1, cost: 0.25 });
});

test("a person's figures are their own, by Greek day, within the period", async () => {
  const [eleni, other] = [await service.signIn(), await service.signIn()];
  // Greece is two hours ahead of UTC in March, so this is 23:59 on the 12th, a minute before the
  // period. The next call is at 00:01 on the 13th and counts.
  await recordCall(eleni, '2025-03-12T21:59:00Z');
  await recordCall(eleni, '2025-03-12T22:01:00Z');
  await recordCall(eleni, '2025-03-15T10:00:00Z', { kind: 'describe', ok: false, cost: 0.5 });
  await recordCall(other, '2025-03-14T10:00:00Z');
  // Two opens on the 13th make one active day and the 15th another; the 16th is outside the
  // period.
  const opens = ['2025-03-13T08:00:00Z', '2025-03-13T18:00:00Z', '2025-03-15T08:00:00Z', '2025-03-16T08:00:00Z'];
  await db.insert(appOpens).values(opens.map((at) => ({ personId: eleni.id, at: new Date(at) })));
  const link = { personId: eleni.id, kind: 'link' as const, code: '1', name: 'Φέτα', checks: [] };
  await db
    .insert(proposals)
    .values([{ ...link, target: 'pk:1' }, { ...link, target: 'pk:2', status: 'rejected' }, link]);

  const listed = await read<PeoplePage>('people', { q: eleni.email });
  // The failed call counts and costs like the other: 0.25 + 0.5 = 0.75.
  expect(listed.people).toMatchObject([{ id: eleni.id, activeDays: 2, calls: 2, cost: 0.75 }]);

  const report = await read<PersonReport>('person', { id: eleni.id });
  // The 14th is listed with zeros, though somebody else made a call on that day.
  expect(report.days).toEqual([
    { day: '2025-03-13', calls: 1, cost: 0.25, opens: 2 },
    { day: '2025-03-14', calls: 0, cost: 0, opens: 0 },
    { day: '2025-03-15', calls: 1, cost: 0.5, opens: 1 },
  ]);
  expect(report.kinds.map(({ kind }) => kind)).toEqual(['describe', 'photo']);
  // Newest first: the failed call of the 15th comes before the one of the 13th.
  expect(report.recent.map(({ ok }) => ok)).toEqual([false, true]);
  // The third link has no target and appears in neither count.
  expect(report.proposals).toEqual({ pending: 1, rejected: 1 });
});

test("a person's photos are those of their meals and their labels", async () => {
  const [eleni, other] = [await service.signIn(), await service.signIn()];
  const proposalId = await uploadPhotos(eleni);
  // Uses the same meal and photo ids for another person, so a mix-up would raise the total above
  // 4.
  await uploadPhotos(other);
  // No meal has this id, so the photo is listed without a day or a name. Its bytes differ from the
  // other pictures, which identifies it when it is fetched below.
  await eleni.put('/api/photo', { id: 'early', dataUrl: dataUrlOf(aJpeg(99)) });

  // Four photos fit on one page, so page 3 becomes page 1. The latest upload comes first.
  expect(await read<PersonPhotosPage>('person-photos', { id: eleni.id, page: '3' })).toMatchObject({
    page: 1,
    total: 4,
    photos: [
      { kind: 'meal', id: 'early', day: null, name: null, at: expect.stringMatching(/T.+Z$/) },
      { kind: 'label', id: proposalId, n: 0, code: '5201234567894' },
      { kind: 'label', id: proposalId, n: 1 },
      { kind: 'meal', id: 'lunch', day: expect.stringMatching(/^2025-03/), slot: 'lunch', name: 'Γεμιστά' },
    ],
  });
  const picture = await admin.fetch(`/api/admin/person-photo?user=${eleni.id}&id=early`);
  expect(Buffer.from(await picture.arrayBuffer())).toEqual(aJpeg(99));
  // A photo is looked up by person and id together, so the id alone does not find it under
  // somebody else.
  expect((await admin.fetch(`/api/admin/person-photo?user=${other.id}&id=early`)).status).toBe(404);
});

test('an invitation is replaced when it is sent again, and dead once it is withdrawn', async () => {
  const email = newEmail();
  // The address is sent in capitals and comes back in lower case, which lets the later actions
  // find the same invitation.
  expect((await act('invite', { email: email.toUpperCase(), lang: 'el' })).body).toEqual({ invite: { email } });
  const first = lastMailTo(service.dataDir, email);
  // Nobody in particular invited this address, so the mail speaks for the team.
  expect(first.text).toContain('Η ομάδα του Velmaris σε προσκαλεί');

  await act('invite', { email, lang: 'el' });
  const second = lastMailTo(service.dataDir, email);
  expect([await worksAsInvitation(first.invite), await worksAsInvitation(second.invite)]).toEqual([false, true]);
  // One entry and not two: sending again replaces the invitation.
  expect(await invitesTo(email)).toMatchObject([{ lang: 'el' }]);

  await act('cancel-invite', { email });
  expect(await worksAsInvitation(second.invite)).toBe(false);
  expect((await act('cancel-invite', { email })).status).toBe(404);
});

test('a person’s invitation stays theirs when it is sent again', async () => {
  const [inviter, email] = [await service.signIn({ name: 'Thalia', invites: 1 }), newEmail()];
  await inviter.post('/api/account', { action: 'invite', email, lang: 'en' });
  // Sent by the admin this time, yet the mail still names the first inviter.
  await act('invite', { email, lang: 'en' });
  expect(lastMailTo(service.dataDir, email).text).toContain('Thalia');
  // The inviter can still withdraw it, so it has remained theirs in the database too.
  expect((await inviter.post('/api/account', { action: 'cancel-invite', email })).status).toBe(200);
});

test('somebody who is added can sign in, and their invitation is no longer open', async () => {
  const email = newEmail();
  await act('invite', { email });
  // The spaces around the name and the address are trimmed before they are stored.
  const { person } = (await act<{ person: PersonFacts }>('create', { name: ' Nikos ', email: ` ${email} ` })).body;

  // The same id shows that signing in found the person who was added and did not create another.
  expect(await signInByMail(service, email)).toMatchObject({ id: person.id, name: 'Nikos' });
  expect(await invitesTo(email)).toEqual([]);
});

test("nobody is given another's address", async () => {
  const [eleni, nikos] = [await service.signIn(), await service.signIn()];
  // One set of fields serves the three actions, which take from it what they need. The action is
  // passed to `expect` to tell which one failed.
  for (const action of ['create', 'invite', 'email']) {
    expect((await act(action, { name: 'Nikos', personId: nikos.id, email: eleni.email })).status, action).toBe(409);
  }

  const email = newEmail();
  await act('email', { personId: nikos.id, email });
  // Signing in with the new address leads to the same person, so the change moved the account.
  expect((await signInByMail(service, email)).id).toBe(nikos.id);
});

test('inactivating ends the sessions for good, and only those', async () => {
  const [eleni, other] = [await service.signIn(), await service.signIn()];
  await act('inactivate', { personId: eleni.id });
  await act('reactivate', { personId: eleni.id });

  // Still refused after the reactivation, because the session was deleted along the way.
  expect((await eleni.get('/api/auth')).status).toBe(401);
  expect((await other.get('/api/auth')).status).toBe(200);
  expect((await signInByMail(service, eleni.email)).id).toBe(eleni.id);
});

test('a deleted person leaves no earlier address behind either', async () => {
  const [invited, later, othersAddress] = [newEmail(), newEmail(), newEmail()];
  // The second address is a control: it must survive the deletion.
  for (const email of [invited, othersAddress]) await act('invite', { email });
  const { id: personId } = await signInByMail(service, invited);
  // From here on the person's row no longer has the first address, though the invitation was sent
  // to it.
  await act('email', { personId, email: later });

  await act('delete', { personId });

  const everything = JSON.stringify(await databaseContents(db));
  for (const trace of [invited, later]) expect(everything).not.toContain(trace);
  // Shows that the dump does include invited addresses, so their absence above means something,
  // and that somebody else's invitation was left alone.
  expect(everything).toContain(othersAddress);
});

test('nothing names a deleted person, while their readings and proposals stay', async () => {
  const email = newEmail();
  await act('invite', { email });
  const person = await signInByMail(service, email, 'Persefoni');
  // This and the next three calls leave traces of the person in different places: photos, a
  // reading with its contents, activity and a sign-in mail.
  const proposalId = await uploadPhotos(person);
  const callId = await recordCall(person, '2025-03-14T10:00:00Z');
  await person.post('/api/activity');
  await service.visitor.post('/api/auth', { action: 'send', email });

  expect((await act('delete', { personId: person.id })).status).toBe(200);

  const everything = JSON.stringify(await databaseContents(db));
  // Searches the text of the whole database, so a table added later is covered as well.
  for (const trace of [person.id, person.name, email]) expect(everything).not.toContain(trace);
  // The reading's row stays, but by the check above it no longer leads to the person.
  expect(await db.$count(modelCalls, eq(modelCalls.id, callId))).toBe(1);
  expect(await db.$count(proposals, eq(proposals.id, proposalId))).toBe(1);
  expect((await act('delete', { personId: person.id })).status).toBe(404);
});
