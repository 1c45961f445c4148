import { foldSearchText, wordsOf } from '@/lib/catalog/search/fold';
import type { ShelfRow } from '@/lib/catalog/shelf/records';

const PERCENTAGE = /^(\d+(?:p\d+)?)pct$/;

/** The fat percentage that a folded word stands for. */
const FAT_WORDS = new Map([
  ['πληρεσ', 3.5],
  ['πληρησ', 3.5],
  ['πληρουσ', 3.5],
  ['ελαφρυ', 1.5],
  ['ελαφρια', 1.5],
  ['light', 1.5],
  ['αποβουτυρωμενο', 0],
]);

const SAME_FAT = { points: 0.8, share: 0.3 };

export type FatRelation = 'none' | 'match' | 'clash';

function isSize(word: string): boolean {
  return /^\d/.test(word) && !word.endsWith('pct');
}

/** The folded words of the name that say what the product is: neither its brand nor its size. */
export function describingWords(row: ShelfRow): Set<string> {
  const brand = wordsOf(foldSearchText(row.b ?? ''));
  const words = wordsOf(foldSearchText(row.n));
  return new Set(words.filter((word) => word.length > 1 && !brand.includes(word) && !isSize(word)));
}

/** The fat levels that the words state. "100%" is never fat, and a figure holds over a word such as "light". */
export function percentages(words: ReadonlySet<string>): Set<number> {
  const figures = [...words]
    .flatMap((word) => PERCENTAGE.exec(word)?.[1] ?? [])
    .map((figure) => Number(figure.replace('p', '.')))
    .filter((percent) => percent < 100);
  return new Set(figures.length > 0 ? figures : [...words].flatMap((word) => FAT_WORDS.get(word) ?? []));
}

function isSameFat(a: number, b: number): boolean {
  return Math.abs(a - b) <= Math.max(SAME_FAT.points, SAME_FAT.share * Math.max(a, b));
}

export function fatRelation(these: readonly number[], those: readonly number[]): FatRelation {
  if (these.length === 0 || those.length === 0) return 'none';
  return these.some((a) => those.some((b) => isSameFat(a, b))) ? 'match' : 'clash';
}
