/*
 * Follows a meal's photo files from capture through upload to deletion, and through failures to
 * make or copy them. The fake store's `storedPhotos` is the state that the tests share, so it is
 * emptied before each one. Most checks look at which folders hold a file for the meal, since the
 * folder tells whether the cloud has the photo.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { fakeJpegFile, images } from '@/platform/photos/images.fake';
import { photoStore, storedPhotos } from '@/platform/photos/store/photoStore.fake';
import { foldersOf, PLATE_PHOTO, PLATE_SIZE, PLATE_THUMB, photoFile } from '../testing/photos';
import { confirmUploaded } from './files';
import {
  cacheRemotePhoto,
  discardLocalPhoto,
  fullPhotoDataUrl,
  keepUnsentPhoto,
  storeCapturedPhoto,
  thumbDataUrl,
} from './mealPhotos';

const capture = () => storeCapturedPhoto('lunch', { uri: fakeJpegFile(PLATE_SIZE), ...PLATE_SIZE });

beforeEach(() => storedPhotos.clear());

test('a captured photo is kept until it is uploaded, cached from then on, and goes with its meal', async () => {
  const { thumbUri, cached } = await capture();
  expect([thumbUri, cached]).toEqual([photoFile('thumbs', 'lunch'), true]);
  expect(await thumbDataUrl(thumbUri)).toBe(PLATE_THUMB);
  expect(foldersOf('lunch')).toEqual(['thumbs', 'kept']);

  await confirmUploaded('lunch');
  // Confirming twice must change nothing: the kept file has already moved, so there is none left
  // to move.
  await confirmUploaded('lunch');
  expect(foldersOf('lunch')).toEqual(['thumbs', 'cached']);
  expect(await fullPhotoDataUrl('lunch')).toBe(PLATE_PHOTO);

  // This file lies outside the meal's folders, and is deleted only because the meal's
  // `photoLocalUri` names it.
  const cameraFile = fakeJpegFile(PLATE_SIZE);
  await discardLocalPhoto({ id: 'lunch', photoLocalUri: cameraFile });
  expect([foldersOf('lunch'), storedPhotos.has(cameraFile)]).toEqual([[], false]);
});

test('a meal records the next best copy when a thumbnail cannot be made or kept', async () => {
  // `makeThumbnail` then answers "", which `keepThumb` turns down, so the kept full photo is
  // recorded.
  vi.spyOn(images, 'toJpeg').mockRejectedValueOnce(new Error('Out of memory'));
  expect((await capture()).thumbUri).toBe(photoFile('kept', 'lunch'));

  // With no copy possible, the thumbnail's own temporary uri is recorded, and `cached` is false
  // because the full photo wasn't stored.
  vi.spyOn(photoStore, 'copy').mockRejectedValue(new Error('No space left'));
  const { thumbUri, cached } = await capture();
  expect([storedPhotos.get(thumbUri), cached]).toEqual([PLATE_THUMB, false]);
  expect(await cacheRemotePhoto('dinner', PLATE_PHOTO)).toBe('');
});

test('a thumbnail that is only a data URL is not recorded in place of the kept photo', async () => {
  vi.spyOn(images, 'toJpeg').mockResolvedValueOnce({ uri: PLATE_THUMB, ...PLATE_SIZE });
  // The first copy is the full photo's and succeeds; the second is the thumbnail's and fails.
  vi.spyOn(photoStore, 'copy').mockResolvedValueOnce().mockRejectedValueOnce(new Error('No space left'));
  expect((await capture()).thumbUri).toBe(photoFile('kept', 'lunch'));
});

test('only a photo that the cloud has goes into the cache', async () => {
  await cacheRemotePhoto('pulled', PLATE_PHOTO);
  await keepUnsentPhoto('moved', PLATE_PHOTO);

  expect(foldersOf('pulled')).toEqual(['thumbs', 'cached']);
  expect(foldersOf('moved')).toEqual(['thumbs', 'kept']);
});

// Each id is empty or has a character other than a letter, digit, underscore or hyphen, so
// `fileOf` answers null for it.
test.each(['../SQLite/velmaris', 'a/b', 'a\\b', '..', '%2e%2e%2fsecret', ''])(
  'no file is named after the id "%s"',
  async (id) => {
    // A file is planted where the id would lead, and must be neither read, moved nor deleted.
    const outside = photoFile('kept', id);
    storedPhotos.set(outside, PLATE_PHOTO);

    expect(await cacheRemotePhoto(id, PLATE_PHOTO)).toBe('');
    expect(await fullPhotoDataUrl(id)).toBeNull();
    await confirmUploaded(id);
    await discardLocalPhoto({ id, photoLocalUri: '' });
    expect([...storedPhotos.keys()]).toEqual([outside]);
  },
);
