import { keyValue } from './keyValue';
import type { RecordStore } from './records.port';

export const records: RecordStore = {
  get: async (key) => JSON.parse((await keyValue.get(key)) ?? 'null'),
  set: (key, record) => keyValue.set(key, JSON.stringify(record)),
  remove: keyValue.remove,
};
