import { memoize } from '@/lib/values/memoize';
import { foldSearchText, wordsOf } from '../fold';
import { LATIN_LETTERS } from '../tables/letters';

const latinWord = memoize((word) => word.replace(/[α-ω]/g, (letter) => LATIN_LETTERS[letter] ?? letter));

/** A folded text in Latin letters, letter for letter: "μουσακασ" becomes "moysakas". */
export function latinText(folded: string): string {
  return wordsOf(folded).map(latinWord).join(' ');
}

export function foldSearchLatin(text: string): string {
  return latinText(foldSearchText(text));
}
