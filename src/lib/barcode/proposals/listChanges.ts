let changedAt = 0;

/** Call when a proposal was sent or withdrawn, which outdates the cached list however young it is. */
export function noteListChanged(): void {
  changedAt = Date.now();
}

export function hasListChangedSince(instant: number): boolean {
  return changedAt > instant;
}
