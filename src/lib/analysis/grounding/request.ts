import type { Macros } from '@/lib/catalog/macros';
import type { ServingContext } from '@/lib/diary/records';
import { isFiniteNumber } from '@/lib/values/numbers';
import type { ModelValues, VisionItem } from '../reply';

/** One food of an answer as it is looked for in the catalog. Its `estimatedGrams` are the grams that were eaten. */
export interface GroundingRequest extends Omit<VisionItem, 'packGrams' | 'labelRead' | 'servingGrams' | 'amountSeen'> {
  cuisine: string;
  servingContext?: ServingContext;
}

export function isPackaged({ servingContext, brand, barcode }: GroundingRequest): boolean {
  return servingContext === 'packaged' || Boolean(brand || barcode);
}

export function modelMacros(model: ModelValues): Partial<Macros> {
  return {
    kcal: model.modelKcal100g,
    proteinG: model.modelProtein100g,
    carbG: model.modelCarb100g,
    fatG: model.modelFat100g,
  };
}

/** Whether the model gave energy and all three macronutrients, as a label does. */
export function hasLabelMacros(model: ModelValues): boolean {
  return Object.values(modelMacros(model)).every(isFiniteNumber);
}
