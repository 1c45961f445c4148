/*
 * Runs the photo lookups, and the hooks built on them, against an in-memory photo store and a
 * mocked cloud download. Each test starts with an empty store, a download that succeeds and a
 * repository that holds one meal with a remote path. The first tests call the lookups directly.
 * The last group renders the hooks under fake timers with a download that takes 100 ms, so what
 * shows before it ends can be told from what shows after.
 */
import { act } from 'react';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fetchPhotoDataUrl } from '@/lib/cloud/photos';
import { aMeal } from '@/lib/meal/testing/meals';
import { photoStore, storedPhotos } from '@/platform/photos/store/photoStore.fake';
import { betweenGenerations } from '../sync/generation';
import { PLATE_PHOTO, PLATE_THUMB, photoFile } from '../testing/photos';
import { pass, renderHook } from '../testing/renderHook';
import { openTestRepository } from '../testing/repository';
import { fullPhotoUri, resolveMealThumb } from './addresses';
import { useMealPhoto, useMealThumb, useViewedPhoto } from './useMealPhoto';

vi.mock('@/lib/cloud/photos');

const download = vi.mocked(fetchPhotoDataUrl);
const pulled = aMeal({ id: 'pulled', photoRemotePath: 'pulled' });
const thumb = photoFile('thumbs', 'pulled');

beforeEach(async () => {
  storedPhotos.clear();
  download.mockReset().mockResolvedValue(PLATE_PHOTO);
  await openTestRepository([pulled]);
});

test('a thumbnail is downloaded once however often it is asked for, and recorded without a stamp', async () => {
  const diary = await openTestRepository([pulled]);
  // The two calls overlap and share the promise in `thumbDownloads`. The later call finds the
  // stored file by the meal's id, although the object passed in was never updated.
  expect(await Promise.all([resolveMealThumb(pulled), resolveMealThumb(pulled)])).toEqual([thumb, thumb]);
  expect(await resolveMealThumb(pulled)).toBe(thumb);

  expect(download).toHaveBeenCalledOnce();
  expect(storedPhotos.get(thumb)).toBe(PLATE_THUMB);
  // Comparing the whole meal shows that nothing but `photoLocalUri` was changed.
  expect(await diary.getMeal('pulled')).toEqual({ ...pulled, photoLocalUri: thumb });
});

test('a failed download gives no thumbnail and is tried again, while the viewer hears of it', async () => {
  // The full photo uses up the first failure and the thumbnail the second. The third call gets the
  // default download, and can start one because a finished download leaves `thumbDownloads`.
  download.mockRejectedValueOnce(new Error('Offline')).mockRejectedValueOnce(new Error('Offline'));

  await expect(fullPhotoUri(pulled)).rejects.toThrow('Offline');
  expect(await resolveMealThumb(pulled)).toBeNull();
  expect(await resolveMealThumb(pulled)).toBe(thumb);
});

test('the full photo is downloaded only when the device has none, and shown even if it cannot be cached', async () => {
  // With the copy refused, `cacheFull` answers null and the data URL itself is shown. The next
  // call downloads again and caches, which makes the two downloads counted below.
  vi.spyOn(photoStore, 'copy').mockRejectedValueOnce(new Error('No space left'));
  expect(await fullPhotoUri(pulled)).toBe(PLATE_PHOTO);
  expect(await fullPhotoUri(pulled)).toBe(photoFile('cached', 'pulled'));

  // A cached copy exists by now too, so this also shows that the kept one is preferred.
  storedPhotos.set(photoFile('kept', 'pulled'), PLATE_PHOTO);
  expect(await fullPhotoUri(pulled)).toBe(photoFile('kept', 'pulled'));
  expect(download).toHaveBeenCalledTimes(2);
});

test('a photo that arrives after its person has left is not stored', async () => {
  // The generation ends while the download is under way, so the data arrives but `download`
  // answers null.
  download.mockImplementation(() => betweenGenerations(async () => {}).then(() => PLATE_PHOTO));

  expect([await resolveMealThumb(pulled), await fullPhotoUri(pulled)]).toEqual([null, null]);
  expect(storedPhotos.size).toBe(0);
});

describe('on screen', () => {
  beforeEach(() => {
    vi.useFakeTimers();
    download.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 100, PLATE_PHOTO)));
    // Vitest runs a function returned from `beforeEach` as the cleanup after each test.
    return () => vi.useRealTimers();
  });

  test('the thumbnail shows at once, and gives way to the full photo', async () => {
    const { results } = await renderHook(useMealPhoto, { ...pulled, photoLocalUri: thumb });
    await pass(100);
    expect([results[0], results.at(-1)]).toEqual([thumb, photoFile('cached', 'pulled')]);
  });

  test('the viewer falls back from a full photo that does not load to the thumbnail, and then to nothing', async () => {
    const { results } = await renderHook(useViewedPhoto, { ...pulled, photoLocalUri: thumb });
    expect(results[0]).toMatchObject({ address: thumb, loading: true });
    await pass(100);
    for (const address of [photoFile('cached', 'pulled'), thumb, null]) {
      expect(results.at(-1)).toMatchObject({ address, loading: false });
      await act(async () => results.at(-1)?.onError());
    }
  });

  test.each([pulled, aMeal({ id: 'plain' })])(
    'the viewer stops waiting when $id has no photo to be had',
    async (meal) => {
      download.mockRejectedValue(new Error('Offline'));
      const { results } = await renderHook(useViewedPhoto, meal);
      await pass(100);
      expect(results.at(-1)).toMatchObject({ address: null, loading: false });
    },
  );

  test("a card that is given another meal never shows the first one's photo", async () => {
    const { results, rerender } = await renderHook(useMealThumb, pulled);
    await pass(100);
    // `splice(0)` empties the record of renders as it reads it, so the check at the end sees only
    // what was rendered for the later meals.
    expect(results.splice(0).at(-1)).toBe(thumb);

    await rerender(aMeal({ id: 'slow', photoRemotePath: 'slow' }));
    // The slow meal's download is still pending here. It finishes during the wait below, and its
    // result must not reach the card.
    await rerender(aMeal({ id: 'plain' }));
    await pass(100);
    expect(new Set(results)).toEqual(new Set([null]));
  });
});
