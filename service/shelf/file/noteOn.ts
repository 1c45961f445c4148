const NAMES_TOLD = 8;

/** A line with the first few names, or no line when there are none. */
export function noteOn(heading: string, names: readonly string[]): string[] {
  if (names.length === 0) return [];
  const more = names.length - NAMES_TOLD;
  return [`${heading}: ${names.slice(0, NAMES_TOLD).join(', ')}${more > 0 ? ` and ${more} more` : ''}.`];
}
