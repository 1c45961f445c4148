import { chunk } from '@/lib/values/lists';
import { build } from '@/platform/app/build';
import type { Food } from '../food';
import { type IndexPiece, packIndex, restoreIndex } from '../search/storedIndex';
import type { ShelfCatalog, ShelfRow } from '../shelf/records';
import { type PackedFoods, packFoods, type SharedParts, unpackFoods } from './packedFoods';
import { readPieces, type StoredPieces, writePieces } from './storedPieces';

const ROWS_IN_A_PIECE = 1000;

const FOODS_KEY = 'velmaris.catalog.built';
const GOODS_KEY = 'velmaris.catalog.goods';
const INDEX_KEY = 'velmaris.catalog.index';
const SHELF_KEY = 'velmaris.catalog.shelf';

/** What only the price screens need. */
export interface BuiltShelf {
  /** With each product listed once. */
  catalog: ShelfCatalog;
  /** The products that nobody eats. */
  goods: Food[];
}

/** What is worked out once from the built-in tables and one shelf catalog. */
export interface BuiltCatalog {
  foods: Food[];
  /** No longer offered, but stored diaries may still refer to them. */
  retired: Food[];
  shelf: BuiltShelf | null;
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
  /** How many of the foods are still offered. The rest, which come after those, are retired. */
  offered: number;
}

// What follows isn't checked field by field: a matching key shows that this very code wrote it.

async function writeFoods(storageKey: string, key: string, foods: Food[], heading = {}): Promise<void> {
  const { pieces, parts } = await packFoods(foods);
  await writePieces(storageKey, { key, heading: { ...heading, parts }, pieces });
}

async function unpackAll({ heading, pieces }: StoredPieces): Promise<Food[]> {
  const foods: Food[] = [];
  for (const piece of pieces) foods.push(...(await unpackFoods(piece as PackedFoods, heading.parts as SharedParts)));
  return foods;
}

export async function readBuiltShelf(key: string): Promise<BuiltShelf | null> {
  const [rows, goods] = await Promise.all([readPieces(SHELF_KEY, key), readPieces(GOODS_KEY, key)]);
  if (!rows || !goods) return null;
  const catalog = { ...rows.heading, products: (rows.pieces as ShelfRow[][]).flat() } as ShelfCatalog;
  return { catalog, goods: await unpackAll(goods) };
}

export async function readBuiltCatalog(key: string): Promise<StoredCatalog | null> {
  const [stored, index] = await Promise.all([readPieces(FOODS_KEY, key), readPieces(INDEX_KEY, key)]);
  if (!stored || !index) return null;

  const { offered, noPhotos } = stored.heading as unknown as FoodsHeading;
  const foods = await unpackAll(stored);
  restoreIndex(foods, index.pieces as IndexPiece[]);
  return { foods: foods.slice(0, offered), retired: foods.slice(offered), noPhotos };
}

export async function writeBuiltCatalog(key: string, { foods, retired, shelf }: BuiltCatalog): Promise<void> {
  const all = [...foods, ...retired];
  await writePieces(INDEX_KEY, { key, heading: {}, pieces: await packIndex(all) });
  const heading: FoodsHeading = { offered: foods.length, noPhotos: shelf?.catalog.noPhotos };
  await writeFoods(FOODS_KEY, key, all, heading);
  if (!shelf) return;
  await writeFoods(GOODS_KEY, key, shelf.goods);
  const { products, ...origin } = shelf.catalog;
  await writePieces(SHELF_KEY, { key, heading: origin, pieces: chunk(products, ROWS_IN_A_PIECE) });
}
