import { roundTo } from '@/lib/values/numbers';

/** The stops of the portion slider: the key of each one's words, and its share of the plate. */
export const PORTION_PRESET_VALUES = [
  { key: 'portionAll', value: 1 },
  { key: 'portionThreeQuarters', value: 0.75 },
  { key: 'portionHalf', value: 0.5 },
  { key: 'portionThird', value: 0.3333 },
  { key: 'portionQuarter', value: 0.25 },
  { key: 'portionBites', value: 0.1 },
] as const;

type PortionKey = (typeof PORTION_PRESET_VALUES)[number]['key'];

const WHOLE_FROM = 0.99;
const REACH = 0.02;
const BITES_REACH = 0.03;

/** How far from a stop a share still takes its words. */
function reachOf(key: PortionKey): number {
  return key === 'portionBites' ? BITES_REACH : REACH;
}

/** The words of the stop that a share is close to, else the share as a percentage. */
export function portionText(fraction: number, words: Record<PortionKey, string>): string {
  const share = roundTo(fraction, 3);
  if (share >= WHOLE_FROM) return words.portionAll;
  const [, ...parts] = PORTION_PRESET_VALUES;
  const near = parts.find(({ key, value }) => Math.abs(share - value) < reachOf(key));
  return near ? words[near.key] : `${Math.round(share * 100)}%`;
}
