import type { Food } from '@/lib/catalog/food';
import type { Care } from '@/lib/catalog/quality/care';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { placeOf } from '../aisles/placeOf';
import { type SectionIndex, sectionFoods } from '../aisles/sectionIndex';
import type { SectionId } from '../aisles/tables/sections';
import { type ShelfSearchOrder, type ShelfSearchResult, searchShelf } from '../search/searchShelf';
import type { Shelf } from '../shelf/shelf';
import { anyFilter, passesFilters } from './filters';
import { aisleList, filterList, type ListChoice } from './lists';
import type { AisleSort } from './sorts';

export interface ShopRequest extends ListChoice {
  aisle: SectionId | null;
  shelves: readonly string[];
  query: string;
  aisleSort: AisleSort;
  searchSort: ShelfSearchOrder;
}

export interface ShopResults extends ShelfSearchResult {
  /** "none" is the shop's home, and an aisle whose index isn't there yet. */
  kind: 'none' | 'aisle' | 'filtered' | 'search';
}

/** How many products a search that found nothing would find if it were less narrow. */
export interface WiderSearches {
  everywhere: number;
  unfiltered: number;
}

export const NO_RESULTS: ShopResults = {
  kind: 'none',
  rows: [],
  total: 0,
  first: 0,
  hidden: 0,
  elsewhere: [],
  near: false,
};

/** A filter or a choice of chains can empty a chosen shelf. It then counts as not chosen. */
export function stockedShelves(index: SectionIndex, aisle: SectionId, chosen: readonly string[]): string[] {
  return chosen.filter((kind) => index.shelves.get(aisle)?.some((shelf) => shelf.kind === kind));
}

export function aisleFoodsOf(
  index: SectionIndex,
  aisle: SectionId,
  shelves: readonly string[],
  sort: AisleSort,
  care?: Care,
): Food[] {
  return sectionFoods(index, aisle, { kinds: stockedShelves(index, aisle, shelves), sort, care });
}

function filterOf({ filters, chains }: ListChoice) {
  return anyFilter(filters) ? (row: ShelfRow) => passesFilters(row, filters, chains) : null;
}

function pagesOf(kind: ShopResults['kind'], list: readonly ShelfRow[]) {
  return (limit: number): ShopResults => ({ ...NO_RESULTS, kind, rows: list.slice(0, limit), total: list.length });
}

/** Answers the first so many results. A list is put in order once, however many pages are asked for. */
export function findProducts(
  shelf: Shelf,
  aisleFoods: readonly Food[] | null,
  request: ShopRequest,
): (limit: number) => ShopResults {
  const { aisle, query, chains, filters, searchSort, care } = request;
  if (query.trim()) {
    const options = { chains, foods: aisleFoods, filter: filterOf(request), order: searchSort, care };
    return (limit) => ({ kind: 'search', ...searchShelf(shelf, query, { ...options, limit }) });
  }
  if (aisle && aisleFoods) return pagesOf('aisle', aisleList(shelf, aisleFoods, { ...request, aisle }));
  if (!aisle && anyFilter(filters)) return pagesOf('filtered', filterList(shelf, request));
  return () => NO_RESULTS;
}

export function widerSearches(shelf: Shelf, request: ShopRequest): WiderSearches {
  const { aisle, shelves, query, chains, filters } = request;
  const count = (filter: ((row: ShelfRow) => boolean) | null) =>
    searchShelf(shelf, query, { chains, filter, limit: 0 }).total;

  // The aisle index can't say: it holds only what the filters let through.
  function isInAisle(row: ShelfRow): boolean {
    const food = shelf.foodOfRow.get(row.id);
    const place = food && placeOf(food);
    return place?.section === aisle && (shelves.length === 0 || shelves.includes(place.kind));
  }

  return {
    everywhere: aisle ? count(filterOf(request)) : 0,
    unfiltered: anyFilter(filters) ? count(aisle ? isInAisle : null) : 0,
  };
}

/** Where the matches that only other chains sell stand. They lead when the chosen chains have nothing as good. */
export function elsewherePlace({ hidden, total, near }: ShopResults): 'above' | 'below' | null {
  if (hidden === 0) return null;
  return total === 0 || near ? 'above' : 'below';
}

/** Every row on screen, from the top. */
export function rowsInOrder(results: ShopResults, elsewhereOpen: boolean): ShelfRow[] {
  if (elsewherePlace(results) === 'above') return [...results.elsewhere, ...results.rows];
  return elsewhereOpen ? [...results.rows, ...results.elsewhere] : results.rows;
}
