import * as v from 'valibot';
import type { Food } from '@/lib/catalog/food';
import { shelfForBarcode } from '@/lib/catalog/packs/foodPrices';
import type { FoodAccess } from '@/lib/diary/store/repository';
import { normalizeBarcode } from '../barcode';
import { askOffSearch } from './offRequest';
import { packFood } from './packFood';
import { OffPackSchema } from './parsePack';

export type PackMiss = 'unknown' | 'unreachable';

/** Fetches a canonical code's pack and stores it as a food. `afresh` passes over what the service remembers. */
export async function fetchPack(code: string, repository: FoodAccess, afresh = false): Promise<Food | PackMiss> {
  // A pack goes without the shelf's names when that can't be asked.
  const shelfRow = shelfForBarcode(code).catch(() => null);
  const reply = await askOffSearch({ barcode: code, ...(afresh && { retry: '1' }) }).catch(() => null);
  if (!reply) return 'unreachable';
  const pack = v.safeParse(OffPackSchema, reply.product);
  if (!pack.success) return reply.product ? 'unreachable' : 'unknown';

  const food = packFood(pack.output, code, await shelfRow);
  await repository.upsertFood(food);
  return food;
}

async function fetchAgain(raw: string, repository: FoodAccess, afresh: boolean): Promise<Food | PackMiss> {
  const code = normalizeBarcode(raw);
  return code ? fetchPack(code, repository, afresh).catch((): PackMiss => 'unreachable') : 'unreachable';
}

/** Brings the stored food of a barcode up to date. Never fails. */
export async function refreshBarcode(raw: string, repository: FoodAccess): Promise<'updated' | PackMiss> {
  const fetched = await fetchAgain(raw, repository, false);
  return typeof fetched === 'string' ? fetched : 'updated';
}

/** For a user who doubts a pack's values. Never fails. */
export function lookupBarcodeAgain(raw: string, repository: FoodAccess): Promise<Food | PackMiss> {
  return fetchAgain(raw, repository, true);
}
