import * as v from 'valibot';
import { FOOD_PICTURE_KINDS } from '@/lib/catalog/kinds/pictureKind';
import type { OffPack } from './offPack';

const Amount = v.pipe(v.number(), v.finite());
const AmountIfKnown = v.fallback(v.nullable(Amount), null);
const TextIfKnown = v.fallback(v.nullable(v.string()), null);

function ifUsable<Value>(schema: v.GenericSchema<unknown, Value>) {
  return v.fallback(v.optional(schema), undefined);
}

/** A pack needs its name, energy and macronutrients. Any other field that is odd is only left out. */
export const OffPackSchema: v.GenericSchema<unknown, OffPack> = v.object({
  nameEn: v.pipe(v.string(), v.trim(), v.nonEmpty()),
  nameEl: TextIfKnown,
  brand: TextIfKnown,
  barcode: TextIfKnown,
  kcal100g: Amount,
  protein100g: Amount,
  carb100g: Amount,
  fat100g: Amount,
  sugarsG: AmountIfKnown,
  satFatG: AmountIfKnown,
  fiberG: AmountIfKnown,
  sodiumMg: AmountIfKnown,
  packGrams: AmountIfKnown,
  liquid: v.fallback(v.boolean(), false),
  measure: ifUsable(v.string()),
  kind: ifUsable(v.picklist(FOOD_PICTURE_KINDS)),
  nova: ifUsable(Amount),
  group: ifUsable(v.string()),
  vegShare: ifUsable(Amount),
  drink: ifUsable(v.boolean()),
});
