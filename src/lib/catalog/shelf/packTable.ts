import { unique } from '@/lib/values/lists';
import type { Food } from '../food';
import { isBarcode } from '../packs/isBarcode';

interface FoodStore {
  replaceFood(food: Food): Promise<void>;
  removeFood(externalId: string): Promise<void>;
}

/** The food with a pack's own nutrition and barcodes. As the user's food, no later catalog replaces it. */
export function foodWithPackTable(food: Food, pack: Food): Food {
  const { kcal100g, protein100g, carb100g, fat100g, micros } = pack;
  const aliases = unique([...food.aliases, ...pack.aliases.filter(isBarcode)]);
  return { ...food, source: 'user', dataType: 'branded', aliases, kcal100g, protein100g, carb100g, fat100g, micros };
}

/** Stores the food with the pack's table, in place of the pack's own food. */
export async function linkPackToFood(store: FoodStore, food: Food, pack: Food): Promise<Food> {
  const linked = foodWithPackTable(food, pack);
  await store.replaceFood(linked);
  if (pack.externalId !== food.externalId) await store.removeFood(pack.externalId);
  return linked;
}
