import { build } from '@/platform/app/build';
import type { Food } from '../food';
import { runSliced } from '../runSliced';
import type { ShelfCatalog, ShelfRow } from '../shelf/records';
import { mapSlices } from '../slices';
import { foodPacker, foodUnpacker, type PackedFood, type PackedTexts } from './packedFoods';
import { readRows, writeRows } from './storedRows';

const FOODS_KEY = 'velmaris.catalog.built';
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
  packedTexts: PackedTexts;
}

// What follows isn't checked field by field: a matching key shows that this very code wrote it.

export async function readBuiltShelf(key: string): Promise<ShelfCatalog | null> {
  const stored = await readRows(SHELF_KEY, key);
  return stored && ({ ...stored.heading, products: stored.rows as ShelfRow[] } as ShelfCatalog);
}

export async function readBuiltCatalog(key: string): Promise<StoredCatalog | null> {
  const stored = await readRows(FOODS_KEY, key);
  if (!stored) return null;

  const { counts, packedTexts, noPhotos } = stored.heading as unknown as FoodsHeading;
  const all = await runSliced(mapSlices(stored.rows as PackedFood[], foodUnpacker(packedTexts)));
  const [foods, goods] = counts;
  return {
    foods: all.slice(0, foods),
    goods: all.slice(foods, foods + goods),
    retired: all.slice(foods + goods),
    noPhotos,
  };
}

export async function writeBuiltCatalog(key: string, { foods, goods, retired, shelf }: BuiltCatalog): Promise<void> {
  const { pack, texts } = foodPacker();
  const rows = await runSliced(mapSlices([...foods, ...goods, ...retired], pack));
  const heading: FoodsHeading = {
    counts: [foods.length, goods.length],
    packedTexts: texts(),
    noPhotos: shelf?.noPhotos,
  };
  await writeRows(FOODS_KEY, { key, heading: { ...heading }, rows });
  if (!shelf) return;
  const { products, ...origin } = shelf;
  await writeRows(SHELF_KEY, { key, heading: origin, rows: products });
}
