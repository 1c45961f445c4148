import type { Food } from '@/lib/catalog/food';
import type { FoodNames } from '@/lib/catalog/foodNames';
import { sumBy } from '@/lib/values/lists';
import { type FlaggedItem, groundedItem } from '../groundedItem';
import type { GroundingRequest } from '../request';
import type { FoodPart } from '../tables/parts';
import { drinkWithExtras, saysPlain } from './drinkExtras';
import { namesExtra } from './namesExtra';
import { toastParts } from './toastParts';

/** What surrounds the item that may be split. */
interface Plate {
  dish: FoodNames;
  otherItems: readonly FoodNames[];
  foods: readonly Food[];
}

/** A part that the model listed as a food of its own must not be counted twice. */
function unlistedParts(parts: readonly FoodPart[], { otherItems }: Plate): FoodPart[] {
  return parts.filter(
    (part) => !otherItems.some(({ nameEn, nameEl }) => namesExtra(part, nameEn) || namesExtra(part, nameEl)),
  );
}

function groundPart(part: FoodPart, { cuisine, confidence }: GroundingRequest, { foods }: Plate): FlaggedItem {
  const food = foods.find(({ externalId }) => externalId === part.foodSlug);
  const { nameEn, nameEl } = food ?? part;
  return groundedItem({ nameEn, nameEl, cuisine, confidence, estimatedGrams: part.grams }, food ? [food] : foods);
}

function splitToast({ nameEn, nameEl }: FoodNames, whole: GroundingRequest, plate: Plate): FlaggedItem[] | null {
  const parts = toastParts(nameEn, nameEl);
  if (!parts) return null;
  const toasts = Math.max(1, Math.round((whole.estimatedGrams ?? 0) / sumBy(parts, ({ grams }) => grams)));
  return unlistedParts(parts, plate).map((part) => groundPart({ ...part, grams: part.grams * toasts }, whole, plate));
}

function splitDrink(names: FoodNames, whole: GroundingRequest, plate: Plate): FlaggedItem[] | null {
  const drink = drinkWithExtras(names.nameEn, names.nameEl);
  const extras = unlistedParts(drink?.extras ?? [], plate);
  if (!drink || extras.length === 0) return null;

  const { cuisine, servingContext, kind, confidence, estimatedGrams: wholeGrams = 0 } = whole;
  const extrasGrams = sumBy(extras, ({ grams }) => grams);
  const estimatedGrams = Math.max(wholeGrams - extrasGrams, extrasGrams);
  const base = groundedItem(
    { nameEn: drink.nameEn, nameEl: drink.nameEl, cuisine, servingContext, kind, confidence, estimatedGrams },
    plate.foods,
  );
  // The model's values are those of the whole drink, so a base that the catalog lacks would have none.
  return base.foodId ? [base, ...extras.map((extra) => groundPart(extra, whole, plate))] : null;
}

/**
 * A toast as its bread and fillings, a coffee or tea as the drink and what is in it; null for any other food.
 * The dish's name speaks for an item that is alone on the plate.
 */
export function splitItem(item: GroundingRequest, plate: Plate): FlaggedItem[] | null {
  if (plate.otherItems.length > 0) return splitToast(item, item, plate) ?? splitDrink(item, item, plate);
  return (
    splitToast(plate.dish, item, plate) ??
    splitToast(item, item, plate) ??
    splitDrink(item, item, plate) ??
    (saysPlain(item.nameEn, item.nameEl) ? null : splitDrink(plate.dish, item, plate))
  );
}
