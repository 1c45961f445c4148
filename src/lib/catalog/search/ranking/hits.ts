import { wordsOf } from '../fold';
import { countFoods, endOfText, firstText } from '../foodTexts';
import { editDistance } from '../fuzzy/editDistance';
import { swapsOf } from '../fuzzy/editsTo';
import {
  entriesAround,
  entriesNear,
  entriesStartingWith,
  type Word,
  type WordEntry,
  wordsSpelt,
} from '../fuzzy/vocabulary';
import { stemOfDiminutive } from '../spelling/inflection';
import { phoneticKey } from '../spelling/phonetic';
import { hasStem, type QueryWord } from '../spelling/words';
import { joinedWordsLike } from './joinedWords';
import { AT_WORD_START, phraseFinder } from './phrase';
import type { PreparedQuery } from './preparedQuery';

export interface TokenHits {
  exactHits: number;
  fuzzyHits: number;
  edits: number;
  fuzzyPenalty: number;
}

/** Where one word of the query is found, among the foods that were indexed before it was looked up. */
export interface WordMatch {
  /** Its cost to every food, by the food's number. */
  costs: Uint8Array;
  /** The words that it stands for, be it only for their start. */
  words: ReadonlySet<Word>;
  /** Those that it stands for in full. */
  wholeWords: ReadonlySet<Word>;
  /** The foods that hold it only as two words of a name. */
  joinedIn: ReadonlySet<number>;
}

// What one word of the query costs a food: its edits, and more outside the names. The lowest cost that applies counts.
const EXACT = 0;
const OUTSIDE_NAMES = 2;
const PENALTY_BY_COST = [0, 14, 22, 30, 38];
const MISSED = 255;

/** The vocabulary knows single words, so it only narrows down who may hold a phrase such as "ice cream". */
function holdersOfPhrase(phrase: string): number[] {
  const placeIn = phraseFinder(phrase);
  const [firstWord = ''] = wordsOf(phrase);
  return wordsSpelt(firstWord)
    .map((word) => word.places())
    .flatMap(({ inNames, elsewhere }) => [...inNames, ...elsewhere])
    .filter((number) => {
      const end = firstText(number + 1);
      for (let text = firstText(number); text < end; text = endOfText(text)) {
        if (placeIn(text) >= AT_WORD_START) return true;
      }
      return false;
    });
}

function entriesWithStem(stem: string | null): WordEntry[] {
  return stem ? entriesStartingWith(stem).filter(({ spelling }) => hasStem(spelling, stem)) : [];
}

function wordsIn(entries: readonly WordEntry[]): Word[] {
  return entries.flatMap(({ words }) => words);
}

function matchOf(queryWord: QueryWord, joinedForms: readonly string[]): WordMatch {
  const { text, forms, stem, otherNumber } = queryWord;
  const costs = new Uint8Array(countFoods()).fill(MISSED);

  function offer(foodNumbers: Iterable<number>, cost: number): void {
    for (const number of foodNumbers) costs[number] = Math.min(cost, costs[number] ?? MISSED);
  }

  const begun = wordsIn([...forms, ...joinedForms].flatMap(entriesStartingWith));
  const inflected = [...wordsIn(entriesWithStem(stem)), ...otherNumber.flatMap(wordsSpelt)];
  const isKnown = begun.length + inflected.length > 0;
  // A diminutive that the catalog knows is a food of its own: «φασολάκια» are not «φασόλια».
  if (!isKnown) inflected.push(...wordsIn(entriesWithStem(stemOfDiminutive(phoneticKey(text)))));
  const wholeWords = new Set([...[...forms, ...swapsOf(text)].flatMap(wordsSpelt), ...inflected]);
  const found = new Set([...begun, ...inflected]);
  for (const word of found) {
    const { inNames, elsewhere } = word.places();
    offer(inNames, EXACT);
    offer(elsewhere, EXACT);
  }
  for (const phrase of forms.filter((form) => form.includes(' '))) offer(holdersOfPhrase(phrase), EXACT);

  const around = entriesAround(text);
  const joined = joinedWordsLike(queryWord, isKnown, around);
  const joinedIn = new Set(joined.exact.filter((number) => costs[number] !== EXACT));
  offer(joinedIn, EXACT);
  for (const { number, edits } of joined.near) offer([number], edits + OUTSIDE_NAMES);

  for (const { entry, edits } of entriesNear(text, around)) {
    const isWhole = editDistance(text, entry.spelling, edits) <= edits;
    for (const word of entry.words) {
      const { inNames, elsewhere } = word.places();
      offer(inNames, edits);
      offer(elsewhere, edits + OUTSIDE_NAMES);
      found.add(word);
      if (isWhole) wholeWords.add(word);
    }
  }
  return { costs, words: found, wholeWords, joinedIn };
}

export function matchWords({ tokens, joinedForms }: PreparedQuery): WordMatch[] {
  return tokens.map((token) => matchOf(token, joinedForms));
}

/**
 * Tells which foods may hold the whole query, in any spelling. Wherever it stands, all its words but the first stand at
 * the start of a word, and so are exact hits. A word whose sound is too short to be looked for on its own is the exception.
 */
export function phraseSieve({ tokens }: PreparedQuery, matches: readonly WordMatch[]): (foodNumber: number) => boolean {
  const laterWords = matches.filter((_, index) => {
    const word = index > 0 ? tokens[index] : undefined;
    return word?.forms.includes(phoneticKey(word.text));
  });
  return (foodNumber) => laterWords.every(({ costs }) => costs[foodNumber] === EXACT);
}

/** Whether one of the foods holds every word of the query without a slip. */
export function holdsExactly(foodNumbers: readonly number[], matches: readonly WordMatch[]): boolean {
  return foodNumbers.some((number) => matches.every(({ costs }) => costs[number] === EXACT));
}

/** How many of the query's words each food holds, exactly or within a slip or two. */
export function countHits(foodNumbers: readonly number[], matches: readonly WordMatch[]): Uint8Array {
  const counts = new Uint8Array(foodNumbers.length);
  for (const { costs } of matches) {
    for (let index = 0; index < counts.length; index++) {
      if (costs[foodNumbers[index] ?? 0] !== MISSED) counts[index] = (counts[index] ?? 0) + 1;
    }
  }
  return counts;
}

export function hitsOf(foodNumber: number, matches: readonly WordMatch[]): TokenHits {
  const hits = { exactHits: 0, fuzzyHits: 0, edits: 0, fuzzyPenalty: 0 };
  for (const { costs } of matches) {
    const cost = costs[foodNumber] ?? MISSED;
    if (cost === MISSED) continue;
    if (cost === EXACT) hits.exactHits++;
    else hits.fuzzyHits++;
    hits.edits += cost > OUTSIDE_NAMES ? cost - OUTSIDE_NAMES : cost;
    hits.fuzzyPenalty += PENALTY_BY_COST[cost] ?? 0;
  }
  return hits;
}
