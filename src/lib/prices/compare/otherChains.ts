import { toCents, toEuros } from '../cents';
import type { BasketChains } from './basketChains';
import { isComplete, type RankedChain } from './fillGaps';

export interface OtherChain {
  chain: RankedChain;
  /** No chain that has everything is cheaper. */
  best: boolean;
  /** Euros above the one-shop answer; null when it is no dearer or can't be compared. */
  dearerBy: number | null;
}

/** The chains that neither one-shop answer names, in their ranked order. */
export function otherChains({ ranked, answers: { same, similar } }: BasketChains): OtherChain[] {
  const reference = (similar ?? same)?.total ?? Infinity;
  return ranked
    .filter(({ retailer }) => retailer !== same?.retailer && retailer !== similar?.retailer)
    .map((chain) => {
      const extra = chain.withSimilar === null ? 0 : toCents(chain.withSimilar - reference);
      return {
        chain,
        best: isComplete(chain) && chain.total === same?.total,
        dearerBy: extra > 0 ? toEuros(extra) : null,
      };
    });
}
