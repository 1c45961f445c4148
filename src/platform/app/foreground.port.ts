export interface Foreground {
  isActive(): boolean;
  /** Reports each move into (`true`) or out of (`false`) the foreground until the returned function is called. */
  watch(listener: (active: boolean) => void): () => void;
}
