import { atwaterKcal } from '@/lib/catalog/atwater';
import type { Food } from '@/lib/catalog/food';
import { foodMacrosPer100g } from '@/lib/catalog/macros';
import { compactMicros, fitMicrosToMacros, knownMicro, type Micros, mergeMicros } from '@/lib/catalog/micros';
import { wholefoodFor } from '@/lib/catalog/tables/wholefoodFor';
import { isBetween } from '@/lib/values/numbers';
import type { GroundedItem } from '../mealAnalysis';
import { type Energy, plausibleGrams, repairEnergy } from './guards';
import { matchFood } from './matching/matchFood';
import { type GroundingRequest, hasLabelMacros, isPackaged, modelMacros } from './request';

/** An estimate within these multiples of a product's usual serving is taken to be that serving. */
const SERVING_BAND = { min: 0.55, max: 1.6 };
const SUGAR_LIFT_MARGIN_G = 1;

export interface FlaggedItem extends GroundedItem {
  /** Its energy could not be worked out, so it counts as 0. */
  needsReview: boolean;
}

function gramsOf({ estimatedGrams = 0, servingContext, brand }: GroundingRequest, food: Food | null): number {
  const typical = food?.typicalPlatedGrams ?? 0;
  const isProduct = servingContext === 'packaged' || Boolean(brand);
  const isOneServing = isProduct && isBetween(estimatedGrams, SERVING_BAND.min * typical, SERVING_BAND.max * typical);
  return plausibleGrams(isOneServing ? typical : estimatedGrams, servingContext, typical);
}

function orWholefood(energy: Energy, { nameEn, nameEl }: GroundingRequest): Energy {
  const row = energy.repair === 'unresolved' ? wholefoodFor(nameEn, nameEl) : null;
  return row
    ? { kcal: row.kcal, proteinG: row.protein, carbG: row.carb, fatG: row.fat, repair: 'from-macros' }
    : energy;
}

/** The model saw a sweetened form of a food that the catalog holds plain. */
function withSugarsLifted(energy: Energy, sugarsG: number | undefined): Energy {
  if (!knownMicro(sugarsG) || sugarsG <= energy.carbG + SUGAR_LIFT_MARGIN_G) return energy;
  const addedKcal = atwaterKcal({ proteinG: 0, carbG: sugarsG - energy.carbG, fatG: 0 });
  return { ...energy, carbG: sugarsG, kcal: energy.kcal + addedKcal };
}

function energyOf(request: GroundingRequest, food: Food | null): Energy {
  const labelFirst = hasLabelMacros(request) && isPackaged(request);
  if (!food || labelFirst) return orWholefood(repairEnergy(modelMacros(request)), request);
  return withSugarsLifted(orWholefood(repairEnergy(foodMacrosPer100g(food)), request), request.modelSugars100g);
}

function groundedMicros(request: GroundingRequest, food: Food | null): Micros {
  const fromModel = compactMicros({
    fiberG: request.modelFiber100g,
    sugarsG: request.modelSugars100g,
    sodiumMg: request.modelSodiumMg100g,
    satFatG: request.modelSatFat100g,
  });
  if (!food) return fromModel;
  return hasLabelMacros(request) ? mergeMicros(fromModel, food.micros) : mergeMicros(food.micros, fromModel);
}

/** Never fails on bad numbers: a food with no usable values stays on the meal, for the user to correct. */
export function groundedItem(request: GroundingRequest, foods: readonly Food[]): FlaggedItem {
  const { food, source, score } = matchFood(request, foods);
  const energy = energyOf(request, food);
  return {
    nameEn: food?.nameEn ?? request.nameEn,
    nameEl: food?.nameEl ?? request.nameEl,
    kind: food?.kind ?? request.kind ?? null,
    estimatedGrams: gramsOf(request, food),
    foodId: food?.id ?? null,
    source,
    kcalPer100g: energy.kcal,
    proteinGPer100g: energy.proteinG,
    carbGPer100g: energy.carbG,
    fatGPer100g: energy.fatG,
    micros: fitMicrosToMacros(groundedMicros(request, food), energy),
    confidence: request.confidence ?? score,
    needsReview: energy.repair === 'unresolved',
  };
}
