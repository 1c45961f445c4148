import { memoize } from '@/lib/values/memoize';
import { foldLetter } from '@/lib/values/text/foldLetter';

const MEMO_CAPACITY = 60_000;

const APOSTROPHES = /['’`´]/g;
const SHORT_PAIR_AROUND_AMPERSAND = /(^|\P{L})(\p{L}{1,3})\s*&\s*(\p{L}{1,3})(?!\p{L})/gu;
const SPACED_PERCENT_SIGN = /(\d)\s+%/g;
const NOT_PLAIN = /[^\da-z]/gu;
const DECIMAL_MARK = /(\d)[.,](\d)/g;
const PERCENTAGE = /(\d)%/g;
const WORD = /[\p{L}\p{N}]+/gu;

// Letters whose capitals look the same, pair by pair. Shops and users mix them up within one word.
const GREEK_LOOK_ALIKES = 'αβεζηικμνορτυχ';
const LATIN_LOOK_ALIKES = 'abezhikmnoptyx';

function swapLetters(word: string, from: string, to: string): string {
  return Array.from(word, (letter) => to[from.indexOf(letter)] ?? letter).join('');
}

/** A folded text with every Greek letter that has a Latin twin written as that twin. */
export function asLatinLookAlikes(folded: string): string {
  return swapLetters(folded, GREEK_LOOK_ALIKES, LATIN_LOOK_ALIKES);
}

function oneAlphabet(word: string): string {
  const latinCount = word.match(/[a-z]/g)?.length ?? 0;
  const greekCount = word.match(/[α-ω]/g)?.length ?? 0;
  if (latinCount === 0 || greekCount === 0) return word;
  return latinCount >= greekCount ? asLatinLookAlikes(word) : swapLetters(word, LATIN_LOOK_ALIKES, GREEK_LOOK_ALIKES);
}

/** Texts repeat each other's words, so it is those that are remembered. */
const foldWord = memoize((written): string[] => {
  const words = written
    .replace(APOSTROPHES, '')
    .replace(NOT_PLAIN, foldLetter)
    .replace(DECIMAL_MARK, '$1p$2')
    .replace(PERCENTAGE, '$1pct')
    .match(WORD);
  return words?.map(oneAlphabet) ?? [];
}, MEMO_CAPACITY);

/** Closes up what is one word across a space: "M & M" and "2 %". */
function closedUp(text: string): string {
  if (!/[&%]/.test(text)) return text;
  return text
    .replace(APOSTROPHES, '')
    .replace(SHORT_PAIR_AROUND_AMPERSAND, '$1$2$3')
    .replace(SPACED_PERCENT_SIGN, '$1%');
}

export function foldedWords(text: string): string[] {
  const words: string[] = [];
  for (const written of closedUp(text).split(' ')) for (const word of foldWord(written)) words.push(word);
  return words;
}

/**
 * The form in which texts are compared: lower-case words without accents or punctuation, a single space between them.
 * A figure stays one word, so "Γιαούρτι 2,5%" becomes "γιαουρτι 2p5pct".
 */
export function foldSearchText(text: string): string {
  return foldedWords(text).join(' ');
}

/** The words of a folded text; the empty text has none. */
export function wordsOf(folded: string): string[] {
  return folded.split(' ').filter(Boolean);
}

export function hasGreekLetter(lowerCase: string): boolean {
  return /[α-ω]/.test(lowerCase);
}
