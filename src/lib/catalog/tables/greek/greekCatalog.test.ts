/*
 * Checks the assembled Greek catalog through its two exports: the lookup by slug and the ordered
 * list. The expectations use real rows, so editing feta's figures or the head of the slug order
 * means updating them here too.
 */
import { expect, test } from 'vitest';
import { idFromSlug } from '@/lib/ids/idFromSlug';
import { foodBySlug, GREEK_CATALOG } from './greekCatalog';

test('a row becomes a food with its table’s tags, its names as aliases and its micronutrients', () => {
  // toMatchObject ignores fields that are not listed, also inside micros, but arrays must match in
  // full and in order. So the lowercased names must come before the row's own aliases, and the
  // table's tags before the row's. The null for fiberG stands for a nutrient that feta's entry
  // leaves out, which differs from a measured 0.
  expect(foodBySlug('feta')).toMatchObject({
    id: idFromSlug('feta'),
    source: 'greek_catalog',
    externalId: 'feta',
    aliases: ['feta', 'φέτα', 'feta cheese'],
    cuisineTags: ['greek', 'dairy', 'ingredient'],
    kcal100g: 264,
    protein100g: 14.2,
    carb100g: 4.1,
    fat100g: 21.3,
    typicalPlatedGrams: 70,
    dataType: 'ingredient',
    micros: { sodiumMg: 1116, fiberG: null },
  });
});

test('a row’s own data type holds over its table’s', () => {
  // The two rows cover both directions: olives sit in the meze table, whose default is 'dish', and
  // yogurt with honey in the dairy table, whose default is 'ingredient'.
  expect(foodBySlug('olives').dataType).toBe('ingredient');
  expect(foodBySlug('yogurt-honey').dataType).toBe('dish');
});

test('an unknown slug is the caller’s fault', () => {
  // The lookup is wrapped in a function so that expect can catch the throw; called directly, it
  // would fail the test before toThrow ran.
  expect(() => foodBySlug('baklavas')).toThrow('Unknown catalog slug: baklavas');
});

test('the list leads with the best-known dishes, whatever their topic', () => {
  // These four come from the meze, basics and meat tables. Joining the tables without the slug
  // order would put moussaka first, so this fails if the ordering step is lost.
  expect(GREEK_CATALOG.slice(0, 4).map((food) => food.externalId)).toEqual(['horiatiki', 'olive-oil', 'feta', 'moussaka']);
});
