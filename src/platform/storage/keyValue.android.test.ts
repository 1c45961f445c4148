/*
 * Checks that the phone's key-value store moves long values to files, that a failed or overlapping
 * write leaves one whole value, and that no stale file remains. The tests count everything in the
 * document directory, so the value is removed after each of them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { File, Paths } from 'expo-file-system';
import { keyValue } from './keyValue';

const KEY = 'velmaris.catalog';
/**
 * 300,000 letters exceed the 200,000 that the store keeps inline, so such a value goes into a
 * file.
 */
const longText = (letter: string) => letter.repeat(300_000);
const fileCount = () => Paths.document.list().length;

afterEach(async () => {
  await keyValue.remove(KEY);
});

test('a value too long for async-storage is kept in one file, which goes when the value does', async () => {
  await keyValue.set(KEY, longText('α'));
  await keyValue.set(KEY, longText('β'));

  // Comparing first keeps 300,000 letters out of a failure message.
  expect((await keyValue.get(KEY)) === longText('β')).toBe(true);
  expect((await AsyncStorage.getItem(KEY))?.length).toBeLessThan(100);
  expect(fileCount()).toBe(1);

  await keyValue.set(KEY, 'short');
  expect(await keyValue.get(KEY)).toBe('short');
  expect(fileCount()).toBe(0);
});

test('a write that fails halfway leaves the old value whole', async () => {
  await keyValue.set(KEY, longText('α'));
  const { write } = File.prototype;
  jest.spyOn(File.prototype, 'write').mockImplementationOnce(function (this: File) {
    // The half-written text lands in the second file, as the key still points at the first.
    write.call(this, 'ββ');
    throw new Error('No space left');
  });

  await expect(keyValue.set(KEY, longText('β'))).rejects.toThrow('No space left');
  expect((await keyValue.get(KEY)) === longText('α')).toBe(true);

  // This write takes the name of the half-written file again and then deletes the old one, which
  // leaves one file and not three.
  await keyValue.set(KEY, longText('γ'));
  expect(fileCount()).toBe(1);
});

test('of writes that overlap, the last one holds', async () => {
  await keyValue.set(KEY, longText('α'));
  await Promise.all([keyValue.set(KEY, 'short'), keyValue.set(KEY, longText('β')), keyValue.set(KEY, longText('γ'))]);

  expect((await keyValue.get(KEY)) === longText('γ')).toBe(true);
  expect(fileCount()).toBe(1);
});
