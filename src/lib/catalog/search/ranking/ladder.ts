import { endOfText, firstText, kindOfText, NAME, wordAt } from '../foodTexts';
import { memoizeByWord } from '../fuzzy/vocabulary';
import { hasStem } from '../spelling/words';
import type { WordMatch } from './hits';
import { type PhraseFinder, phraseFinder } from './phrase';
import type { PreparedQuery } from './preparedQuery';

const INSIDE_A_WORD = 36;
const OTHER_SPELLING_COST = 30;
const STEM_OF_FIRST_WORD = 62;
const STEM_OF_LATER_WORD = 58;

/** By the kind of the text, and by the place where the phrase stands in it, from nowhere to all of it. */
const VALUES = [
  [0, INSIDE_A_WORD, 50, 60, 70, 90, 120],
  [0, INSIDE_A_WORD, 44, 44, 64, 64, 96],
  [0, ...Array<number>(6).fill(INSIDE_A_WORD)],
];

/** How closely a text of that kind matches the query. */
export function valueOfPlace(kind: number, place: number): number {
  return VALUES[kind]?.[place] ?? 0;
}

function climb(foodNumber: number, placeIn: PhraseFinder): number {
  let highest = 0;
  const end = firstText(foodNumber + 1);
  for (let text = firstText(foodNumber); text < end; text = endOfText(text)) {
    highest = Math.max(highest, valueOfPlace(kindOfText(text), placeIn(text)));
  }
  return highest;
}

function stemValuer(stem: string): (foodNumber: number) => number {
  const isInflected = memoizeByWord(({ spellings }) => Number(spellings.some((spelling) => hasStem(spelling, stem))));
  return (foodNumber) => {
    let highest = 0;
    const end = firstText(foodNumber + 1);
    for (let text = firstText(foodNumber); text < end && kindOfText(text) === NAME; text = endOfText(text)) {
      if (isInflected(wordAt(text + 1))) return STEM_OF_FIRST_WORD;
      for (let at = text + 2; at < endOfText(text); at++) if (isInflected(wordAt(at))) highest = STEM_OF_LATER_WORD;
    }
    return highest;
  };
}

/**
 * Values how closely the whole query matches a food that doesn't hold it as typed: by its stem, else in another spelling
 * or as two words. 0 when it doesn't match.
 */
export function looseValuer(
  { stem, otherSpellings, tokens }: PreparedQuery,
  matches: readonly WordMatch[],
): (foodNumber: number) => number {
  const valueOfStem = stem ? stemValuer(stem) : () => 0;
  const spelt = otherSpellings.map(phraseFinder);
  const joinedIn = tokens.length === 1 ? matches[0]?.joinedIn : undefined;

  return (foodNumber) => {
    const byStem = valueOfStem(foodNumber);
    if (byStem > 0) return byStem;
    const value = spelt.reduce((best, placeIn) => Math.max(best, climb(foodNumber, placeIn)), 0);
    return value > 0 || joinedIn?.has(foodNumber) ? Math.max(INSIDE_A_WORD, value - OTHER_SPELLING_COST) : 0;
  };
}
