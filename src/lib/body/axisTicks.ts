import { roundTo } from '@/lib/values/numbers';

const MOST_GAPS = 3;
const ROUND_FACTORS = [1, 2, 2.5, 5];

/** From two to five round values, evenly spaced, that take in both ends. */
export function axisTicks(low: number, high: number, minSpan = 1): number[] {
  const span = Math.max(high - low, minSpan);
  const magnitude = 10 ** Math.floor(Math.log10(span / MOST_GAPS));
  const step = magnitude * (ROUND_FACTORS.find((factor) => span / (factor * magnitude) <= MOST_GAPS) ?? 10);
  const first = Math.floor(low / step);
  const gaps = Math.max(Math.ceil(high / step) - first, 1);
  return Array.from({ length: gaps + 1 }, (_, index) => roundTo((first + index) * step, 3));
}
