import type { Food } from '@/lib/catalog/food';
import { packIdOfFoodId } from '@/lib/catalog/load/packs';
import { PK_PREFIX } from '@/lib/catalog/shelf/pkId';
import { itemAsFood } from '@/lib/meal/itemQuality';
import type { MealItem } from '@/lib/meal/records';

function externalIdOf({ id, foodId, packId }: MealItem): string {
  const pack = packId ?? packIdOfFoodId(foodId);
  if (pack) return PK_PREFIX + pack;
  return foodId ? '' : `item:${id}`;
}

/** The item as the product screen shows it: with the values that were logged, whatever the catalog says by now. */
export function foodOfItem(item: MealItem): Food {
  return {
    ...itemAsFood(item),
    id: item.foodId ?? `item-${item.id}`,
    externalId: externalIdOf(item),
    // No table holds a reader's own values, so they count as the user's.
    source: item.source === 'model_direct' ? 'user' : item.source,
    nameEl: item.labelEl,
    typicalPlatedGrams: item.estimatedGramsFull,
  };
}
