import type { Food } from '@/lib/catalog/food';
import { isCrepeTopping } from '@/lib/catalog/foodMarks';
import { bothNames } from '@/lib/catalog/foodNames';
import { foodMacrosPer100g } from '@/lib/catalog/macros';
import type { VisionItem } from '../../reply';
import { modelEnergy } from '../energy';
import { namesABrand } from '../productWords';
import { foodsUnder, isBranded } from './matchIndex';
import { nameKey, sensesIn } from './nameKey';
import { valuesAgree } from './profile';

/** The foods whose name says no more than one of the item's names does, its own names first. */
function foodsCalledAlike(item: VisionItem, ofProduct: boolean, foods: readonly Food[]): Food[] {
  const { brand = '', nameEn, nameEl, offQueries = [], catalogQueries = [] } = item;
  return [nameEn, nameEl ?? '', ...offQueries, ...catalogQueries]
    .flatMap((name) => (brand ? [`${brand} ${name}`, name] : [name]))
    .flatMap((name) => foodsUnder(nameKey(name, ofProduct), foods))
    .filter((food) => isBranded(food) === ofProduct);
}

/** Whether the item's names and brand say nothing that the food lacks: a flavour, a meat, a fat percentage. */
function covers(food: Food, item: VisionItem): boolean {
  const known = sensesIn([bothNames(food), ...food.aliases].join(' '), false);
  return sensesIn(`${item.brand ?? ''} ${bothNames(item)}`, isBranded(food)).every((sense) => known.includes(sense));
}

/** A crêpe's banana is the fruit, but with the serving of a filling. */
function fillingsLast(a: Food, b: Food): number {
  return Number(isCrepeTopping(a)) - Number(isCrepeTopping(b));
}

/**
 * The catalog's entry for this very food: one with its barcode, or one whose names and values say the same as the
 * model's. Null for anything less, since no match is better than a wrong one.
 */
export function matchFood(item: VisionItem, foods: readonly Food[]): Food | null {
  const [scanned] = item.barcode ? foodsUnder(`off:${item.barcode}`, foods) : [];
  if (scanned) return scanned;

  const products = item.brand || namesABrand(bothNames(item)) ? foodsCalledAlike(item, true, foods) : [];
  const candidates = [...products, ...foodsCalledAlike(item, false, foods).sort(fillingsLast)];
  const energy = modelEnergy(item);
  return candidates.find((food) => covers(food, item) && valuesAgree(energy, foodMacrosPer100g(food))) ?? null;
}
