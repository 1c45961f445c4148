import { sumEuros } from '@/lib/prices/cents';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { addToGroup } from '@/lib/values/lists';
import { median, roundTo } from '@/lib/values/numbers';
import {
  aisleLookup,
  type Candidate,
  type NeedChoice,
  needCandidates,
  type PriceOptions,
  TOLERANCE,
} from './candidates';
import type { HouseholdNeed } from './need';

/** The least share of the needs that a chain must carry to be ranked. */
const MIN_COVERAGE = 0.7;

/** Its `perUnit` is rounded to cents. */
export interface NeedPick extends NeedChoice {
  needId: string;
  /** Of the amount that the household uses, not of whole packs. */
  cost: number;
}

export interface SimulatedChain {
  retailer: string;
  picks: NeedPick[];
  /** The needs that other chains carry and this one does not. */
  missing: string[];
  /** Of the picks alone. */
  total: number;
  /** With each missing need at its typical cost, so that lacking it neither helps nor hurts. */
  estimated: number;
  coverage: number;
}

export interface BasketSimulation {
  /** The cheapest first. */
  ranked: SimulatedChain[];
  /** The chains that carry too little to compare. */
  partial: SimulatedChain[];
  /** The needs that no chain carries. */
  unfilled: string[];
  /** Each other need's median cost across the chains. */
  typical: Map<string, number>;
}

function beats(candidate: Candidate, best: Candidate): boolean {
  const saving = best.perUnit - candidate.perUnit;
  return Math.abs(saving) < TOLERANCE ? candidate.price < best.price : saving > 0;
}

function bestOfEachChain(candidates: readonly Candidate[]): Candidate[] {
  const bests = new Map<string, Candidate>();
  for (const candidate of candidates) {
    const best = bests.get(candidate.retailer);
    if (!best || beats(candidate, best)) bests.set(candidate.retailer, candidate);
  }
  return [...bests.values()];
}

function chainOf(retailer: string, picks: NeedPick[], typical: ReadonlyMap<string, number>): SimulatedChain {
  const picked = new Set(picks.map(({ needId }) => needId));
  const gaps = [...typical].filter(([needId]) => !picked.has(needId));
  const total = sumEuros(picks.map(({ cost }) => cost));
  return {
    retailer,
    picks,
    missing: gaps.map(([needId]) => needId),
    total,
    estimated: sumEuros([total, ...gaps.map(([, cost]) => cost)]),
    coverage: picks.length / typical.size,
  };
}

function cheapestFirst(a: SimulatedChain, b: SimulatedChain): number {
  return a.estimated - b.estimated || a.retailer.localeCompare(b.retailer);
}

export function simulateBasket(
  needs: readonly HouseholdNeed[],
  aisles: Shelf['aisles'],
  { minCoverage = MIN_COVERAGE, ...options }: PriceOptions & { minCoverage?: number } = {},
): BasketSimulation {
  const rowsOf = aisleLookup(aisles);
  const picksAt = new Map<string, NeedPick[]>();
  const typical = new Map<string, number>();

  for (const need of needs) {
    const costAt = (perUnit: number) => roundTo(perUnit * need.amount, 2);
    const bests = bestOfEachChain(needCandidates(need, rowsOf, options));
    for (const { retailer, perUnit, ...choice } of bests) {
      addToGroup(picksAt, retailer, {
        ...choice,
        needId: need.id,
        perUnit: roundTo(perUnit, 2),
        cost: costAt(perUnit),
      });
    }
    if (bests.length > 0) typical.set(need.id, costAt(median(bests.map(({ perUnit }) => perUnit))));
  }

  const chains = Array.from(picksAt, ([retailer, picks]) => chainOf(retailer, picks, typical)).sort(cheapestFirst);
  const carriesEnough = ({ coverage }: SimulatedChain) => coverage >= minCoverage - TOLERANCE;
  return {
    ranked: chains.filter(carriesEnough),
    partial: chains.filter((chain) => !carriesEnough(chain)).sort((a, b) => b.coverage - a.coverage),
    unfilled: needs.map(({ id }) => id).filter((id) => !typical.has(id)),
    typical,
  };
}
