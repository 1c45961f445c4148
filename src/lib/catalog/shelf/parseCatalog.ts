/*
 * Turns catalog text into typed records in two passes. The document's outer fields are checked as
 * a whole, and a failure there gives null; then each product is checked by itself in slices, and a
 * row that fails is left out while the others keep their order. The plain function runs the same
 * generator to its end in one go.
 */
import * as v from 'valibot';
import { parseJson } from '@/lib/values/json';
import { Finite, orAbsent } from '@/lib/values/parse';
import { forEachSlices, runNow, type Work } from '../slices';
import type { ShelfCatalog, ShelfOffer, ShelfRow } from './records';

/**
 * Null counts as 0 instead of failing the row, so a gap inside a table leaves the later nutrients
 * at their positions.
 */
const amountOrZero = v.nullish(Finite, 0);

// An optional field of the wrong type counts as missing: it is no reason to lose the product.
const optionalText = orAbsent(v.string());
const optionalAmount = orAbsent(Finite);
const optionalMark = orAbsent(v.boolean());
const optionalMap = orAbsent(v.record(v.string(), v.string()));

const offerSchema = v.pipe(
  v.tuple([v.string(), Finite, amountOrZero, amountOrZero, optionalAmount]),
  v.transform(
    ([retailer, price, perUnit, onOffer, usual]): ShelfOffer =>
      usual === undefined ? [retailer, price, perUnit, onOffer] : [retailer, price, perUnit, onOffer, usual],
  ),
);

/**
 * Sorting puts the cheapest offer first, and the pack correction takes its price from that one.
 */
export const shelfRowSchema = v.object({
  id: v.pipe(v.string(), v.nonEmpty()),
  n: v.pipe(v.string(), v.nonEmpty()),
  t: v.array(amountOrZero),
  p: v.pipe(
    v.array(offerSchema),
    v.transform((offers) => offers.sort(([, a], [, b]) => a - b)),
  ),
  e: optionalText,
  b: optionalText,
  c: optionalText,
  ce: optionalText,
  k: optionalText,
  v: optionalText,
  nf: optionalAmount,
  r: optionalText,
  ms: optionalText,
  u: optionalText,
  q: optionalAmount,
  dr: optionalAmount,
  nv: optionalAmount,
  g: optionalText,
  vs: optionalAmount,
  s: optionalText,
  pl: optionalAmount,
});

/**
 * Products stay unknown at this stage, because checking them here would let one malformed row fail
 * the whole document.
 */
const documentSchema = v.object({
  version: v.string(),
  products: v.array(v.unknown()),
  stamp: optionalText,
  merged: optionalMap,
  retailers: optionalMap,
  sample: optionalMark,
  source: optionalText,
  noPhotos: optionalMark,
});

/** The catalog in a downloaded or stored text, without its malformed rows; null when the text is no catalog. */
export function* parseCatalogSlices(text: string | null): Work<ShelfCatalog | null> {
  const parsed = v.safeParse(documentSchema, parseJson(text));
  if (!parsed.success) return null;

  const products: ShelfRow[] = [];
  yield* forEachSlices(parsed.output.products, (listed) => {
    const row = v.safeParse(shelfRowSchema, listed);
    if (row.success) products.push(row.output);
  });
  // The spread still carries the unchecked products, so the checked list has to come after it.
  return { ...parsed.output, products };
}

export function parseCatalog(text: string | null): ShelfCatalog | null {
  return runNow(parseCatalogSlices(text));
}
