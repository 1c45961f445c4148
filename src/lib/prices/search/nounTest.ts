import { foldedWords } from '@/lib/catalog/search/fold';
import { foldQuery, isFormOf, queryWordOf, subjectWords } from '@/lib/catalog/search/spelling/words';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { memoize, memoizeByIdentity } from '@/lib/values/memoize';

/** A Greek name opens with what the product is, after the brand. */
const nounOf = memoizeByIdentity(({ n, b = '' }: ShelfRow): string => {
  const brand = foldedWords(b);
  return foldedWords(n).find((word) => !brand.includes(word)) ?? '';
});

/** Tells whether a word of the query is what a product is called, and not only how it is described. */
export function nounTest(query: string): (row: ShelfRow) => boolean {
  const asked = subjectWords(foldQuery(query)).map(queryWordOf);
  const countForms = memoize((noun) => asked.filter((word) => isFormOf(noun, word)).length);
  return (row) => countForms(nounOf(row)) > 0;
}
