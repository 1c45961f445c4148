import type { BasketLine } from '@/state/stored/savedBasket';
import type { ChainSet } from '../basket/chains';
import { sumEuros, toCents, toEuros } from '../cents';
import type { Shelf } from '../shelf/shelf';
import { type PricedLine, priceAt, pricedLines } from './compareBasket';
import { type RankedChain, type Substitute, substituteFor } from './fillGaps';
import { substituteCost } from './similarAt';

export interface DiffLine {
  id: string;
  qty: number;
  kind: 'swap' | 'same';
  /** Like `after`, the price of one pack. */
  before: number | null;
  after: number;
  /** For the whole line. */
  delta: number | null;
  substitute?: Substitute;
}

export interface AlternativeDiff {
  /** The swaps first, and of each kind the largest saving first. */
  lines: DiffLine[];
  swaps: number;
  same: number;
}

function diffLine({ id, qty, offers }: PricedLine, fromChain: string | null, to: RankedChain): DiffLine | null {
  const [cheapest] = offers;
  const substitute = substituteFor(to, id);
  const after = substitute ? substituteCost(substitute) : priceAt(offers, to.retailer);
  if (!cheapest || after === undefined) return null;

  const before = priceAt(offers, fromChain ?? cheapest[0]) ?? null;
  const delta = before === null ? null : toEuros((toCents(after) - toCents(before)) * qty);
  return { id, qty, kind: substitute ? 'swap' : 'same', before, after, delta, substitute };
}

function sumOfDeltas(lines: readonly DiffLine[]): number {
  return sumEuros(lines.map(({ delta }) => delta ?? 0));
}

/** What changes, line by line, in going from one chain (or, with none, from the cheapest prices) to another. */
export function alternativeDiff(
  lines: readonly BasketLine[],
  rows: Shelf['rows'],
  chosen: ChainSet,
  fromChain: string | null,
  to: RankedChain,
): AlternativeDiff {
  const changes = pricedLines(lines, rows, chosen)
    .flatMap((line) => diffLine(line, fromChain, to) ?? [])
    .sort((a, b) => (a.delta ?? 0) - (b.delta ?? 0));
  const swaps = changes.filter(({ kind }) => kind === 'swap');
  const same = changes.filter(({ kind }) => kind === 'same');
  return { lines: [...swaps, ...same], swaps: sumOfDeltas(swaps), same: sumOfDeltas(same) };
}
