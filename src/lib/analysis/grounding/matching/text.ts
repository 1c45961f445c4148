import { wordsOf } from '@/lib/catalog/search/fold';
import { foldMarks } from '@/lib/values/text/foldMarks';
import { SHORT_STOP_WORDS } from '../tables/words';

export interface PreparedText {
  text: string;
  /** The words that carry meaning, in order and with repeats. */
  tokens: readonly string[];
}

/** The texts as one, in lower-case words without accents. Unlike the search's folding, it takes figures apart. */
export function normalize(...texts: (string | null | undefined)[]): string {
  return foldMarks(...texts)
    .replace(/[^a-z0-9α-ω]+/g, ' ')
    .trim();
}

function isToken(word: string): boolean {
  return word.length > 2 || (word.length === 2 && !SHORT_STOP_WORDS.has(word) && !/^\d/.test(word));
}

/** For a text that is folded already. */
export function tokenized(text: string): PreparedText {
  return { text, tokens: wordsOf(text).filter(isToken) };
}

export function prepare(written: string | null | undefined): PreparedText {
  return tokenized(normalize(written));
}

/** The tokens that say what a food is, without its sizes and percentages. */
export function identityTokens(text: string | null | undefined): string[] {
  return prepare(text).tokens.filter((token) => !/\d/.test(token));
}

/** The share of the tokens that are among the others; 0 when there are none. */
export function shareAmong(tokens: readonly string[], others: readonly string[]): number {
  let found = 0;
  for (const token of tokens) if (others.includes(token)) found++;
  return found && found / tokens.length;
}
