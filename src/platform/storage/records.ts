import { keyValue } from './keyValue';
import type { RecordStore } from './records.port';

function listNumbers(_key: string, value: unknown): unknown {
  return value instanceof Int32Array ? Array.from(value) : value;
}

export const records: RecordStore = {
  get: async (key) => JSON.parse((await keyValue.get(key)) ?? 'null'),
  set: (key, record) => keyValue.set(key, JSON.stringify(record, listNumbers)),
  remove: keyValue.remove,
};
