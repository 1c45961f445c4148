/*
 * Draws a chain's total as a bar, olive for the first ranked chain and sage otherwise.
 */
import type { SimulatedChain } from '@/lib/household/simulateBasket';
import { Meter } from '@/ui/figures/Meter';
import { colors } from '@/ui/theme/tokens';

const LEAST_SHARE = 0.02;

interface ShareBarProps {
  chain: SimulatedChain;
  ranked: readonly SimulatedChain[];
}

/** A chain's total against the dearest chain's. */
export function ShareBar({ chain, ranked }: ShareBarProps) {
  // Totals of 40 and 50 give 0.8 and 1. The 0.01 floor avoids dividing by zero.
  const share = chain.estimated / Math.max(0.01, ...ranked.map(({ estimated }) => estimated));
  return (
    <Meter value={Math.max(LEAST_SHARE, share)} height={6} color={chain === ranked[0] ? colors.olive : colors.sage} />
  );
}
