/*
 * Asks the model what the front of a pack says and reads its answer into a PackFront. The label
 * question reuses the rules, the shape and the reader, so a change to them affects both kinds of
 * reading.
 */
import * as v from 'valibot';
import { normalizeBarcode } from '@/lib/barcode/barcode';
import type { ReadLabel } from '@/lib/barcode/label/readings';
import { isOneOf } from '@/lib/values/lists';
import { numberOf, textOf } from '../outside/foreignValues';

const UNITS = ['g', 'ml'] as const;
/**
 * In g or ml, so 20 kg or 20 litres.
 */
const MOST_QUANTITY = 20_000;

/** What tells which product a pack is. */
export interface PackFront extends Pick<ReadLabel, 'name' | 'nameEn' | 'brand' | 'quantity' | 'unit'> {
  barcodeSeen: string | null;
}

export const FRONT_RULES = `You read photos of food packs that are sold in Greece. What you read may become the data \
that everyone sees for the product, so copy only what is printed and legible. Give null for anything else, also when you \
know the product: never fill a field from memory.

- brand: as printed. name: the product's name as printed, without brand and size but with its flavour, variant and fat \
percentage; the Greek name if there is one. nameEn: that name in English, which you may translate.
- quantity and unit: the net content of the whole pack in "g" or "ml" (1,5 L is 1500 ml, 3 x 200 g is 600 g).
- barcode: the digits under a barcode, only if you can read every one of them.`;

const FrontShape = v.strictObject({
  brand: v.nullable(v.string()),
  name: v.nullable(v.string()),
  nameEn: v.nullable(v.string()),
  quantity: v.nullable(v.number()),
  unit: v.nullable(v.picklist(UNITS)),
  barcode: v.nullable(v.string()),
});

/**
 * The values are checked again here whatever the shape allowed, and an unusable one becomes null.
 * A barcode printed as "5 201234 567894" loses its spaces, while 5201234567890 has a wrong check
 * digit and gives null.
 */
function readFront(said: Record<string, unknown>): PackFront {
  return {
    name: textOf(said.name),
    nameEn: textOf(said.nameEn),
    brand: textOf(said.brand),
    quantity: numberOf(said.quantity, 1, MOST_QUANTITY),
    unit: isOneOf(UNITS, said.unit) ? said.unit : null,
    barcodeSeen: normalizeBarcode(String(said.barcode)),
  };
}

/**
 * With every field null the pack route reports that it could read no name or brand.
 */
export const FRONT_QUESTION = {
  instructions: `${FRONT_RULES}\n\nThe photo should show the front of a pack. If it shows none, every field is null.`,
  shape: FrontShape,
  read: readFront,
};
