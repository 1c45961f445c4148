import { lazySort } from '@/lib/values/lazySort';
import type { Food } from '../food';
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

/** Best first. A common word matches thousands of foods, so they are put in order only as far as they are read. */
function rankFoods(foods: readonly Food[], query: string, logged?: LoggedFoods): Iterable<ScoredFood> {
  return lazySort(scoreFoods(foods, query), (a, b) => compareRanked(a, b, logged));
}

function alikeKeys(food: Food): string[] {
  const english = `en|${foldSearchText(food.nameEn)}|${food.typicalPlatedGrams ?? 0}`;
  if (!food.nameEl) return [english];
  const table = [food.kcal100g, food.protein100g, food.carb100g, food.fat100g].join('|');
  return [english, `el|${foldSearchText(food.nameEl)}|${table}`];
}

/** A food that is held twice shows once, as its better-ranked copy. */
function* dedupe(ranked: Iterable<ScoredFood>): Iterable<ScoredFood> {
  const taken = new Set<string>();
  for (const scored of ranked) {
    const keys = alikeKeys(scored.food);
    if (keys.some((key) => taken.has(key))) continue;
    for (const key of keys) taken.add(key);
    yield scored;
  }
}

export function searchLocalFoods(foods: readonly Food[], query: string, options: SearchOptions = {}): Food[] {
  const { logged, limit, keepAlike } = options;
  if (!foldSearchText(query)) {
    return [...foods].sort((a, b) => compareUnasked(a, b, logged)).slice(0, limit ?? SUGGESTION_LIMIT);
  }

  const ranked = rankFoods(foods, query, logged);
  const found: Food[] = [];
  for (const { food } of keepAlike ? ranked : dedupe(ranked)) {
    if (found.length >= (limit ?? RESULT_LIMIT)) break;
    found.push(food);
  }
  return found;
}
