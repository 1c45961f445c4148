/*
 * Checks which ids an item gets when it is shown as a food, and that it keeps its own values.
 */
import { expect, test } from 'vitest';
import { anItem } from '@/lib/meal/testing/meals';
import { foodOfItem } from './foodOfItem';

// Without a food, both ids are built from the item's id; a pack id sets the external one.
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
