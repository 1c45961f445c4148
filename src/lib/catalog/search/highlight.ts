import { unique } from '@/lib/values/lists';
import { foldSearchText } from './fold';
import { foldSearchLatin, latinText } from './spelling/latin';
import { foldQuery, namingWords } from './spelling/words';

export interface TextPart {
  text: string;
  hit: boolean;
}

/** A single letter lies inside too many words to explain a hit. */
const SHORTEST_INSIDE = 2;
const SHORTEST_NEAR_SPELLING = 5;
/** Letters that people mix up when they write Greek in the Latin alphabet. */
const CONFUSED_PAIRS = ['td', 'dt', 'bv', 'vb'];

const AROUND_SPACES = /(\s+)/;

export function queryTokens(query: string): string[] {
  const words = namingWords(foldQuery(query));
  return unique([...words, ...words.map(latinText)]);
}

function covers(word: string, token: string): boolean {
  return token.length >= SHORTEST_INSIDE ? word.includes(token) : word.startsWith(token);
}

function isNearSpelling(word: string, token: string): boolean {
  if (word.length !== token.length || word.length < SHORTEST_NEAR_SPELLING) return false;
  const differences = [...word].flatMap((letter, at) => (letter === token[at] ? [] : letter + token[at]));
  return CONFUSED_PAIRS.includes(differences.join(''));
}

export function wordMatchesQueryToken(word: string, token: string): boolean {
  const folded = foldSearchText(word);
  const latin = foldSearchLatin(word);
  return [foldSearchText(token), foldSearchLatin(token)].some(
    (form) => form !== '' && (covers(folded, form) || covers(latin, form) || isNearSpelling(latin, form)),
  );
}

/** The text cut into words and spaces, which together are the text again. */
export function highlightParts(text: string, query: string): TextPart[] {
  const tokens = queryTokens(query);
  if (tokens.length === 0) return [{ text, hit: false }];
  return text
    .split(AROUND_SPACES)
    .map((part) => ({ text: part, hit: tokens.some((token) => wordMatchesQueryToken(part, token)) }));
}
