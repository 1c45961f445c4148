/*
 * Checks how changes to a plate move its grams and its portion. Each change is built first and
 * then applied to a plate, so changes can be chained and the grams eaten compared after each step.
 * The cases centre on one rule: an edit of one food must not alter what was eaten of the others,
 * even where the meal's portion is below 1. The last group covers counting in servings, where the
 * shown plate and the stored plate play different parts.
 */
import { describe, expect, test } from 'vitest';
import { PACK_SIZED_TAG } from '@/lib/catalog/packs/packFoodMarks';
import { aFood } from '@/lib/catalog/testing/foods';
import { gramsFullOf, gramsUserOf } from '@/lib/meal/macros';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import {
  addFood,
  gramsEaten,
  removeItems,
  setItemGrams,
  setPortion,
  setTypedShare,
  setWholeAmount,
  undoRemoval,
} from './plate';
import { servingsOf } from './servings';

const ITEM = anItem({ estimatedGramsFull: 200, foodId: 'food-1' });

// On 200 g the smallest share of 0.01 is 2 g: 2 g typed is still a share, but 1 g becomes a new
// full weight. 250 g is more than there was, so it also becomes the weight, and the portion goes
// to 1.
test.each([
  { from: 1, typed: 120, portion: 0.6, full: 200 },
  { from: 0.5, typed: 200, portion: 1, full: 200 },
  { from: 0.5, typed: 250, portion: 1, full: 250 },
  { from: 1, typed: 2, portion: 0.01, full: 200 },
  { from: 0.5, typed: 1, portion: 1, full: 1 },
])('$typed g typed for a plate of 200 g are $portion of $full g', ({ from, typed, portion, full }) => {
  const { userPortion, items } = setTypedShare(ITEM, typed)(aMeal({ userPortion: from, items: [ITEM] }));
  expect([userPortion, ...items.map(gramsFullOf)]).toEqual([portion, full]);
});

test('a food that weighed nothing takes the amount that is typed', () => {
  // With a full weight of 0 there is nothing to take a share of, so the typed grams must become
  // the weight instead of being divided by 0.
  const nothing = anItem({ estimatedGramsFull: 200, userGramsOverride: 0 });
  expect(gramsEaten(setTypedShare(nothing, 250)(aMeal({ items: [nothing] })))).toBe(250);
});

test("an item's amount is what was eaten of it, and the portion stays", () => {
  // 150 g eaten at a portion of 0.5 means 300 g in full, which goes into the override and leaves
  // the estimate alone.
  const plate = setItemGrams(ITEM, 150)(aMeal({ userPortion: 0.5, items: [ITEM] }));
  expect(plate).toMatchObject({ userPortion: 0.5, items: [{ userGramsOverride: 300, estimatedGramsFull: 200 }] });
  expect(gramsEaten(plate)).toBe(150);
});

test('an added food goes last, and the list is numbered anew after a removal', () => {
  const added = addFood(aFood({ id: 'food-2' }), 30)(aMeal({ items: [ITEM] }));
  expect(added.items[1]).toMatchObject({ mealId: 'meal-1', sortOrder: 1, source: 'user', estimatedGramsFull: 30 });
  // Removing the first item moves the added one from place 1 to 0.
  expect(removeItems(({ id }) => id === ITEM.id)(added).items).toMatchObject([{ foodId: 'food-2', sortOrder: 0 }]);
});

// ITEM holds 200 g, so at 0.25 it counts 50 g. The added 350 g count in full beside it, or make
// 400 g when the food is the same. A plate left with a single food goes to portion 1, while one
// with several keeps its portion.
test.each([
  ['another food to a quarter', 'food-2', [ITEM], 0.25, [50, 350], 0.25],
  ['more of the same food', 'food-1', [ITEM], 0.25, [400], 1],
  ['more of one of two foods', 'food-1', [ITEM, anItem({ id: 'item-2' })], 0.5, [450, 50], 0.5],
  ['a first food', 'food-2', [], 0.5, [350], 1],
  ['a food to a plate of which nothing was eaten', 'food-2', [ITEM], 0, [0, 350], 0],
])('adding %s counts the amount that was shown', (_case, id, items, userPortion, eaten, portionAfter) => {
  const plate = addFood(aFood({ id }), 350)(aMeal({ items, userPortion }));
  expect(plate.items.map((item) => gramsUserOf(item, plate.userPortion))).toEqual(eaten);
  expect(plate.userPortion).toBe(portionAfter);
});

test('an added food that is left alone keeps its amount, and follows the portion from then on', () => {
  const added = addFood(aFood({ id: 'food-2' }), 350)(aMeal({ items: [ITEM], userPortion: 0.25 }));
  const alone = removeItems(({ id }) => id === ITEM.id)(added);
  // Once alone, the food must obey the meal's portion again: 350 g, then 175 g at a half.
  expect([alone, setPortion(0.5)(alone)].map(gramsEaten)).toEqual([350, 175]);
});

test('taking a removal back restores the plate, or only the item where something else was changed since', () => {
  const other = anItem({ id: 'item-2', foodId: 'food-2', sortOrder: 1, itemPortion: 1 });
  const before = aMeal({ items: [ITEM, other], userPortion: 0.5 });
  const removed = removeItems(({ id }) => id === ITEM.id)(before);
  // Nothing else has changed, so the plate equals a replay of the removal and the earlier plate
  // comes back whole, portion included.
  expect(undoRemoval(before, ITEM)(removed)).toEqual(before);

  // With another food added since, only the item returns, at its old place and with its old 0.5 of
  // 200 g, which is 100 g.
  const since = addFood(aFood({ id: 'food-3' }), 30)(removed);
  const { userPortion, items } = undoRemoval(before, ITEM)(since);
  expect(items.map((item) => [item.foodId, item.sortOrder, gramsUserOf(item, userPortion)])).toEqual([
    ['food-1', 0, 100],
    ['food-2', 1, 100],
    ['food-3', 2, 30],
  ]);
});

test('a food that was brought back with its own share grows and shrinks like any other', () => {
  const before = aMeal({ items: [ITEM], userPortion: 0.25 });
  // The replacement is a first food and sets the portion to 1, so the item that returns needs its
  // own share of 0.25 to stay at 50 g.
  const replaced = addFood(aFood({ id: 'food-2' }), 30)(removeItems(({ id }) => id === ITEM.id)(before));
  const both = undoRemoval(before, ITEM)(replaced);
  const alone = removeItems(({ foodId }) => foodId === 'food-2')(both);

  expect(gramsEaten(addFood(aFood({ id: 'food-1' }), 100)(both))).toBe(gramsEaten(both) + 100);
  // Alone again, its 200 g follow the portion: 50 g at 0.25, 100 g at 0.5, and 150 typed grams as
  // a share of 0.75.
  expect([alone, setPortion(0.5)(alone), setTypedShare(ITEM, 150)(alone)].map(gramsEaten)).toEqual([50, 100, 150]);
});

describe('servings of a larger pack', () => {
  const tub = aFood({ nameEn: 'Yogurt', source: 'off', typicalPlatedGrams: 1000, cuisineTags: [PACK_SIZED_TAG] });
  // A missing serving becomes NaN, which matches none of the counts expected below.
  const serving = servingsOf(aMeal({ items: [ITEM] }), aMeal({ items: [ITEM] }), tub)?.grams ?? Number.NaN;
  const plate = (grams: number) => setWholeAmount(ITEM, grams)(aMeal({ items: [ITEM] }));

  test('reach two, or the next half above what was eaten, also while the thumb is dragged down', () => {
    expect(servingsOf(plate(serving), plate(serving), tub)).toMatchObject({ eaten: 1, max: 2 });
    // 2.2 servings round up to the next half: 2 × 2.2 = 4.4, then 5, then 2.5.
    expect(servingsOf(plate(2.2 * serving), plate(serving), tub)).toMatchObject({ eaten: 2.2, max: 2.5 });
    expect(servingsOf(plate(serving), plate(2.2 * serving), tub)).toMatchObject({ eaten: 1, max: 2.5 });
  });

  test('give way to a portion once the whole pack is stored, and beside another food', () => {
    const two = aMeal({ items: [ITEM, anItem({ id: 'item-2' })] });
    // The shown plate already holds the whole pack, but the stored one still decides, so the count
    // in servings stays during the edit.
    expect(servingsOf(plate(1000), plate(serving), tub)).not.toBeNull();
    expect(servingsOf(plate(1000), plate(1000), tub)).toBeNull();
    expect(servingsOf(two, two, tub)).toBeNull();
  });
});
