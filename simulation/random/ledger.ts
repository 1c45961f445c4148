import type { DiaryRows, MealFields, MealItem } from '@/lib/diary/records';
import { instantOf } from '@/lib/time/instant';

/** The photo fields are left out: they change without a stamp. */
interface Version extends Omit<MealFields, 'photoLocalUri' | 'photoRemotePath'> {
  items: MealItem[];
}

function versionsIn({ meals, items }: DiaryRows): Version[] {
  return meals.map(({ photoLocalUri: _uri, photoRemotePath: _path, ...fields }) => ({
    ...fields,
    items: items.filter(({ mealId }) => mealId === fields.id).sort((a, b) => a.sortOrder - b.sortOrder),
  }));
}

function liveById(versions: Version[]): Record<string, Version> {
  return Object.fromEntries(versions.filter(({ deletedAt }) => !deletedAt).map((version) => [version.id, version]));
}

export function liveMealsIn(diary: DiaryRows): Record<string, Version> {
  return liveById(versionsIn(diary));
}

/** The last thing that the person did to each meal, on whichever device. It knows nothing of the sync. */
export class Ledger {
  private readonly newest = new Map<string, Version>();

  /** Takes note of what was written to the diary since that instant, and gives the meals' ids. */
  record(diary: DiaryRows, since: number): string[] {
    const written = versionsIn(diary).filter(({ updatedAt }) => instantOf(updatedAt) > since);
    for (const version of written) this.newest.set(version.id, structuredClone(version));
    return written.map(({ id }) => id);
  }

  liveMeals(): Record<string, Version> {
    return liveById([...this.newest.values()]);
  }
}
