/*
 * Passes each operation on to expo-secure-store, which encrypts the values that it keeps on the
 * phone.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { KeyValueStore } from './keyValue.port';

export const secrets: KeyValueStore = {
  get: (key) => getItemAsync(key),
  set: (key, value) => setItemAsync(key, value),
  remove: (key) => deleteItemAsync(key),
};
