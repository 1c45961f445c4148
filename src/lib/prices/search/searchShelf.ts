import type { Food } from '@/lib/catalog/food';
import type { Care } from '@/lib/catalog/quality/care';
import type { ScoredFood } from '@/lib/catalog/search/ranking/score';
import { scoreFoods } from '@/lib/catalog/search/ranking/scoreFoods';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { lazySort } from '@/lib/values/lazySort';
import type { ChainSet } from '../basket/chains';
import type { Shelf } from '../shelf/shelf';
import { byUnitPrice, unitsByCount } from '../unitPrice';
import { type CompareMatches, type Match, matchesOf, preferring, rankShelf } from './rankShelf';

export type ShelfSearchOrder = 'relevance' | 'price';

export interface ShelfSearchOptions {
  chains?: ChainSet;
  /** 0 gives the counts alone. */
  limit?: number;
  /** Searches these instead of the whole shelf. Pass the same list from call to call. */
  foods?: readonly Food[] | null;
  filter?: ((row: ShelfRow) => boolean) | null;
  order?: ShelfSearchOrder;
  care?: Care;
}

export interface ShelfSearchResult {
  /** The first matches at the chosen chains. */
  rows: ShelfRow[];
  /** How many matches the chosen chains have. */
  total: number;
  /** How many of those are what was asked for, and so lead the order by price. By relevance, all of them. */
  first: number;
  /** How many matches only other chains have. */
  hidden: number;
  /** The first of those. */
  elsewhere: ShelfRow[];
  /** The chosen chains have only near misses. `elsewhere` then holds just what the query names well. */
  near: boolean;
}

interface Ordering {
  compare: CompareMatches;
  leads(match: Match): boolean;
}

const DEFAULT_LIMIT = 40;

/** A screen asks again for the counts and for each further page. */
const lastScored = new WeakMap<readonly Food[], { query: string; hits: ScoredFood[] }>();

function hitsOf(foods: readonly Food[], query: string): ScoredFood[] {
  const last = lastScored.get(foods);
  if (last?.query === query) return last.hits;
  const hits = scoreFoods(foods, query, true);
  lastScored.set(foods, { query, hits });
  return hits;
}

/** The cheapest milk must not be a milk chocolate: what the query really names is put in order first. */
function priceOrdering(matches: readonly Match[], byRank: CompareMatches, chains: ChainSet): Ordering {
  const exact = matches.filter((match) => match.exact);
  const asked = exact.length > 0 ? exact : matches.filter((match) => match.called);
  const inNamedAisle = preferring(asked, (match) => match.fit > 0);
  const leading = new Set(preferring(inNamedAisle, (match) => match.hit.ofItself));
  const leads = (match: Match) => leading.has(match);

  const ranked = [...(leading.size > 0 ? leading : matches)].sort(byRank);
  const byPrice = byUnitPrice(chains, unitsByCount(ranked.map((match) => match.row)));
  return { leads, compare: (a, b) => Number(leads(b)) - Number(leads(a)) || byPrice(a.row, b.row) || byRank(a, b) };
}

function isNamedWell({ exact, hit }: Match): boolean {
  return exact && hit.closeness >= 1;
}

function firstRows(matches: readonly Match[], compare: CompareMatches, limit: number): ShelfRow[] {
  const rows: ShelfRow[] = [];
  if (limit === 0) return rows;
  for (const { row } of lazySort(matches, compare)) {
    rows.push(row);
    if (rows.length === limit) break;
  }
  return rows;
}

export function searchShelf(shelf: Shelf, query: string, options: ShelfSearchOptions = {}): ShelfSearchResult {
  const { chains = null, limit = DEFAULT_LIMIT, foods, filter, order, care } = options;
  const hits = query.trim() ? hitsOf(foods ?? shelf.foods, query) : [];
  const unfiltered = matchesOf(shelf, hits, query, chains, care);
  const byRank = rankShelf(unfiltered, chains);

  const matches = filter ? unfiltered.filter((match) => filter(match.row)) : unfiltered;
  const { compare, leads }: Ordering =
    order === 'price' ? priceOrdering(matches, byRank, chains) : { compare: byRank, leads: () => true };

  const here = chains ? matches.filter((match) => match.chains > 0) : matches;
  const others = chains ? matches.filter((match) => match.chains === 0) : [];
  const near = here.length > 0 && !here.some(isNamedWell) && others.some(isNamedWell);
  return {
    rows: firstRows(here, compare, limit),
    total: here.length,
    first: here.filter(leads).length,
    hidden: others.length,
    elsewhere: firstRows(near ? others.filter(isNamedWell) : others, compare, limit),
    near,
  };
}
