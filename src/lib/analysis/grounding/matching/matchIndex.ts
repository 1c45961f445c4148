import type { Food } from '@/lib/catalog/food';
import { forEachSlices, runNow, type Work } from '@/lib/catalog/slices';
import { addToGroup, unique } from '@/lib/values/lists';
import { namesABrand } from '../productWords';
import { nameKey } from './nameKey';

/** "Fava (split pea purée)" is called "Fava". */
const GLOSS = / \(.*\)/;
const FIRST_WORD = /^\S+ /;

type FoodsByKey = Map<string, Food[]>;

const indexes = new WeakMap<readonly Food[], FoodsByKey>();

export function isBranded({ dataType, source }: Food): boolean {
  return dataType === 'branded' || source === 'off';
}

/** Not its aliases: they are search words, and also lead from "black coffee" to a Greek one. */
function keysOf(food: Food): string[] {
  const names = [food.nameEn, food.nameEl ?? ''].map((name) => (isBranded(food) ? name : name.replace(GLOSS, '')));
  // A range may go without its maker: "DELTA Vitaline" is "Vitaline".
  const ranges = isBranded(food) ? names.map((name) => name.replace(FIRST_WORD, '')).filter(namesABrand) : [];
  const barcodeKey = food.source === 'off' ? food.externalId : '';
  return unique([barcodeKey, ...[...names, ...ranges].map((name) => nameKey(name, isBranded(food)))]).filter(Boolean);
}

export function* matchIndexSlices(foods: readonly Food[]): Work<FoodsByKey> {
  const known = indexes.get(foods);
  if (known) return known;

  const index: FoodsByKey = new Map();
  yield* forEachSlices(foods, (food) => {
    if (food.source !== 'user') for (const key of keysOf(food)) addToGroup(index, key, food);
  });
  indexes.set(foods, index);
  return index;
}

/** The foods with this `nameKey`, or with the barcode in "off:…", in list order. The user's own are never among them. */
export function foodsUnder(key: string, foods: readonly Food[]): Food[] {
  return runNow(matchIndexSlices(foods)).get(key) ?? [];
}
