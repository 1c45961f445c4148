import { wordsOf } from '../fold';
import { searchForms } from '../spelling/forms';
import { foldQuery, greekStem, namingWords, type QueryWord, queryWordOf, subjectWords } from '../spelling/words';

/** Everything about a query that is the same for every food. */
export interface PreparedQuery {
  fold: string;
  /** Its search forms other than `fold`. */
  otherSpellings: readonly string[];
  /** Its words, but for those that only join the others. */
  tokens: QueryWord[];
  /** How many of them, from the first, say what it is about. */
  subjectTokens: number;
  /** The stem of a query of one word. */
  stem: string | null;
  /** The forms of a query of several words written as one, for a space too many. */
  joinedForms: readonly string[];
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
    subjectTokens: subjectWords(fold).length,
    stem: oneWord ? greekStem(fold) : null,
    joinedForms: oneWord ? [] : searchForms(words.join('')),
  };
}
