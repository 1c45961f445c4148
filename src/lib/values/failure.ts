/** Anything can be thrown; only an error has a message. */
export function messageOf(failure: unknown, fallback: string): string {
  return failure instanceof Error ? failure.message : fallback;
}
