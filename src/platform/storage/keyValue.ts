import AsyncStorage from '@react-native-async-storage/async-storage';
import { File, Paths } from 'expo-file-system';
import type { KeyValueStore } from './keyValue.port';
import { createSerialChain } from './serialChain';

// On Android, async-storage can't read back a value much over 2 MB and holds 6 MB in all, which one catalog exceeds.
// So a long value goes into a file, and its key holds a marker with the file's name.
const MAX_INLINE_LENGTH = 200_000;
const FILE_MARKER = 'velmaris-file:';

/** An operation has several steps, and another one between them could delete the file that it is about to use. */
const inTurn = createSerialChain();

function markedFile(stored: string | null): File | null {
  return stored?.startsWith(FILE_MARKER) ? new File(Paths.document, stored.slice(FILE_MARKER.length)) : null;
}

/** Two files take turns, so that the old value stays whole until the key points at the new one. */
function writeFile(key: string, value: string, current: File | null): string {
  const name = `${key.replace(/[^\w.-]/g, '_')}.${current?.name.endsWith('.a') ? 'b' : 'a'}`;
  new File(Paths.document, name).write(value);
  return FILE_MARKER + name;
}

async function read(key: string): Promise<string | null> {
  const stored = await AsyncStorage.getItem(key);
  const file = markedFile(stored);
  if (!file) return stored;
  return file.exists ? file.text() : null;
}

async function replace(key: string, value: string | null): Promise<void> {
  const current = markedFile(await AsyncStorage.getItem(key));
  if (value === null) {
    await AsyncStorage.removeItem(key);
  } else {
    const fitsInline = value.length <= MAX_INLINE_LENGTH && !value.startsWith(FILE_MARKER);
    await AsyncStorage.setItem(key, fitsInline ? value : writeFile(key, value, current));
  }
  if (current?.exists) current.delete();
}

export const keyValue: KeyValueStore = {
  get: (key) => inTurn(() => read(key)),
  set: (key, value) => inTurn(() => replace(key, value)),
  remove: (key) => inTurn(() => replace(key, null)),
};
