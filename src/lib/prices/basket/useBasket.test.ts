import { expect, test, vi } from 'vitest';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import type { SavedBasket } from '@/state/stored/savedBasket';
import { shelfOf } from '../shelf/shelf';

const WEEKLY: SavedBasket = { id: 'weekly', name: 'Weekly', lines: [{ id: 'feta', qty: 2 }] };

/** Fresh stores over what is stored. Only the basket loads before `finishLoading`. */
async function start(stored: { basket?: object; baskets?: SavedBasket[] } = {}) {
  vi.resetModules();
  const { keyValue } = await import('@/platform/storage/keyValue');
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  vi.spyOn(keyValue, 'get').mockImplementation(async (key) => {
    if (key === 'velmaris.basket') return JSON.stringify({ state: stored.basket });
    await answered;
    return JSON.stringify({ state: { baskets: stored.baskets } });
  });
  const { useBasket, watchSavedBaskets } = await import('./useBasket');
  const { followShelf } = await import('./followShelf');
  void watchSavedBaskets();
  const { useSettings } = await import('@/state/settings');
  const { useAccount } = await import('@/state/account');
  async function finishLoading() {
    answer();
    await new Promise((resolve) => setImmediate(resolve));
  }
  return { basket: useBasket.getState, followShelf, useSettings, useAccount, keyValue, finishLoading };
}

async function launch(stored?: Parameters<typeof start>[0]) {
  const app = await start(stored);
  await app.finishLoading();
  return app;
}

const numbered = <Item>(length: number, make: (id: string) => Item) =>
  Array.from({ length }, (_, index) => make(`n${index}`));

test('line actions change only their line, and only the open basket is stored under its key', async () => {
  const { basket, keyValue } = await launch();
  const written = vi.spyOn(keyValue, 'set');
  for (const id of ['feta', 'milk', 'feta', 'oil']) basket().add(id);
  basket().setQty('oil', 0);
  basket().setQty('absent', 5);
  basket().setExact('feta', true);
  for (const id of ['goat', 'goat', 'oat']) basket().refuse('milk', id);
  expect(basket().lines).toStrictEqual([
    { id: 'feta', qty: 2, exact: true },
    { id: 'milk', qty: 1, refused: ['goat', 'oat'] },
  ]);

  basket().setExact('feta', false);
  basket().unrefuse('milk');
  const state = { lines: [WEEKLY.lines[0], { id: 'milk', qty: 1 }], activeId: null, names: [] };
  expect(written).toHaveBeenLastCalledWith('velmaris.basket', JSON.stringify({ state }));
});

test('no action goes past a limit that the next load would enforce', async () => {
  const { basket } = await launch({ basket: { lines: numbered(150, (id) => ({ id, qty: 99 })) } });
  basket().add('one too many');
  basket().add('n0');
  basket().setQty('n1', 250);
  for (const id of numbered(21, String)) basket().refuse('n2', id);
  expect(basket().lines).toHaveLength(150);
  expect(basket().lines.slice(0, 3)).toMatchObject([{ qty: 99 }, { qty: 99 }, { refused: numbered(20, String) }]);
});

test.each([
  [{ lines: 'none', activeId: 7 }, []],
  [{ lines: [null, { id: 'feta', qty: '2' }, { id: 'milk' }], activeId: 'gone' }, WEEKLY.lines],
])('a malformed stored basket %j loses only what is malformed', async (stored, lines) => {
  const { basket } = await launch({ basket: stored });
  expect(basket()).toMatchObject({ lines, activeId: null });
});

test('a change to an open saved basket reaches the settings, stamped only when signed in', async () => {
  const { basket, useSettings, useAccount } = await launch({ baskets: [WEEKLY] });
  basket().open('weekly', 'Draft');
  basket().add('feta');
  expect(useSettings.getState()).toMatchObject({ baskets: [{ lines: [{ qty: 3 }] }], settingsUpdatedAt: null });

  useAccount.getState().setAccount({ user: { id: 'u1', name: 'Eleni' } });
  basket().clear();
  basket().add('milk');
  expect(useSettings.getState()).toMatchObject({ baskets: [{ lines: [{ qty: 3 }] }], settingsUpdatedAt: null });
  basket().saveAs('  Milk run ');
  basket().saveAs('Dairy');
  expect(useSettings.getState().baskets.map(({ name }) => name)).toEqual(['Weekly', 'Dairy']);
  expect(useSettings.getState().settingsUpdatedAt).not.toBeNull();
});

test('unsaved lines are kept as a draft when another basket takes their place', async () => {
  const { basket } = await launch({ baskets: [WEEKLY], basket: { lines: [{ id: 'milk', qty: 1 }] } });
  basket().open('weekly', 'First draft');
  basket().startNew('Not needed', [{ id: 'oil', qty: 1 }]);
  basket().startNew('Second draft');
  basket().open('weekly', 'Not needed');
  basket().remove('weekly');
  expect(basket()).toMatchObject({
    lines: WEEKLY.lines,
    activeId: null,
    saved: [
      { name: 'First draft', lines: [{ id: 'milk' }] },
      { name: 'Second draft', lines: [{ id: 'oil' }] },
    ],
  });
});

test('a 31st saved basket is refused, and the open lines stay', async () => {
  const baskets = numbered(30, (id) => ({ id, name: id, lines: [] }));
  const { basket } = await launch({ baskets, basket: { lines: WEEKLY.lines } });
  expect([basket().saveAs('More'), basket().open('n0', 'Draft'), basket().startNew('Draft')]).not.toContain(true);
  expect(basket()).toMatchObject({ lines: WEEKLY.lines, saved: baskets, activeId: null });
});

test('the open basket follows its saved copy, and outlives it', async () => {
  const { basket, useSettings } = await launch({ baskets: [WEEKLY], basket: { lines: [], activeId: 'weekly' } });
  expect(basket().lines).toEqual(WEEKLY.lines);
  const lines = [{ id: 'oil', qty: 1 }];
  useSettings.setState({ baskets: [{ ...WEEKLY, lines }] });
  expect(basket()).toMatchObject({ lines, activeId: 'weekly' });
  useSettings.setState({ baskets: [] });
  expect(basket()).toMatchObject({ lines, saved: [], activeId: null });
});

test('while the settings are loading, the open basket stays open and nothing is written over them', async () => {
  const { basket, useSettings, finishLoading } = await start({
    baskets: [WEEKLY],
    basket: { lines: WEEKLY.lines, activeId: 'weekly' },
  });
  expect(basket().saveAs('Too early')).toBe(false);
  await finishLoading();
  expect(basket().activeId).toBe('weekly');
  expect(useSettings.getState().baskets).toEqual([WEEKLY]);
});

test('lines under a merged id join their product, and a product that is delisted keeps its name', async () => {
  const lines = [
    { id: 'old-feta', qty: 2, refused: ['old-feta'] },
    { id: 'milk', qty: 1 },
    { id: 'feta', qty: 1, exact: true as const },
  ];
  const { basket, followShelf, useSettings } = await launch({ baskets: [{ ...WEEKLY, lines }] });
  const [feta, milk] = [aShelfRow({ id: 'feta', n: 'Φέτα' }), aShelfRow({ id: 'milk', n: 'Γάλα', e: 'Milk' })];
  const catalog = { version: '2025-03-14', merged: { 'old-feta': 'feta' } };
  followShelf(shelfOf({ ...catalog, products: [feta, milk] }));
  followShelf(shelfOf({ ...catalog, products: [feta] }));
  basket().open('weekly', 'Draft');
  expect(basket().lines).toEqual([{ id: 'feta', qty: 3, exact: true, refused: ['feta'] }, lines[1]]);
  expect(basket().names).toContainEqual({ id: 'milk', n: 'Γάλα', e: 'Milk' });
  expect(useSettings.getState().baskets[0]?.lines).toEqual(lines);

  basket().setQty('milk', 0);
  expect(useSettings.getState().baskets[0]?.lines).toMatchObject([{ id: 'feta', qty: 3 }]);
  expect(basket().names).toMatchObject([{ id: 'feta' }]);
});
