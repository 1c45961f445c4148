import { expect, test } from 'vitest';
import type { VisionItem } from '../reply';
import { aVisionItem } from '../testing/answers';
import { eaten, inHalfServings } from './eaten';

test.each<[string, Partial<VisionItem>, boolean, number, boolean]>([
  ['Chips', { estimatedGrams: 150 }, false, 150, false],
  ['Chips', { estimatedGrams: 90 }, true, 90, false],
  ['Chips', { estimatedGrams: 91, servingGrams: 50 }, true, 30, true],
  ['Chips', { estimatedGrams: 135, packGrams: 150, amountSeen: 'whole_pack' }, true, 30, true],
  ['Chips', { estimatedGrams: 95, packGrams: 95, amountSeen: 'whole_pack' }, true, 95, false],
  ['Chocolate spread', { amountSeen: 'not_visible' }, false, 20, true],
  ['Mix', { nameEl: 'Μούσλι', amountSeen: 'not_visible', packGrams: 35 }, true, 35, true],
  ['Cheese', { estimatedGrams: 100, servingGrams: 25 }, true, 25, true],
  ['Cheese', { estimatedGrams: 100, servingGrams: 25, amountSeen: 'counted' }, true, 100, false],
  ['Cheese', { estimatedGrams: 100, servingGrams: 4 }, true, 100, false],
  ['Cheese', { estimatedGrams: 300, packGrams: 200 }, true, 200, false],
  ['Cheese', { packGrams: 200 }, true, 200, false],
])('of %s seen as %j (packaged: %s), %i g were eaten', (name, seen, packaged, grams, snapped) => {
  expect(eaten(aVisionItem(name, seen), packaged)).toEqual({ grams, snapped });
});

test('a measured drink goes to half servings, unless it is far from one', () => {
  const measured = [60, 88, 174, 175, 349, 350, 449, 450, 625, 626];
  expect(measured.map((grams) => inHalfServings(grams, 250))).toEqual([
    60, 125, 125, 250, 250, 375, 375, 500, 500, 626,
  ]);
});
