/** The first letters of a name's first two words that have any. */
export function initialsOf(name: string): string {
  const letters = name.split(/\s+/).flatMap((word) => word.match(/\p{L}/u) ?? []);
  return letters.slice(0, 2).join('') || '?';
}
