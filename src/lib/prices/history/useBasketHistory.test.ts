/*
 * Checks that the hook never pairs new baskets with prices that lack their products. A slow fake
 * service on fake timers leaves time to look at the result while a request is still under way.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { pass, renderHook } from '@/lib/diary/testing/renderHook';
import type { ChainBasket } from './chainBaskets';
import { useBasketHistory } from './useBasketHistory';

const CATALOG = { version: '2025-06-01', products: [] };
const PRICES = { milk: 1, oatMilk: 2 };
const REPLY_MS = 1000;

function basketOf(id: keyof typeof PRICES): ChainBasket[] {
  return [{ retailer: 'a', total: PRICES[id], similar: 0, parts: [{ id, qty: 1, price: PRICES[id] }] }];
}

async function answerSlowly(url: string) {
  const history = Object.entries(PRICES)
    .filter(([id]) => url.endsWith(`ids=${id}`))
    .map(([id, price]) => ({ id, retailer: 'a', observed: '2025-01-01', price }));
  await new Promise((resolve) => setTimeout(resolve, REPLY_MS));
  return { ok: true, json: async () => ({ history }) };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', answerSlowly);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a chain keeps its totals until the history of its new product has loaded', async () => {
  const { results, rerender } = await renderHook(
    (baskets: ChainBasket[]) => useBasketHistory(baskets, CATALOG),
    basketOf('milk'),
  );
  // Lets the first history load fully, so that there is something to keep.
  await pass(2 * REPLY_MS);

  await rerender(basketOf('oatMilk'));
  await pass(REPLY_MS / 2);
  // Halfway through the second reply the old basket and its total of 1 still stand together.
  expect(results.at(-1)).toMatchObject({ shown: [{ total: 1 }], totals: [{ price: 1 }] });

  await pass(REPLY_MS);
  expect(results.at(-1)).toMatchObject({ shown: [{ total: 2 }], totals: [{ price: 2 }] });

  await rerender([]);
  // With no baskets the query is disabled and no reply will come. Waiting for one would keep the
  // old chain on show for good, so the hook has to empty itself at once.
  expect(results.at(-1)).toEqual({ shown: [], totals: [] });
});
