/**
 * Plain data that outlives the process, kept beside the texts of `keyValue`. A typed array may come back as a list of
 * its numbers. A write rejects when the storage is full.
 */
export interface RecordStore {
  /** Null or undefined when there is none. Rejects when what is stored can't be read. */
  get(key: string): Promise<unknown>;
  set(key: string, record: object): Promise<void>;
  remove(key: string): Promise<void>;
}
