/*
 * Checks which products are marked as having estimated values, over built-in foods and shelf rows
 * turned into foods by pkFood.
 */
import { expect, test } from 'vitest';
import { hasEstimatedValues } from './foodMarks';
import { RAW_FOODS } from './prepare/rawFoods';
import { pkFood } from './shelf/pkFood';
import { requireFood } from './tables/seed';
import { aShelfRow } from './testing/foods';

test('a product’s values are estimates unless they come from its label', () => {
  // Only the first is a branded product of the built-in catalog; the other two must not be marked.
  const builtIn = ['sm:dodoni-yogurt-cow-2', 'off:5201054016305', 'feta'].map((slug) => requireFood(RAW_FOODS, slug));
  const onShelf = [aShelfRow({ v: 'typical' }), aShelfRow({ v: 'label' })].map(pkFood);
  expect([...builtIn, ...onShelf].map(hasEstimatedValues)).toEqual([true, false, false, true, false]);
});
