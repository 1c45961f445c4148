import { SAME_WITHIN_GRAMS } from '@/lib/amounts/convert';
import { settledStatus } from '@/lib/analysis/status';
import type { Food } from '@/lib/catalog/food';
import { renumbered, visibleItems } from '@/lib/meal/itemList';
import { gramsFullOf, gramsUserOf, portionOf } from '@/lib/meal/macros';
import { withAddedItem, withItems } from '@/lib/meal/portioned';
import type { Meal, MealItem, MealStatus } from '@/lib/meal/records';
import { sameJson } from '@/lib/values/json';
import { sumBy } from '@/lib/values/lists';
import { roundTo } from '@/lib/values/numbers';
import { itemFromFood } from '../items/buildItems';
import { dishNamesWith } from '../items/title';

const SMALLEST_SHARE = 0.01;

/** What the meal screen edits of a meal. */
export type Plate = Pick<Meal, 'id' | 'userPortion' | 'items' | 'dishNameEl' | 'dishNameEn'>;

export type PlateChange = (plate: Plate) => Plate;

export function plateOf({ id, userPortion, items, dishNameEl, dishNameEn }: Meal): Plate {
  return { id, userPortion, items, dishNameEl, dishNameEn };
}

/** The plate's food, when it shows exactly one. */
export function soleItem(plate: Plate): MealItem | null {
  const [first = null, second] = visibleItems(plate);
  return second ? null : first;
}

export function gramsEaten({ items, userPortion }: Plate): number {
  return sumBy(items, (item) => gramsUserOf(item, userPortion));
}

/** The share by which an item's full grams are shown and edited. Never 0, so that an amount can be raised again. */
export function editedShare(item: MealItem, mealPortion: number): number {
  return portionOf(item, mealPortion) || 1;
}

function withFullGrams(plate: Plate, itemId: string, grams: number): Plate {
  const userGramsOverride = roundTo(grams, 1);
  return { ...plate, items: plate.items.map((item) => (item.id === itemId ? { ...item, userGramsOverride } : item)) };
}

export function setPortion(userPortion: number): PlateChange {
  return (plate) => ({ ...plate, userPortion });
}

/** So many grams of the item were eaten, at the portion that the plate has. */
export function setItemGrams(item: MealItem, grams: number): PlateChange {
  return (plate) => (grams > 0 ? withFullGrams(plate, item.id, grams / editedShare(item, plate.userPortion)) : plate);
}

/** The item weighs so many grams, and all of it was eaten. */
export function setWholeAmount(item: MealItem, grams: number): PlateChange {
  return (plate) => ({ ...withFullGrams(plate, item.id, grams), userPortion: 1 });
}

/** For a plate of one food: less than there was is a share of it. More, or next to nothing, is another weight. */
export function setTypedShare(item: MealItem, grams: number): PlateChange {
  const full = gramsFullOf(item);
  const isShare = grams >= SMALLEST_SHARE * full && grams <= full + SAME_WITHIN_GRAMS;
  return isShare ? setPortion(Math.min(1, grams / full)) : setWholeAmount(item, grams);
}

export function addFood(food: Food, grams: number): PlateChange {
  return (plate) => ({ ...plate, ...withAddedItem(plate, itemFromFood(plate.id, food, grams, plate.items.length)) });
}

export function removeItems(goes: (item: MealItem) => boolean): PlateChange {
  return (plate) => ({ ...plate, ...withItems(plate, renumbered(plate.items.filter((item) => !goes(item)))) });
}

/** Takes the removal of an item back. What else was changed since then stays. */
export function undoRemoval(before: Plate, item: MealItem): PlateChange {
  const after = removeItems(({ id }) => id === item.id)(before);
  return (plate) => {
    const { userPortion, items } = plate;
    if (sameJson({ userPortion, items }, { userPortion: after.userPortion, items: after.items })) return before;
    const itemPortion = userPortion === before.userPortion ? item.itemPortion : portionOf(item, before.userPortion);
    const place = item.sortOrder;
    return { ...plate, items: renumbered([...items.slice(0, place), { ...item, itemPortion }, ...items.slice(place)]) };
  };
}

/** The change, with the title kept true to the foods. */
export function withDishName(change: PlateChange): PlateChange {
  return (plate) => {
    const changed = change(plate);
    return { ...changed, ...dishNamesWith(plate, changed.items) };
  };
}

/** An empty meal that waits for a reading goes on waiting: a new portion is no answer to what it holds. */
export function statusAfterEdit(before: Meal, items: readonly MealItem[]): MealStatus {
  const waits = before.status === 'queued' || before.status === 'analyzing';
  const staysEmpty = before.items.length === 0 && items.length === 0;
  return waits && staysEmpty ? before.status : settledStatus(items.length > 0);
}
