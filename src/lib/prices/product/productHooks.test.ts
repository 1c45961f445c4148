/*
 * Runs the hooks that find a product's food and look up its label, against a test repository and a
 * service with scripted replies. The product view store is shared by the hooks and the tests: it
 * carries the food handed over and the table saved on the label screen. Each test renders a hook,
 * lets time pass so that pending work can settle, and then reads the renders collected so far.
 */
import { QueryClient } from '@tanstack/react-query';
import { act } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useLabelLookup } from '@/lib/barcode/label/useLabelLookup';
import { aPack, CODE } from '@/lib/barcode/testing/packs';
import type { Food } from '@/lib/catalog/food';
import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { aFood, aShelfRow } from '@/lib/catalog/testing/foods';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { getRepository } from '@/lib/diary/store/openRepository';
import { pass, renderHook } from '@/lib/diary/testing/renderHook';
import { openTestRepository } from '@/lib/diary/testing/repository';
import { useProductView } from '@/state/productView';
import { aShelf } from '../testing/shelves';
import { useProductFood } from './useProductFood';

/**
 * The first value is the energy, so a food that has taken over this table is recognised by its 61
 * kcal.
 */
const TABLE: LabelTable = [61, 3, 5, 3.5, null, 5, 2, 40];
const TYPICAL = aFood({ externalId: 'pk:a1', cuisineTags: ['supermarket', 'typical'] });
const PACK = aFood({ externalId: `off:${CODE}`, source: 'off' });

beforeEach(async () => {
  await openTestRepository();
  // The store is a module-wide singleton, so a food or table left by one test would otherwise
  // reach the next.
  useProductView.setState({ food: null, labelled: null });
  vi.useFakeTimers();
});
afterEach(() => void vi.useRealTimers());

async function openLookup(food: Food) {
  const { results, rerender } = await renderHook(useLabelLookup, food);
  await pass(10);

  async function lookAgain() {
    act(() => results.at(-1)?.lookAgain());
    await pass(10);
  }
  // A function and not a value, because the results grow with each render and a stored one would
  // go stale.
  return { results, rerender, lookAgain, shown: () => results.at(-1) };
}

test('a food that the diary lacks, or fails to list, is the one handed over, or else missing', async () => {
  const found = async (id: string) => {
    const { results } = await renderHook(() => useProductFood(id, false), null);
    await pass(10);
    return results.at(-1);
  };
  const handedOver = aFood({ id: 'item-1' });
  useProductView.getState().show(handedOver);
  // The diary lists the pack alone. "item-1" is thus found only through the store, and "other"
  // nowhere, which gives null and not undefined.
  const listing = vi.spyOn(getRepository(), 'listFoods').mockResolvedValue([PACK]);
  expect([await found(PACK.id), await found('item-1'), await found('other')]).toEqual([PACK, handedOver, null]);

  // A failed listing isn't retried, so the query ends in an error and the food handed over steps
  // in. The pack was never handed over and is now missing.
  listing.mockRejectedValue(new Error('disk'));
  expect([await found('item-1'), await found(PACK.id)]).toEqual([handedOver, null]);
});

test('the shop finds a product by an id that was merged away', async () => {
  scriptService(new Response(null, { status: 304 }));
  const client = new QueryClient();
  // The shelf is put in the query cache beforehand, with "old" pointing to the row "a1". The id
  // "no" is on neither side, and with a shelf at hand that means null.
  client.setQueryData(['price-shelf'], aShelf([aShelfRow()], { old: 'a1' }));
  const { results } = await renderHook(() => [useProductFood('old', true), useProductFood('no', true)], null, client);
  expect(results.at(-1)).toEqual([expect.objectContaining({ externalId: 'pk:a1' }), null]);
});

test('typical values are hidden from the start, and give way to the label that is found', async () => {
  const sourceUrl = 'https://example.com/milk';
  const reply = () => Response.json({ status: 'found', t: TABLE, source: 'web', sourceUrl, code: CODE });
  // The first look-up succeeds and the second is refused. The refusal must only change the status:
  // the 61 kcal and the code found before stay on show.
  const sent = scriptService(reply(), refusal(429));
  const { results, shown, lookAgain } = await openLookup(TYPICAL);

  // The very first render must already be looking, or the typical values would flash up before the
  // label arrives.
  expect(results[0]?.label).toEqual({ status: 'looking', quiet: true });
  expect(shown()).toMatchObject({ food: { kcal100g: 61 }, label: { status: 'found', web: true, sourceUrl } });

  await lookAgain();
  expect(sent.map(({ url }) => new URL(url).search)).toEqual(['?id=a1', '?id=a1&retry=1']);
  expect(shown()).toMatchObject({ food: { kcal100g: 61 }, label: { status: 'failed' }, code: CODE });
});

test('a changed shelf shows its own record, and starts no second look-up', async () => {
  const sent = scriptService(Response.json({ status: 'found', t: TABLE }));
  const { rerender, shown } = await openLookup(TYPICAL);
  // The same product comes back with 70 kcal, as after a reload of the shelf. Its own record wins
  // over the 61 kcal of the label found, and the count of requests stays at one.
  await rerender({ ...TYPICAL, kcal100g: 70 });
  await pass(10);

  expect([shown()?.food.kcal100g, sent.length]).toEqual([70, 1]);
});

test('a table saved on the label screen is taken over, also as a correction, but only for its own product', async () => {
  const sent = scriptService();
  // Without the "typical" tag no look-up starts, so the service needs no replies. The 120 kcal are
  // the fixture's own.
  const { shown } = await openLookup({ ...TYPICAL, cuisineTags: ['supermarket'] });
  act(() => useProductView.getState().noteLabelled('pk:other', TABLE));
  expect([shown()?.food.kcal100g, sent.length]).toEqual([120, 0]);

  act(() => useProductView.getState().noteLabelled('pk:a1', TABLE));
  expect(shown()).toMatchObject({ food: { kcal100g: 61 }, label: { status: 'found', web: false } });
  // The table is cleared from the store once it is taken over.
  expect(useProductView.getState().labelled).toBeNull();
});

test('a pack that can’t be stored when read again keeps its values, and can be tried once more', async () => {
  const product = () => Response.json({ reachable: true, product: aPack() });
  // Replies are used up in order, and each of the two tries ends on a product.
  scriptService(refusal(404), product(), refusal(404), product());
  // Only the first write fails. The product was read by then, so the test shows that values which
  // couldn't be stored aren't displayed either.
  vi.spyOn(getRepository(), 'upsertFood').mockRejectedValueOnce(new Error('disk full'));
  const { results, shown, lookAgain } = await openLookup(PACK);

  await lookAgain();
  expect(results.map(({ label }) => label)).toContainEqual({ status: 'looking', quiet: false });
  expect(shown()).toMatchObject({ food: PACK, label: { status: 'failed' } });

  await lookAgain();
  expect(shown()).toMatchObject({ food: { kcal100g: 95 }, label: { status: 'found', web: true } });
});
