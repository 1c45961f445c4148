import { foldLetter } from './foldLetter';

const ORDER = ` _-,;:!?.'"()[]{}@*/\\&#%^+<=>|~$0123456789αβγδεζηθικλμνξοπρστυφχψωabcdefghijklmnopqrstuvwxyz`;
const RANKS = new Map(Array.from(ORDER, (letter, rank) => [letter, String.fromCharCode(rank + 1)]));
const NUMBER = /\d+/g;
const LONGEST_NUMBER = 8;

/**
 * A text that sorts by code unit as `collate` would put the given one: in Greek alphabetical order, blind to case and
 * accents, with "No 9" before "No 10". For thousands of names, since on the phone each comparison by a collator is slow.
 */
export function sortKey(text: string): string {
  const padded = text.replace(NUMBER, (digits) => digits.padStart(LONGEST_NUMBER, '0'));
  return Array.from(padded, (letter) => {
    const folded = foldLetter(letter);
    return RANKS.get(folded) ?? folded;
  }).join('');
}
