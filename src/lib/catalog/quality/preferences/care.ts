import { itemsOf } from '@/lib/values/json';

export const CARE_MORE = ['protein', 'fibre'] as const;
export const CARE_LESS = ['sugar', 'sodium', 'satFat', 'processing'] as const;
export const CARE_KEYS = [...CARE_MORE, ...CARE_LESS] as const;

export type CareKey = (typeof CARE_KEYS)[number];

/** The points of a factor that the user cares about count this many times. */
export const CARE_WEIGHT = 1.5;

let active: ReadonlySet<CareKey> = new Set();
let version = 0;

export function parseCare(value: unknown): CareKey[] {
  return CARE_KEYS.filter((key) => itemsOf(value).includes(key));
}

/** The settings store keeps this in step, so that scoring a food needs no store. */
export function setScoreCare(value: unknown): void {
  const keys = parseCare(value);
  if (keys.length === active.size && keys.every((key) => active.has(key))) return;
  active = new Set(keys);
  version += 1;
}

export function scoreCare(): ReadonlySet<CareKey> {
  return active;
}

/** Moves whenever the active set changes: a cached score holds only while it stands still. */
export function careVersion(): number {
  return version;
}
