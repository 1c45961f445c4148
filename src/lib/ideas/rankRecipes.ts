/*
 * Orders recipes for a user and gives each at most one reason to show. `familiarIngredients`
 * reduces the logged meals to ingredient keys, which the caller passes to `rankRecipes` as
 * `familiar`. There `judge` works out the macros of one portion, a score and a reason for each
 * recipe; the score serves the sorting and is then dropped.
 */
import type { Macros } from '@/lib/catalog/macros';
import { visibleItems } from '@/lib/meal/itemList';
import type { Meal } from '@/lib/meal/records';
import { isBetween } from '@/lib/values/numbers';
import { foldMarks } from '@/lib/values/text/foldMarks';
import type { Recipe } from './recipe';
import { portionMacros, proteinShare } from './recipeMath';
import { INGREDIENTS, type IngredientKey } from './tables/ingredients';

export type RecipeReason = { kind: 'familiar'; ingredient: IngredientKey } | { kind: 'fits' } | { kind: 'protein' };

export interface RankedRecipe {
  recipe: Recipe;
  /** Of one portion. */
  macros: Macros;
  reason: RecipeReason | null;
}

export interface RankOptions {
  /** Keys of the ingredients that the user eats often. */
  familiar: ReadonlySet<string>;
  losing: boolean;
  remaining: Macros | null;
}

const FAMILIAR_FROM_MEALS = 2;
const LEADING_INGREDIENTS = 2;
const HIGH_PROTEIN_SHARE = 0.3;
const POINTS = { familiar: 2, protein: 1 };

/** Fitting is worth a mention only when about one meal is left of the day, and the dish is soon made. */
const FIT = { minKcalLeft: 150, maxKcalLeft: 800, maxMinutes: 20, overshoot: 1.05 };

/**
 * Hidden items are left out, but the dish names count even if no item matches them.
 */
function textOf(meal: Meal): string {
  const labels = visibleItems(meal).flatMap((item) => [item.label, item.labelEl, item.labelEn]);
  return foldMarks([meal.dishNameEl, meal.dishNameEn, ...labels].filter(Boolean).join(' | '));
}

export function familiarIngredients(meals: readonly Meal[]): Set<string> {
  const texts = meals.map(textOf);
  // Counts meals, not mentions: lentils listed twice in one meal count once. An ingredient without
  // stems matches nothing.
  const mealsWith = (stems: readonly string[]) => texts.filter((text) => stems.some((stem) => text.includes(stem)));
  return new Set(
    Object.entries(INGREDIENTS)
      .filter(([, { match = [] }]) => mealsWith(match).length >= FAMILIAR_FROM_MEALS)
      .map(([key]) => key),
  );
}

/**
 * With 500 kcal left a portion may have up to 525.
 */
function fits(recipe: Recipe, portion: Macros, remaining: Macros | null): boolean {
  return (
    remaining !== null &&
    recipe.minutes <= FIT.maxMinutes &&
    isBetween(remaining.kcal, FIT.minKcalLeft, FIT.maxKcalLeft) &&
    portion.kcal <= FIT.overshoot * remaining.kcal
  );
}

function judge(recipe: Recipe, { familiar, losing, remaining }: RankOptions): RankedRecipe & { score: number } {
  const macros = portionMacros(recipe);
  const ingredient = recipe.ingredients.slice(0, LEADING_INGREDIENTS).find(([key]) => familiar.has(key))?.[0];
  const hasProtein = losing && proteinShare(macros) >= HIGH_PROTEIN_SHARE;

  // The order matters: a dish that earned the protein point still shows "fits" if it fits, and
  // familiarity goes before both.
  function reason(): RecipeReason | null {
    if (ingredient) return { kind: 'familiar', ingredient };
    if (fits(recipe, macros, remaining)) return { kind: 'fits' };
    return hasProtein ? { kind: 'protein' } : null;
  }

  // Familiarity alone (2) outranks protein alone (1); both together give 3.
  const score = (ingredient ? POINTS.familiar : 0) + (hasProtein ? POINTS.protein : 0);
  return { recipe, macros, reason: reason(), score };
}

/** Best first. What is left of the day can give a reason but no points, so the list holds still as the day fills. */
export function rankRecipes(recipes: readonly Recipe[], options: RankOptions): RankedRecipe[] {
  // The sort is stable, so recipes with equal scores keep the order in which they were passed.
  return recipes
    .map((recipe) => judge(recipe, options))
    .sort((a, b) => b.score - a.score)
    .map(({ recipe, macros, reason }) => ({ recipe, macros, reason }));
}
