/*
 * Checks how parseBaskets repairs stored data: malformed fields are mended or left out, unusable
 * lines and baskets disappear, and long values are cut. Each case goes through the exported
 * parser, so the helpers behind it are covered only by their effect.
 */
import { expect, test } from 'vitest';
import { parseBaskets } from './savedBasket';

const ids = (count: number) => Array.from({ length: count }, (_, index) => `id${index}`);
/**
 * Wraps the lines in one valid basket, so that a failure can only come from the lines.
 */
const linesOf = (lines: unknown[]) => parseBaskets([{ id: 'a', name: 'Week', lines }])[0]?.lines;

// Each pair is the stored line and what is left of it: 2.7 packs round down to 2, and 250 stop at
// 99.
test.each([
  [{ qty: '3' }, { qty: 3 }],
  [{ qty: 2.7, exact: 0, colour: 'red' }, { qty: 2 }],
  [
    { qty: 250, exact: 1 },
    { qty: 99, exact: true },
  ],
  [{ qty: 1, refused: [7, ''] }, { qty: 1 }],
  [
    { qty: 1, refused: [7, ...ids(25)] },
    { qty: 1, refused: ids(20) },
  ],
])('mends the line %j', (stored, line) => {
  // The strict comparison also fails on a key that is present but undefined, so an absent `exact`
  // or `refused` must really be absent.
  expect(linesOf([{ id: ' milk ', ...stored }])).toStrictEqual([{ id: 'milk', ...line }]);
});

test('drops lines without a product or a quantity', () => {
  // Number() throws on the last one, as neither of its conversion methods can be called; one such
  // line must not lose the whole list.
  const quantities = [0, -1, 0.5, '', 'many', undefined, { valueOf: 1, toString: 1 }];
  expect(linesOf([null, { id: 7, qty: 1 }, ...quantities.map((qty) => ({ id: 'milk', qty }))])).toEqual([]);
});

test('drops nameless baskets and repeated ids', () => {
  // The ids "b" and " b " are the same once trimmed, so "First" wins.
  const stored = [null, { id: 'a', name: '  ' }, { id: 'b', name: 'First' }, { id: ' b ', name: 'Second' }];
  expect(parseBaskets(stored)).toEqual([{ id: 'b', name: 'First', lines: [] }]);
});

test('cuts names and lines to their limits, and drops no basket that two devices have brought together', () => {
  const lines = ids(200).map((id) => ({ id, qty: 1 }));
  // The 35 baskets exceed MAX_BASKETS and still all load, while 50 letters become 40 and 200 lines
  // become 150.
  const baskets = parseBaskets(ids(35).map((id) => ({ id, name: 'n'.repeat(50), lines })));
  expect([baskets.length, baskets[0]?.name.length, baskets[0]?.lines.length]).toEqual([35, 40, 150]);
});
