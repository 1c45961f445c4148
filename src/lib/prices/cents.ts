import { sumBy } from '@/lib/values/lists';

/** Prices are added up and compared in whole cents: sums of euros drift. */
export function toCents(euros: number): number {
  return Math.round(euros * 100);
}

export function toEuros(cents: number): number {
  return cents / 100;
}

/** Equal sums come out equal, whatever the order of the amounts. */
export function sumEuros(amounts: readonly number[]): number {
  return toEuros(sumBy(amounts, toCents));
}
