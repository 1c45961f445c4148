import { expect, test } from 'vitest';
import { isFromOpenFoodFacts, PROPOSED_TAG } from '@/lib/barcode/lookup/packFoodMarks';
import { aFood } from '@/lib/catalog/testing/foods';
import { anItem } from '../testing/meals';
import { foodOfItem } from './foodOfItem';

test.each([
  [{ source: 'model_direct' as const }, { id: 'item-item-1', externalId: 'item:item-1', source: 'user' }],
  [{ foodId: 'feta' }, { id: 'feta', externalId: '', dataType: 'dish' }],
  [
    { foodId: 'feta', packId: '42', source: 'off' as const },
    { externalId: 'pk:42', dataType: 'branded' },
  ],
])('an item with %o is the food %o, with its own values', (fields, food) => {
  expect(foodOfItem(anItem(fields))).toMatchObject({ ...food, kcal100g: 120, typicalPlatedGrams: 100 });
});

test("a pack that was logged from a user's label is not the open food database's", () => {
  const item = anItem({ source: 'off' });
  expect(isFromOpenFoodFacts(foodOfItem(item, aFood()))).toBe(true);
  expect(isFromOpenFoodFacts(foodOfItem(item, aFood({ cuisineTags: [PROPOSED_TAG] })))).toBe(false);
});
