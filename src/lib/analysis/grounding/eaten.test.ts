/*
 * Checks how many grams count as eaten when a model's estimate, pack size, stated serving and kind
 * of evidence disagree. The first table has no catalog food; the second adds one to test its usual
 * serving.
 */
import { expect, test } from 'vitest';
import { aFood } from '@/lib/catalog/testing/foods';
import type { VisionItem } from '../reply';
import { aVisionItem } from '../testing/answers';
import { eaten } from './eaten';

// The pairs mark the limits. For chips of 30 g a serving, 90 g is still three servings and stays,
// while 91 g drops to 30. Of a 150 g pack, 135 g is exactly 0.9 and counts as the whole.
test.each<[string, Partial<VisionItem>, number]>([
  ['Chips', { estimatedGrams: 90 }, 90],
  ['Chips', { estimatedGrams: 91 }, 30],
  ['Chips with oregano', { estimatedGrams: 135, packGrams: 150, amountSeen: 'whole_pack' }, 30],
  ['Chips', { estimatedGrams: 95, packGrams: 95, amountSeen: 'whole_pack' }, 95],
  ['Milk chocolate', { estimatedGrams: 100, packGrams: 100, servingGrams: 100, amountSeen: 'counted' }, 25],
  ['Milk chocolate', { estimatedGrams: 90, packGrams: 30, amountSeen: 'counted' }, 90],
  ['Chocolate spread', { amountSeen: 'not_visible' }, 20],
  ['Mix', { nameEl: 'Μούσλι', amountSeen: 'not_visible', packGrams: 35 }, 35],
  ['Chocolate croissant', { estimatedGrams: 110, packGrams: 110, amountSeen: 'whole_pack' }, 110],
  ['Hot chocolate', { estimatedGrams: 250, amountSeen: 'not_visible', modelKcal100g: 80 }, 250],
  ['Cheese', { estimatedGrams: 100, servingGrams: 25 }, 25],
  ['Cheese', { estimatedGrams: 100, servingGrams: 25, amountSeen: 'counted' }, 100],
  ['Cheese', { estimatedGrams: 100, servingGrams: 4 }, 100],
  ['Cheese', { estimatedGrams: 300, packGrams: 200 }, 200],
  ['Cheese', { packGrams: 200 }, 200],
])('of a pack of %s seen as %j, %i g were eaten', (name, seen, grams) => {
  expect(eaten(aVisionItem(name, seen), null)).toBe(grams);
});

// The band around 200 g runs from 110 to 320 g, so 180 becomes 200 and 400 stays. A known pack
// size switches this off.
test.each<[Partial<VisionItem>, number]>([
  [{ estimatedGrams: 180 }, 200],
  [{ estimatedGrams: 400 }, 400],
  [{ estimatedGrams: 170, packGrams: 170 }, 170],
])('a product of which a serving is 200 g, seen as %j, weighs %i g', (seen, grams) => {
  expect(eaten(aVisionItem('Yogurt', seen), aFood({ typicalPlatedGrams: 200 }))).toBe(grams);
});
