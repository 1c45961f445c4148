import type { Food } from '@/lib/catalog/food';
import { foldSearchText } from '@/lib/catalog/search/fold';
import type { FoodAccess } from '@/lib/diary/store/repository';
import { uniqueBy } from '@/lib/values/lists';
import { validItems } from '@/lib/values/parse';
import type { OffPack } from './offPack';
import { askOffSearch } from './offRequest';
import { foodFromOffPack } from './packFood';
import { OffPackSchema } from './parsePack';

/** The database allows few searches, and none while a word is still being typed. */
export const OFF_LOOKUP_DEBOUNCE_MS = 900;

/** By folded query, for as long as the app runs. */
const answers = new Map<string, OffPack[]>();

/** The open food database's packs for a text; null when the service asks none. Rejects when it could not be asked. */
export async function fetchOffSearch(text: string): Promise<OffPack[] | null> {
  const folded = foldSearchText(text);
  const known = folded ? answers.get(folded) : [];
  if (known) return known;

  const { products, answered } = await askOffSearch({ q: text.trim() });
  const packs = validItems(OffPackSchema, products);
  if (answered === false) return packs.length > 0 ? packs : null;
  answers.set(folded, packs);
  return packs;
}

/** Stores the packs as foods, so that they can be logged like any other. */
export async function cacheOffHits(repository: FoodAccess, packs: readonly OffPack[]): Promise<Food[]> {
  const foods = uniqueBy(
    packs.map((pack) => foodFromOffPack(pack)),
    ({ id }) => id,
  );
  for (const food of foods) await repository.upsertFood(food);
  return foods;
}
