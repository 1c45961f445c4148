/** A browser's small, synchronous storage. It never fails: what can't be read is missing. The phone has none. */
export interface PageStorage {
  get(key: string): string | null;
  /** Whether the value was stored. */
  set(key: string, value: string): boolean;
}
