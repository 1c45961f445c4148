export interface Mouse {
  /** Whether the main pointer is a mouse or a trackpad. */
  isPresent(): boolean;
  /** Reports each change of that until the returned function is called. */
  watchPresence(listener: () => void): () => void;
  /**
   * Lets a mouse drag a sideways scroller's node until the returned function is called.
   * With `wheel`, turning the wheel over it moves it too.
   */
  scrollSideways(node: unknown, wheel: boolean): () => void;
}
