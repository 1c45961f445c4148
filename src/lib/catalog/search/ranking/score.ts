import { clamp } from '@/lib/values/numbers';
import type { Food, FoodSource } from '../../food';
import { type FoodForms, foldedOf } from '../foodForms';
import { wordStartHit } from '../spelling/words';
import type { TokenHits } from './hits';
import { phraseValue } from './ladder';
import type { NamingValue } from './naming';
import type { PreparedQuery } from './preparedQuery';

export interface ScoredFood {
  food: Food;
  /** How many words the query has. */
  tokens: number;
  /** How many of them the food holds, exactly or within a slip or two. */
  hits: number;
  exactHits: number;
  /** How many slips those take. */
  edits: number;
  /** 0 to 4: from a match somewhere in the food's texts to its very name. */
  closeness: number;
  score: number;
}

const POINTS = {
  scatteredWord: 22,
  missedWord: -18,
  everyWord: 24,
  wordInName: 12,
  queryInName: 10,
  branded: 4,
  supermarket: 2,
};
const SOURCE_POINTS: Partial<Record<FoodSource, number>> = { greek_catalog: 4, off: 3 };
const MOST_EXTRA_WORDS = 8;

const OPENS_NAME = 84;
const CLOSENESS_FROM = [64, OPENS_NAME, 96, 120];
const SHORT_WORD = 3;

function closenessOf(base: number, { fold, tokens }: PreparedQuery): number {
  // A few letters are mostly a word still being typed, so meeting them as a word inside a name means little.
  if (tokens.length === 1 && fold.length <= SHORT_WORD && base < OPENS_NAME) return 0;
  return CLOSENESS_FROM.filter((least) => base >= least).length;
}

function coveragePoints(wordsHit: number, words: number): number {
  if (wordsHit < words) return POINTS.missedWord * (words - wordsHit);
  return words > 1 ? POINTS.everyWord : 0;
}

function hasWordInName({ nameForms }: FoodForms, { tokens }: PreparedQuery): boolean {
  return nameForms.some((name) => tokens.some(({ forms }) => forms.some((form) => name.includes(form))));
}

function hasQueryInName({ nameForms }: FoodForms, { fold }: PreparedQuery): boolean {
  return nameForms.some((name) => wordStartHit(name, fold));
}

function originPoints({ source, dataType, cuisineTags }: Food): number {
  const branded = dataType === 'branded' ? POINTS.branded : 0;
  const supermarket = cuisineTags.includes('supermarket') ? POINTS.supermarket : 0;
  return branded + supermarket + (SOURCE_POINTS[source] ?? 0);
}

function extraWords({ fewestNameWords }: FoodForms, words: number): number {
  return clamp((fewestNameWords ?? MOST_EXTRA_WORDS) - words, 0, MOST_EXTRA_WORDS);
}

/** Null for a food whose score falls below zero: it is too far from the query to be shown. */
export function scoreFood(
  food: Food,
  query: PreparedQuery,
  found: TokenHits,
  namingValue: NamingValue,
): ScoredFood | null {
  const { exactHits, fuzzyHits, edits, fuzzyPenalty } = found;
  const tokens = query.tokens.length;
  const hits = exactHits + fuzzyHits;
  const forms = foldedOf(food);

  const phrase = exactHits >= query.fewestHitsOfPhrase ? phraseValue(forms, query) : 0;
  const base = Math.max(phrase || POINTS.scatteredWord * hits, namingValue(forms, hits));
  let score = base + coveragePoints(hits, tokens) + originPoints(food) - extraWords(forms, tokens) - fuzzyPenalty;
  if (phrase > 0 && hasQueryInName(forms, query)) score += POINTS.queryInName;
  // The dearest test comes last, and is spared where its points would not save the food.
  if (score + POINTS.wordInName >= 0 && hasWordInName(forms, query)) score += POINTS.wordInName;

  return score < 0 ? null : { food, tokens, hits, exactHits, edits, closeness: closenessOf(base, query), score };
}
