/*
 * Keeps texts in a map that tests can fill and read directly; a missing key gives null.
 */
import type { KeyValueStore } from './keyValue.port';

export const storedValues = new Map<string, string>();

export const keyValue: KeyValueStore = {
  get: async (key) => storedValues.get(key) ?? null,
  set: async (key, value) => void storedValues.set(key, value),
  remove: async (key) => void storedValues.delete(key),
};
