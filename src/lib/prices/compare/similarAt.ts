import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { sumBy } from '@/lib/values/lists';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { toCents, toEuros } from '../cents';
import { priceAt } from './compareBasket';
import { describingWords, type FatRelation, fatRelation, percentages } from './describingWords';

const MAX_SIZE_RATIO = 1.7;
const UNKNOWN_SIZE = { fit: 0.5, per: 1 };
const WORD_WEIGHT = 2;
const BEST_FIT = WORD_WEIGHT + 1;
const FAT_RANK: Record<FatRelation, number> = { none: 0, match: 0.5, clash: -3 };
const TIE = 1e-9;

const VERY_CLOSE = 0.75;
const CLOSE = 0.5;
/** Another fat level is never called close, however alike the names are. */
const CLOSEST_ON_CLASH = 0.49;

export interface SimilarProduct {
  row: ShelfRow;
  price: number;
  /** How many of its packs make one wanted pack. */
  per: number;
  /** From 0 to 1. */
  closeness: number;
}

interface Candidate extends SimilarProduct {
  rank: number;
}

export type ClosenessBand = 'veryClose' | 'close' | 'loose';

/** A basket reads the same aisles for every line at every chain, and again at each step of a quantity. */
const describe = memoizeByIdentity((row: ShelfRow) => {
  const words = describingWords(row);
  return { words: [...words], fats: [...percentages(words)], unit: row.u?.toLowerCase() ?? '' };
});

function sizeMatch(wanted: ShelfRow, row: ShelfRow) {
  if (!wanted.q || !row.q) return UNKNOWN_SIZE;
  const ratio = row.q / wanted.q;
  if (ratio > MAX_SIZE_RATIO || ratio < 1 / MAX_SIZE_RATIO) return null;
  return { fit: 1 - Math.abs(Math.log(ratio)) / Math.log(MAX_SIZE_RATIO), per: 1 / ratio };
}

function wordFit(wanted: readonly string[], offered: readonly string[]): number {
  const shared = sumBy(wanted, (word) => Number(offered.includes(word)));
  return (WORD_WEIGHT * shared) / Math.max(1, Math.min(wanted.length, offered.length));
}

function candidateAt(wanted: ShelfRow, row: ShelfRow, chainId: string): Candidate | null {
  const size = sizeMatch(wanted, row);
  if (!size) return null;
  const price = priceAt(row.p, chainId);
  if (price === undefined) return null;
  const own = describe(wanted);
  const other = describe(row);
  if (own.unit !== other.unit) return null;

  const fit = wordFit(own.words, other.words) + size.fit;
  const fat = fatRelation(own.fats, other.fats);
  const closeness = Math.min(fat === 'clash' ? CLOSEST_ON_CLASH : 1, fit / BEST_FIT);
  return { row, price, per: size.per, closeness, rank: fit + FAT_RANK[fat] };
}

function beats(candidate: Candidate, best: Candidate): boolean {
  const lead = candidate.rank - best.rank;
  return Math.abs(lead) < TIE ? candidate.price * candidate.per < best.price * best.per : lead > 0;
}

/** The product of the aisle that best stands in for the wanted one at a chain. */
export function similarAt(
  wanted: ShelfRow,
  chainId: string,
  aisle: readonly ShelfRow[],
  refused: ReadonlySet<string> | null = null,
): SimilarProduct | null {
  let best: Candidate | null = null;
  for (const row of aisle) {
    const candidate = candidateAt(wanted, row, chainId);
    if (!candidate || row.id === wanted.id || refused?.has(row.id)) continue;
    if (!best || beats(candidate, best)) best = candidate;
  }
  return best && { row: best.row, price: best.price, per: best.per, closeness: best.closeness };
}

export function closenessBand(closeness: number): ClosenessBand {
  if (closeness >= VERY_CLOSE) return 'veryClose';
  return closeness >= CLOSE ? 'close' : 'loose';
}

/** What one wanted pack's worth of it costs. */
export function substituteCost({ price, per }: Pick<SimilarProduct, 'price' | 'per'>): number {
  return toEuros(toCents(price * per));
}
