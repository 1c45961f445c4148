import { itemsOf } from '@/lib/values/json';
import { memoize } from '@/lib/values/memoize';

export const CARE_MORE = ['protein', 'fibre'] as const;
export const CARE_LESS = ['sugar', 'sodium', 'satFat', 'processing'] as const;
export const CARE_KEYS = [...CARE_MORE, ...CARE_LESS] as const;

export type CareKey = (typeof CARE_KEYS)[number];

/** The points of a factor that the user cares about count this many times. */
export const CARE_WEIGHT = 1.5;

export type Care = ReadonlySet<CareKey>;

const careNamed = memoize((keys): Care => new Set(parseCare(keys.split(','))));

let active = careOf([]);

export function parseCare(value: unknown): CareKey[] {
  return CARE_KEYS.filter((key) => itemsOf(value).includes(key));
}

/** The same keys always give the same set, so a cached score or a memo may depend on it. */
export function careOf(value: unknown): Care {
  return careNamed(parseCare(value).join());
}

/** The settings store keeps this in step, so that ranking a search needs no store. A screen asks `useScoreCare`. */
export function setScoreCare(value: unknown): void {
  active = careOf(value);
}

export function scoreCare(): Care {
  return active;
}
