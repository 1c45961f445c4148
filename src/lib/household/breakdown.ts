import { sumEuros, toCents } from '@/lib/prices/cents';
import { type HouseholdNeed, NEED_SECTIONS, type NeedSection } from './need';
import type { BasketSimulation, NeedPick, SimulatedChain } from './simulateBasket';

export interface BreakdownLine {
  need: HouseholdNeed;
  pick: NeedPick | undefined;
  /** Null for a gap that the chain's total does not count. */
  cost: number | null;
}

interface BreakdownSection {
  section: NeedSection;
  lines: BreakdownLine[];
  subtotal: number;
}

function pickFor(chain: SimulatedChain, need: HouseholdNeed): NeedPick | undefined {
  return chain.picks.find(({ needId }) => needId === need.id);
}

/** The subtotals add up to the total shown for the chain: estimated when it is ranked, else of its picks alone. */
export function breakdownOf(
  chain: SimulatedChain,
  needs: readonly HouseholdNeed[],
  sim: BasketSimulation,
): BreakdownSection[] {
  const countsGaps = sim.ranked.includes(chain);
  const all = needs.flatMap((need): BreakdownLine[] => {
    const typical = sim.typical.get(need.id);
    if (typical === undefined) return [];
    const pick = pickFor(chain, need);
    return [{ need, pick, cost: pick?.cost ?? (countsGaps ? typical : null) }];
  });
  return NEED_SECTIONS.flatMap((section) => {
    const lines = all.filter(({ need }) => need.section === section);
    return lines.length > 0 ? { section, lines, subtotal: sumEuros(lines.map(({ cost }) => cost ?? 0)) } : [];
  });
}

export interface ChainPick extends NeedPick {
  retailer: string;
}

/** What each chain takes for a need, the cheapest per unit first. */
export function picksAcrossChains({ ranked, partial }: BasketSimulation, need: HouseholdNeed): ChainPick[] {
  return [...ranked, ...partial]
    .flatMap((chain) => {
      const pick = pickFor(chain, need);
      return pick ? { ...pick, retailer: chain.retailer } : [];
    })
    .sort((a, b) => a.perUnit - b.perUnit || a.cost - b.cost);
}

/** The unit price is shown in whole cents, which many pieces turn into more than the cost: then it is no equation. */
export function costSign({ amount }: HouseholdNeed, { perUnit, cost }: NeedPick): '=' | '≈' {
  return toCents(amount * perUnit) === toCents(cost) ? '=' : '≈';
}
