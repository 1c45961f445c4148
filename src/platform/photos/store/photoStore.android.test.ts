/*
 * Runs the phone's photo store on files, checking where each folder lies, that copies and moves
 * overwrite, and what an erasure and the clean-up of leftovers delete. The tests share three uris
 * for one file name, one in each of three folders, and the store is cleared after each test so
 * that none finds another's photos.
 */
import { File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { photoStore } from './photoStore';

jest.mock('expo-image', () => ({ Image: { clearDiskCache: jest.fn() } }));

/**
 * The base64 after the comma decodes to 6 bytes here and to 3 in the other photo, so a length also
 * tells which of the two a file holds.
 */
const PHOTO = 'data:image/jpeg;base64,/9j/AAEC';
const OTHER_PHOTO = 'data:image/jpeg;base64,/9j/';

const kept = photoStore.uriOf('kept', 'lunch.jpg');
const cached = photoStore.uriOf('cached', 'lunch.jpg');
const thumb = photoStore.uriOf('thumbs', 'lunch.jpg');

afterEach(() => photoStore.clear());

test('only cached photos lie where the system may clear them', () => {
  expect([thumb, kept, cached]).toEqual([
    `${Paths.document.uri}thumbs/lunch.jpg`,
    `${Paths.document.uri}plates/lunch.jpg`,
    `${Paths.cache.uri}plates/lunch.jpg`,
  ]);
});

test('a photo is written into a new folder, and copied and moved over older ones', async () => {
  await photoStore.copy(PHOTO, kept);
  await photoStore.copy(OTHER_PHOTO, thumb);
  await photoStore.copy(OTHER_PHOTO, cached);

  // Both targets already hold the shorter photo, so the two calls below succeed only by
  // overwriting.
  await photoStore.copy(kept, thumb);
  await photoStore.move(kept, cached);
  expect(await Promise.all([thumb, cached].map(photoStore.readAsDataUrl))).toEqual([PHOTO, PHOTO]);
  expect(await Promise.all([kept, cached].map(photoStore.byteLength))).toEqual([null, 6]);
});

test('clearing takes the photos and nothing else', async () => {
  const other = new File(Paths.document, 'velmaris.catalog.a');
  other.write('foods');
  for (const uri of [thumb, kept, cached]) await photoStore.copy(PHOTO, uri);

  await photoStore.clear();
  // The folder itself is gone by now, so this also checks that removing a missing photo doesn't
  // throw.
  await photoStore.remove(thumb);
  expect(await Promise.all([thumb, kept, cached].map(photoStore.byteLength))).toEqual([null, null, null]);
  expect(other.exists).toBe(true);
});

test('temporary files go once their launch is over and no meal names them, and all of them at an erasure', async () => {
  const files = [
    'Camera/named.jpg',
    'Camera/a.jpg',
    'ImagePicker/b.jpg',
    'ImageManipulator/c.jpg',
    'Camera/new.jpg',
  ].map((path) => new File(Paths.cache, path));
  for (const file of files) file.create({ intermediates: true });
  const left = () => files.filter((file) => file.exists).map((file) => file.name);
  // Only new.jpg reports a time that isn't before the loading of the store; the 1 of the others
  // lies long before it.
  jest.spyOn(File.prototype, 'lastModified', 'get').mockImplementation(function (this: File) {
    return this.name === 'new.jpg' ? Date.now() : 1;
  });

  await photoStore.dropLeftovers([`${Paths.cache.uri}Camera/named.jpg`]);
  expect(left()).toEqual(['named.jpg', 'new.jpg']);

  jest.mocked(Image.clearDiskCache).mockClear();
  await photoStore.clear();
  expect(left()).toEqual([]);
  expect(Image.clearDiskCache).toHaveBeenCalled();
});
