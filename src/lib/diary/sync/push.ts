import { nowIso } from '@/lib/time/instant';
import { unique } from '@/lib/values/lists';
import { useAccount } from '@/state/account';
import { useSettings } from '@/state/settings';
import { monthKeyOf } from '../monthKeys';
import { discardLocalPhoto } from '../photos/mealPhotos';
import { getRepository } from '../store/openRepository';
import type { PushCandidates } from '../store/repository';
import { awaitsPhotoUpload, expiredPushedTombstones } from './dirty';
import type { Generation } from './generation';
import { mergeMonthLocally } from './months/mergeMonth';
import { inBatches, outgoingMonths } from './months/outgoing';
import { sendInPieces } from './pieces';
import { pullMonths } from './pull';
import { putMonths } from './requests';
import { mergeCloudSettings, outgoingSettings } from './settings';
import { settleMoves } from './settleMoves';
import { uploadPhotos } from './uploadPhotos';
import type { MonthsPut } from './wire';

/** What one push has offered the cloud so far, taken or not. */
type Offered = Record<'photos' | 'meals' | 'settings', Set<string>>;

/** One push. A reply can show that the cloud lacks more, so it goes on until all that is unsent has been offered. */
export async function sendChanges(generation: Generation): Promise<void> {
  const repository = getRepository();
  let candidates = await repository.exportForPush();
  if (await purgeTombstones(candidates, generation)) candidates = await repository.exportForPush();
  const offered: Offered = { photos: new Set(), meals: new Set(), settings: new Set() };
  while (await sendRound(candidates, offered, generation)) candidates = await repository.exportForPush();
}

/** Answers whether there was anything new to offer. */
async function sendRound(candidates: PushCandidates, offered: Offered, generation: Generation): Promise<boolean> {
  const photos = candidates.meals.filter((meal) => awaitsPhotoUpload(meal) && addsTo(offered.photos, meal.id));
  await uploadPhotos(photos, generation);
  // A meal has to travel with its photo's path, also if it went without.
  for (const { id } of photos) offered.meals.delete(id);

  const { meals, items, unsentIds } = photos.length > 0 ? await getRepository().exportForPush() : candidates;
  const unsent = meals.filter(({ id }) => unsentIds.has(id) && addsTo(offered.meals, id));
  for (const batch of inBatches(unsent)) {
    await sendInPieces(batch, (piece) => exchange({ months: outgoingMonths(piece, items) }, generation));
  }

  const settings = useSettings.getState().unsentSettings.filter((name) => addsTo(offered.settings, name));
  await sendInPieces(settings, (names) => exchange({ months: {}, ...outgoingSettings(names) }, generation));
  return unsent.length + settings.length > 0;
}

function addsTo(names: Set<string>, name: string): boolean {
  return !names.has(name) && Boolean(names.add(name));
}

/** Sends one request and takes in its reply, which is what marks things as sent. */
async function exchange(body: MonthsPut, generation: Generation): Promise<void> {
  generation.throwIfEnded();
  const reply = await putMonths(body);

  for (const [key, snapshot] of Object.entries(reply.months ?? {})) {
    await mergeMonthLocally(key, snapshot, generation);
  }
  await settleMoves(generation);
  generation.throwIfEnded();
  mergeCloudSettings(reply);
  useAccount.getState().setAccount({ lastSyncAt: nowIso() });
}

/**
 * Their months are pulled first: the cloud may have lost a deletion, or hold a later edit that brings the meal back.
 * Answers whether there were any.
 */
async function purgeTombstones(candidates: PushCandidates, generation: Generation): Promise<boolean> {
  const months = unique(expiredPushedTombstones(candidates).map(monthKeyOf));
  if (months.length === 0) return false;
  await pullMonths(months, generation);

  const repository = getRepository();
  const expired = expiredPushedTombstones(await repository.exportForPush()).filter((meal) =>
    months.includes(monthKeyOf(meal)),
  );
  generation.throwIfEnded();
  await repository.purgeMeals(expired.map(({ id }) => id));
  for (const meal of expired) await discardLocalPhoto(meal);
  return true;
}
