import * as v from 'valibot';
import type { Food } from '@/lib/catalog/food';
import type { DiaryRows, MealFields, MealItem } from '@/lib/meal/records';
import { nowIso } from '@/lib/time/instant';
import { isRecord, parseJson } from '@/lib/values/json';
import { keyValue } from '@/platform/storage/keyValue';
import { distrustSyncState } from '../syncedStore';

const DIARY_KEY = 'velmaris.diary';

const QUOTA_ERROR_NAMES: unknown[] = ['QuotaExceededError', 'NS_ERROR_DOM_QUOTA_REACHED'];
const QUOTA_ERROR_CODE = 22;

export interface DiaryDocument extends DiaryRows {
  foods: Food[];
  /** By meal, the `updatedAt` that the cloud is known to hold. */
  sentStamps: Record<string, string>;
}

/** Only this app writes the records, and an older version's may lack fields: a closer check would lose meals. */
function recordList<Stored>() {
  return v.nullish(v.array(v.custom<Stored>((value) => isRecord(value) && typeof value.id === 'string')), () => []);
}

const documentSchema = v.pipe(
  v.custom<Record<string, unknown>>(isRecord),
  v.object({
    meals: recordList<MealFields>(),
    items: recordList<MealItem>(),
    foods: recordList<Food>(),
    sentStamps: v.fallback(v.record(v.string(), v.string()), {}),
  }),
);

/** Null when there is none. A document that can't be read is moved to a key of its own, where the next save won't overwrite it. */
export async function readDocument(): Promise<DiaryDocument | null> {
  const text = await keyValue.get(DIARY_KEY);
  const parsed = v.safeParse(documentSchema, parseJson(text));
  if (parsed.success) return parsed.output;

  if (text) {
    const asideKey = `${DIARY_KEY}.unreadable.${nowIso()}`;
    await keyValue.set(asideKey, text);
    await removeDocument();
    console.warn(`diary unreadable; set aside as ${asideKey}`);
  }
  return null;
}

export function removeDocument(): Promise<void> {
  return keyValue.remove(DIARY_KEY);
}

function isQuotaError(error: unknown): boolean {
  if (!isRecord(error)) return false;
  return (
    QUOTA_ERROR_NAMES.includes(error.name) || error.code === QUOTA_ERROR_CODE || /quota/i.test(String(error.message))
  );
}

/** On full storage the foods are given up first, then the save. The last good document stays either way. */
export async function writeDocument({ foods, ...diary }: DiaryDocument): Promise<void> {
  let storageFull: unknown;
  for (const keptFoods of [foods, []]) {
    try {
      return await keyValue.set(DIARY_KEY, JSON.stringify({ ...diary, foods: keptFoods }));
    } catch (error) {
      if (!isQuotaError(error)) throw error;
      storageFull = error;
    }
  }
  console.warn('diary cache full; meals kept in memory and pushed to the server', storageFull);
  await distrustSyncState();
}
