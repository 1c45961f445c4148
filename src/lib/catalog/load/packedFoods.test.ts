/*
 * Numbers one food without packing it and packs another, then checks that only the packed food's
 * word is among the packer's texts.
 */
import { expect, test } from 'vitest';
import { numberOf } from '../search/foodTexts';
import { aFood } from '../testing/foods';
import { foodPacker } from './packedFoods';

test('the words of foods that are not packed are not stored', () => {
  numberOf(aFood({ nameEn: 'Scanned biscuit' }));
  const { pack, texts } = foodPacker();
  pack(aFood({ nameEn: 'Feta' }));

  const words = texts().words.flat();
  expect(words).toContain('feta');
  expect(words).not.toContain('biscuit');
});
