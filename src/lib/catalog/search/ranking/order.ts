import { compareText } from '@/lib/values/lists';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { sortKey } from '@/lib/values/text/alphabetical';
import type { Food } from '../../food';
import { isCrepeTopping } from '../../foodMarks';
import { scoreOf } from '../../quality/foodQuality';
import { bandOf, type QualityBand } from '../../quality/records';
import { compareLogged, type LoggedFoods } from './loggedRanks';
import type { ScoredFood } from './score';

export const BAND_WEIGHTS: Record<QualityBand, number> = { great: 3, good: 2, ok: 1, treat: 0 };
const NON_FOOD_WEIGHT = 1.5;
const MORE_THAN_ANY_EDITS = 1000;
const NOT_ON_SHELF = -1;
const SEVERAL_CHAINS = 3;
const MOST_CHAINS = 7;

const nameKeyOf = memoizeByIdentity((food: Food) => sortKey(food.nameEn));

/** A made-up product is nobody's meal, and a topping is a spoonful of the food whose name it bears. */
function standing(food: Food): number {
  if (food.sample) return 0;
  return isCrepeTopping(food) ? 1 : 2;
}

function chainTier({ chains }: Food): number {
  if (chains === undefined) return NOT_ON_SHELF;
  if (chains >= MOST_CHAINS) return 2;
  return chains >= SEVERAL_CHAINS ? 1 : 0;
}

function bandWeight(food: Food): number {
  return food.nonFood ? NON_FOOD_WEIGHT : BAND_WEIGHTS[bandOf(scoreOf(food))];
}

/** What counts before how closely a food matches: what kind of record it is, and how few slips it takes to find it. */
export function headStart(food: Food, edits: number): number {
  return standing(food) * MORE_THAN_ANY_EDITS - edits;
}

/**
 * Orders foods with as many hits and the same head start: by how closely they match, then by what the user logs, what the
 * chains stock and what is good.
 */
export function compareAlikeHits(a: ScoredFood, b: ScoredFood, logged?: LoggedFoods): number {
  return (
    b.closeness - a.closeness ||
    compareLogged(logged?.get(a.food.id), logged?.get(b.food.id)) ||
    chainTier(b.food) - chainTier(a.food) ||
    bandWeight(b.food) - bandWeight(a.food) ||
    (b.food.chains ?? NOT_ON_SHELF) - (a.food.chains ?? NOT_ON_SHELF) ||
    b.score - a.score ||
    scoreOf(b.food) - scoreOf(a.food) ||
    compareText(nameKeyOf(a.food), nameKeyOf(b.food))
  );
}

/** The better answer first. */
export function compareRanked(a: ScoredFood, b: ScoredFood): number {
  return b.hits - a.hits || headStart(b.food, b.edits) - headStart(a.food, a.edits) || compareAlikeHits(a, b);
}

function originRank({ dataType, cuisineTags, source }: Food): number {
  if (dataType === 'branded') return 0;
  if (cuisineTags.includes('supermarket')) return 1;
  if (source === 'greek_catalog') return 2;
  return source === 'off' ? 3 : 4;
}

/** The order of foods while nothing is typed. */
export function compareUnasked(a: Food, b: Food, logged?: LoggedFoods): number {
  return compareLogged(logged?.get(a.id), logged?.get(b.id)) || originRank(a) - originRank(b);
}
