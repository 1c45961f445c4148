import { isMixInName } from '@/lib/analysis/grounding/productWords';
import { foldSearchText } from '@/lib/catalog/search/fold';
import { wholeWordHit } from '@/lib/catalog/search/spelling/words';
import { isCrepeFillingName } from '@/lib/catalog/tables/crepeFillings';
import { itemNames } from '@/lib/meal/itemList';
import type { Meal, MealItem } from '@/lib/meal/records';
import { groupBy } from '@/lib/values/lists';
import { ADD_IN_WORDS } from './tables/addInWords';

type DishNames = Pick<Meal, 'dishNameEl' | 'dishNameEn'>;

interface MealTitle {
  en: string | null;
  el: string | null;
}

function hasAddInWord(name: string): boolean {
  const folded = foldSearchText(name);
  return ADD_IN_WORDS.some((word) => wholeWordHit(folded, word));
}

export function isTitleAddIn(item: MealItem): boolean {
  const names = itemNames(item);
  return isMixInName(names.join(' ')) || names.some((name) => isCrepeFillingName(name) || hasAddInWord(name));
}

/** "A, B and C", each name once whatever its case or accents. */
function listed(names: string[], and: string): string | null {
  const distinct = [...groupBy(names, foldSearchText)].flatMap(([folded, [first]]) =>
    folded && first ? [first.trim()] : [],
  );
  const last = distinct.pop() ?? null;
  return distinct.length > 0 ? `${distinct.join(', ')} ${and} ${last}` : last;
}

function titleOfAllItems(items: readonly MealItem[]): MealTitle {
  const visible = items.filter((item) => item.visible);
  const english = visible.map((item) => item.labelEn || item.labelEl || item.label);
  const greek = visible.map((item) => item.labelEl || item.labelEn || item.label);
  return { en: listed(english, 'and'), el: listed(greek, 'και') };
}

/** Names the meal after its main foods; after its add-ins only when it holds nothing else. */
export function mealTitleFromItems(items: readonly MealItem[]): MealTitle {
  const mains = items.filter((item) => item.visible && !isTitleAddIn(item));
  return titleOfAllItems(mains.length > 0 ? mains : items);
}

/**
 * The meal's names once it holds these items. Names that were made from its foods follow them; any others stay. A
 * description that was read without a model is named after all its foods.
 */
export function dishNamesWith(meal: DishNames & Pick<Meal, 'items'>, items: readonly MealItem[]): DishNames {
  const { dishNameEl, dishNameEn } = meal;
  const titleOf = [mealTitleFromItems, titleOfAllItems].find((titleOfItems) => {
    const made = titleOfItems(meal.items);
    return (!dishNameEl && !dishNameEn) || (dishNameEl === made.el && dishNameEn === made.en);
  });
  if (!titleOf) return { dishNameEl, dishNameEn };
  const { en, el } = titleOf(items);
  return { dishNameEl: el, dishNameEn: en };
}
