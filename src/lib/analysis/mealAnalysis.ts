import type { FoodNames } from '@/lib/catalog/foodNames';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import type { Micros } from '@/lib/catalog/micros';
import type { ItemSource, MealSlot, PortionSource, ServingContext } from '@/lib/meal/records';

/** One food of a reading, tied to a catalog food where one fits and otherwise with the model's own values. */
export interface GroundedItem extends FoodNames {
  kind: PictureKind | null;
  /** On the whole plate, before any portion. */
  estimatedGrams: number;
  foodId: string | null;
  source: ItemSource;
  kcalPer100g: number;
  proteinGPer100g: number;
  carbGPer100g: number;
  fatGPer100g: number;
  micros: Micros;
  confidence: number;
}

export interface MealAnalysis {
  dishNameEn: string | null;
  dishNameEl: string | null;
  cuisine: string;
  mealSlotGuess: MealSlot;
  overallConfidence: number | null;
  servingContext: ServingContext | null;
  /** Above 0 and at most 1. */
  suggestedUserPortion: number;
  portionSource: PortionSource;
  portionRationale: string;
  hiddenCalorieWarnings: string[];
  items: GroundedItem[];
}
