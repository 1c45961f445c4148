/*
 * Runs the lookup route against a scripted food database, and checks what is kept, who gets a turn
 * and how failures are told. The tests set its stock or an outage, look something up as a
 * signed-in person, and read the list of requests to see whether the service asked again. They
 * share one service and one scripted database, so their state is reset before every test.
 */
import { afterAll, beforeEach, expect, onTestFinished, test } from 'vitest';
import { HOUR_MS, SECOND_MS } from '@/lib/time/instant';
import { limitCounts } from '../limits/schema';
import { anOffProduct, startScriptedFoodDatabase } from '../testing/scripted/scriptedFoodDatabase';
import { startTestService } from '../testing/service';
import { letTimePass } from '../testing/time';
import { offAnswers } from './schema';

const database = await startScriptedFoodDatabase();
const service = await startTestService(database.settings);
afterAll(() => Promise.all([service.close(), database.close()]));
const person = await service.signIn();

const BARCODE = 'barcode=5201234567894';

beforeEach(async () => {
  await service.db.delete(offAnswers);
  // Turns spent or a pause begun in one test would otherwise refuse lookups in the next.
  await service.db.delete(limitCounts);
  database.recover();
  database.stock(anOffProduct());
  database.asked.length = 0;
});

async function lookUp(query: string, client = person) {
  return (await client.get(`/api/off-search?${query}`)).body;
}

test('a barcode is asked about once, in the name of the app, and again on request', async () => {
  const found = { reachable: true, product: { nameEn: 'Sheep yogurt', brand: 'Pindos', kcal100g: 95, packGrams: 200 } };
  expect(await lookUp(BARCODE)).toMatchObject(found);
  database.stock(anOffProduct({ product_name: 'Renamed' }));
  expect(await lookUp(BARCODE)).toMatchObject(found);
  expect(database.asked).toMatchObject([{ userAgent: expect.stringMatching(/^Velmaris\/\S+ \(http/) }]);

  // The retry passes over the kept answer and overwrites it, so the plain lookup after it shows
  // the new name too.
  expect(await lookUp(`${BARCODE}&retry=1`)).toMatchObject({ product: { nameEn: 'Renamed' } });
  expect(await lookUp(BARCODE)).toMatchObject({ product: { nameEn: 'Renamed' } });
});

test('an unknown barcode stays unknown only for a while', async () => {
  database.stock();
  expect(await lookUp(BARCODE)).toEqual({ reachable: true, product: null });
  database.stock(anOffProduct());
  // The miss is kept for one hour, so the new product shows only after the jump of two.
  expect((await lookUp(BARCODE)).product).toBeNull();
  letTimePass(2 * HOUR_MS);
  expect((await lookUp(BARCODE)).product).not.toBeNull();
});

test('a search gives each usable product once, and serves every spelling of the same words', async () => {
  const feta = anOffProduct({ product_name: 'Φέτα & ρίγανη' });
  // The repeated product collapses into one, and the third, with no nutriments, is dropped.
  database.stock(feta, feta, { ...feta, code: '96385074', nutriments: {} });
  const reply = await lookUp(`q=${encodeURIComponent('Φέτα && (ρίγανη')}`);
  expect(reply).toMatchObject({ reachable: true, products: [{ nameEl: 'Φέτα & ρίγανη', brand: 'Pindos' }] });
  expect(await lookUp('q=ΦΕΤΑ ΡΙΓΑΝΗ')).toEqual(reply);
  expect(database.asked.map(({ url }) => url.searchParams.get('q'))).toEqual(['φέτα ρίγανη']);
});

// A status of 200 alone does not count as an answer, nor does a readable body under a 500.
test.each([
  [500, '{"status":0}'],
  [404, '<html>'],
  [200, '{}'],
])('a database that answers %d %s is unreachable, which is not remembered', async (status, body) => {
  database.goDown(status, body);
  expect(await lookUp(BARCODE)).toEqual({ reachable: false, product: null });
  expect(await lookUp('q=yogurt')).toEqual({ reachable: false, answered: false, products: [] });
  database.recover();
  expect(await lookUp('q=yogurt')).toMatchObject({ reachable: true, products: { length: 1 } });
});

test('all people share ten searches in any minute, which leave the scans their turns', async () => {
  const other = await service.signIn();
  await lookUp('q=first');
  letTimePass(50 * SECOND_MS);
  const replies = await Promise.all(
    [...'abcdefghijkl'].map((word, at) => lookUp(`q=${word}`, at % 2 ? person : other)),
  );
  // The first search took one of the ten turns, so nine of these twelve find one. After 20 more
  // seconds that first turn is 70 seconds old, past its 65, so one search passes and the next does
  // not. With the scan, that makes 1 + 9 + 1 + 1 = 12 requests.
  expect(replies.filter(({ reachable }) => reachable)).toHaveLength(9);
  expect((await lookUp(BARCODE)).product).not.toBeNull();

  letTimePass(20 * SECOND_MS);
  expect([(await lookUp('q=m')).reachable, (await lookUp('q=n')).reachable]).toEqual([true, false]);
  expect(database.asked).toHaveLength(12);
});

test.each([429, 503])('after a %d it is left alone for a minute', async (status) => {
  database.goDown(status, '{"status":0}');
  expect(await lookUp(BARCODE)).toEqual({ reachable: false, product: null });
  database.recover();
  // The database is well again and turns are left, so only the pause explains this refusal.
  expect(await lookUp(BARCODE)).toEqual({ reachable: false, product: null });
  letTimePass(61 * SECOND_MS);
  expect((await lookUp(BARCODE)).product).not.toBeNull();
});

test('switched off, it is not asked and knows nothing', async () => {
  const apart = await startTestService({ ...database.settings, FOOD_DATABASE: 'off' });
  onTestFinished(apart.close);
  const client = await apart.signIn();
  expect(await lookUp(BARCODE, client)).toEqual({ reachable: true, product: null });
  // Being switched off is no outage, so the reply is reachable; answered tells that nobody was
  // asked.
  expect(await lookUp('q=yogurt', client)).toEqual({ reachable: true, answered: false, products: [] });
  expect(database.asked).toEqual([]);
});
