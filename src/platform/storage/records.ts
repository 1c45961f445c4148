/*
 * Keeps records as JSON texts in the key-value store, so a record and a text under one key replace
 * each other.
 */
import { keyValue } from './keyValue';
import type { RecordStore } from './records.port';

function listNumbers(_key: string, value: unknown): unknown {
  // Left to JSON, a typed array of 5 and 7 would become an object with the keys 0 and 1 instead of
  // the list [5,7].
  return ArrayBuffer.isView(value) ? Array.from(value as Uint32Array) : value;
}

export const records: RecordStore = {
  get: async (key) => JSON.parse((await keyValue.get(key)) ?? 'null'),
  set: (key, record) => keyValue.set(key, JSON.stringify(record, listNumbers)),
  remove: keyValue.remove,
};
