import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';

/** The ids of the chosen chains; null for every chain. */
export type ChainSet = ReadonlySet<string> | null;

export function chainSet(chainIds: readonly string[] | undefined): ChainSet {
  return chainIds?.length ? new Set(chainIds) : null;
}

export function isChosen(chainId: string, chains: ChainSet): boolean {
  return !chains || chains.has(chainId);
}

export function offersAt(offers: readonly ShelfOffer[], chains: ChainSet): ShelfOffer[] {
  return offers.filter(([chainId]) => isChosen(chainId, chains));
}

/** With no choice of chains every product counts, even one that has no price. */
export function isSoldAt(row: ShelfRow, chains: ChainSet): boolean {
  return !chains || row.p.some(([chainId]) => chains.has(chainId));
}

/** A tap in the chain picker. Choosing them all is stored as no choice, so that a new chain counts when it comes. */
export function toggleChain(chosen: readonly string[], tapped: string, allChains: readonly string[]): string[] {
  const next = chosen.includes(tapped) ? chosen.filter((id) => id !== tapped) : [...chosen, tapped];
  return allChains.every((id) => next.includes(id)) ? [] : next;
}
