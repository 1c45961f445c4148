/*
 * Checks how price points become verdicts, chart lines and parsed replies. Most cases write a
 * history as a short string of "days ago:price" pairs, which is expanded into points and passed to
 * the function under test with a fixed today. Expected days are counted back from the same today,
 * so the results don't depend on the clock. The last test replaces the service with scripted
 * replies.
 */
import { expect, test } from 'vitest';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { DAY_MS } from '@/lib/time/instant';
import { daysAgo, historyOf, type PastPrice, TODAY } from '../testing/history';
import { fetchPriceHistory } from './fetchPriceHistory';
import { priceFacts } from './priceFacts';
import { dayStart } from './pricePoint';
import { priceOn, priceSeries } from './priceSeries';

/** "60:1.99 5:1.89" is 1.99 from sixty days ago and 1.89 from five days ago. */
function past(prices: string): PastPrice[] {
  // A minus sign gives a day to come, as in "-1:9" for tomorrow. An empty string gives no points.
  return Array.from(prices.matchAll(/(-?\d+):([\d.]+)/g), ([, days, price]) => [Number(days), Number(price)]);
}

function factsOf(prices: string, price: number, isOffer: boolean) {
  // The other chain's 0.1 undercuts the prices in both tables below, so a case would fail if the
  // history weren't filtered by chain.
  const history = [...historyOf(past('90:0.1'), 'another'), ...historyOf(past(prices))];
  return priceFacts(history, 'ab', price, isOffer, TODAY);
}

// The window opens 30 days ago and needs a price already in force by then, which is why 29 days
// give null. In the fifth row the low of 1.5 held when the window opened, but it is dated 12 days
// ago, when it first came back within the window. That row is also out of order, so it relies on
// the points being sorted.
test.each([
  ['a history of 29 days tells nothing', '29:1.5', 2, null],
  ['30 days are enough', '30:1.5 3:2', 2, { price: 1.5, day: daysAgo(30) }],
  ['an older price counts from the first of the 30 days', '50:1.5 20:2', 2, { price: 1.5, day: daysAgo(30) }],
  ['a price that ended before them does not', '50:1 30:2.2 9:2', 2, { price: 2, day: daysAgo(9) }],
  ['a repeated low is dated by its first return', '5:1.5 50:1.5 20:2 12:1.5 8:2', 2, { price: 1.5, day: daysAgo(12) }],
  ['today’s price may be ahead of the history', '40:1.99', 1.79, { price: 1.79, day: TODAY }],
])('the lowest price of 30 days: %s', (_case, prices, price, low30) => {
  expect(factsOf(prices, price, false)).toEqual({ low30, offer: null });
});

// An offer is compared with the 30 days before its price began, not before today. In "only back
// where it was" 1.89 began 5 days ago, so the comparison opens 35 days ago, when 1.89 was already
// in force. In "too early" it began 11 days ago and would need a price from 41 days ago, but the
// history starts at 40.
test.each([
  ['below the month before', '40:1.99 21:1.89 20:1.99 0:1.79', 1.79, { real: true }],
  ['not yet in the history', '40:1.99', 1.79, { real: true }],
  ['seen on several days', '60:1.99 9:1.79 2:1.79', 1.79, { real: true }],
  ['raised first', '60:1.99 20:1.85 13:1.99 5:1.89', 1.89, { real: false, price: 1.85, day: daysAgo(20) }],
  ['only back where it was', '60:1.89 13:1.99 5:1.89', 1.89, { real: false, price: 1.89, day: daysAgo(35) }],
  ['too early in the history to judge', '40:1.99 11:1.79', 1.79, null],
  ['without a history', '', 1.79, null],
])('an offer that is %s', (_case, prices, price, verdict) => {
  expect(factsOf(prices, price, true).offer).toEqual(verdict);
});

// The default window is 90 days including today, so its first day is 89 days ago. Points before it
// move to that day and the last of them wins: 200:1 and 100:2 become 89:2.
test.each([
  ['points before the window give its first level', '200:1 100:2 10:3', 3, '89:2 10:3'],
  ['the last day carries today’s price', '200:2', 3, '89:2 0:3'],
  ['also when the history has another for today', '200:2 0:9', 3, '89:2 0:3'],
  ['the later of two points on a day counts', '20:2 5:7 5:3', 3, '20:2 5:3'],
  ['days to come are left out', '20:3 -1:9', 3, '20:3'],
])('a line: %s', (_case, prices, price, levels) => {
  const { start, end, series } = priceSeries(historyOf(past(prices)), [{ retailer: 'ab', price }], TODAY);
  const steps = past(levels).map(([days, level]) => ({ from: dayStart(daysAgo(days)), price: level }));

  expect([start, end]).toEqual([steps[0]?.from, dayStart(TODAY) + DAY_MS]);
  expect(series[0]?.steps).toEqual(steps.map((step, index) => ({ ...step, to: steps[index + 1]?.from ?? end })));
  expect(series[0]?.high).toBe(3);
});

test('a chain has no price before its first point, and one without any has today’s throughout', () => {
  const history = [...historyOf(past('60:1'), 'old'), ...historyOf(past('10:2'), 'new')];
  const offers = ['new', 'unseen'].map((retailer) => ({ retailer, price: 2 }));
  const { series } = priceSeries(history, offers, TODAY);
  const pricesOn = (days: number) => series.map((line) => priceOn(line, dayStart(daysAgo(days))));

  // The line of 'new' starts 10 days ago, so day 11 gives null. 'unseen' has no points and takes
  // its price of 2 from the start of the window.
  expect([...pricesOn(11), ...pricesOn(10)]).toEqual([null, 2, 2, 2]);
});

test('a history keeps only its sound points; a refusal is a failure and not an empty history', async () => {
  const sound = historyOf(past('3:1.5'));
  const history = [...sound, { retailer: 'ab', observed: 'soon', price: 1 }, null];
  // The replies are used up in this order, one for each call below. Calling the fetch function
  // directly avoids the query's retry, which would take an extra reply.
  const sent = scriptService(Response.json({ history }), Response.json({ history: 3 }), refusal(500), new Error('off'));

  expect(await fetchPriceHistory('a&b')).toEqual(sound);
  expect(sent[0]?.url).toMatch(/\/api\/prices\/product\?id=a%26b$/);
  expect(await fetchPriceHistory('a')).toEqual([]);
  await expect(fetchPriceHistory('a')).rejects.toThrow('refused');
  await expect(fetchPriceHistory('a')).rejects.toThrow('off');
});
