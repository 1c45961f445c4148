import { foldMarks } from '@/lib/values/text/foldMarks';
import { WHOLEFOODS, type Wholefood } from './wholefoods';

/** Plainer than the search's folding: a final sigma stays, and nothing is rewritten. */
function fold(name: string): string {
  return foldMarks(name)
    .replace(/[^a-z0-9α-ω]+/g, ' ')
    .trim();
}

function namesOf({ nameEn, nameEl, aliases = [] }: Wholefood): string[] {
  return [nameEn, nameEl, ...aliases];
}

const BY_NAME = new Map(WHOLEFOODS.flatMap((row) => namesOf(row).map((name) => [fold(name), row] as const)));

/** The first whole food that one of the names spells out in full. */
export function wholefoodFor(...names: (string | null | undefined)[]): Wholefood | null {
  for (const name of names) {
    const row = BY_NAME.get(fold(name ?? ''));
    if (row) return row;
  }
  return null;
}
