/*
 * Tests the summary and activity figures against one set of people, meals, events and calls,
 * written before the first test runs. That data lies in March 2025, around a three-day period,
 * with entries just outside both ends to catch a wrong boundary. The tests on odd events and on
 * today's limits add data of their own at the present time, so they leave the figures of the
 * period alone.
 */
import { afterAll, expect, test } from 'vitest';
import type { ServiceSummary } from '@/lib/admin/home/wire';
import type { ActivityReport } from '@/lib/admin/usage/wire';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { readingsToday } from '../../analyze/allowance';
import { today } from '../../clock';
import { spend } from '../../limits/limits';
import type { SignedIn } from '../../testing/client';
import { recordCalls } from '../../testing/modelCalls';
import { labelProposal } from '../../testing/proposals';
import { mealOf, pushOf } from '../../testing/records';
import { newEmail, startTestService } from '../../testing/service';
import { signInByMail } from '../../testing/signIn';
import { appOpens, events } from '../../usage/schema';

/**
 * The limits are low so that a test can reach them: three readings, or a single sign-up.
 */
const service = await startTestService({ READINGS_PER_DAY: '3', SIGN_UPS_PER_DAY: '1' });
const { db } = service;
afterAll(service.close);

/** Three days, of which the second is an hour short: Greece moves to summer time. */
const PERIOD = 'from=2025-03-29&to=2025-03-31';
/**
 * START is the first moment of the period and END the first after it, so what happens at END must
 * not count. MONDAY is still Sunday, 21:30, in UTC: counting by UTC days would put it on the wrong
 * day.
 */
const [START, SATURDAY, SUNDAY, MONDAY, END] = [
  '2025-03-29T00:00:00+02:00',
  '2025-03-29T13:00:00+02:00',
  '2025-03-30T13:00:00+03:00',
  '2025-03-31T00:30:00+03:00',
  '2025-04-01T00:00:00+03:00',
];
/**
 * One second too early for the period, but within the three days before it, with which the summary
 * compares.
 */
const JUST_BEFORE = '2025-03-28T23:59:59+02:00';

/**
 * The platform follows from the device's name, and a null `who` makes the event a guest's.
 */
function happened(at: string, device: string, who: SignedIn | null, name: string, props = {}) {
  const platform = device.startsWith('phone') ? 'android' : 'web';
  return { at: new Date(at), device, platform, personId: who?.id, name, props };
}

function entered(id: string, at: string, deletedAt: string | null = null) {
  return mealOf(id, ['rice'], { createdAt: new Date(at).toISOString(), deletedAt });
}

const admin = await service.signInAdmin();
const eleni = await service.signIn({ name: 'Eleni', createdAt: new Date(JUST_BEFORE) });
const nikos = await service.signIn({ name: 'Nikos', createdAt: new Date(START) });
const maria = await service.signIn({ name: 'Maria', createdAt: new Date(SUNDAY) });

// Eleni logs and is back later. Nikos looks around first and logs on his last day. Maria deletes her one meal.
await eleni.put('/api/sync', pushOf(entered('early', JUST_BEFORE), entered('a', START), entered('b', SATURDAY)));
// The meal "late" falls on END and stays out, which leaves "a", "b" and "c" as the three meals of
// the period.
await nikos.put('/api/sync', pushOf(entered('c', SUNDAY), entered('late', END)));
await maria.put('/api/sync', pushOf(entered('d', SUNDAY, '2025-03-30T12:00:00.000Z')));
// Eleni's only trace on Monday, and the reason why that day has one person and no meals.
await db.insert(appOpens).values({ personId: eleni.id, at: new Date(MONDAY) });
// The first and the last event lie outside the period. The nine between come from three devices.
// The tablet's screen without a path and its search without a query must not show up among the
// screens and searches, though that search still counts as an action.
await db
  .insert(events)
  .values([
    happened(JUST_BEFORE, 'old-laptop', eleni, 'search', { query: 'φέτα', results: 0 }),
    happened(START, 'phone-1', eleni, 'screen', { path: '/' }),
    happened(SATURDAY, 'phone-1', eleni, 'search', { query: 'ΦΕΤΑ', results: 12 }),
    happened(SATURDAY, 'laptop', nikos, 'search', { query: 'φέτα', results: 12 }),
    happened(SUNDAY, 'laptop', nikos, 'screen', { path: '/' }),
    happened(SUNDAY, 'laptop', nikos, 'search', { query: 'kombucha', results: 0 }),
    happened(SUNDAY, 'tablet', null, 'screen', { path: '/prices' }),
    happened(SUNDAY, 'tablet', null, 'screen'),
    happened(SUNDAY, 'tablet', null, 'search'),
    happened(MONDAY, 'tablet', null, 'app_open'),
    happened(END, 'new-laptop', maria, 'app_open'),
  ]);
await recordCalls(db, JUST_BEFORE, { cost: 2 });
await recordCalls(db, START, { cost: 0.25 });
// A failed call can cost something as well: 0.25 + 0.5 make the 0.75 of the period, and the 2 from
// just before belongs to the comparison.
await recordCalls(db, MONDAY, { cost: 0.5, error: 'Down' });

async function summary(period = PERIOD): Promise<ServiceSummary> {
  return (await admin.get<ServiceSummary>(`/api/admin/home?${period}`)).body;
}

test('the summary counts Greek days, against as many days before', async () => {
  // Eleni's account is from the second before the period, so the new people are Nikos and Maria.
  // Maria counts on Sunday as a person, but her deleted meal does not count as a meal.
  expect(await summary()).toMatchObject({
    totals: { people: 3, newPeople: 2, meals: 3, returned: 1 },
    before: { people: 1, newPeople: 1, meals: 1, returned: 0 },
    cost: { period: 0.75, before: 2 },
    days: [
      { day: '2025-03-29', people: 2, meals: 2 },
      { day: '2025-03-30', people: 2, meals: 1 },
      { day: '2025-03-31', people: 1, meals: 0 },
    ],
  });
});

test('a period in which nothing happened is all zeros, with an entry for each day', async () => {
  const { totals, cost, days } = await summary('from=2024-01-01&to=2024-12-31');
  expect([totals, cost]).toEqual([
    { people: 0, newPeople: 0, meals: 0, returned: 0 },
    { period: 0, before: 0 },
  ]);
  // 2024 is a leap year.
  expect(days).toHaveLength(366);
});

// The first ends before it starts, the second begins on a day that does not exist, and the third
// spans thousands of years.
test.each(['from=2025-03-31&to=2025-03-29', 'from=2025-02-30&to=2025-03-29', 'from=2000-01-01&to=9999-12-31'])(
  '%s is no period',
  async (period) => {
    expect((await admin.get(`/api/admin/home?${period}`)).status).toBe(400);
  },
);

test('usage is counted from the events of the period', async () => {
  const { recent, ...report } = (await admin.get<ActivityReport>(`/api/admin/activity?${PERIOD}`)).body;
  // The four searches are the two for feta, the one for kombucha and the guest's without a query.
  // The two spellings of feta come once each, so either may be shown, and the pattern accepts
  // both. The feta search that found nothing was before the period, so kombucha is the only miss.
  expect(report).toEqual({
    funnel: { visitors: 3, people: 3, logged: 2, returned: 1 },
    platforms: [
      { platform: 'web', devices: 2 },
      { platform: 'android', devices: 1 },
    ],
    days: [
      { day: '2025-03-29', visitors: 2 },
      { day: '2025-03-30', visitors: 2 },
      { day: '2025-03-31', visitors: 1 },
    ],
    totals: { visitors: 3 },
    actions: [
      { name: 'search', n: 4, people: 2 },
      { name: 'app_open', n: 1, people: 0 },
    ],
    screens: [
      { path: '/', n: 2, people: 2, guests: false },
      { path: '/prices', n: 1, people: 0, guests: true },
    ],
    searches: [
      { query: expect.stringMatching(/^φ[έε]τα$/), n: 2, people: 2 },
      { query: 'kombucha', n: 1, people: 1 },
    ],
    misses: [{ query: 'kombucha', n: 1, people: 1 }],
  });
  // The latest come first. Events of the same moment come in reverse order of insertion, so on
  // Sunday the guest's search stands before Nikos's, and on Saturday Nikos's before Eleni's.
  expect(recent.map(({ person }) => person)).toEqual([null, null, 'Nikos', 'Nikos', 'Eleni']);
  expect(recent[2]).toEqual({
    at: '2025-03-30T10:00:00.000Z',
    person: 'Nikos',
    name: 'search',
    props: { query: 'kombucha', results: 0 },
  });
});

test('events with odd names and values are counted like any other', async () => {
  const at = new Date().toISOString();
  // The name and a key are ones that every JavaScript object inherits, and half of a surrogate
  // pair is no valid character. The query 7 and the path true are read as text, and 'none' is not
  // '0', so the search is no miss.
  const sent: object[] = [
    { name: '__proto__', at, props: { toString: 1, 'cut \ud83d': 'cut \ud83d' } },
    { name: 'search', at, props: { query: 7, results: 'none' } },
    { name: 'screen', at, props: { path: true } },
  ];
  await eleni.post('/api/events', { device: 'odd', platform: 'constructor', events: sent });

  expect((await admin.get(`/api/admin/activity?from=${localDateDaysAgo(2)}&to=${today()}`)).body).toMatchObject({
    platforms: [{ platform: 'constructor', devices: 1 }],
    actions: [{ name: '__proto__' }, { name: 'search' }],
    screens: [{ path: 'true', n: 1 }],
    searches: [{ query: '7', n: 1 }],
    misses: [],
  });
});

test('what waits and the limits are today’s, whatever the period', async () => {
  // The failed call of March 2025 is in the period but not of today, so it must not show here.
  expect(await summary()).toMatchObject({
    waiting: { proposals: 0, auto: 0, failuresToday: 0 },
    limits: { readingsReached: 0, signupsPaused: false },
  });

  await eleni.post('/api/proposals', labelProposal('5201234567894'));
  await recordCalls(db, new Date().toISOString(), { error: 'Down' }, {});
  // The limit's name carries the day. Eleni uses up her three readings and Nikos stops at two.
  // Maria's three are under another day's name, so one person has reached the limit.
  const limit = readingsToday(service.services.settings);
  await spend(db, limit, eleni.email, 3);
  await spend(db, limit, nikos.email, 2);
  await spend(db, { ...limit, name: 'readings 2025-03-30' }, maria.email, 3);
  // This is the one sign-up that the day allows. The people made with `signIn` did not use it up,
  // as the first check shows.
  await signInByMail(service, newEmail(), 'Petros');

  expect(await summary()).toMatchObject({
    waiting: { proposals: 1, auto: 0, failuresToday: 1 },
    limits: { readingsReached: 1, signupsPaused: true },
  });
});

test('statistics are for a person whose address is an enabled admin’s', async () => {
  const allowed = await service.signIn({ email: admin.email });
  expect((await allowed.get('/api/stats/access')).body).toEqual({ allowed: true });
  expect((await allowed.get(`/api/stats?${PERIOD}`)).body).toEqual(await summary());

  // The address does belong to an admin here, but a disabled one, which must count no more than
  // Eleni's, which belongs to none.
  const disabled = await service.signIn({ email: (await service.signInAdmin({ disabled: true })).email });
  for (const other of [eleni, disabled]) {
    expect((await other.get('/api/stats/access')).body).toEqual({ allowed: false });
    expect((await other.get(`/api/stats?${PERIOD}`)).status).toBe(403);
  }
});
