import { atwaterKcal } from '@/lib/catalog/atwater';
import type { Macros } from '@/lib/catalog/macros';
import { sumBy } from '@/lib/values/lists';
import type { Energy } from '../energy';

/** As a share of the model's energy. Further off, the catalog means another recipe or another form of the food. */
const ENERGY_WITHIN = 0.2;
/** The share of the energy that may come from another macronutrient. */
const SHAPE_WITHIN = 0.25;
/** Below this, a trace of anything decides the shape. */
const LEAST_SHAPED_KCAL = 10;

const MACRONUTRIENTS = ['proteinG', 'carbG', 'fatG'] as const;

/** The share of the energy that one macronutrient gives. */
function shareIn(macros: Macros, nutrient: (typeof MACRONUTRIENTS)[number]): number {
  return atwaterKcal({ proteinG: 0, carbG: 0, fatG: 0, [nutrient]: macros[nutrient] }) / atwaterKcal(macros);
}

function shapesAgree(a: Macros, b: Macros): boolean {
  if (Math.min(atwaterKcal(a), atwaterKcal(b)) < LEAST_SHAPED_KCAL) return true;
  return sumBy(MACRONUTRIENTS, (nutrient) => Math.abs(shareIn(a, nutrient) - shareIn(b, nutrient))) / 2 <= SHAPE_WITHIN;
}

/** Whether the catalog's values per 100 g may stand in for the model's. Any may, when it gave none. */
export function valuesAgree(model: Energy, catalog: Macros): boolean {
  if (model.repair === 'unresolved') return true;
  return Math.abs(catalog.kcal - model.kcal) <= ENERGY_WITHIN * model.kcal && shapesAgree(model, catalog);
}
