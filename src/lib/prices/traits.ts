import { foldSearchText } from '@/lib/catalog/search/fold';
import { isNonFoodRow, type ShelfRow } from '@/lib/catalog/shelf/records';
import { isOneOf } from '@/lib/values/lists';
import { ANIMAL, LOOSE_PRODUCE, ORGANIC, PLANT_KINDS, SAYS_VEGAN } from './tables/traitWords';

type Name = string | null | undefined;

/** Folds each name by itself, to reuse what the search has cached: a filter reads thousands of them. */
function folded(...names: Name[]): string {
  return names.flatMap((name) => (name ? foldSearchText(name) : [])).join(' ');
}

export function isOrganicName(...names: Name[]): boolean {
  return ORGANIC.test(folded(...names));
}

export function isOrganicRow(row: ShelfRow): boolean {
  return isOrganicName(row.n, row.e);
}

export function saysVegan(...names: Name[]): boolean {
  return SAYS_VEGAN.test(folded(...names));
}

/** A food that says so, or a plant whose name gives no reason for doubt. */
export function isVeganRow(row: ShelfRow): boolean {
  if (isNonFoodRow(row)) return false;
  return saysVegan(row.n, row.e) || (isOneOf(PLANT_KINDS, row.k) && !ANIMAL.test(folded(row.n, row.e)));
}

/** Fruit and vegetables sold by weight are not on the shelf, which the shop then explains. */
export function asksForLooseProduce(query: string): boolean {
  return LOOSE_PRODUCE.test(folded(query));
}
