import { addItemMerging, visibleItems } from './itemList';
import { gramsUserOf } from './macros';
import type { Meal, MealItem } from './records';

export type Portioned = Pick<Meal, 'userPortion' | 'items'>;

/** The meal's portion is a share of what was there before. What comes on top is eaten whole. */
export function eatenWhole(added: MealItem, mealPortion: number): MealItem {
  return mealPortion < 1 ? { ...added, itemPortion: 1 } : added;
}

/** Once every food that is left has the same share of its own, that is the plate's, and they follow the portion again. */
export function withItems({ userPortion }: Portioned, items: MealItem[]): Portioned {
  const [first, ...others] = visibleItems({ items });
  const share = first?.itemPortion ?? null;
  if (share === null || others.some((item) => item.itemPortion !== share)) return { userPortion, items };
  return { userPortion: share, items: items.map((item) => ({ ...item, itemPortion: null })) };
}

/** Exactly the item's grams more are eaten, whatever the portion. */
export function withAddedItem(plate: Portioned, added: MealItem): Portioned {
  const { userPortion } = plate;
  const items = plate.items.map((item) =>
    item.visible && item.foodId !== null && item.foodId === added.foodId
      ? eatenWhole({ ...item, userGramsOverride: gramsUserOf(item, userPortion), itemPortion: null }, userPortion)
      : item,
  );
  return withItems(plate, addItemMerging(items, eatenWhole(added, userPortion)));
}
