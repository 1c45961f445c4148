/*
 * Checks how a shelf indexes its rows and foods, and how a label replaces one product in it. All
 * the tests read one shelf of three rows, so none of them may change it.
 */
import { expect, test } from 'vitest';
import { shelfPrices } from '@/lib/catalog/shelf/prices';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { aShelf, idsOf, soldAt } from '../testing/shelves';
import { sectionRows } from './shelf';
import { withShelfLabel } from './withShelfLabel';

const FETA = aShelfRow({ id: 'feta', n: 'Φέτα', c: 'Τυριά', v: 'typical', t: [250, 15, 1, 20], p: soldAt('ab') });
const GOUDA = aShelfRow({ id: 'gouda', n: 'Γκούντα', c: 'Τυριά', p: soldAt('b') });
const SALT = aShelfRow({ id: 'salt', n: 'Αλάτι', p: soldAt('a') });

/**
 * Three cases of a merged id: one that leads to a kept row, one that still has a row of its own,
 * and one whose keeper does not exist.
 */
const shelf = aShelf([FETA, GOUDA, SALT], { 'old-feta': 'feta', salt: 'feta', orphan: 'gone' });

test('a merged id leads to its keeper, unless a row has that id itself', () => {
  const ids = ['old-feta', 'salt', 'orphan'];
  expect(ids.map((id) => shelf.rows.get(id))).toEqual([FETA, SALT, undefined]);
  expect(ids.map((id) => shelf.foodOfRow.get(id)?.externalId)).toEqual(['pk:feta', 'pk:salt', undefined]);
  // Reads what building the shelf has remembered, not `shelf` itself.
  expect(shelfPrices('old-feta')?.id).toBe('feta');
});

test('a row without a category is on the shelf but in no aisle', () => {
  expect([...shelf.aisles]).toEqual([['Τυριά', [FETA, GOUDA]]]);
  expect(idsOf(sectionRows(shelf, shelf.foods))).toEqual(['feta', 'gouda', 'salt']);
});

test('the rows of some foods keep their order, and only the chosen chains count', () => {
  // Reversed, the foods are salt, gouda and feta. Gouda drops out because it is sold at `b` alone.
  expect(idsOf(sectionRows(shelf, [...shelf.foods].reverse(), new Set('a')))).toEqual(['salt', 'feta']);
});

test('a label given under a merged id reaches the product everywhere, and leaves the old shelf as it was', () => {
  // A null in the label keeps the old amount, here 15 g of protein. Fibre had no old amount, so
  // the row gets 0.
  const labelled = withShelfLabel(shelf, 'old-feta', [276, null, 0.7, 23, null, 0.5, 16, 900]);
  const [row, sameRow] = labelled.catalog.products;
  const [food, sameFood] = labelled.foods;

  expect(row).toEqual({ ...FETA, v: 'label', t: [276, 15, 0.7, 23, 0, 0.5, 16, 900] });
  expect(food).toMatchObject({ kcal100g: 276, protein100g: 15, cuisineTags: ['greek', 'supermarket'] });
  for (const id of ['feta', 'old-feta']) {
    expect(labelled.rows.get(id)).toBe(row);
    expect(labelled.foodOfRow.get(id)).toBe(food);
  }
  expect(labelled.rowOfFood.get(food?.id ?? '')).toBe(row);
  expect(labelled.aisles.get('Τυριά')).toEqual([row, GOUDA]);

  // Products without the label stay the same objects.
  expect(sameRow).toBe(shelf.catalog.products[1]);
  expect(sameFood).toBe(shelf.foods[1]);
  expect([shelf.rows.get('feta')?.v, shelf.aisles.get('Τυριά')?.[0]?.v]).toEqual(['typical', 'typical']);
  expect(withShelfLabel(shelf, 'unknown', [1, 1, 1, 1, 1, 1, 1, 1])).toBe(shelf);
});
