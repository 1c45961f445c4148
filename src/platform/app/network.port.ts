export interface Network {
  /** The phone does not ask, and always says yes. */
  isOnline(): boolean;
  /** Reports each change of that until the returned function is called. */
  watch(listener: () => void): () => void;
}
