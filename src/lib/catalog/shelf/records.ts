/** One chain's price in euros. `onOffer` is 1 when the price is a reduced one. */
export type ShelfOffer = [retailer: string, price: number, perUnit: number, onOffer: number, usualPrice?: number];

/** A product of the shelf catalog. The keys are short because thousands of rows are downloaded and stored. */
export interface ShelfRow {
  id: string;
  /** Name, in Greek. */
  n: string;
  /** Name, in English. */
  e?: string;
  /** Brand. */
  b?: string;
  /** Shelf, in Greek. */
  c?: string;
  /** Shelf, in English. */
  ce?: string;
  /** Picture kind. */
  k?: string;
  /** Where the table is from: "label", or "typical" of the shelf. */
  v?: string;
  /** Per 100 g: kcal, protein, carbohydrate, fat, fibre, sugars, saturated fat, sodium in mg. May end early. */
  t: number[];
  /** 1 when the product is not food. */
  nf?: number;
  /** Section of a non-food product, in Greek. */
  r?: string;
  /** Measured in "ml" or "g". */
  ms?: string;
  /** Unit of `q`: "kg", "l", "pcs" or another, in any case. */
  u?: string;
  /** Pack quantity. */
  q?: number;
  /** 1 for a drink, 0 for anything else. */
  dr?: number;
  /** NOVA level. */
  nv?: number;
  /** Quality group. */
  g?: string;
  /** Share of vegetables. */
  vs?: number;
  /** External id of the built-in supermarket food that this row supersedes. */
  s?: string;
  /** 1 for a chain's own label. */
  pl?: number;
  /** One offer a chain, the cheapest first. */
  p: ShelfOffer[];
}

export interface ShelfCatalog {
  /** The day of the prices, as "yyyy-MM-dd". */
  version: string;
  products: ShelfRow[];
  /** Tells revisions apart; without it the version does. */
  stamp?: string;
  /** Ids of rows that no longer stand alone, each to the row that now lists the product. */
  merged?: Record<string, string>;
  /** Display names by retailer code. */
  retailers?: Record<string, string>;
  /** The products and their prices are made up. */
  sample?: boolean;
  /** Who gathered the prices, as the screens credit them. */
  source?: string;
  /** The service has no product photos at all. */
  noPhotos?: boolean;
}

/** As much of a catalog as tells it from another. */
export type Stamped = Pick<ShelfCatalog, 'version' | 'stamp'>;

export function catalogStamp(catalog: Stamped): string;
export function catalogStamp(catalog: Stamped | null): string | null;
export function catalogStamp(catalog: Stamped | null): string | null {
  return catalog && (catalog.stamp || catalog.version);
}

/** The entity tag under which the service serves a catalog and the app asks for a newer one. */
export function catalogEntityTag(catalog: Stamped): string {
  return `"pk-${catalogStamp(catalog)}"`;
}

/** Makes each merged-away id answer as its keeper does, unless a row has that id again. */
export function addMergedIds<Value>(byRowId: Map<string, Value>, { merged = {} }: ShelfCatalog): void {
  for (const [oldId, keeperId] of Object.entries(merged)) {
    const keeper = byRowId.get(keeperId);
    if (keeper && !byRowId.has(oldId)) byRowId.set(oldId, keeper);
  }
}

export function isNonFoodRow(row: ShelfRow): boolean {
  return row.nf === 1;
}

export function unitOfRow(row: ShelfRow): string {
  return row.u?.toLowerCase() ?? '';
}
