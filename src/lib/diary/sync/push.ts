import { putMonths } from '@/lib/cloud/sync';
import { nowIso } from '@/lib/time/instant';
import { useAccount } from '@/state/account';
import { useSettings } from '@/state/settings';
import type { MonthKey } from '../monthKeys';
import { discardLocalPhoto, holdsPhoto } from '../photos/mealPhotos';
import type { MealFields } from '../records';
import { getRepository } from '../store/openRepository';
import { readCursor } from './cursor';
import { awaitsPhotoUpload, expiredPushedTombstones, isDirty, settingsDirty } from './dirty';
import type { Generation } from './generation';
import { mergeMonthLocally } from './months/mergeMonth';
import { gatherOutgoing } from './months/outgoing';
import { uploadPendingPhotos } from './photos/upload';
import { applyCloudSettings, settingsSlice } from './settings';
import type { MonthSnapshots, MonthsPut } from './wire';

/** One push. The sync state is saved last, so after a failure the next push sends the same changes again. */
export async function sendChanges(generation: Generation): Promise<void> {
  // The start and not the end: what changes while the push runs has to lie after the cursor.
  const startedAt = nowIso();
  await uploadPendingPhotos(generation);

  const cursor = readCursor();
  const { batches, tombstones } = gatherOutgoing(await getRepository().exportForPush(cursor), cursor);
  const settingsUpdatedAt = unsentSettingsStamp(cursor);
  if (batches.length === 0 && !settingsUpdatedAt) return;

  const answered: MonthSnapshots = {};
  for (const months of batches.length > 0 ? batches : [{}]) {
    const settings = settingsUpdatedAt ? { settings: settingsSlice(), settingsUpdatedAt } : {};
    Object.assign(answered, await exchange({ months, ...settings }, generation));
  }
  if (tombstones.length > 0) await purge(tombstones, cursor, generation);

  generation.throwIfEnded();
  const { monthVersions, setAccount } = useAccount.getState();
  setAccount({ syncCursor: startedAt, lastSyncAt: nowIso(), monthVersions: versionsAfter(monthVersions, answered) });
}

/** How many meals have a change, a deletion or a photo that only this device holds. */
export async function unsentMeals(): Promise<number> {
  const cursor = readCursor();
  const { meals } = await getRepository().exportForPush(cursor);
  const isUnsent = async (meal: MealFields) => isDirty(meal, cursor) || (awaitsPhotoUpload(meal) && holdsPhoto(meal));
  return (await Promise.all(meals.map(isUnsent))).filter(Boolean).length;
}

function unsentSettingsStamp(cursor: string | null): string | null {
  const stamp = useSettings.getState().settingsUpdatedAt;
  return useAccount.getState().hasPulled && settingsDirty(stamp, cursor) ? stamp : null;
}

/** Sends one request and takes in its reply. Gives the cloud's copies of the months sent. */
async function exchange(body: MonthsPut, generation: Generation): Promise<MonthSnapshots> {
  generation.throwIfEnded();
  const reply = await putMonths(body);

  const answered: MonthSnapshots = {};
  for (const key of Object.keys(body.months)) {
    const snapshot = reply.months?.[key];
    if (!snapshot) continue;
    generation.throwIfEnded();
    await mergeMonthLocally(key, snapshot);
    answered[key] = snapshot;
  }
  generation.throwIfEnded();
  applyCloudSettings(reply);
  return answered;
}

async function purge(tombstones: MealFields[], cursor: string | null, generation: Generation): Promise<void> {
  const repository = getRepository();
  // Read again: a device that was long offline may have edited one of them later, and its copy has just been merged.
  const { meals } = await repository.exportForPush(cursor);
  const ids = new Set(tombstones.map(({ id }) => id));
  const expired = expiredPushedTombstones(meals, cursor).filter(({ id }) => ids.has(id));

  generation.throwIfEnded();
  await repository.purgeMeals(expired.map(({ id }) => id));
  for (const meal of expired) await discardLocalPhoto(meal);
}

function versionsAfter(versions: Record<MonthKey, string>, answered: MonthSnapshots): Record<MonthKey, string> {
  const after = { ...versions };
  for (const [key, { meals, updatedAt = '' }] of Object.entries(answered)) {
    if (meals.length > 0) after[key] = updatedAt;
    else delete after[key];
  }
  return after;
}
