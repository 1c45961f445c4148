/*
 * Builds items and answers of the model for tests, from defaults that the given fields override.
 */
import type { ModelValues, VisionAnswer, VisionItem } from '../reply';

export function aVisionItem(nameEn: string, fields: Partial<VisionItem> = {}): VisionItem {
  return { nameEn, nameEl: null, ...fields };
}

export function anAnswer(items: VisionItem[], fields: Partial<VisionAnswer> = {}): VisionAnswer {
  // The fields are spread last, so a test can replace any default.
  return {
    dishNameEn: 'Meal',
    dishNameEl: null,
    cuisine: 'greek',
    mealSlotGuess: 'lunch',
    overallConfidence: 0.9,
    servingContext: 'personal_plate',
    hiddenCalorieWarnings: [],
    items,
    ...fields,
  };
}

export function modelValues(kcal: number, protein: number, carb: number, fat: number): ModelValues {
  return { modelKcal100g: kcal, modelProtein100g: protein, modelCarb100g: carb, modelFat100g: fat };
}
