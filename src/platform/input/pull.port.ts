export interface PullListener {
  /** `drag` is how far the finger is below the point where it came down. */
  onMove(drag: number): void;
  /** A pull that the browser broke off ends at 0. */
  onEnd(drag: number): void;
}

export interface Pull {
  /** Whether the platform has a refresh control of its own. If so, `watch` never reports. */
  hasControl: boolean;
  /** Reports each pull down from the top of the list inside this node, until the returned function is called. */
  watch(node: unknown, listener: PullListener): () => void;
}
