import { atwaterKcal } from '@/lib/catalog/atwater';
import type { Food } from '@/lib/catalog/food';
import { foodMacrosPer100g, type Macros } from '@/lib/catalog/macros';
import { sumBy } from '@/lib/values/lists';
import { positiveOrZero } from '@/lib/values/numbers';

/** Between light foods a ratio would make much of a few kcal. */
const ENERGY_TOLERANCE_KCAL = 40;

const MACRONUTRIENTS = ['proteinG', 'carbG', 'fatG'] as const;
type Macronutrient = (typeof MACRONUTRIENTS)[number];

function energyAgreement(a: Partial<Macros>, b: Partial<Macros>): number | null {
  const energies = [positiveOrZero(a.kcal), positiveOrZero(b.kcal)];
  const [least, most] = [Math.min(...energies), Math.max(...energies)];
  if (least === 0) return null;
  return most - least < ENERGY_TOLERANCE_KCAL ? 1 : least / most;
}

/** The share of the energy that each macronutrient gives; null when there are none. */
function shapeOf(macros: Partial<Macros>): ((nutrient: Macronutrient) => number) | null {
  const kcalOf = (nutrient: Macronutrient) =>
    atwaterKcal({ proteinG: 0, carbG: 0, fatG: 0, [nutrient]: positiveOrZero(macros[nutrient]) });
  const total = sumBy(MACRONUTRIENTS, kcalOf);
  return total > 0 ? (nutrient) => kcalOf(nutrient) / total : null;
}

function shapeAgreement(a: Partial<Macros>, b: Partial<Macros>): number | null {
  const [shareInA, shareInB] = [shapeOf(a), shapeOf(b)];
  if (!shareInA || !shareInB) return null;
  return 1 - sumBy(MACRONUTRIENTS, (nutrient) => Math.abs(shareInA(nutrient) - shareInB(nutrient))) / 2;
}

/** How alike the model's values per 100 g and the food's are, from 0 to 1; null when nothing can be compared. */
export function profileAgreement(model: Partial<Macros>, food: Food): number | null {
  const macros = foodMacrosPer100g(food);
  const known = [energyAgreement(model, macros), shapeAgreement(model, macros)].filter((value) => value !== null);
  return known.length > 0 ? Math.min(...known) : null;
}
