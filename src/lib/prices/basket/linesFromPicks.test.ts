import { expect, test } from 'vitest';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { linesFromPicks } from './linesFromPicks';

const pick = (id: string, price: number, cost: number) => ({ row: aShelfRow({ id }), price, cost });

test('picks become whole packs, at least one each, added up by product and within the limit', () => {
  const picks = [pick('milk', 1, 2.4), pick('free', 0, 0), pick('milk', 1, 0.3), pick('water', 0.2, 50)];
  expect(linesFromPicks(picks)).toEqual([
    { id: 'milk', qty: 3 },
    { id: 'free', qty: 1 },
    { id: 'water', qty: 99 },
  ]);
});
