import { foldSearchText, wordsOf } from '../fold';
import { searchForms } from '../forms';
import { type NearestWord, nearestWordOf } from '../fuzzy/nearestWord';
import { vocabulary } from '../fuzzy/vocabulary';
import { greekStem, type QueryWord, queryWordOf } from '../words';

interface Token extends QueryWord {
  nearest: NearestWord;
}

/** Everything about a query that is the same for every food. It lives for one search. */
export interface PreparedQuery {
  fold: string;
  forms: string[];
  tokens: Token[];
  /** The stem of a query of one word. */
  stem: string | null;
  /** The forms of a query of several words written as one, for a space too many. */
  joinedForms: string[];
}

function tokenOf(word: string): Token {
  return { ...queryWordOf(word), nearest: nearestWordOf(word, vocabulary.words, vocabulary.masks) };
}

export function prepareQuery(text: string): PreparedQuery {
  const fold = foldSearchText(text);
  const words = wordsOf(fold);
  const oneWord = words.length === 1;
  return {
    fold,
    forms: searchForms(text),
    tokens: words.map(tokenOf),
    stem: oneWord ? greekStem(fold) : null,
    joinedForms: oneWord ? [] : searchForms(words.join('')),
  };
}
