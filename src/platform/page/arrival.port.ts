/** A browser's stack has no transitions, so there a page that is opened through `arriveSoftly` fades itself in. */
export interface Arrival {
  /** Runs the navigation, and answers what it answers. */
  arriveSoftly<Result>(go: () => Result): Result;
  /** Fades in a view's node, if a soft arrival is under way. */
  receive(node: unknown): void;
}
