/*
 * Joins one item the model read with the catalog food matched to it, or with null, into the values
 * the meal will hold. Energy is settled first, from the label, the catalog or the model's
 * estimate, with the wholefood table as the last resort. The micros are then chosen by a similar
 * preference and fitted to that energy, so the energy has to be final before they are.
 */
import { atwaterKcal } from '@/lib/catalog/atwater';
import type { Food } from '@/lib/catalog/food';
import { foodMacrosPer100g } from '@/lib/catalog/macros';
import { compactMicros, fitMicrosToMacros, knownMicro, type Micros, mergeMicros } from '@/lib/catalog/micros';
import { wholefoodFor } from '@/lib/catalog/tables/wholefoodFor';
import { positiveOrZero } from '@/lib/values/numbers';
import type { GroundedItem } from '../mealAnalysis';
import type { VisionItem } from '../reply';
import { type Energy, hasLabelMacros, modelEnergy, repairEnergy } from './energy';
import { isProduct } from './productWords';

const DEFAULT_ITEM_GRAMS = 100;
/**
 * Sugars must exceed the carbohydrate by more than this, so rounding on either side does not
 * change a catalog food.
 */
const SUGAR_LIFT_MARGIN_G = 1;

/** For an item whose confidence the model left out, by where its values come from. */
const TRUST = { catalog: 1, label: 0.84, estimate: 0.3 };

/**
 * The flag is for the caller, which lowers the meal's confidence when it is set and strips it from
 * the items it returns.
 */
export interface FlaggedItem extends GroundedItem {
  /** Its energy could not be worked out, so it counts as 0. */
  needsReview: boolean;
}

function hasLabel(item: VisionItem): boolean {
  // A brand without macros, or macros without a product, is still only an estimate.
  return isProduct(item) && hasLabelMacros(item);
}

function orWholefood(energy: Energy, { nameEn, nameEl }: VisionItem): Energy {
  // The table is asked only when the model gave nothing to work with, so it never replaces a
  // usable estimate.
  const row = energy.repair === 'unresolved' ? wholefoodFor(nameEn, nameEl) : null;
  // Any repair other than "unresolved" keeps the item from being flagged for review.
  return row
    ? { kcal: row.kcal, proteinG: row.protein, carbG: row.carb, fatG: row.fat, repair: 'from-macros' }
    : energy;
}

/** The model saw a sweetened form of a food that the catalog holds plain. */
function withSugarsLifted(energy: Energy, sugarsG: number | undefined): Energy {
  // Unknown sugars leave the energy alone. With 10 g of carbohydrate, 11 g of sugars does too, but
  // 15 g goes on.
  if (!knownMicro(sugarsG) || sugarsG <= energy.carbG + SUGAR_LIFT_MARGIN_G) return energy;
  // Only the carbohydrate that the catalog's kcal does not yet include is added: 15 g against 10 g
  // gives 5 g, or 20 kcal.
  const addedKcal = atwaterKcal({ proteinG: 0, carbG: sugarsG - energy.carbG, fatG: 0 });
  return { ...energy, carbG: sugarsG, kcal: energy.kcal + addedKcal };
}

function energyOf(item: VisionItem, food: Food | null): Energy {
  // A label wins even over a matched food, since it describes the very pack that was eaten.
  if (!food || hasLabel(item)) return orWholefood(modelEnergy(item), item);
  return withSugarsLifted(repairEnergy(foodMacrosPer100g(food)), item.modelSugars100g);
}

function groundedMicros(item: VisionItem, food: Food | null): Micros {
  const fromModel = compactMicros({
    fiberG: item.modelFiber100g,
    sugarsG: item.modelSugars100g,
    sodiumMg: item.modelSodiumMg100g,
    satFatG: item.modelSatFat100g,
  });
  if (!food) return fromModel;
  // The first argument wins where both have a value, and the second fills the gaps.
  return hasLabelMacros(item) ? mergeMicros(fromModel, food.micros) : mergeMicros(food.micros, fromModel);
}

/**
 * Used only when the model gave no confidence; a stated 0 is kept.
 */
function trustIn(item: VisionItem, food: Food | null): number {
  if (food) return TRUST.catalog;
  return hasLabel(item) ? TRUST.label : TRUST.estimate;
}

/** Never fails on bad numbers: a food with no usable values stays on the meal, for the user to correct. */
export function groundedItem(item: VisionItem, food: Food | null): FlaggedItem {
  const energy = energyOf(item, food);
  // The grams fall through on 0, not just on null, because positiveOrZero turns an unusable amount
  // into 0. A matched food is never flagged, whatever its energy.
  return {
    nameEn: food?.nameEn ?? item.nameEn,
    nameEl: food?.nameEl ?? item.nameEl,
    kind: food?.kind ?? item.kind ?? null,
    estimatedGrams: positiveOrZero(item.estimatedGrams) || food?.typicalPlatedGrams || DEFAULT_ITEM_GRAMS,
    foodId: food?.id ?? null,
    source: food?.source ?? 'model_direct',
    kcalPer100g: energy.kcal,
    proteinGPer100g: energy.proteinG,
    carbGPer100g: energy.carbG,
    fatGPer100g: energy.fatG,
    micros: fitMicrosToMacros(groundedMicros(item, food), energy),
    confidence: item.confidence ?? trustIn(item, food),
    needsReview: !food && energy.repair === 'unresolved',
  };
}
