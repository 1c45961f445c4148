import { putPhoto } from '@/lib/cloud/photos';
import { nowIso } from '@/lib/time/instant';
import { type LocalDate, localDateDaysAgo } from '@/lib/time/localDate';
import { dataUrlByteLength } from '@/lib/values/text/dataUrl';
import { photoStore } from '@/platform/photos/store/photoStore';
import { keyValue } from '@/platform/storage/keyValue';
import { useUndo } from '@/state/undo';
import { getRepository } from '../store/openRepository';
import type { PhotoRow } from '../store/repository';
import { currentGeneration, isSyncOn } from '../sync/generation';
import {
  confirmUploaded,
  dropAll,
  dropCachedFull,
  fileSize,
  fullFile,
  isKeptThumb,
  keepThumb,
  keptFullFile,
  readAsDataUrl,
} from './files';
import { cacheRemotePhoto, hasLocalFullPhoto, keepUnsentPhoto } from './mealPhotos';
import { makeThumbnail } from './prepare';

const KEEP_FULL_DAYS = 60;
const THUMB_MAX_BYTES = 60 * 1024;
const REUPLOAD_KEY = 'velmaris.photos.fullReupload.v1';

export interface PhotoMigration {
  moved: number;
  freedBytes: number;
  /** Inline photos that could not be stored, and stay in the diary. */
  skipped: number;
}

const NOTHING_MOVED: PhotoMigration = { moved: 0, freedBytes: 0, skipped: 0 };

function uploadedIds(rows: readonly PhotoRow[]): string[] {
  return rows.filter((row) => row.photoRemotePath && !row.deleted).map((row) => row.id);
}

/** Moves the photos that the diary holds as data URLs out into files. */
async function migrateInlinePhotos(): Promise<PhotoMigration> {
  const repository = getRepository();
  const result = { ...NOTHING_MOVED };
  const inlineIds = await repository.listInlinePhotoIds();
  if (inlineIds.length === 0) return result;

  const uploaded = new Set(uploadedIds(await repository.listPhotoRows()));
  for (const id of inlineIds) {
    const dataUrl = await repository.inlinePhotoOf(id);
    if (!dataUrl) continue;
    const photoLocalUri = await (uploaded.has(id) ? cacheRemotePhoto(id, dataUrl) : keepUnsentPhoto(id, dataUrl));
    if (photoLocalUri) {
      await repository.setMealPhoto(id, { photoLocalUri });
      result.moved++;
      result.freedBytes += dataUrlByteLength(dataUrl);
    } else {
      result.skipped++;
    }
  }
  return result;
}

/**
 * For a meal whose full photo is still kept, the cloud may hold only the thumbnail, so each device sends them
 * once more. Answers whether that has been done.
 */
async function resendFullPhotos(mealIds: readonly string[]): Promise<boolean> {
  if (await keyValue.get(REUPLOAD_KEY)) return true;
  if (!isSyncOn()) return false;

  const generation = currentGeneration();
  for (const id of mealIds) {
    const kept = await keptFullFile(id);
    const dataUrl = kept && (await readAsDataUrl(kept));
    generation.throwIfEnded();
    if (dataUrl) await putPhoto(id, dataUrl);
  }
  await keyValue.set(REUPLOAD_KEY, nowIso());
  return true;
}

/** Remakes a thumbnail that is missing, misplaced or too large. */
async function keepRowThumb({ id, photoLocalUri, photoRemotePath }: PhotoRow): Promise<void> {
  if (!hasLocalFullPhoto(photoLocalUri)) return;
  const bytes = await fileSize(photoLocalUri);
  if (bytes && bytes <= THUMB_MAX_BYTES && isKeptThumb(id, photoLocalUri)) return;

  const remade = await keepThumb(id, await makeThumbnail((await fullFile(id)) ?? photoLocalUri));
  if (remade) await getRepository().setMealPhoto(id, { photoLocalUri: remade });
  // Without a uri, the thumbnail is downloaded when the meal is next shown.
  else if (photoRemotePath && !bytes) await getRepository().setMealPhoto(id, { photoLocalUri: '' });
}

/** An undo brings the meal back, and these files may be its photo's only copy. */
async function dropFilesOfDeleted({ id, photoLocalUri }: PhotoRow): Promise<void> {
  if (useUndo.getState().offer || (await getRepository().getMeal(id))) return;
  await dropAll(id, photoLocalUri);
}

async function tidyRow(row: PhotoRow, cutoff: LocalDate, isResent: boolean): Promise<void> {
  if (row.deleted) return dropFilesOfDeleted(row);
  if (row.photoRemotePath) {
    if (isResent) await confirmUploaded(row.id);
    if (row.localDate < cutoff) await dropCachedFull(row.id);
  }
  await keepRowThumb(row);
}

/** A meal whose photo could not be stored still names the camera's file. */
async function dropLeftovers(): Promise<void> {
  const rows = await getRepository().listPhotoRows();
  await photoStore.dropLeftovers(rows.map((row) => row.photoLocalUri));
}

/** Brings the photo files into line with the diary, once a launch. A step that fails is left for the next one. */
export async function tidyPhotoFiles(): Promise<PhotoMigration> {
  const repository = getRepository();
  const migration = await migrateInlinePhotos().catch(() => NOTHING_MOVED);
  const rows = await repository.listPhotoRows().catch(() => []);
  const isResent = await resendFullPhotos(uploadedIds(rows)).catch(() => false);

  const cutoff = localDateDaysAgo(KEEP_FULL_DAYS);
  for (const row of rows) await tidyRow(row, cutoff, isResent).catch(() => undefined);
  await dropLeftovers().catch(() => undefined);
  await repository.compact().catch(() => undefined);
  return migration;
}
