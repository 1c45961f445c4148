/*
 * Sorts the catalog's foods into the shop's aisles and shelves, then lists an aisle's foods from
 * the result. The index is built in slices, kept for as long as its food list lives, and must be
 * ready before an aisle can be listed. Listing only reads it, so a change of shelves, order or
 * care needs no new index.
 */
import type { Food } from '@/lib/catalog/food';
import type { Care } from '@/lib/catalog/quality/care';
import { scoreOf } from '@/lib/catalog/quality/foodQuality';
import { runSliced } from '@/lib/catalog/runSliced';
import type { Work } from '@/lib/catalog/slices';
import { addToGroup, compareText, groupBy, isOneOf } from '@/lib/values/lists';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { sortKey } from '@/lib/values/text/alphabetical';
import { placeOf } from './placeOf';
import { SECTIONS, type SectionId, type ShopSection } from './tables/sections';

export interface ShelfCount {
  kind: string;
  count: number;
}

export interface SectionIndex {
  /** Has every aisle, the empty ones too. */
  foods: ReadonlyMap<SectionId, readonly Food[]>;
  /** The shelves that hold something. */
  shelves: ReadonlyMap<SectionId, readonly ShelfCount[]>;
  /** Each food's shelf, by the food's id. */
  kindOf: ReadonlyMap<string, string>;
  /** The names of the non-food shelves, which only the catalog knows. */
  shelfNames: ReadonlyMap<string, { el: string; en?: string }>;
}

interface SectionFoodsOptions {
  /** Only these shelves; none means all. */
  kinds?: readonly string[];
  /** Anything but "name" goes by score. */
  sort?: string;
  care?: Care;
}

/**
 * Keyed by the array itself, so a changed catalog has to come as a new array; one altered in place
 * would still get its old index.
 */
const indexes = new WeakMap<readonly Food[], SectionIndex>();

function shelvesOf({ kinds }: ShopSection, foods: readonly Food[]): ShelfCount[] {
  const byKind = groupBy(foods, (food) => placeOf(food).kind);
  // A non-food aisle lists no kinds of its own, so its shelves are taken from the products found
  // in it.
  const inOrder = kinds.length > 0 ? kinds : [...byKind.keys()];
  return inOrder.map((kind) => ({ kind, count: byKind.get(kind)?.length ?? 0 })).filter(({ count }) => count > 0);
}

function* sectionIndexSlices(all: readonly Food[]): Work<SectionIndex> {
  // Each aisle starts with an empty list, which is why those without products are in the index
  // too.
  const foods = new Map<SectionId, Food[]>(SECTIONS.map(({ id }) => [id, []]));
  const kindOf = new Map<string, string>();
  const shelfNames = new Map<string, { el: string; en?: string }>();

  for (const food of all.filter(({ source }) => source !== 'user')) {
    // Hands control back to the runner before each food, so that a long list need not be worked
    // through in one go.
    yield;
    const { section, kind } = placeOf(food);
    const { id, nonFood } = food;
    addToGroup(foods, section, food);
    kindOf.set(id, kind);
    // The first product on a shelf names it, and later ones with another English name change
    // nothing.
    if (nonFood && !shelfNames.has(kind)) shelfNames.set(kind, { el: nonFood.shelf, en: nonFood.shelfEn });
  }

  const shelves = new Map(SECTIONS.map((section) => [section.id, shelvesOf(section, foods.get(section.id) ?? [])]));
  return { foods, shelves, kindOf, shelfNames };
}

/** A list is indexed only once. */
export async function sectionIndexSliced(foods: readonly Food[]): Promise<SectionIndex> {
  const index = indexes.get(foods) ?? (await runSliced(sectionIndexSlices(foods)));
  indexes.set(foods, index);
  return index;
}

/**
 * Kept for each food because a sort compares the same food many times. An empty Greek name gives
 * way to the English one.
 */
const nameKeyOf = memoizeByIdentity((food: Food) => sortKey(food.nameEl || food.nameEn));

function byName(a: Food, b: Food): number {
  return compareText(nameKeyOf(a), nameKeyOf(b));
}

export function sectionFoods(
  index: SectionIndex,
  section: SectionId,
  { kinds = [], sort = 'score', care }: SectionFoodsOptions = {},
): Food[] {
  // A score difference of 0 is falsy, so equal scores are ordered by name.
  const byScore = (a: Food, b: Food) => scoreOf(b, care) - scoreOf(a, care) || byName(a, b);
  const isWanted = (food: Food) => kinds.length === 0 || isOneOf(kinds, index.kindOf.get(food.id));
  // The filter makes a new array, so the sort leaves the index's own list in its order.
  return (index.foods.get(section) ?? []).filter(isWanted).sort(sort === 'name' ? byName : byScore);
}
