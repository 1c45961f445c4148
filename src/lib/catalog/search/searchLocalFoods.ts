import { lazySort } from '@/lib/values/lazySort';
import { firstOf } from '@/lib/values/lists';
import type { Food } from '../food';
import { isCrepeTopping } from '../foodMarks';
import { foldSearchText } from './fold';
import type { LoggedFoods } from './ranking/loggedRanks';
import { compareRanked, compareUnasked } from './ranking/order';
import type { ScoredFood } from './ranking/score';
import { scoredByHits } from './ranking/scoreFoods';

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

/** A common word matches thousands of foods, so they are scored and put in order only as far as they are read. */
function* rankedFoods(foods: readonly Food[], query: string, logged?: LoggedFoods): Iterable<ScoredFood> {
  for (const scored of scoredByHits(foods, query)) yield* lazySort(scored, (a, b) => compareRanked(a, b, logged));
}

function bestOf(foods: readonly Food[], query: string, { logged, limit = RESULT_LIMIT, keepAlike }: SearchOptions) {
  const ranked = rankedFoods(foods, query, logged);
  return firstOf(keepAlike ? ranked : dedupe(ranked), limit).map(({ food }) => food);
}

function suggestions(foods: readonly Food[], { logged, limit = SUGGESTION_LIMIT }: SearchOptions): Food[] {
  const inOrder = lazySort(foods, (a, b) => compareUnasked(a, b, logged));
  return firstOf(inOrder, limit);
}

export function searchLocalFoods(foods: readonly Food[], query: string, options: SearchOptions = {}): Food[] {
  return foldSearchText(query) ? bestOf(foods, query, options) : suggestions(foods, options);
}
