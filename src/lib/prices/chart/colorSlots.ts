import type { ChainPrice } from '../history/pricePoint';

const ON_AT_FIRST = 3;

/** The chain that holds each of the chart's colours; a chain without one is off. Nobody's colour ever shifts. */
export type ColorSlots = readonly (string | null)[];

/** In the order of their ids, so that the same chains get the same colours whichever is the cheapest. */
export function firstSlots(offers: readonly ChainPrice[]): ColorSlots {
  return offers
    .slice(0, ON_AT_FIRST)
    .map(({ retailer }) => retailer)
    .sort();
}

/** The last chain that is on stays on. */
export function toggleSlot(slots: ColorSlots, retailer: string): ColorSlots {
  if (slots.includes(retailer)) {
    const others = slots.map((holder) => (holder === retailer ? null : holder));
    return others.some(Boolean) ? others : slots;
  }
  const free = slots.indexOf(null);
  return free < 0 ? [...slots, retailer] : slots.map((holder, slot) => (slot === free ? retailer : holder));
}
