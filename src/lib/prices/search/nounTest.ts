import { foldedWords } from '@/lib/catalog/search/fold';
import { foldQuery, isFormOf, queryWordOf, subjectWords } from '@/lib/catalog/search/spelling/words';
import type { ShelfRow } from '@/lib/catalog/shelf/records';

/**
 * Tells whether a word of the query is what a product is called, and not only how it is described. A Greek name opens with
 * that word, after the brand.
 */
export function nounTest(query: string): (row: ShelfRow) => boolean {
  const asked = subjectWords(foldQuery(query)).map(queryWordOf);
  return ({ n, b = '' }) => {
    const brand = foldedWords(b);
    const noun = foldedWords(n).find((word) => !brand.includes(word)) ?? '';
    return asked.some((word) => isFormOf(noun, word));
  };
}
