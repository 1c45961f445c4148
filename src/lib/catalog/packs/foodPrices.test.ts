/*
 * Checks where a food's prices come from: memory for shelf products, the match service for
 * barcodes. The scripted service stands in for the network and hands out its replies in order, so
 * each test lists as many as it expects requests. A missing product must give null and a failed
 * request must reject, or an outage would pass for a product without prices.
 */
import { onlineManager, QueryClient, QueryObserver } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { rememberPrices } from '../shelf/prices';
import { aFood, aShelfRow } from '../testing/foods';
import { barcodeOf, pricesFor, pricesQuery, shelfForBarcode } from './foodPrices';

const scanned = aFood({ externalId: 'off:5201054017418' });

// A barcode has 8 to 14 digits and nothing else, so 7 digits, 15 digits and a `pk:` prefix all
// fail. The shelf food has no barcode, yet its prices can be asked for by its id.
test.each([
  ['off:5201054017418', ['12345678'], '5201054017418', true],
  ['off:greek-yogurt', ['yogurt', '12345678'], '12345678', true],
  ['sm:yogurt', ['pk:12345678', '1234567', '123456789012345'], null, false],
  ['pk:a1', [], null, true],
])('%s with the aliases %j has the barcode %s', (externalId, aliases, barcode, hasPrices) => {
  const food = aFood({ externalId, aliases });
  expect(barcodeOf(food)).toBe(barcode);
  expect(pricesQuery(food).enabled).toBe(hasPrices);
});

test("a shelf product's prices come from memory, also when it is unknown", async () => {
  const sent = scriptService();
  // Filled first, so that `pricesFor` finds prices remembered and has no need to load them.
  rememberPrices({ version: '2025-03-14', products: [aShelfRow({ id: 'a1' })] });

  expect(await pricesFor(aFood({ externalId: 'pk:a1' }))).toMatchObject({ id: 'a1', date: '2025-03-14' });
  // The barcode alias is not tried for a shelf food, even when its id is unknown.
  expect(await pricesFor(aFood({ externalId: 'pk:gone', aliases: ['12345678'] }))).toBeNull();
  expect(sent).toEqual([]);
});

test("a scanned food's prices are those of the shelf row with its barcode", async () => {
  const sent = scriptService(Response.json({ match: aShelfRow(), retailers: { sklavenitis: 'Σκλαβενίτης' } }));

  expect(await pricesFor(scanned)).toMatchObject({ id: 'a1', date: null, offers: [{ name: 'Σκλαβενίτης', price: 2 }] });
  expect(sent[0]?.url).toMatch(/\/api\/prices\/match\?barcode=5201054017418$/);
});

test.each([
  ['no match', Response.json({ match: null })],
  ['a malformed row', Response.json({ match: { id: 'a1' } })],
  ['a row without offers', Response.json({ match: aShelfRow({ p: [] }) })],
])('%s gives no prices', async (_case, reply) => {
  scriptService(reply);
  expect(await pricesFor(scanned)).toBeNull();
});

test('what could not be asked for fails, and is not taken for a product without prices', async () => {
  scriptService(refusal(503), new Error('offline'), new Error('offline'), Response.json({ match: aShelfRow() }));

  await expect(pricesFor(scanned)).rejects.toThrow('refused');
  await expect(pricesFor(scanned)).rejects.toThrow('offline');
  await expect(shelfForBarcode('12345678')).rejects.toThrow('offline');
  expect(await shelfForBarcode('12345678')).toMatchObject({ id: 'a1' });
});

test('prices that could not be asked for appear once the connection is back', async () => {
  // The two failures use up the first attempt and its one retry; the third reply is left for the
  // reconnect.
  scriptService(new Error('offline'), new Error('offline'), Response.json({ match: aShelfRow() }));
  const client = new QueryClient({ defaultOptions: { queries: { networkMode: 'always', retryDelay: 0 } } });
  // Mounting makes the client listen to `onlineManager`; without it the reconnect would go
  // unnoticed.
  client.mount();
  const observer = new QueryObserver(client, pricesQuery(scanned));
  observer.subscribe(() => {});
  await vi.waitFor(() => expect(observer.getCurrentResult().isError).toBe(true));

  // Listeners are told only of a change, so it has to go offline before it can come back.
  for (const isOnline of [false, true]) onlineManager.setOnline(isOnline);
  await vi.waitFor(() => expect(observer.getCurrentResult().data?.id).toBe('a1'));
});
