import { servingOfBiggerPack } from '@/lib/amounts/serving';
import type { Food } from '@/lib/catalog/food';
import { gramsFullOf } from '@/lib/meal/macros';
import { roundTo } from '@/lib/values/numbers';
import { gramsEaten, type Plate, soleItem } from './plate';

export const SERVING_STOPS = [0.5, 1, 1.5, 2];

export interface Servings {
  /** Of one serving. */
  grams: number;
  eaten: number;
  max: number;
}

/**
 * A plate that is one food out of a larger pack is counted in servings.
 * The stored plate decides that, and how far the slider reaches, so that neither changes under the finger.
 */
export function servingsOf(shown: Plate, stored: Plate, food: Food | undefined): Servings | null {
  const itemId = soleItem(shown)?.id;
  const storedItem = stored.items.find(({ id }) => id === itemId);
  const grams = food && storedItem && servingOfBiggerPack(food, gramsFullOf(storedItem));
  if (!grams) return null;

  const servingsOn = (plate: Plate) => roundTo(gramsEaten(plate) / grams, 2);
  const most = Math.max(...SERVING_STOPS, servingsOn(shown), servingsOn(stored));
  return { grams, eaten: servingsOn(shown), max: Math.ceil(2 * most) / 2 };
}
