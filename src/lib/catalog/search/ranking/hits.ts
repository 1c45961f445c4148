import { wordsOf } from '../fold';
import { indexedForms } from '../foodForms';
import { editDistance } from '../fuzzy/editDistance';
import { swapsOf } from '../fuzzy/editsTo';
import { entriesOf, type WordEntry, wordsNear, wordsStartingWith } from '../fuzzy/vocabulary';
import { stemOfDiminutive } from '../spelling/inflection';
import { phoneticKey } from '../spelling/phonetic';
import { hasStem, type QueryWord, wordStartHit } from '../spelling/words';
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
  /** The words that it stands for in full, and not only for their start. */
  wholeWords: ReadonlySet<string>;
}

// What one word of the query costs a food: its edits, and more outside the names. The lowest cost that applies counts.
const EXACT = 0;
const OUTSIDE_NAMES = 2;
const PENALTY_BY_COST = [0, 14, 22, 30, 38];
const MISSED = 255;

/** The vocabulary knows single words, so it only narrows down who may hold a phrase such as "ice cream". */
function holdersOfPhrase(phrase: string): number[] {
  const [firstWord = ''] = wordsOf(phrase);
  const holders = wordsStartingWith(firstWord).flatMap(({ inNames, elsewhere }) => [...inNames, ...elsewhere]);
  return holders.filter((number) => wordStartHit(indexedForms()[number]?.blob ?? '', phrase));
}

function wordsWithStem(stem: string | null): WordEntry[] {
  return stem ? wordsStartingWith(stem).filter(({ word }) => hasStem(word, stem)) : [];
}

function matchOf({ text, forms, stem, otherNumber }: QueryWord, joinedForms: readonly string[]): WordMatch {
  const costs = new Uint8Array(indexedForms().length).fill(MISSED);

  function offer(foodNumbers: readonly number[], cost: number): void {
    for (const number of foodNumbers) costs[number] = Math.min(cost, costs[number] ?? MISSED);
  }

  const begun = [...forms, ...joinedForms].flatMap(wordsStartingWith);
  const inflected = [...wordsWithStem(stem), ...otherNumber.flatMap(entriesOf)];
  // A diminutive that the catalog knows is a food of its own: «φασολάκια» are not «φασόλια».
  if (begun.length + inflected.length === 0) inflected.push(...wordsWithStem(stemOfDiminutive(phoneticKey(text))));
  const wholeWords = new Set([...forms, ...swapsOf(text), ...inflected.map(({ word }) => word)]);
  for (const { inNames, elsewhere } of [...begun, ...inflected]) {
    offer(inNames, EXACT);
    offer(elsewhere, EXACT);
  }
  for (const phrase of forms.filter((form) => form.includes(' '))) offer(holdersOfPhrase(phrase), EXACT);
  for (const { entry, edits } of wordsNear(text)) {
    offer(entry.inNames, edits);
    offer(entry.elsewhere, edits + OUTSIDE_NAMES);
    if (editDistance(text, entry.word, edits) <= edits) wholeWords.add(entry.word);
  }
  return { costs, wholeWords };
}

export function matchWords({ tokens, joinedForms }: PreparedQuery): WordMatch[] {
  return tokens.map((token) => matchOf(token, joinedForms));
}

/** How many of the query's words a food holds, exactly or within a slip or two; null when it holds none. */
export function hitsOf(foodNumber: number, matches: readonly WordMatch[]): TokenHits | null {
  let hits: TokenHits | null = null;
  for (const { costs } of matches) {
    const cost = costs[foodNumber] ?? MISSED;
    if (cost === MISSED) continue;
    hits ??= { exactHits: 0, fuzzyHits: 0, edits: 0, fuzzyPenalty: 0 };
    if (cost === EXACT) hits.exactHits++;
    else hits.fuzzyHits++;
    hits.edits += cost > OUTSIDE_NAMES ? cost - OUTSIDE_NAMES : cost;
    hits.fuzzyPenalty += PENALTY_BY_COST[cost] ?? 0;
  }
  return hits;
}
