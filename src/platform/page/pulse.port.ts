/** A browser fades a view out and back by itself, however busy the page is. */
export interface Pulse {
  /** Starts it for a view's node, for as long as that is on the page. False where the app must animate the view. */
  start(node: unknown): boolean;
}
