/*
 * Offers extras for a meal and switches them on or off on its plate. The meal's names and warnings
 * become one lower-case text, from which the rules pick the extras, while a recognised toast skips
 * the rules. Whether an extra is on is read from the visible items, so no separate state has to be
 * kept in step with the plate.
 */
import { extraGramsIn } from '@/lib/analysis/grounding/splits/drinkExtras';
import { toastParts } from '@/lib/analysis/grounding/splits/toastParts';
import { TOAST_PARTS } from '@/lib/analysis/grounding/tables/parts';
import type { Food } from '@/lib/catalog/food';
import { foodBySlug } from '@/lib/catalog/tables/greek/greekCatalog';
import { itemNames } from '@/lib/meal/itemList';
import type { Meal, MealItem } from '@/lib/meal/records';
import { isFilledText } from '@/lib/values/json';
import { unique } from '@/lib/values/lists';
import { addFood, type PlateChange, removeItems } from './plate';
import { type MealModifier, MODIFIER_RULES, MODIFIERS } from './tables/modifierRules';

const MAX_SUGGESTIONS = 4;

type MealWords = Pick<Meal, 'dishNameEl' | 'dishNameEn' | 'hiddenCalorieWarnings' | 'items'>;

function textOf({ dishNameEl, dishNameEn, hiddenCalorieWarnings, items }: MealWords): string {
  const texts = [dishNameEl, dishNameEn, ...hiddenCalorieWarnings, ...items.flatMap(itemNames)];
  // The rules' patterns are written in lower case, so the text must be lowered before they read
  // it. Accents stay.
  return texts.filter(isFilledText).join(' · ').toLowerCase();
}

export function suggestModifiers(meal: MealWords): MealModifier[] {
  const { turkey, ham, cheese } = TOAST_PARTS;
  const toast = toastParts(meal.dishNameEn ?? '', meal.dishNameEl);
  // Ham is the fallback for a toast without turkey, and both parts keep their default grams.
  if (toast) return [toast.includes(turkey) ? turkey : ham, cheese];

  const text = textOf(meal);
  const rules = MODIFIER_RULES.filter(({ words, unless }) => words.test(text) && !unless?.test(text));
  // Duplicates go before the cut: "coffee with milk and honey" gives milk, sugar, milk, honey,
  // which leaves three extras.
  return unique(rules.flatMap(({ adds }) => adds))
    .slice(0, MAX_SUGGESTIONS)
    .flatMap((id) => MODIFIERS.filter((modifier) => modifier.id === id))
    .map((modifier) => ({ ...modifier, grams: extraGramsIn(text, modifier) }));
}

function modifierFood({ foodSlug }: MealModifier): Food {
  return foodBySlug(foodSlug);
}

export function modifierIsOn(items: readonly MealItem[], modifier: MealModifier): boolean {
  const { id } = modifierFood(modifier);
  return items.some((item) => item.visible && item.foodId === id);
}

export function toggleModifier(modifier: MealModifier): PlateChange {
  const food = modifierFood(modifier);
  const turnOn = addFood(food, modifier.grams);
  // Takes out every item of this food, also one that was not added through the modifier.
  const turnOff = removeItems((item) => item.foodId === food.id);
  return (plate) => (modifierIsOn(plate.items, modifier) ? turnOff(plate) : turnOn(plate));
}
