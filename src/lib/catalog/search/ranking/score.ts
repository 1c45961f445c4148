import { clamp } from '@/lib/values/numbers';
import type { Food, FoodSource } from '../../food';
import { ALIAS, endOfText, firstText, kindOfText, NAME, wordAt } from '../foodTexts';
import { memoizeByWord } from '../fuzzy/vocabulary';
import { phraseSieve, type TokenHits, type WordMatch } from './hits';
import { looseValuer, valueOfPlace } from './ladder';
import { namingValue, sayingCounter, subjectTest } from './naming';
import { AT_WORD_START, NOWHERE, phraseFinder } from './phrase';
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
  /** The whole query is said of the food itself, and not of what it comes with or in. */
  ofItself: boolean;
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
  let closeness = 0;
  for (const least of CLOSENESS_FROM) if (base >= least) closeness++;
  return closeness;
}

function coveragePoints(wordsHit: number, words: number): number {
  if (wordsHit < words) return POINTS.missedWord * (words - wordsHit);
  return words > 1 ? POINTS.everyWord : 0;
}

/** What a food's texts say to the query. */
interface Reading {
  /** How closely they match the whole of it, as typed. */
  phrase: number;
  ofName: number;
  ofAlias: number;
  fewestNameWords: number;
  /** Whether a name holds the query from the start of a word, and whether one holds any word of it. */
  queryInName: boolean;
  wordInName: boolean;
}

function readerOf(
  { fold, tokens }: PreparedQuery,
  matches: readonly WordMatch[],
): (foodNumber: number, mayHoldQuery: boolean) => Reading {
  const placeIn = phraseFinder(fold);
  const countSaid = sayingCounter(matches);
  const forms = tokens.flatMap((token) => token.forms);
  const phrases = forms.filter((form) => form.includes(' ')).map(phraseFinder);
  const holdsForm = memoizeByWord(({ spellings }) =>
    Number(spellings.some((spelling) => forms.some((form) => spelling.includes(form)))),
  );

  function holdsWord(text: number): boolean {
    for (let at = text + 1; at < endOfText(text); at++) if (holdsForm(wordAt(at)) > 0) return true;
    return phrases.some((phraseIn) => phraseIn(text) > NOWHERE);
  }

  return (foodNumber, mayHoldQuery) => {
    const reading = {
      phrase: 0,
      ofName: 0,
      ofAlias: 0,
      fewestNameWords: Infinity,
      queryInName: false,
      wordInName: false,
    };
    const end = firstText(foodNumber + 1);
    for (let text = firstText(foodNumber); text < end; text = endOfText(text)) {
      const kind = kindOfText(text);
      const place = mayHoldQuery ? placeIn(text) : NOWHERE;
      reading.phrase = Math.max(reading.phrase, valueOfPlace(kind, place));
      if (kind === ALIAS) reading.ofAlias = Math.max(reading.ofAlias, countSaid(text));
      if (kind !== NAME) continue;
      reading.ofName = Math.max(reading.ofName, countSaid(text));
      reading.fewestNameWords = Math.min(reading.fewestNameWords, endOfText(text) - text - 1);
      reading.queryInName ||= place >= AT_WORD_START;
      reading.wordInName ||= place > NOWHERE || holdsWord(text);
    }
    return reading;
  };
}

function originPoints({ source, dataType, cuisineTags }: Food): number {
  const branded = dataType === 'branded' ? POINTS.branded : 0;
  const supermarket = cuisineTags.includes('supermarket') ? POINTS.supermarket : 0;
  return branded + supermarket + (SOURCE_POINTS[source] ?? 0);
}

export type Scorer = (food: Food, foodNumber: number, found: TokenHits) => ScoredFood | null;

/** Scores the foods that hold a word of the query; null for one whose score falls below zero: it is too far off to be shown. */
export function scorerOf(query: PreparedQuery, matches: readonly WordMatch[]): Scorer {
  const tokens = query.tokens.length;
  const read = readerOf(query, matches);
  const looseValue = looseValuer(query, matches);
  const isOfItself = subjectTest(matches.slice(0, query.subjectTokens));
  const mayHoldQuery = phraseSieve(query, matches);

  return (food, foodNumber, { exactHits, fuzzyHits, edits, fuzzyPenalty }) => {
    const hits = exactHits + fuzzyHits;
    const isCandidate = mayHoldQuery(foodNumber);
    const reading = read(foodNumber, isCandidate);
    const phrase = reading.phrase || (isCandidate ? looseValue(foodNumber) : 0);
    const base = Math.max(phrase || POINTS.scatteredWord * hits, namingValue(reading, hits, tokens));
    let score = base + coveragePoints(hits, tokens) + originPoints(food) - fuzzyPenalty;
    score -= clamp(reading.fewestNameWords - tokens, 0, MOST_EXTRA_WORDS);
    if (phrase > 0 && reading.queryInName) score += POINTS.queryInName;
    if (reading.wordInName) score += POINTS.wordInName;

    if (score < 0) return null;
    const closeness = closenessOf(base, query);
    return { food, tokens, hits, exactHits, edits, closeness, ofItself: isOfItself(foodNumber), score };
  };
}
