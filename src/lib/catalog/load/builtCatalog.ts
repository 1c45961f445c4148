import { chunk } from '@/lib/values/lists';
import { build } from '@/platform/app/build';
import type { Food } from '../food';
import { type IndexPiece, packIndex, restoreIndex } from '../search/storedIndex';
import type { ShelfCatalog, ShelfRow } from '../shelf/records';
import { type PackedFoods, packFoods, type SharedParts, unpackFoods } from './packedFoods';
import { readPieces, writePieces } from './storedPieces';

const ROWS_IN_A_PIECE = 1000;

const FOODS_KEY = 'velmaris.catalog.built';
const INDEX_KEY = 'velmaris.catalog.index';
const SHELF_KEY = 'velmaris.catalog.shelf';

/** What is worked out once from the built-in tables and one shelf catalog. */
export interface BuiltCatalog {
  foods: Food[];
  /** No longer offered, but stored diaries may still refer to them. */
  retired: Food[];
  /** The shelf's products that nobody eats. */
  goods: Food[];
  /** With each product listed once. */
  shelf: ShelfCatalog | null;
}

/** Changes with the build and with the shelf catalog. Without a key nothing is stored. */
export function builtCatalogKey(shelfStamp: string | null): string | null {
  // In development the tables change under a fingerprint that was taken when the bundler started.
  if (!build.catalogFingerprint || build.development) return null;
  return `${build.catalogFingerprint}|${shelfStamp ?? 'no-shelf'}`;
}

/** Without the shelf, which the diary's first screens do without. */
export type StoredCatalog = Omit<BuiltCatalog, 'shelf'> & Pick<ShelfCatalog, 'noPhotos'>;

interface FoodsHeading extends Pick<ShelfCatalog, 'noPhotos'> {
  /** How many of the rows are foods, and how many after those are goods. The rest are retired. */
  counts: [foods: number, goods: number];
  parts: SharedParts;
}

// What follows isn't checked field by field: a matching key shows that this very code wrote it.

export async function readBuiltShelf(key: string): Promise<ShelfCatalog | null> {
  const stored = await readPieces(SHELF_KEY, key);
  return stored && ({ ...stored.heading, products: (stored.pieces as ShelfRow[][]).flat() } as ShelfCatalog);
}

export async function readBuiltCatalog(key: string): Promise<StoredCatalog | null> {
  const [stored, index] = await Promise.all([readPieces(FOODS_KEY, key), readPieces(INDEX_KEY, key)]);
  if (!stored || !index) return null;

  const { counts, parts, noPhotos } = stored.heading as unknown as FoodsHeading;
  const all: Food[] = [];
  for (const piece of stored.pieces) all.push(...(await unpackFoods(piece as PackedFoods, parts)));
  restoreIndex(all, index.pieces as IndexPiece[]);
  const [foods, goods] = counts;
  return {
    foods: all.slice(0, foods),
    goods: all.slice(foods, foods + goods),
    retired: all.slice(foods + goods),
    noPhotos,
  };
}

export async function writeBuiltCatalog(key: string, { foods, goods, retired, shelf }: BuiltCatalog): Promise<void> {
  const all = [...foods, ...goods, ...retired];
  await writePieces(INDEX_KEY, { key, heading: {}, pieces: await packIndex(all) });
  const { pieces, parts } = await packFoods(all);
  const heading: FoodsHeading = { counts: [foods.length, goods.length], parts, noPhotos: shelf?.noPhotos };
  await writePieces(FOODS_KEY, { key, heading: { ...heading }, pieces });
  if (!shelf) return;
  const { products, ...origin } = shelf;
  await writePieces(SHELF_KEY, { key, heading: origin, pieces: chunk(products, ROWS_IN_A_PIECE) });
}
