import { foldSearchText, hasGreekLetter, wordsOf } from '../fold';
import { SYNONYM_PAIRS } from '../tables/synonyms';
import { searchForms } from './forms';

const GREEK_ENDING = /(?:εσ|ασ|οσ|οι|ια|ου|ων|[αοηιευω])$/;
const LONGEST_ENDING = 2;
const SHORTEST_STEM = 3;

const SYNONYMS = new Map(
  SYNONYM_PAIRS.flatMap(([greek, english]): [string, string[]][] => [
    [foldSearchText(greek), [foldSearchText(english)]],
    [foldSearchText(english), [foldSearchText(greek)]],
  ]),
);

/** One word of a query, with everything that counts as that word. */
export interface QueryWord {
  text: string;
  /** Its search forms, then its synonyms. A synonym may be a phrase. */
  forms: string[];
  stem: string | null;
}

export function synonymsOf(word: string): readonly string[] {
  return SYNONYMS.get(word) ?? [];
}

/** A folded Greek word without its ending, so that "πατατα" can meet "πατατεσ". */
export function greekStem(word: string): string | null {
  if (!hasGreekLetter(word)) return null;
  const stem = word.replace(GREEK_ENDING, '');
  return stem !== word && stem.length >= SHORTEST_STEM ? stem : null;
}

/** Whether the word is the stem with some ending. */
export function hasStem(word: string, stem: string): boolean {
  return word.length <= stem.length + LONGEST_ENDING && word.startsWith(stem);
}

export function stemHit(text: string, stem: string): boolean {
  return text.includes(stem) && wordsOf(text).some((word) => hasStem(word, stem));
}

export function wordStartHit(text: string, phrase: string): boolean {
  let at = text.indexOf(phrase);
  while (at > 0 && text[at - 1] !== ' ') at = text.indexOf(phrase, at + 1);
  return at >= 0;
}

export function wholeWordHit(text: string, phrase: string): boolean {
  return wordStartHit(text, phrase) && ` ${text} `.includes(` ${phrase} `);
}

export function queryWordOf(word: string): QueryWord {
  return { text: word, forms: [...searchForms(word), ...synonymsOf(word)], stem: greekStem(word) };
}

export function holdsWord(text: string, { forms, stem }: QueryWord): boolean {
  return forms.some((form) => wordStartHit(text, form)) || (stem !== null && stemHit(text, stem));
}
