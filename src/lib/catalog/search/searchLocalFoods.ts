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

export function rankFoods(foods: readonly Food[], query: string, logged?: LoggedFoods): ScoredFood[] {
  return scoreFoods(foods, query).sort((a, b) => compareRanked(a, b, logged));
}

function alikeKeys(food: Food): string[] {
  const english = `en|${foldSearchText(food.nameEn)}|${food.typicalPlatedGrams ?? 0}`;
  if (!food.nameEl) return [english];
  const table = [food.kcal100g, food.protein100g, food.carb100g, food.fat100g].join('|');
  return [english, `el|${foldSearchText(food.nameEl)}|${table}`];
}

/** The first foods of a ranked list, where a food that is held twice shows once. */
function dedupe(ranked: readonly Food[], limit: number): Food[] {
  const taken = new Set<string>();
  const kept: Food[] = [];
  for (const food of ranked) {
    if (kept.length >= limit) break;
    const keys = alikeKeys(food);
    if (keys.some((key) => taken.has(key))) continue;
    for (const key of keys) taken.add(key);
    kept.push(food);
  }
  return kept;
}

export function searchLocalFoods(foods: readonly Food[], query: string, options: SearchOptions = {}): Food[] {
  const { logged, keepAlike } = options;
  if (!foldSearchText(query)) {
    return [...foods].sort((a, b) => compareUnasked(a, b, logged)).slice(0, options.limit ?? SUGGESTION_LIMIT);
  }
  const limit = options.limit ?? RESULT_LIMIT;
  const ranked = rankFoods(foods, query, logged).map(({ food }) => food);
  return keepAlike ? ranked.slice(0, limit) : dedupe(ranked, limit);
}
