/*
 * Runs the whole photo tidy against fake files and values, and checks which folders still hold the
 * photo of one meal, `lunch`. A test seeds the files and the diary together, runs the tidy once or
 * more, then looks at the folders, the meal's address or the uploads. Files, stored values, the
 * account and the upload mock are shared between tests, so they are set back before each one.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { putPhoto } from '@/lib/cloud/photos';
import type { Meal } from '@/lib/meal/records';
import { aMeal } from '@/lib/meal/testing/meals';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { fakeJpeg, fakeJpegFile } from '@/platform/photos/images.fake';
import { photoStore, storedPhotos } from '@/platform/photos/store/photoStore.fake';
import type { PhotoFolder } from '@/platform/photos/store/photoStore.port';
import { storedValues } from '@/platform/storage/keyValue.fake';
import { useAccount } from '@/state/account';
import { useUndo } from '@/state/undo';
import { foldersOf, PLATE_PHOTO, PLATE_SIZE, PLATE_THUMB, photoFile } from '../testing/photos';
import { openTestRepository } from '../testing/repository';
import { tidyPhotoFiles } from './tidy';

vi.mock('@/lib/cloud/photos');

const USER = { id: 'eleni', name: 'Eleni' };
const THUMB = photoFile('thumbs', 'lunch');
const UPLOADED = { photoRemotePath: 'lunch' };

/**
 * The files are in place before the diary opens. By default the meal is ten days old, well inside
 * the 60 days, and names its own thumbnail, so a test states only what differs.
 */
function lunchWith(fields: Partial<Meal>, folders: PhotoFolder[] = []) {
  for (const folder of folders)
    storedPhotos.set(photoFile(folder, 'lunch'), folder === 'thumbs' ? PLATE_THUMB : PLATE_PHOTO);
  return openTestRepository([aMeal({ id: 'lunch', localDate: localDateDaysAgo(10), photoLocalUri: THUMB, ...fields })]);
}

beforeEach(async () => {
  await photoStore.clear();
  // The mark that full photos were sent again lives here. Left over from another test, it would
  // skip the upload.
  storedValues.clear();
  vi.mocked(putPhoto).mockReset().mockResolvedValue();
  useAccount.setState({ user: USER });
});

// After the name come the meal's fields, then its folders before and after. A photo from 60 days
// ago falls on the cutoff itself and stays cached; at 61 days it is before the cutoff and goes.
test.each<[string, Partial<Meal>, PhotoFolder[], PhotoFolder[]]>([
  ['an unsent photo stays kept, however old', { localDate: '2020-01-01' }, ['thumbs', 'kept'], ['thumbs', 'kept']],
  ['an uploaded photo moves to the cache', UPLOADED, ['thumbs', 'kept'], ['thumbs', 'cached']],
  [
    'it stays there for 60 days',
    { ...UPLOADED, localDate: localDateDaysAgo(60) },
    ['thumbs', 'cached'],
    ['thumbs', 'cached'],
  ],
  ['then only its thumbnail stays', { ...UPLOADED, localDate: localDateDaysAgo(61) }, ['thumbs', 'cached'], ['thumbs']],
  ['a deleted meal loses every file', { deletedAt: '2025-03-14T12:00:00.000Z' }, ['thumbs', 'kept', 'cached'], []],
  ['an unsent inline photo is kept', { photoLocalUri: PLATE_PHOTO }, [], ['thumbs', 'kept']],
  ['an uploaded inline photo is cached', { ...UPLOADED, photoLocalUri: PLATE_PHOTO }, [], ['thumbs', 'cached']],
])('%s', async (_name, fields, before, after) => {
  await lunchWith(fields, before);
  await tidyPhotoFiles();
  expect(foldersOf('lunch')).toEqual(after);
});

test('an inline photo leaves the diary only once it is stored', async () => {
  const diary = await lunchWith({ photoLocalUri: PLATE_PHOTO });
  // Fails one call only, so the second run can succeed with the data URL that the diary still
  // holds. An error that escaped would end the migration with `skipped: 0`.
  vi.spyOn(photoStore, 'copy').mockRejectedValueOnce(new Error('No space left'));

  expect(await tidyPhotoFiles()).toEqual({ moved: 0, freedBytes: 0, skipped: 1 });
  expect(await tidyPhotoFiles()).toEqual({ moved: 1, freedBytes: 100, skipped: 0 });
  expect((await diary.getMeal('lunch'))?.photoLocalUri).toBe(THUMB);
});

test('a deletion that can still be undone, or is undone while the tidy runs, costs no photo', async () => {
  const diary = await lunchWith({ deletedAt: '2025-03-14T12:00:00.000Z' }, ['thumbs', 'kept']);
  useUndo.getState().show('Meal deleted', () => {});
  await tidyPhotoFiles();
  // With the offer gone, the second half has to pass without its help.
  useUndo.getState().clear();
  expect(foldersOf('lunch')).toEqual(['thumbs', 'kept']);

  const rows = await diary.listPhotoRows();
  // The rows still say deleted, but the meal is back by the time they arrive, so only the fresh
  // look at the meal spares its files.
  vi.spyOn(diary, 'listPhotoRows').mockImplementation(() => diary.restoreMeal('lunch').then(() => rows));
  await tidyPhotoFiles();
  expect(foldersOf('lunch')).toEqual(['thumbs', 'kept']);
});

describe('a thumbnail', () => {
  // The size limit is 60 * 1024 = 61,440 bytes, so the first file is one byte over.
  test.each([
    { fault: 'too large', fields: {}, stored: fakeJpeg(PLATE_SIZE, 61_441) },
    { fault: 'missing', fields: {} },
    { fault: "still the camera's file", fields: { photoLocalUri: fakeJpegFile({ width: 900, height: 900 }) } },
  ])('that is $fault is remade from the full photo', async ({ fields, stored }) => {
    const diary = await lunchWith(fields, ['kept']);
    if (stored) storedPhotos.set(THUMB, stored);
    await tidyPhotoFiles();

    expect((await diary.getMeal('lunch'))?.photoLocalUri).toBe(THUMB);
    expect(storedPhotos.get(THUMB)).toBe(PLATE_THUMB);
  });

  test('that is gone with its photo is left to be downloaded', async () => {
    const diary = await lunchWith(UPLOADED);
    await tidyPhotoFiles();
    expect((await diary.getMeal('lunch'))?.photoLocalUri).toBe('');
  });
});

test('kept photos of uploaded meals stay kept until they have been sent again, which happens once', async () => {
  await lunchWith(UPLOADED, ['thumbs', 'kept']);
  useAccount.setState({ user: null });
  await tidyPhotoFiles();
  expect(putPhoto).not.toHaveBeenCalled();

  useAccount.setState({ user: USER });
  // A failed upload leaves no mark, so the photo stays kept and the next run sends it again.
  vi.mocked(putPhoto).mockRejectedValueOnce(new Error('Offline'));
  await tidyPhotoFiles();
  expect(foldersOf('lunch')).toEqual(['thumbs', 'kept']);

  await tidyPhotoFiles();
  expect(putPhoto).toHaveBeenLastCalledWith('lunch', PLATE_PHOTO);

  // A kept file turns up once more, but the mark is set by now. The two calls are the failed one
  // and its repeat.
  await lunchWith(UPLOADED, ['kept']);
  await tidyPhotoFiles();
  expect(putPhoto).toHaveBeenCalledTimes(2);
});
