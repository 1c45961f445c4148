import { clamp } from '@/lib/values/numbers';
import type { Food, FoodSource } from '../../food';
import { type FoodForms, foldedOf } from '../foodForms';
import { wordStartHit } from '../words';
import type { TokenHits } from './hits';
import { baseValue } from './ladder';
import type { PreparedQuery } from './preparedQuery';

export interface ScoredFood {
  food: Food;
  /** How many words the query has. */
  tokens: number;
  /** How many of them the food holds, exactly or within a slip or two. */
  hits: number;
  exactHits: number;
  /** 0 to 4: from a match somewhere in the food's texts to its very name. */
  closeness: number;
  score: number;
}

const POINTS = { missedWord: -18, everyWord: 24, wordInName: 12, queryInName: 10, branded: 4, supermarket: 2 };
const SOURCE_POINTS: Partial<Record<FoodSource, number>> = { greek_catalog: 4, off: 3, usda: -8 };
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

function namePoints({ nameForms }: FoodForms, { fold, tokens }: PreparedQuery): number {
  const wordInName = tokens.some(({ forms }) => forms.some((form) => nameForms.some((name) => name.includes(form))));
  const queryInName = nameForms.some((name) => wordStartHit(name, fold));
  return (wordInName ? POINTS.wordInName : 0) + (queryInName ? POINTS.queryInName : 0);
}

function originPoints({ source, dataType, cuisineTags }: Food): number {
  const branded = dataType === 'branded' ? POINTS.branded : 0;
  const supermarket = cuisineTags.includes('supermarket') ? POINTS.supermarket : 0;
  return branded + supermarket + (SOURCE_POINTS[source] ?? 0);
}

function extraWords({ fewestNameWords }: FoodForms, words: number): number {
  return clamp((fewestNameWords ?? MOST_EXTRA_WORDS) - words, 0, MOST_EXTRA_WORDS);
}

export function scoreFood(food: Food, query: PreparedQuery, found: TokenHits): ScoredFood {
  const forms = foldedOf(food);
  const tokens = query.tokens.length;
  const hits = found.exactHits + found.fuzzyHits;
  const base = baseValue(forms, query, hits);
  const points = coveragePoints(hits, tokens) + namePoints(forms, query) + originPoints(food);
  const score = base + points - extraWords(forms, tokens) - found.fuzzyPenalty;
  return { food, tokens, hits, exactHits: found.exactHits, closeness: closenessOf(base, query), score };
}
