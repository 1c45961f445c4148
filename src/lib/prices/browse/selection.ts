import { SECTIONS, type SectionId } from '../aisles/tables/sections';
import { type Filters, filtersNamed, filtersOn } from './filters';

/** What someone is looking at in the shop, as far as its address tells. */
export interface Selection {
  aisle: SectionId | null;
  /** In the order of choosing. None means the whole aisle. */
  shelves: readonly string[];
  typed: string;
  filters: Filters;
}

export type ShopParams = Partial<Record<'c' | 'q' | 'f' | 's', string>>;

/** Whatever makes no sense is left out. */
export function selectionOf({ c, q = '', f = '', s = '' }: ShopParams): Selection {
  const aisle = SECTIONS.find(({ id }) => id === c)?.id ?? null;
  return { aisle, shelves: aisle ? s.split(',').filter(Boolean) : [], typed: q, filters: filtersNamed(f.split(',')) };
}

/** What is empty is undefined, which takes it out of the address. */
export function paramsOf({ aisle, shelves, typed, filters }: Selection): ShopParams {
  return {
    c: aisle ?? undefined,
    q: typed.trim() || undefined,
    f: filtersOn(filters).join(',') || undefined,
    s: shelves.join(',') || undefined,
  };
}
