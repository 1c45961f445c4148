/*
 * Checks how a product's real label is fetched, validated and put in place of typical values. The
 * look-up tests script the service's replies and tell a sound answer from a failure, since a
 * failure must not pass for a product without a label. The later tests skip the service and apply
 * label tables directly, to a single food and then to a record of the loaded catalog.
 */
import { QueryClient } from '@tanstack/react-query';
import { expect, onTestFinished, test, vi } from 'vitest';
import * as catalog from '@/lib/catalog/load/catalog';
import { compactMicros } from '@/lib/catalog/micros';
import { qualityOf } from '@/lib/catalog/quality/foodQuality';
import { aFood } from '@/lib/catalog/testing/foods';
import * as session from '@/lib/cloud/session';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { adoptLabel } from './adoptLabel';
import { fetchRealLabel } from './fetchRealLabel';
import { withRealLabel } from './realLabel';

/**
 * The table runs kcal, protein, carbohydrate, fat, fibre, sugars, saturated fat, sodium.
 */
const found = (fields: object) => Response.json({ status: 'found', t: [60, 3, 5, 3], ...fields });

// A short table is filled up with nulls to eight values. A value of the wrong type becomes null
// and a ninth is cut off, without losing the rest. An unusable source address or barcode likewise
// turns into null while the status stands. Only the fields listed are compared.
test.each([
  [found({}), { t: [60, 3, 5, 3, null, null, null, null], source: 'web', sourceUrl: null, code: null }],
  [found({ t: [60, '3', null, 3, 0, 5, 2, 40, 9] }), { t: [60, null, null, 3, 0, 5, 2, 40] }],
  [found({ sourceUrl: 'HTTP://alfa.example/γάλα' }), { sourceUrl: 'HTTP://alfa.example/γάλα' }],
  [found({ sourceUrl: 'javascript:alert(1)//https://alfa.example' }), { status: 'found', sourceUrl: null }],
  [Response.json({ status: 'none', code: '5201234567890' }), { status: 'none', code: '5201234567890' }],
  [Response.json({ status: 'queued', code: '1234567' }), { status: 'queued', code: null }],
])('reply %# of a label look-up is read soundly', async (reply, result) => {
  scriptService(reply);
  expect(await fetchRealLabel('a1')).toMatchObject(result);
});

// Three values are too few for a label. The refusal with status 'none' in its body shows that the
// HTTP status is checked before the body is read.
test.each([
  found({ t: [60, 3, 5] }),
  Response.json({ status: 'later' }),
  refusal(429),
  refusal(500, { status: 'none' }),
  new Response('<html>'),
  new Error('offline'),
])('reply %# of a label look-up is a failure, and not the lack of a label', async (reply) => {
  scriptService(reply);
  await expect(fetchRealLabel('a1')).rejects.toThrow();
});

test('the session and the wish to look again are sent only when asked for', async () => {
  vi.spyOn(session, 'sessionHeaders').mockResolvedValue({ Authorization: 'Bearer token' });
  const sent = scriptService(found({}), found({}));
  // The ampersand must be escaped, or the rest of the id would become a parameter of its own.
  await fetchRealLabel('a&1');
  await fetchRealLabel('a1', { retry: true, withSession: true });
  expect(sent.map(({ url, headers }) => [new URL(url).search, headers.get('Authorization')])).toEqual([
    ['?id=a%261', null],
    ['?id=a1&retry=1', 'Bearer token'],
  ]);
});

test('a look-up that gets no answer is given up', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // Never answers, and settles only when the look-up aborts its signal.
  const hang = (_url: string, { signal }: RequestInit) =>
    new Promise((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason)));
  vi.stubGlobal('fetch', hang);

  // The expectation is attached before the clock moves, so that the rejection already has a
  // handler when it happens.
  const givenUp = expect(fetchRealLabel('a1')).rejects.toThrow('aborted');
  await vi.advanceTimersByTimeAsync(45_000);
  await givenUp;
});

test('a label keeps a macronutrient that it lacks, but no typical micronutrient', () => {
  const food = aFood({ cuisineTags: ['greek', 'typical'], micros: compactMicros({ fiberG: 2, calciumMg: 90 }) });
  // Null keeps the food's energy value, whereas the 0 for protein is a real value and replaces it.
  // The micronutrients come from the label alone, so the typical calcium of 90 disappears.
  expect(withRealLabel(food, [null, 0, 5, 3, 0, 4, null, 40])).toEqual({
    ...food,
    protein100g: 0,
    carb100g: 5,
    fat100g: 3,
    micros: compactMicros({ sugarsG: 4, sodiumMg: 40 }),
    cuisineTags: ['greek'],
  });
});

test('the catalog’s own record takes the label, and is scored anew', () => {
  const inCatalog = aFood({ nameEn: 'As prepared' });
  vi.spyOn(catalog, 'catalogFoodsIfLoaded').mockReturnValue([inCatalog]);
  // Scored before the label is adopted, so the last line also fails if that earlier score were
  // kept for the changed record.
  const typicalScore = qualityOf(inCatalog).score;

  adoptLabel(new QueryClient(), 'a1', aFood(), [540, 5, 58, 32, null, 55, 19, 900]);
  // The record itself has changed, though only in its label fields: its own name stays, and the
  // adopted food's name isn't copied over.
  expect(inCatalog).toMatchObject({ nameEn: 'As prepared', kcal100g: 540, micros: { sugarsG: 55 } });
  expect(qualityOf(inCatalog).score).toBeLessThan(typicalScore);
});
