import { itemNames, renumbered } from '@/lib/meal/itemList';
import { type Portioned, withAddedItem, withItems } from '@/lib/meal/portioned';
import type { MealItem } from '@/lib/meal/records';
import type { MealAnalysis } from '../mealAnalysis';
import { namesEqual, namesRefer } from './names';

/** An exact name spares the items that it would merely refer to: "bread" drops "Bread" and not "Garlic bread". */
function itemsCalled(items: readonly MealItem[], name: string): MealItem[] {
  const matching = (matches: typeof namesEqual) =>
    items.filter((item) => item.visible && itemNames(item).some((own) => matches(own, name)));
  const exact = matching(namesEqual);
  return exact.length > 0 ? exact : matching(namesRefer);
}

export function droppedItems(items: readonly MealItem[], droppedNames: readonly string[]): Set<MealItem> {
  return new Set(droppedNames.flatMap((name) => itemsCalled(items, name)));
}

/** New foods take the place of the first dropped item, or go last when none is dropped. Their grams were all eaten. */
export function applyAmendment(
  { items, userPortion }: Portioned,
  newItems: readonly MealItem[],
  droppedNames: readonly string[],
): Portioned {
  const dropped = droppedItems(items, droppedNames);
  const kept = items.filter((item) => !dropped.has(item));
  const gap = dropped.size > 0 ? items.findIndex((item) => dropped.has(item)) : kept.length;

  const plate = newItems.reduce(withAddedItem, withItems({ items, userPortion }, kept));
  const [before, after, added] = [
    plate.items.slice(0, gap),
    plate.items.slice(gap, kept.length),
    plate.items.slice(kept.length),
  ];
  return { ...plate, items: renumbered([...before, ...added, ...after]) };
}

/** A meal that only gains a coffee is still the same dish. */
export function amendmentRenames(analysis: MealAnalysis, someDropped: boolean): boolean {
  return someDropped && Boolean(analysis.dishNameEn || analysis.dishNameEl);
}
