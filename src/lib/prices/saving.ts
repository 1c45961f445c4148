import type { ShelfOffer, ShelfRow } from '@/lib/catalog/shelf/records';
import { type ChainSet, offersAt } from './basket/chains';

/** The share taken off the usual price, from 0 to 1. */
export function saving([, price, , , usual = 0]: ShelfOffer): number {
  return usual > price ? 1 - price / usual : 0;
}

/** The offer that saves most at the chosen chains; null when none saves anything. */
export function bestOffer(row: ShelfRow, chains: ChainSet): ShelfOffer | null {
  const reduced = offersAt(row.p, chains).filter((offer) => saving(offer) > 0);
  return reduced.sort((a, b) => saving(b) - saving(a))[0] ?? null;
}

export function savingPercent(offer: ShelfOffer): number {
  return Math.round(saving(offer) * 100);
}

/** "−25%" */
export function savingLabel(offer: ShelfOffer): string {
  return `−${savingPercent(offer)}%`;
}
