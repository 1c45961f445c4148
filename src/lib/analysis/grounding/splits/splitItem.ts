import type { Food } from '@/lib/catalog/food';
import { bothNames, type FoodNames } from '@/lib/catalog/foodNames';
import { addMacros, macrosFromGrams } from '@/lib/catalog/macros';
import { sumBy } from '@/lib/values/lists';
import type { VisionItem } from '../../reply';
import { modelEnergy } from '../energy';
import { type FlaggedItem, groundedItem } from '../groundedItem';
import { matchFood } from '../matching/matchFood';
import { valuesAgree } from '../matching/profile';
import type { FoodPart } from '../tables/parts';
import { drinkWithExtras } from './drinkExtras';
import { namesExtra } from './namesExtra';
import { toastParts } from './toastParts';

interface Parts {
  /** It weighs what the others leave of the whole. */
  base: Food | null;
  others: FoodPart[];
}

function foodOf({ foodSlug }: FoodPart, foods: readonly Food[]): Food | null {
  return foods.find(({ externalId }) => externalId === foodSlug) ?? null;
}

function partsOfToast(whole: VisionItem, grams: number, foods: readonly Food[]): Parts | null {
  // As one name, so that a "Τοστ" does not bring fillings that nobody named.
  const [bread, ...fillings] = toastParts(bothNames(whole)) ?? [];
  if (!bread) return null;
  const toasts = grams / sumBy([bread, ...fillings], (part) => part.grams);
  const others = fillings.map((part) => ({ ...part, grams: Math.round(part.grams * toasts) }));
  return { base: foodOf(bread, foods), others };
}

function partsOfDrink({ nameEn, nameEl }: VisionItem, foods: readonly Food[]): Parts | null {
  const drink = drinkWithExtras(nameEn, nameEl);
  return drink && { base: matchFood(drink, foods), others: drink.extras };
}

function addUpTo(whole: VisionItem, parts: readonly FlaggedItem[]): boolean {
  const total = sumBy(parts, ({ estimatedGrams }) => estimatedGrams);
  const shares = parts.map(({ estimatedGrams, kcalPer100g, proteinGPer100g, carbGPer100g, fatGPer100g }) => {
    const per100g = { kcal: kcalPer100g, proteinG: proteinGPer100g, carbG: carbGPer100g, fatG: fatGPer100g };
    return macrosFromGrams((100 * estimatedGrams) / total, per100g);
  });
  return total === whole.estimatedGrams && valuesAgree(modelEnergy(whole), shares.reduce(addMacros));
}

/**
 * A toast as the bread and fillings that it names, a coffee or tea as the drink and what is in it. Null for any other
 * food, when the model listed a part beside it, and when the parts would not weigh and hold what the whole does.
 */
export function splitItem(
  whole: VisionItem,
  beside: readonly FoodNames[],
  foods: readonly Food[],
): FlaggedItem[] | null {
  const { estimatedGrams: grams = 0, confidence } = whole;
  const { base, others = [] } = partsOfToast(whole, grams, foods) ?? partsOfDrink(whole, foods) ?? {};
  const isListed = (part: FoodPart) =>
    beside.some(({ nameEn, nameEl }) => namesExtra(part, nameEn) || namesExtra(part, nameEl));
  if (!base || others.some(isListed)) return null;

  const ground = ({ nameEn, nameEl }: FoodNames, estimatedGrams: number, food: Food | null) =>
    groundedItem({ nameEn, nameEl, estimatedGrams, confidence }, food);
  const parts = [
    ground(base, grams - sumBy(others, (part) => part.grams), base),
    ...others.map((part) => ground(part, part.grams, foodOf(part, foods))),
  ];
  return addUpTo(whole, parts) ? parts : null;
}
