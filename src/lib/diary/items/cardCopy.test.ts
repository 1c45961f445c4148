/*
 * Checks when the name a food was read as replaces its product title on the card.
 */
import { expect, test } from 'vitest';
import { anItem } from '@/lib/meal/testing/meals';
import { ingredientCardCopy } from './cardCopy';

// "200" makes the first title long, while "low fat strained yogurt" has four words, one too many
// to replace it.
test.each([
  ['Total 2% 200g', 'Total', 'Fage Total 2%', 'Fage Total 2%', null],
  ['Total 2% 200g', 'Total', 'low fat strained yogurt', 'Total 2% 200g', 'Total'],
  ['Χωριάτικη', 'Horiatiki', 'village salad', 'Χωριάτικη', 'Horiatiki'],
  [null, 'Banana', null, 'Banana', null],
])('%s (%s), read as %s, is titled %s', (labelEl, labelEn, rawModelLabel, title, subtitle) => {
  const item = anItem({ label: labelEl ?? labelEn, labelEl, labelEn, rawModelLabel });
  expect(ingredientCardCopy(item)).toEqual({ title, subtitle });
});
