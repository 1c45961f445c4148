import type { Food } from '@/lib/catalog/food';
import type { FoodNames } from '@/lib/catalog/foodNames';
import { parseDecimal } from '@/lib/values/numbers';
import { namesABrand } from '../productWords';
import { MEAT_KINDS } from '../tables/words';
import { haystackOf, isBranded, isDrinkFood } from './foodTraits';
import type { Sought } from './sought';
import { normalize } from './text';
import { nameCoverage, nameTokensOf, saysMoreThan } from './wordAgreement';

const MIN_BRANDED_COVERAGE = 0.5;
/** Keeps an orange from becoming orange juice. */
const MIN_DRINK_COVERAGE = 0.75;

const PERCENTAGE = /\d+(?:[.,]\d+)?(?=\s*%)/g;

type Texts = (string | null)[];

export function percentsIn(...texts: Texts): number[] {
  return texts.flatMap((text) => text?.match(PERCENTAGE) ?? []).map(parseDecimal);
}

export function meatsIn(...texts: Texts): string[] {
  const folded = normalize(...texts);
  return MEAT_KINDS.filter(({ words }) => words.test(folded)).map(({ meat }) => meat);
}

/** Both sides state something of the kind, and have none of it in common. */
function clash<Fact>(factsIn: (...texts: Texts) => Fact[], request: FoodNames, food: FoodNames): boolean {
  const requested = factsIn(request.nameEn, request.nameEl);
  if (requested.length === 0) return false;
  const stated = factsIn(food.nameEn, food.nameEl);
  return stated.length > 0 && !stated.some((fact) => requested.includes(fact));
}

export function hasBarcodeOf({ barcodeKey }: Sought, food: Food): boolean {
  return barcodeKey !== '' && haystackOf(food).externalId.endsWith(barcodeKey);
}

/** An empty text is part of every brand, so a food without a Greek name never conflicts. */
export function brandConflicts({ brandKey }: Sought, food: Food): boolean {
  const { names, aliases } = haystackOf(food);
  return ![...names, ...aliases].some((text) => text.includes(brandKey) || brandKey.includes(text));
}

/** The request names the brand of a food that does not conflict with it, and nothing that the food lacks. */
function isBrandNamed(food: Food, { request, queries, brandKey }: Sought): boolean {
  const shared = nameTokensOf(food).filter((token) => queries.some(({ tokens }) => tokens.includes(token)));
  const brandHit = brandKey !== '' || namesABrand(shared.join(' '));
  return brandHit && !saysMoreThan(food, request);
}

function leastCoverageOf(food: Food, { drinkItem }: Sought): number {
  if (!drinkItem && isDrinkFood(food)) return MIN_DRINK_COVERAGE;
  return isBranded(food) ? MIN_BRANDED_COVERAGE : 0;
}

/** Whether nothing speaks against a food, however well its names score. */
export function acceptable(food: Food, sought: Sought): boolean {
  const { request, queries } = sought;
  if (hasBarcodeOf(sought, food)) return true;
  if (brandConflicts(sought, food) || clash(percentsIn, request, food) || clash(meatsIn, request, food)) return false;
  if (isBranded(food) && saysMoreThan(food, request)) return false;
  return nameCoverage(food, queries) >= leastCoverageOf(food, sought) || isBrandNamed(food, sought);
}
