import { isDrink } from '@/lib/amounts/measure';
import { atwaterKcal, MAX_KCAL_PER_100G } from '@/lib/catalog/atwater';
import type { Macros } from '@/lib/catalog/macros';
import { isFiniteNumber, positiveOrZero } from '@/lib/values/numbers';
import type { ModelValues, VisionItem } from '../reply';

/** As of salt or a sweetener. */
const PINCH_GRAMS = 10;

/** Per 100 g. "unresolved" means that nothing is known, and all four values are 0. */
export interface Energy extends Macros {
  repair: 'none' | 'capped' | 'from-macros' | 'unresolved';
}

export function repairEnergy(given: Partial<Macros>): Energy {
  const bounded = (grams?: number) => Math.min(positiveOrZero(grams), 100);
  const macros = { proteinG: bounded(given.proteinG), carbG: bounded(given.carbG), fatG: bounded(given.fatG) };

  const stated = positiveOrZero(given.kcal);
  if (stated > MAX_KCAL_PER_100G) return { ...macros, kcal: MAX_KCAL_PER_100G, repair: 'capped' };
  if (stated > 0) return { ...macros, kcal: stated, repair: 'none' };

  const kcal = Math.min(atwaterKcal(macros), MAX_KCAL_PER_100G);
  return { ...macros, kcal, repair: kcal > 0 ? 'from-macros' : 'unresolved' };
}

function modelMacros(model: ModelValues): Partial<Macros> {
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

/** Only a drink or a pinch really has no energy. Of any other food, 0 means that the model did not know. */
export function modelEnergy(item: VisionItem): Energy {
  const energy = repairEnergy(modelMacros(item));
  const { modelKcal100g, estimatedGrams = Number.POSITIVE_INFINITY } = item;
  const hasNone = energy.kcal === 0 && modelKcal100g === 0 && (estimatedGrams <= PINCH_GRAMS || isDrink(item));
  return hasNone ? { ...energy, repair: 'none' } : energy;
}
