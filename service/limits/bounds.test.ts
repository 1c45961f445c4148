import { once } from 'node:events';
import { request } from 'node:http';
import { afterAll, expect, test, vi } from 'vitest';
import type { Meal } from '@/lib/diary/records';
import { DAY_MS } from '@/lib/time/instant';
import type { SignedIn } from '../testing/client';
import { mealOf, pushOf } from '../testing/records';
import { SAMPLE_REQUESTS } from '../testing/sampleRequests';
import { startTestService } from '../testing/service';
import { letTimePass } from '../testing/time';
import { dailyLimits } from './bounds';
import { spend } from './limits';

const service = await startTestService();
afterAll(service.close);

const push = (person: SignedIn, ...meals: Meal[]) => person.put('/api/sync', pushOf(...meals));
const refusal = (status: number, why: string) => ({ status, body: { error: expect.stringContaining(why) } });
const wordy = (id: string, fields?: Partial<Meal>) => mealOf(id, [], { notes: 'x'.repeat(10_000), ...fields });

test("every signed-in route counts towards the person's day", async () => {
  const person = await service.signIn();
  for (const { route } of SAMPLE_REQUESTS.filter(({ access }) => access === 'person')) {
    const [method = '', path = ''] = route.split(' ');
    const { requests } = dailyLimits(method, path);
    await spend(service.db, requests, person.id, requests.max).catch(() => {});
    expect((await person.fetch(path, { method })).status, route).toBe(429);
  }
});

test('a person who has sent too much is told so, can still read and erase, and goes on the next day', async () => {
  const person = await service.signIn();
  const { kilobytes } = dailyLimits('PUT', '/api/sync');
  await spend(service.db, kilobytes, person.id, kilobytes.max - 15);

  expect((await push(person, wordy('a'))).status).toBe(200);
  expect(await push(person, wordy('b'))).toEqual(refusal(429, '128 MB a day'));
  expect((await person.get('/api/account')).body.meals).toHaveLength(1);
  expect((await person.post('/api/account', { action: 'reset' })).status).toBe(200);
  letTimePass(DAY_MS);
  expect((await push(person, wordy('b'))).status).toBe(200);
});

test('a long text and a body of countless values are refused with the reason', async () => {
  const person = await service.signIn();
  expect(await push(person, wordy('a', { notes: 'x'.repeat(10_001) }))).toEqual(refusal(400, 'notes: longer than'));
  const countless = await person.put('/api/sync', { months: {}, more: Array(600_000).fill(0) });
  expect(countless).toEqual(refusal(413, 'too many values'));
});

test('a full month takes no more, but its meals can be deleted, and it is sent once however often it is named', async () => {
  const person = await service.signIn();
  const meals = Array.from({ length: 395 }, (_, n) => wordy(`m${n}`));
  expect((await push(person, ...meals)).status).toBe(200);
  expect(await push(person, wordy('one'), wordy('two'), wordy('three'))).toEqual(refusal(413, '2025-03 is full'));

  const deletedAt = new Date().toISOString();
  expect((await push(person, ...meals.map((meal) => ({ ...meal, deletedAt, updatedAt: deletedAt })))).status).toBe(200);
  const pulled = await person.fetch(`/api/sync?months=${Array(12).fill('2025-03')}`);
  expect((await pulled.text()).match(/"m0"/g)).toHaveLength(1);
});

test("a person's heavy requests take turns, hold up nobody else, and a flood of them is refused", async () => {
  const [person, bystander] = [await service.signIn(), await service.signIn()];
  const headers = {
    Authorization: `Bearer ${person.token}`,
    'Content-Type': 'application/json',
    Expect: '100-continue',
  };
  const stalled = request(`${service.url}/api/sync`, { method: 'PUT', headers }).on('error', () => {});
  await once(stalled, 'continue');
  expect((await person.get('/api/auth')).status).toBe(200);

  const statuses: number[] = [];
  const flood = Array.from({ length: 70 }, async () => statuses.push((await person.get('/api/sync')).status));
  await vi.waitFor(() => expect(statuses).toEqual(Array(6).fill(429)), 20_000);
  expect((await push(bystander, wordy('a'))).status).toBe(200);

  stalled.destroy();
  await Promise.all(flood);
  expect(statuses.slice(6)).toEqual(Array(64).fill(200));
});
