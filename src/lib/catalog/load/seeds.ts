import { memoizeByIdentity } from '@/lib/values/memoize';
import type { Food } from '../food';

let catalog: readonly Food[] = [];

const idsOf = memoizeByIdentity((foods: readonly Food[]) => new Set(foods.map((food) => food.externalId)));

export function rememberCatalogIds(foods: readonly Food[]): void {
  // Only a diary without SQLite asks for them.
  catalog = foods;
}

/** The seeds replace stored foods in place, except those whose values the user supplied. */
export function mergeFoodSeeds(stored: readonly Food[], seeds: readonly Food[]): Food[] {
  const renewed = new Map(stored.map((food) => [food.externalId, food]));
  const added: Food[] = [];
  for (const seed of seeds) {
    const own = renewed.get(seed.externalId);
    if (!own) added.push(seed);
    // The stored record holds the user's values, but not the size of the pack.
    else renewed.set(seed.externalId, own.source === 'user' ? { packGrams: seed.packGrams, ...own } : seed);
  }
  return [...renewed.values(), ...added];
}

/** The foods that the catalog would not bring back after a restart. */
export function foodsForDisk(foods: readonly Food[]): Food[] {
  return foods.filter(
    ({ source, externalId }) => source === 'user' || (source === 'off' && !idsOf(catalog).has(externalId)),
  );
}
