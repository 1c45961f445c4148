import { lazySort } from '@/lib/values/lazySort';
import { firstOf } from '@/lib/values/lists';
import type { Food } from '../food';
import { isCrepeTopping } from '../foodMarks';
import { qualityOf } from '../quality/foodQuality';
import type { Work } from '../slices';
import { foldSearchText } from './fold';
import type { LoggedFoods } from './ranking/loggedRanks';
import { compareRanked, compareUnasked } from './ranking/order';
import type { ScoredFood } from './ranking/score';
import { scoreFoods } from './ranking/scoreFoods';

const SUGGESTION_LIMIT = 20;
const RESULT_LIMIT = 50;

interface SearchOptions {
  logged?: LoggedFoods;
  limit?: number;
  /** Keeps a food that looks like a copy of a better-ranked one. */
  keepAlike?: boolean;
}

function alikeKeys(food: Food): string[] {
  const english = `en|${foldSearchText(food.nameEn)}|${food.typicalPlatedGrams ?? 0}`;
  if (!food.nameEl) return [english];
  const table = [food.kcal100g, food.protein100g, food.carb100g, food.fat100g].join('|');
  return [english, `el|${foldSearchText(food.nameEl)}|${table}`];
}

/** A food that is held twice shows once, as its better-ranked copy. A topping hides no other food. */
function* dedupe(ranked: Iterable<ScoredFood>): Iterable<ScoredFood> {
  const taken = new Set<string>();
  for (const scored of ranked) {
    const keys = alikeKeys(scored.food);
    if (keys.some((key) => taken.has(key))) continue;
    if (!isCrepeTopping(scored.food)) for (const key of keys) taken.add(key);
    yield scored;
  }
}

/** A common word matches thousands of foods, so they are put in order only as far as they are read. */
function bestOf(scored: ScoredFood[], { logged, limit = RESULT_LIMIT, keepAlike }: SearchOptions): Food[] {
  const ranked = lazySort(scored, (a, b) => compareRanked(a, b, logged));
  return firstOf(keepAlike ? ranked : dedupe(ranked), limit).map(({ food }) => food);
}

function suggestions(foods: readonly Food[], { logged, limit = SUGGESTION_LIMIT }: SearchOptions): Food[] {
  const inOrder = lazySort(foods, (a, b) => compareUnasked(a, b, logged));
  return firstOf(inOrder, limit);
}

export function searchLocalFoods(foods: readonly Food[], query: string, options: SearchOptions = {}): Food[] {
  return foldSearchText(query) ? bestOf(scoreFoods(foods, query), options) : suggestions(foods, options);
}

/** The same search with pauses, for while the user types: ahead of the warm-up, thousands of hits await a quality score. */
export function* searchLocalFoodsSlices(foods: readonly Food[], query: string, options: SearchOptions): Work<Food[]> {
  if (!foldSearchText(query)) return suggestions(foods, options);
  const scored = scoreFoods(foods, query);
  for (const { food } of scored) {
    yield;
    qualityOf(food);
  }
  return bestOf(scored, options);
}
