import type { Macros } from './macros';

/** Pure fat. */
export const MAX_KCAL_PER_100G = 900;
export const PROTEIN_KCAL_PER_G = 4;
export const ALCOHOL_KCAL_PER_G = 7;
export const KILOJOULES_PER_KCAL = 4.184;

/** Energy in kcal, by the general Atwater factors. */
export function atwaterKcal({ proteinG, carbG, fatG }: Omit<Macros, 'kcal'>, alcoholG = 0): number {
  return 4 * proteinG + 4 * carbG + 9 * fatG + ALCOHOL_KCAL_PER_G * alcoholG;
}

/** Whether a stated energy is missing, or further from the computed one than the tolerance, as a share of itself. */
export function shouldPreferAtwater(statedKcal: number, computedKcal: number, tolerance = 0.15): boolean {
  return statedKcal <= 0 || Math.abs(statedKcal - computedKcal) / statedKcal > tolerance;
}
