import { memoize } from '@/lib/values/memoize';

const FOLD_MEMO_CAPACITY = 60_000;

const APOSTROPHES = /['’`´]/g;
const SHORT_PAIR_AROUND_AMPERSAND = /(^|\P{L})(\p{L}{1,3})\s*&\s*(\p{L}{1,3})(?!\p{L})/gu;
const COMBINING_MARKS = /\p{M}/gu;
const DECIMAL_MARK = /(\d)[.,](\d)/g;
const PERCENTAGE = /(\d)\s*%/g;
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

const oneAlphabet = memoize((word) => {
  const latinCount = word.match(/[a-z]/g)?.length ?? 0;
  const greekCount = word.match(/[α-ω]/g)?.length ?? 0;
  if (latinCount === 0 || greekCount === 0) return word;
  return latinCount >= greekCount ? asLatinLookAlikes(word) : swapLetters(word, LATIN_LOOK_ALIKES, GREEK_LOOK_ALIKES);
});

const foldLowerCase = memoize((text) => {
  const words = text
    .replace(APOSTROPHES, '')
    .replace(SHORT_PAIR_AROUND_AMPERSAND, '$1$2$3')
    .normalize('NFD')
    .replace(COMBINING_MARKS, '')
    .replaceAll('ς', 'σ')
    .replace(DECIMAL_MARK, '$1p$2')
    .replace(PERCENTAGE, '$1pct')
    .match(WORD);
  return words?.map(oneAlphabet).join(' ') ?? '';
}, FOLD_MEMO_CAPACITY);

/**
 * The form in which texts are compared: lower-case words without accents or punctuation, a single space between them.
 * A figure stays one word, so "Γιαούρτι 2,5%" becomes "γιαουρτι 2p5pct".
 */
export function foldSearchText(text: string): string {
  return foldLowerCase(text.toLowerCase());
}

/** The words of a folded text; the empty text has none. */
export function wordsOf(folded: string): string[] {
  return folded.split(' ').filter(Boolean);
}

export function hasGreekLetter(lowerCase: string): boolean {
  return /[α-ω]/.test(lowerCase);
}
