import type { UiLocale } from '@/i18n/locale';
import type { IngredientKey } from './tables/ingredients';

export const RECIPE_CATEGORIES = ['breakfast', 'salad', 'cooked', 'quick', 'sweet'] as const;
export type RecipeCategory = (typeof RECIPE_CATEGORIES)[number];

export interface Recipe {
  /** Part of the recipe's address and of the id of its food, so it never changes. */
  id: string;
  category: RecipeCategory;
  name: Record<UiLocale, string>;
  minutes: number;
  /** Portions in the whole pot. */
  serves: number;
  /** The weight of one plated portion. */
  portionG: number;
  /** Grams for the whole pot. The two that the dish is known by come first. */
  ingredients: readonly (readonly [IngredientKey, number])[];
  pinch?: Record<UiLocale, string>;
  steps: Record<UiLocale, readonly string[]>;
}
