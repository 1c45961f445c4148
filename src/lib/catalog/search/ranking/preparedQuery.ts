import { wordsOf } from '../fold';
import { searchForms } from '../spelling/forms';
import { phoneticKey } from '../spelling/phonetic';
import { foldQuery, greekStem, namingWords, type QueryWord, queryWordOf } from '../spelling/words';

/** Everything about a query that is the same for every food. */
export interface PreparedQuery {
  fold: string;
  /** Its search forms other than `fold`. */
  otherSpellings: readonly string[];
  /** Its words, but for those that only join the others. */
  tokens: QueryWord[];
  /** A food with fewer exact hits cannot hold the whole query, in any spelling. */
  fewestHitsOfPhrase: number;
  /** The stem of a query of one word. */
  stem: string | null;
  /** The forms of a query of several words written as one, for a space too many. */
  joinedForms: readonly string[];
}

/**
 * Wherever the whole query stands, all its words but the first stand at the start of a word, and so are exact hits.
 * A word whose sound is too short to be looked for on its own is the exception.
 */
function fewestHitsOfPhrase(tokens: readonly QueryWord[]): number {
  return tokens.slice(1).filter(({ text, forms }) => forms.includes(phoneticKey(text))).length;
}

export function prepareQuery(text: string): PreparedQuery {
  const fold = foldQuery(text);
  const words = wordsOf(fold);
  const tokens = namingWords(fold).map(queryWordOf);
  const oneWord = words.length === 1;
  return {
    fold,
    otherSpellings: searchForms(fold).filter((form) => form !== fold),
    tokens,
    fewestHitsOfPhrase: fewestHitsOfPhrase(tokens),
    stem: oneWord ? greekStem(fold) : null,
    joinedForms: oneWord ? [] : searchForms(words.join('')),
  };
}
