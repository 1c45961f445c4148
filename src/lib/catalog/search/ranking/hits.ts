import { wordsOf } from '../fold';
import { indexedForms } from '../foodForms';
import { wordsNear, wordsStartingWith } from '../fuzzy/vocabulary';
import { hasStem, type QueryWord, wordStartHit } from '../spelling/words';
import type { PreparedQuery } from './preparedQuery';

export interface TokenHits {
  exactHits: number;
  fuzzyHits: number;
  fuzzyPenalty: number;
}

// What one word of the query costs a food. The lowest cost that applies counts, and each fits a byte.
const EXACT = 0;
const FIRST_EDIT = 14;
const FURTHER_EDIT = 8;
const OUTSIDE_NAMES = 16;
const MISSED = 255;

/** The vocabulary knows single words, so it only narrows down who may hold a phrase such as "ice cream". */
function holdersOfPhrase(phrase: string): number[] {
  const [firstWord = ''] = wordsOf(phrase);
  const holders = wordsStartingWith(firstWord).flatMap(({ inNames, elsewhere }) => [...inNames, ...elsewhere]);
  return holders.filter((number) => wordStartHit(indexedForms()[number]?.blob ?? '', phrase));
}

/** The cost of a word to every indexed food, by the food's number. */
function costsOf({ text, forms, stem }: QueryWord, joinedForms: readonly string[]): Uint8Array {
  const costs = new Uint8Array(indexedForms().length).fill(MISSED);

  function offer(foodNumbers: readonly number[], cost: number): void {
    for (const number of foodNumbers) costs[number] = Math.min(cost, costs[number] ?? MISSED);
  }

  const wordsWithStem = stem ? wordsStartingWith(stem).filter(({ word }) => hasStem(word, stem)) : [];
  const exactWords = [...[...forms, ...joinedForms].flatMap(wordsStartingWith), ...wordsWithStem];
  for (const { inNames, elsewhere } of exactWords) {
    offer(inNames, EXACT);
    offer(elsewhere, EXACT);
  }
  for (const phrase of forms.filter((form) => form.includes(' '))) offer(holdersOfPhrase(phrase), EXACT);
  for (const { entry, edits } of wordsNear(text)) {
    const cost = FIRST_EDIT + FURTHER_EDIT * (edits - 1);
    offer(entry.inNames, cost);
    offer(entry.elsewhere, cost + OUTSIDE_NAMES);
  }
  return costs;
}

/**
 * Looks the query's words up once, and then tells for a food how many of them it holds, exactly or within a slip or
 * two; null when it holds none. It knows only the foods that were indexed before it was made.
 */
export function hitFinder({ tokens, joinedForms }: PreparedQuery): (foodNumber: number) => TokenHits | null {
  const costsByToken = tokens.map((token) => costsOf(token, joinedForms));

  return function hitsOf(foodNumber) {
    let hits: TokenHits | null = null;
    for (const costs of costsByToken) {
      const cost = costs[foodNumber] ?? MISSED;
      if (cost === MISSED) continue;
      hits ??= { exactHits: 0, fuzzyHits: 0, fuzzyPenalty: 0 };
      if (cost === EXACT) hits.exactHits++;
      else hits.fuzzyHits++;
      hits.fuzzyPenalty += cost;
    }
    return hits;
  };
}
