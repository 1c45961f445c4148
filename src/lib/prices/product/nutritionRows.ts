/*
 * Lays out a food's values per 100 g as labelled, formatted rows for a table. The helper for grams
 * gives back a list of one row or none, so spreading it drops an unknown amount without leaving a
 * gap.
 */
import { formatGrams } from '@/i18n/amounts';
import type { TextKey } from '@/i18n/strings';
import type { Food } from '@/lib/catalog/food';
import { saltGramsOf } from '@/lib/catalog/salt';
import { isFiniteNumber } from '@/lib/values/numbers';

export interface NutritionRow {
  label: TextKey;
  value: string;
  /** A "part" is an amount within the row above it. */
  rank: 'energy' | 'main' | 'part' | 'plain';
}

function gramsRow(label: TextKey, grams: number | null, rank: NutritionRow['rank']): NutritionRow[] {
  if (!isFiniteNumber(grams)) return [];
  return [{ label, value: formatGrams(grams), rank }];
}

/** The table per 100 g in the order of a European label. */
export function nutritionRows({ kcal100g, fat100g, carb100g, protein100g, micros }: Food): NutritionRow[] {
  // Energy has no check for a missing value, so its row is there in any case. For salt, unknown
  // sodium stays null and loses its row, while 0 mg passes through as 0 and keeps it.
  return [
    { label: 'nutrientEnergy', value: `${Math.round(kcal100g)} kcal`, rank: 'energy' },
    ...gramsRow('nutrientFat', fat100g, 'main'),
    ...gramsRow('nutrientSatFat', micros.satFatG, 'part'),
    ...gramsRow('nutrientCarbs', carb100g, 'main'),
    ...gramsRow('nutrientSugars', micros.sugarsG, 'part'),
    ...gramsRow('nutrientFibre', micros.fiberG, 'plain'),
    ...gramsRow('nutrientProtein', protein100g, 'main'),
    ...gramsRow('nutrientSalt', micros.sodiumMg && saltGramsOf(micros.sodiumMg), 'plain'),
  ];
}
