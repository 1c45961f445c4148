import { describe, expect, test } from 'vitest';
import { PACK_SIZED_TAG } from '@/lib/barcode/lookup/packFoodMarks';
import { gramsFullOf } from '@/lib/catalog/macros';
import { aFood } from '@/lib/catalog/testing/foods';
import { aMeal, anItem } from '../testing/meals';
import { addFood, gramsEaten, removeItems, setItemGrams, setTypedShare, setWholeAmount, withDishName } from './plate';
import { servingsOf } from './servings';

const ITEM = anItem({ estimatedGramsFull: 200, foodId: 'food-1' });

test.each([
  { from: 1, typed: 120, portion: 0.6, full: 200 },
  { from: 0.5, typed: 200, portion: 1, full: 200 },
  { from: 0.5, typed: 250, portion: 1, full: 250 },
  { from: 1, typed: 1, portion: 0.01, full: 200 },
])('$typed g typed for a plate of 200 g are $portion of $full g', ({ from, typed, portion, full }) => {
  const { userPortion, items } = setTypedShare(ITEM, typed)(aMeal({ userPortion: from, items: [ITEM] }));
  expect([userPortion, ...items.map(gramsFullOf)]).toEqual([portion, full]);
});

test("an item's amount is what was eaten of it, and the portion stays", () => {
  const plate = setItemGrams(ITEM, 150)(aMeal({ userPortion: 0.5, items: [ITEM] }));
  expect(plate).toMatchObject({ userPortion: 0.5, items: [{ userGramsOverride: 300, estimatedGramsFull: 200 }] });
  expect(gramsEaten(plate)).toBe(150);
});

test('an added food goes last, and the list is numbered anew after a removal', () => {
  const added = addFood(aFood({ id: 'food-2' }), 30)(aMeal({ items: [ITEM] }));
  expect(added.items[1]).toMatchObject({ mealId: 'meal-1', sortOrder: 1, source: 'user', estimatedGramsFull: 30 });
  expect(removeItems(({ id }) => id === ITEM.id)(added).items).toMatchObject([{ foodId: 'food-2', sortOrder: 0 }]);
});

test('only a plate without a name takes one from its foods', () => {
  expect(withDishName(aMeal({ items: [ITEM] })).dishNameEn).toBe('Test food');
  expect(withDishName(aMeal({ items: [ITEM], dishNameEl: 'Φακές' }))).toMatchObject({
    dishNameEl: 'Φακές',
    dishNameEn: null,
  });
});

describe('servings of a larger pack', () => {
  const tub = aFood({ nameEn: 'Yogurt', source: 'off', typicalPlatedGrams: 1000, cuisineTags: [PACK_SIZED_TAG] });
  const serving = servingsOf(aMeal({ items: [ITEM] }), aMeal({ items: [ITEM] }), tub)?.grams ?? Number.NaN;
  const plate = (grams: number) => setWholeAmount(ITEM, grams)(aMeal({ items: [ITEM] }));

  test('reach two, or the next half above what was eaten, also while the thumb is dragged down', () => {
    expect(servingsOf(plate(serving), plate(serving), tub)).toMatchObject({ eaten: 1, max: 2 });
    expect(servingsOf(plate(2.2 * serving), plate(serving), tub)).toMatchObject({ eaten: 2.2, max: 2.5 });
    expect(servingsOf(plate(serving), plate(2.2 * serving), tub)).toMatchObject({ eaten: 1, max: 2.5 });
  });

  test('give way to a portion once the whole pack is stored, and beside another food', () => {
    const two = aMeal({ items: [ITEM, anItem({ id: 'item-2' })] });
    expect(servingsOf(plate(1000), plate(serving), tub)).not.toBeNull();
    expect(servingsOf(plate(1000), plate(1000), tub)).toBeNull();
    expect(servingsOf(two, two, tub)).toBeNull();
  });
});
