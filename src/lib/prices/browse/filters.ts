import type { ShelfRow } from '@/lib/catalog/shelf/records';
import type { ChainSet } from '../basket/chains';
import { bestOffer } from '../offers/saving';
import { isOrganicRow, isVeganRow } from '../traits/traits';

const FILTER_NAMES = ['organic', 'vegan', 'offers'] as const;

export type FilterName = (typeof FILTER_NAMES)[number];

export type Filters = Record<FilterName, boolean>;

export const NO_FILTERS: Filters = { organic: false, vegan: false, offers: false };

export function filtersOn(filters: Filters): FilterName[] {
  return FILTER_NAMES.filter((name) => filters[name]);
}

export function anyFilter(filters: Filters): boolean {
  return filtersOn(filters).length > 0;
}

export function filtersNamed(names: readonly string[]): Filters {
  return { organic: names.includes('organic'), vegan: names.includes('vegan'), offers: names.includes('offers') };
}

export function passesFilters(row: ShelfRow, { organic, vegan, offers }: Filters, chains: ChainSet): boolean {
  return (!organic || isOrganicRow(row)) && (!vegan || isVeganRow(row)) && (!offers || bestOffer(row, chains) !== null);
}
