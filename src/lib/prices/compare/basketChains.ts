import type { BasketLine } from '@/state/stored/savedBasket';
import type { ChainSet } from '../basket/chains';
import type { Shelf } from '../shelf/shelf';
import { type BasketAnswers, basketAnswers } from './basketAnswers';
import { type BasketComparison, compareBasket } from './compareBasket';
import { fillGaps, type RankedChain } from './fillGaps';

/** A basket compared, with all that it was compared from. */
export interface BasketChains {
  lines: readonly BasketLine[];
  shelf: Shelf;
  chosen: ChainSet;
  comparison: BasketComparison;
  ranked: RankedChain[];
  answers: BasketAnswers;
}

export function basketChains(lines: readonly BasketLine[], shelf: Shelf, chosen: ChainSet): BasketChains {
  const comparison = compareBasket(lines, shelf.rows, chosen);
  const ranked = fillGaps(comparison.chains, lines, shelf.rows, shelf.aisles);
  const answers = basketAnswers(comparison, ranked, lines, shelf.rows, chosen);
  // The inputs go back with the results, so a reader never pairs a ranking with another basket's
  // lines.
  return { lines, shelf, chosen, comparison, ranked, answers };
}
