import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import type { QualityGroup } from '@/lib/catalog/quality/records';

export interface Brand {
  el: string;
  en: string;
}

/** How many brands make a product, and how widely the chains stock it. */
export type Reach = 'staple' | 'common' | 'niche';

interface ProductRow {
  el: string;
  en: string;
  reach: Reach;
  /** The going price in euros by pack: "500g", "6x1.5L" or "10 rolls". The first is the usual pack. */
  packs: Record<string, number>;
  /** Per 100 g: kcal, protein, carbohydrate, fat, fibre, sugars, saturated fat, sodium in mg. */
  table?: number[];
  // The rest only where the app would conclude otherwise from the aisle's kind and the name.
  kind?: PictureKind;
  nova?: number;
  group?: QualityGroup;
  vegShare?: number;
}

/** Something that several brands make, such as light milk. */
export interface Product extends ProductRow {
  kind: PictureKind;
  aisle: { el: string; en: string };
  makers: readonly Brand[];
  /** Set on what is not food. */
  section?: string;
}

/** Household needs look for aisles by their Greek names, so those are spelt as the price observatory spells them. */
export function aisle(
  el: string,
  en: string,
  kind: PictureKind,
  makers: readonly Brand[],
  rows: readonly ProductRow[],
): Product[] {
  return rows.map((row) => ({ kind, ...row, aisle: { el, en }, makers }));
}

export function nonFood(section: string, products: readonly Product[]): Product[] {
  return products.map((product) => ({ ...product, section }));
}
