import type { ShelfRow } from '@/lib/catalog/shelf/records';
import type { ChainSet } from '../basket/chains';
import { bestOffer, savingPercent } from '../saving';
import { isOrganicRow, isVeganRow } from '../traits';

const FILTER_NAMES = ['organic', 'vegan', 'offers'] as const;

/** The fifth that the filter's hint promises. */
const LEAST_OFFER_PERCENT = 20;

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

function hasLargeOffer(row: ShelfRow, chains: ChainSet): boolean {
  const offer = bestOffer(row, chains);
  return offer !== null && savingPercent(offer) >= LEAST_OFFER_PERCENT;
}

export function passesFilters(row: ShelfRow, { organic, vegan, offers }: Filters, chains: ChainSet): boolean {
  return (!organic || isOrganicRow(row)) && (!vegan || isVeganRow(row)) && (!offers || hasLargeOffer(row, chains));
}
