import { bestOf } from '@/lib/values/bestOf';
import { lazySort } from '@/lib/values/lazySort';
import { firstOf } from '@/lib/values/lists';
import { memoizeByIdentity } from '@/lib/values/memoize';
import type { Food } from '../food';
import { isCrepeTopping } from '../foodMarks';
import { foldSearchText } from './fold';
import type { LoggedFoods } from './ranking/loggedRanks';
import { compareAlikeHits, compareUnasked } from './ranking/order';
import type { ScoredFood } from './ranking/score';
import { scoredInTurn } from './ranking/scoreFoods';

const SUGGESTION_LIMIT = 20;
const RESULT_LIMIT = 50;
/** Enough for the usual number of results when some are copies of others. */
const FIRST_RANKED = 2 * RESULT_LIMIT;

interface SearchOptions {
  logged?: LoggedFoods;
  limit?: number;
  /** Keeps a food that looks like a copy of a better-ranked one. */
  keepAlike?: boolean;
}

const alikeKeys = memoizeByIdentity((food: Food): string[] => {
  const english = `en|${foldSearchText(food.nameEn)}|${food.typicalPlatedGrams ?? 0}`;
  if (!food.nameEl) return [english];
  const table = [food.kcal100g, food.protein100g, food.carb100g, food.fat100g].join('|');
  return [english, `el|${foldSearchText(food.nameEl)}|${table}`];
});

/** The foods that answer the query, the best first. A common word matches thousands, so few are put in order at a time. */
function* rankedFoods(foods: readonly Food[], query: string, logged?: LoggedFoods): Iterable<ScoredFood> {
  for (const scored of scoredInTurn(foods, query)) {
    let ranked = 0;
    for (let count = FIRST_RANKED; ranked < count; count *= 4) {
      const best = bestOf(scored, count, (a, b) => compareAlikeHits(a, b, logged));
      yield* best.slice(ranked);
      if (best.length < count) break;
      ranked = count;
    }
  }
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

function suggestions(foods: readonly Food[], { logged, limit = SUGGESTION_LIMIT }: SearchOptions): Food[] {
  const inOrder = lazySort(foods, (a, b) => compareUnasked(a, b, logged));
  return firstOf(inOrder, limit);
}

export function searchLocalFoods(foods: readonly Food[], query: string, options: SearchOptions = {}): Food[] {
  if (!foldSearchText(query)) return suggestions(foods, options);
  const { logged, limit = RESULT_LIMIT, keepAlike } = options;
  const ranked = rankedFoods(foods, query, logged);
  return firstOf(keepAlike ? ranked : dedupe(ranked), limit).map(({ food }) => food);
}
