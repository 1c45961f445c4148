/*
 * Checks against in-memory fakes that a progress photo is stored as a copy of its own, that a bad
 * source leaves no entry, and that dropping entries deletes their copies. Each test starts with an
 * empty list and a known weight.
 */
import { beforeEach, expect, test } from 'vitest';
import { fakeJpegFile, images } from '@/platform/photos/images.fake';
import { storedPhotos } from '@/platform/photos/store/photoStore.fake';
import { useSettings } from '@/state/settings';
import { keepProgressPhoto } from './keepProgressPhoto';

const settings = useSettings.getState;

beforeEach(async () => {
  // Waits for the stored settings to load, so that they cannot overwrite the state set next.
  await useSettings.loaded;
  useSettings.setState({ progressPhotos: [], currentWeightKg: 80 });
});

test('a photo outlives the file that was picked', async () => {
  await keepProgressPhoto(fakeJpegFile({ width: 3072, height: 4096 }), 'side');
  // Drops the temporary files, so the measurement below can only succeed on the lasting copy.
  for (const uri of storedPhotos.keys()) if (uri.includes('temporary')) storedPhotos.delete(uri);

  const [photo] = settings().progressPhotos;
  expect(photo).toMatchObject({ pose: 'side', weightKg: 80, bodyFatPct: null });
  // The longest edge, 4096, is halved to 2048, and 3072 becomes 1536 with it.
  expect(await images.measure(photo?.uri ?? '')).toEqual({ width: 1536, height: 2048 });
});

test('a file that is no image adds nothing', async () => {
  await expect(keepProgressPhoto('data:text/plain;base64,aGk=', 'front')).rejects.toThrow();
  expect(settings().progressPhotos).toEqual([]);
});

test.each([
  ['removeProgressPhoto', [false, true]],
  ['resetToDefaults', [false, false]],
  ['forgetPerson', [false, false]],
] as const)('%s deletes the copies of the entries that it drops', async (action, kept) => {
  for (const pose of ['front', 'back'] as const) await keepProgressPhoto(fakeJpegFile({ width: 30, height: 40 }), pose);
  // Taken before the action, since the settings no longer list the dropped entries afterwards.
  const photos = settings().progressPhotos;
  settings()[action](photos[0]?.id ?? '');
  expect(photos.map(({ uri }) => storedPhotos.has(uri))).toEqual(kept);
});
