/*
 * Supplies a complete pack for tests, in which each field can be overridden.
 */
import type { OffPack } from '../lookup/offPack';

/**
 * Ends in a valid EAN-13 check digit: the others have a weighted sum of 106, and 4 completes 110.
 */
export const CODE = '5201234567894';

/** A pot of yogurt, unless the fields say otherwise. */
export function aPack(fields: Partial<OffPack> = {}): OffPack {
  return {
    nameEn: 'Sheep yogurt',
    nameEl: 'Πρόβειο γιαούρτι',
    brand: 'Pindos',
    barcode: CODE,
    kcal100g: 95,
    protein100g: 5,
    carb100g: 4.5,
    fat100g: 6.3,
    sugarsG: 4.5,
    satFatG: null,
    fiberG: null,
    sodiumMg: 50,
    packGrams: 200,
    liquid: false,
    kind: 'yogurt',
    ...fields,
  };
}
