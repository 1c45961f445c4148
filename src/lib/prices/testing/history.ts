/*
 * Makes price histories for tests from pairs of age and price, counted back from a fixed day so
 * that the results don't depend on today.
 */
import { type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import type { PricePoint } from '../history/pricePoint';

export const TODAY = '2025-04-10';

export function daysAgo(days: number): LocalDate {
  return shiftLocalDate(TODAY, -days);
}

export type PastPrice = [daysAgo: number, price: number];

export function historyOf(prices: readonly PastPrice[], retailer = 'ab'): PricePoint[] {
  return prices.map(([days, price]) => ({ retailer, observed: daysAgo(days), price }));
}
