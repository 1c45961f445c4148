import { isRecord, parseJson } from '@/lib/values/json';
import { build } from '@/platform/app/build';
import { keyValue } from '@/platform/storage/keyValue';
import type { Food } from '../food';
import { mapSlices, runSliced, type Work } from '../slices';

const STORAGE_KEY = 'velmaris.catalog.built';

export interface BuiltCatalog {
  foods: Food[];
  /** No longer offered, but stored diaries may still refer to them. */
  retired: Food[];
}

interface CacheEntry extends BuiltCatalog {
  key: string;
}

/** Changes with the build and with the shelf catalog. Without a key nothing is cached. */
export function builtCatalogKey(shelfStamp: string | null): string | null {
  // In development the tables change under a fingerprint that was taken when the bundler started.
  if (!build.catalogFingerprint || build.development) return null;
  return `${build.catalogFingerprint}|${shelfStamp ?? 'no-shelf'}`;
}

/** The foods aren't checked one by one: a matching key shows that this very code wrote them. */
export async function readBuiltCatalog(key: string): Promise<BuiltCatalog | null> {
  const entry = parseJson(await keyValue.get(STORAGE_KEY).catch(() => null));
  if (!isRecord(entry) || entry.key !== key || !Array.isArray(entry.foods) || entry.foods.length === 0) return null;
  return { foods: entry.foods, retired: Array.isArray(entry.retired) ? entry.retired : [] };
}

/** Megabytes of JSON, written food by food so that the interface keeps its turns. */
function* entryText({ key, foods, retired }: CacheEntry): Work<string> {
  const foodTexts = yield* mapSlices(foods, (food) => JSON.stringify(food));
  const retiredTexts = yield* mapSlices(retired, (food) => JSON.stringify(food));
  return `{"key":${JSON.stringify(key)},"foods":[${foodTexts.join()}],"retired":[${retiredTexts.join()}]}`;
}

/** A failed write costs only the next launch's time. */
export async function writeBuiltCatalog(entry: CacheEntry): Promise<void> {
  await keyValue.set(STORAGE_KEY, await runSliced(entryText(entry))).catch(() => undefined);
}
