import type { BasketLine } from '@/state/stored/savedBasket';
import { toCents, toEuros } from '../cents';
import type { Shelf } from '../shelf/shelf';
import { type ChainTotal, fullestThenCheapest } from './compareBasket';
import { type SimilarProduct, similarAt, substituteCost } from './similarAt';

export interface Substitute extends SimilarProduct {
  /** The line that it stands in for. */
  forId: string;
}

export interface RankedChain extends ChainTotal {
  substitutes: Substitute[];
  /** Ids of the missing lines that nothing stands in for. */
  gaps: string[];
  /** The total of the whole basket, by which chains compare. Null while a gap remains. */
  withSimilar: number | null;
}

export function isComplete(chain: ChainTotal): boolean {
  return chain.missing.length === 0;
}

/** It lacks lines, but has something similar for each. */
export function isCovered(chain: RankedChain): chain is RankedChain & { withSimilar: number } {
  return !isComplete(chain) && chain.withSimilar !== null;
}

export function substituteFor(chain: RankedChain, lineId: string): Substitute | undefined {
  return chain.substitutes.find(({ forId }) => forId === lineId);
}

/** The complete chains, then the covered ones from the cheapest, then those with gaps. */
export function fillGaps(
  chains: readonly ChainTotal[],
  lines: readonly BasketLine[],
  rows: Shelf['rows'],
  aisles: Shelf['aisles'],
): RankedChain[] {
  const linesById = new Map(lines.map((line) => [line.id, line]));

  function similarTo({ id, exact, refused }: BasketLine, chainId: string): SimilarProduct | null {
    const row = rows.get(id);
    const aisle = row?.c && aisles.get(row.c);
    return row && aisle && !exact ? similarAt(row, chainId, aisle, refused ? new Set(refused) : null) : null;
  }

  function fill(chain: ChainTotal): RankedChain {
    const substitutes: Substitute[] = [];
    const gaps: string[] = [];
    let cents = toCents(chain.total);
    for (const id of chain.missing) {
      const line = linesById.get(id) ?? { id, qty: 1 };
      const similar = similarTo(line, chain.retailer);
      if (similar) {
        substitutes.push({ ...similar, forId: id });
        cents += toCents(substituteCost(similar)) * line.qty;
      } else gaps.push(id);
    }
    return { ...chain, substitutes, gaps, withSimilar: gaps.length > 0 ? null : toEuros(cents) };
  }

  const filled = chains.map(fill).sort(fullestThenCheapest);
  return [
    ...filled.filter(isComplete),
    ...filled.filter(isCovered).sort((a, b) => a.withSimilar - b.withSimilar),
    ...filled.filter(({ gaps }) => gaps.length > 0),
  ];
}
