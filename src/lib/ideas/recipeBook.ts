/*
 * Joins the recipe tables into one ordered list and indexes it by id, once, when the module loads.
 */
import type { Recipe } from './recipe';
import { BREAKFASTS } from './tables/breakfasts';
import { COOKED_DISHES } from './tables/cooked';
import { QUICK_DISHES } from './tables/quick';
import { SALADS } from './tables/salads';
import { SWEETS } from './tables/sweets';

/** Recipes that rank equally are offered in this order. */
export const RECIPES: readonly Recipe[] = [...BREAKFASTS, ...SALADS, ...COOKED_DISHES, ...QUICK_DISHES, ...SWEETS];

/**
 * Ids must be unique across the tables: a later duplicate would replace the earlier one here.
 */
const BY_ID = new Map(RECIPES.map((recipe) => [recipe.id, recipe]));

export function recipeById(id?: string): Recipe | null {
  return BY_ID.get(id ?? '') ?? null;
}
