/*
 * Holds the orders that an aisle or a search can be in, the cycle that leads from each to the
 * next, and their labels. Non-food aisles share the "score" key but show it as popularity, since
 * their list goes by the number of offers.
 */
import type { StringTable } from '@/i18n/strings';
import { NON_FOOD_SECTIONS, type SectionId } from '../aisles/tables/sections';
import type { ShelfSearchOrder } from '../search/searchShelf';

export type AisleSort = 'score' | 'price' | 'name';

export const NEXT_AISLE_SORT: Record<AisleSort, AisleSort> = { score: 'price', price: 'name', name: 'score' };

export const NEXT_SEARCH_SORT: Record<ShelfSearchOrder, ShelfSearchOrder> = { relevance: 'price', price: 'relevance' };

/** The order in which an aisle opens, coming from one that was in this order. */
export function sortOnEntering(aisle: SectionId, sort: AisleSort): AisleSort {
  // Price carries over into a non-food aisle, but name falls back to "score". A food aisle keeps
  // whatever order came before.
  return NON_FOOD_SECTIONS.has(aisle) && sort !== 'price' ? 'score' : sort;
}

export function aisleSortLabel(t: StringTable, aisle: SectionId, sort: AisleSort): string {
  const score = NON_FOOD_SECTIONS.has(aisle) ? t.browseSortPopular : t.browseSortScore;
  return { score, price: t.browseSortPrice, name: t.browseSortName }[sort];
}

export function searchSortLabel(t: StringTable, sort: ShelfSearchOrder): string {
  return sort === 'price' ? t.browseSortPrice : t.searchSortRelevance;
}
