/*
 * Turns an unknown value into an OffPack or fails as a whole. The declared type ties the schema's
 * output to OffPack, so a field that changes in one of them has to change in the other for the
 * code to compile.
 */
import * as v from 'valibot';
import { FOOD_PICTURE_KINDS } from '@/lib/catalog/kinds/pictureKind';
import { Finite, orAbsent, orNull } from '@/lib/values/parse';
import type { OffPack } from './offPack';

/**
 * For fields whose absence must not cost the whole pack. The macronutrients use the plain Finite,
 * which has no such leniency.
 */
const AmountIfKnown = orNull(Finite);
const TextIfKnown = orNull(v.string());

/** A pack needs its name, energy and macronutrients. Any other field that is odd is only left out. */
export const OffPackSchema: v.GenericSchema<unknown, OffPack> = v.object({
  nameEn: v.pipe(v.string(), v.trim(), v.nonEmpty()),
  nameEl: TextIfKnown,
  brand: TextIfKnown,
  barcode: TextIfKnown,
  kcal100g: Finite,
  protein100g: Finite,
  carb100g: Finite,
  fat100g: Finite,
  sugarsG: AmountIfKnown,
  satFatG: AmountIfKnown,
  fiberG: AmountIfKnown,
  sodiumMg: AmountIfKnown,
  packGrams: AmountIfKnown,
  liquid: v.fallback(v.boolean(), false),
  measure: orAbsent(v.string()),
  kind: orAbsent(v.picklist(FOOD_PICTURE_KINDS)),
  nova: orAbsent(Finite),
  group: orAbsent(v.string()),
  vegShare: orAbsent(Finite),
  drink: orAbsent(v.boolean()),
  proposed: orAbsent(v.boolean()),
});
