import { wordsOf } from '../fold';
import { endOfText, wordAt } from '../foodTexts';
import { memoizeByWord } from '../fuzzy/vocabulary';

/** How a text holds a phrase, each way closer than the one before. */
export const NOWHERE = 0;
export const INSIDE_A_WORD = 1;
export const AT_WORD_START = 2;
const AT_TEXT_START = 3;
const AS_WORDS = 4;
const AS_FIRST_WORDS = 5;
const AS_WHOLE_TEXT = 6;

export type PhraseFinder = (text: number) => number;

const HOLDS = 1;
const ENDS = 2;
const STARTS = 4;
const EQUALS = 8;

/** How a word holds a part of the phrase, as a sum of the above. */
function likenessTo(part: string): (wordNumber: number) => number {
  return memoizeByWord(({ spellings }) => {
    if (spellings.includes(part)) return EQUALS + STARTS + ENDS + HOLDS;
    let likeness = 0;
    for (const spelling of spellings) {
      const at = spelling.indexOf(part);
      if (at >= 0) likeness |= HOLDS | (at === 0 ? STARTS : 0) | (spelling.endsWith(part) ? ENDS : 0);
    }
    return likeness;
  });
}

/** Finds the closest way in which a text holds a folded phrase, in any spelling. Only its two ends may lie inside a word. */
export function phraseFinder(phrase: string): PhraseFinder {
  const words = wordsOf(phrase);
  const likenesses = words.map(likenessTo);
  const last = words.length - 1;
  const wanted = words.map((_, index) => (index < last ? (index > 0 ? EQUALS : ENDS) : index > 0 ? STARTS : HOLDS));
  const fromItsStart = last > 0 ? EQUALS : STARTS;

  function placeAt(start: number, from: number, to: number): number {
    let common = EQUALS;
    let isInside = false;
    for (let index = 0; index <= last; index++) {
      const likeness = likenesses[index]?.(wordAt(start + index)) ?? 0;
      if (!(likeness & (wanted[index] ?? 0))) return NOWHERE;
      if (index === 0) isInside = !(likeness & fromItsStart);
      common &= likeness;
    }
    if (isInside) return INSIDE_A_WORD;
    if (!common) return start > from ? AT_WORD_START : AT_TEXT_START;
    if (start > from) return AS_WORDS;
    return to - from > words.length ? AS_FIRST_WORDS : AS_WHOLE_TEXT;
  }

  return (text) => {
    const from = text + 1;
    const to = endOfText(text);
    let closest = NOWHERE;
    for (let start = from; start + last < to; start++) {
      const place = placeAt(start, from, to);
      if (place > closest) closest = place;
    }
    return closest;
  };
}
