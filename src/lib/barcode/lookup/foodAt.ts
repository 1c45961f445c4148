import type { Food } from '@/lib/catalog/food';
import { findShelfFood } from '@/lib/catalog/load/catalog';
import { isShelfTarget } from '@/lib/catalog/shelf/pkId';
import type { FoodAccess } from '@/lib/diary/store/repository';

/** The food with that external id. Rejects for a shelf product on a device that has no shelf yet. */
export async function foodAt(target: string, repository: FoodAccess): Promise<Food | undefined> {
  const held = (await repository.listFoods()).find(({ externalId }) => externalId === target);
  if (held || !isShelfTarget(target)) return held;
  const late = await findShelfFood(target);
  if (late) await repository.upsertFood(late);
  return late;
}
