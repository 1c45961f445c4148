/*
 * Reads what the cloud holds for one person through the service's own endpoints: first the index,
 * then each month it names, gathered into one diary. Photos are asked for separately.
 */
import type { MonthSnapshots, SyncIndex } from '@/lib/diary/sync/wire';
import type { DiaryRows } from '@/lib/meal/records';
import type { SignedIn } from '../../service/testing/client';

/** What the service holds for the person, read past the simulated network. */
export async function cloudOf(person: SignedIn) {
  const { months = {}, settings } = (await person.get<SyncIndex>('/api/sync?v=2')).body;
  const diary: DiaryRows = { meals: [], items: [] };
  for (const key of Object.keys(months)) {
    const month = (await person.get<{ months: MonthSnapshots }>(`/api/sync?months=${key}`)).body.months[key];
    diary.meals.push(...(month?.meals ?? []));
    diary.items.push(...(month?.items ?? []));
  }
  // Deleted meals stay in `diary` and are left out here. Sorting lets tests compare ids whatever
  // order the months came in.
  const liveIds = diary.meals.filter((meal) => !meal.deletedAt).map(({ id }) => id);
  return { diary, settings, liveIds: liveIds.sort() };
}

export async function hasCloudPhoto(person: SignedIn, path: string): Promise<boolean> {
  const reply = await person.fetch(`/api/photo?id=${path}`);
  return (await reply.arrayBuffer()).byteLength > 0 && reply.ok;
}
