/*
 * Checks how text searches are remembered and how stored hits are told apart, with scripted
 * replies that are used up in order. The remembered answers live in the module and outlast a
 * single test, so each test searches for words of its own; a repeated word would be served without
 * a request.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { openDiary } from '@/lib/diary/actions/testing/diary';
import { MINUTE_MS } from '@/lib/time/instant';
import { aPack } from '../testing/packs';
import { cacheOffHits, fetchOffSearch } from './offSearch';

test('an answer, even an empty one, serves every query that folds alike', async () => {
  const sent = scriptService(
    Response.json({ products: [aPack(), { nameEn: 'No values' }] }),
    Response.json({ products: [] }),
  );
  expect(await fetchOffSearch(' Πίνδος & Co ')).toEqual([aPack()]);
  expect(await fetchOffSearch('ΠΙΝΔΟΣ & co')).toEqual([aPack()]);
  // ' ?! ' folds to nothing and gets an empty list without a request, so two queries are sent in
  // all.
  for (const query of ['nothing', 'Nothing', ' ?! ']) expect(await fetchOffSearch(query)).toEqual([]);
  expect(sent.map(({ url }) => new URL(url).searchParams.get('q'))).toEqual(['Πίνδος & Co', 'nothing']);
});

test('a failure is told from no hits, and is not remembered', async () => {
  const failures = [new Error('Offline'), refusal(429), Response.json({ reachable: false, products: [] })];
  scriptService(...failures, Response.json({ products: [aPack()] }));
  for (const _failure of failures) await expect(fetchOffSearch('tahini')).rejects.toThrow();
  expect(await fetchOffSearch('tahini')).toHaveLength(1);
});

test('labels that users sent are no full answer while the database itself could not be asked', async () => {
  const [label, other] = [aPack(), aPack({ nameEn: 'Cow yogurt', barcode: null })];
  scriptService(
    Response.json({ reachable: true, answered: false, products: [label] }),
    Response.json({ reachable: true, answered: true, products: [label, other] }),
  );
  expect(await fetchOffSearch('yogurt')).toEqual([label]);
  // `answered: false` kept the first reply from being remembered, so the first pass asks again.
  // The second pass has no scripted reply left and must be served from memory.
  for (const _time of ['asked again', 'remembered']) expect(await fetchOffSearch('yogurt')).toEqual([label, other]);
});

test('a service that asks no database gives no answer in its name', async () => {
  scriptService(Response.json({ reachable: true, answered: false, products: [] }));
  expect(await fetchOffSearch('ouzo')).toBeNull();
});

test('a service that accepts the request but never answers is a failure too', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  vi.stubGlobal(
    'fetch',
    (_url: string, { signal }: RequestInit) =>
      new Promise((_, fail) => signal?.addEventListener('abort', () => fail(signal.reason))),
  );
  // The two must run together: under fake timers the search settles only once the clock moves, and
  // a minute takes it past the 30-second limit.
  await Promise.all([
    expect(fetchOffSearch('halva')).rejects.toThrow('aborted'),
    vi.advanceTimersByTimeAsync(MINUTE_MS),
  ]);
});

test('hits are stored as foods, each once', async () => {
  const { repository } = await openDiary();
  const bar = aPack({ nameEn: 'Sesame bar', barcode: null });
  // Both bars have the same name and no barcode, hence the same id, and the first one keeps its
  // place.
  const foods = await cacheOffHits(repository, [bar, aPack(), bar]);
  expect(foods.map(({ nameEn }) => nameEn)).toEqual(['Sesame bar', 'Sheep yogurt']);
  expect(await repository.listFoods()).toEqual(foods);
});
