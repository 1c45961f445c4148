/*
 * Checks how a pack, alone or with the shelf's row for it, becomes a food: which names and codes
 * find it, where its size comes from, and how its id stays distinct without a barcode.
 */
import { expect, test } from 'vitest';
import { shelfIdOf } from '@/lib/catalog/packs/packFoodMarks';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { aPack, CODE } from '../testing/packs';
import { foodFromOffPack, offBrandTag, packFood } from './packFood';

const ROW: ShelfRow = { id: 'Ab1', n: 'ΠΙΝΔΟΣ Γιαούρτι', u: 'KG', q: 0.5, t: [], p: [] };

test('a pack becomes a food that its names, brand and barcode find', () => {
  const food = foodFromOffPack(aPack({ measure: 'ml', nova: 0, drink: false }));
  expect(food).toMatchObject({
    source: 'off',
    externalId: `off:${CODE}`,
    aliases: ['sheep yogurt', 'πρόβειο γιαούρτι', 'pindos', CODE],
    cuisineTags: ['branded', 'pack-sized', 'pindos', 'liquid'],
    typicalPlatedGrams: 200,
    micros: { sugarsG: 4.5, satFatG: null, sodiumMg: 50 },
    drink: false,
  });
  // A zero `nova` is left out as not known, whereas `drink: false` is an answer and stays.
  expect(food).not.toHaveProperty('nova');
  expect(offBrandTag(food)).toBe('pindos');
});

test('the shelf gives its names and prices, and its size when the pack has none', () => {
  const sizeless = aPack({ packGrams: null });
  const food = foodFromOffPack(sizeless, ROW);
  // The row has no `e`, so `n` serves as both names. Its 0.5 KG gives 0.5 × 1000 = 500 g.
  expect(food).toMatchObject({ nameEn: ROW.n, nameEl: ROW.n, typicalPlatedGrams: 500 });
  expect(shelfIdOf(food)).toBe('Ab1');
  expect(foodFromOffPack(aPack(), ROW).typicalPlatedGrams).toBe(200);
  expect(foodFromOffPack(sizeless, { ...ROW, u: 'pcs' }).typicalPlatedGrams).toBeNull();
});

test('the code that was asked for finds the food, whatever barcode the pack has', () => {
  expect(packFood(aPack({ barcode: null }), CODE).externalId).toBe(`off:${CODE}`);
  // The id keeps the pack's own 12 digits, so the 13-digit code has to be found through the
  // aliases.
  const food = packFood(aPack({ barcode: '036000291452' }), '0036000291452');
  expect(food.externalId).toBe('off:036000291452');
  expect(food.aliases).toContain('0036000291452');
});

test('packs without a barcode are told apart by their names, Greek ones too', () => {
  const idOf = (nameEn: string) => foodFromOffPack(aPack({ nameEn, barcode: null })).externalId;
  expect(idOf(' Crème brûlée (2 pots)!')).toBe('off:creme-brulee-2-pots');
  expect(idOf('Φέτα')).toMatch(/^off:pack-\w+$/);
  expect(idOf('ΦΕΤΑ')).toBe(idOf('Φέτα'));
  // Both names with 2% would shrink to the slug "2". The hash of the whole folded name keeps them
  // apart.
  expect(new Set(['Φέτα', 'Ταχίνι', 'Γάλα 2%', 'Γιαούρτι 2%'].map(idOf)).size).toBe(4);
});
