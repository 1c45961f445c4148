/*
 * Folds a text, then writes its Greek words in Latin letters, one word at a time, through a
 * memoized replacement.
 */
import { memoize } from '@/lib/values/memoize';
import { foldSearchText, wordsOf } from './fold';

const LATIN_LETTERS: Record<string, string> = {
  α: 'a',
  β: 'v',
  γ: 'g',
  δ: 'd',
  ε: 'e',
  ζ: 'z',
  η: 'i',
  θ: 'th',
  ι: 'i',
  κ: 'k',
  λ: 'l',
  μ: 'm',
  ν: 'n',
  ξ: 'x',
  ο: 'o',
  π: 'p',
  ρ: 'r',
  σ: 's',
  τ: 't',
  υ: 'y',
  φ: 'f',
  χ: 'ch',
  ψ: 'ps',
  ω: 'o',
};

/**
 * Folding must come first: capitals and accented letters lie outside `α-ω` and would stay Greek.
 */
const latinWord = memoize((word) => word.replace(/[α-ω]/g, (letter) => LATIN_LETTERS[letter] ?? letter));

/** The folded text in Latin letters, letter for letter: "Μουσακάς" becomes "moysakas". */
export function foldSearchLatin(text: string): string {
  return wordsOf(foldSearchText(text)).map(latinWord).join(' ');
}
