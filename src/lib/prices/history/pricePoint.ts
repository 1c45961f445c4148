import { DAY_MS } from '@/lib/time/instant';
import { dateOfDay, dayNumber, type LocalDate } from '@/lib/time/localDate';

/** A chain's price of a product, or its total for a basket, from that day on. */
export interface PricePoint {
  /** The product, where a reply holds several. */
  id?: string;
  retailer: string;
  observed: LocalDate;
  price: number;
}

/** A chain's price today. */
export interface ChainPrice {
  retailer: string;
  price: number;
}

/** Price history counts its days from UTC midnight, where every day is as long. */
export function dayStart(day: LocalDate): number {
  return dayNumber(day) * DAY_MS;
}

export function dayAt(time: number): LocalDate {
  return dateOfDay(time / DAY_MS);
}

export interface TimedPrice {
  time: number;
  price: number;
}

/** One chain's prices, oldest first. */
export function chainHistory(history: readonly PricePoint[], retailer: string): TimedPrice[] {
  return history
    .filter((point) => point.retailer === retailer)
    .map(({ observed, price }) => ({ time: dayStart(observed), price }))
    .sort((a, b) => a.time - b.time);
}
