import { endOfText, firstText, kindOfText, NAME, wordAt } from '../foodTexts';
import { memoizeByWord, type Word } from '../fuzzy/vocabulary';
import type { WordMatch } from './hits';

const SAYS_NAME = 100;
const SAYS_ALIAS = 84;
const SAYS_MORE_THAN_NAME = 64;

/** A food whose names are all longer than the words that it holds of the query by more than this is called something else. */
const SPARE_WORDS = 1;

const JOINS = 1;

/** A bit for each of the word lists that holds the word, above the one of a word that only joins others. */
function holdersAmong(wordLists: readonly ReadonlySet<Word>[]): (wordNumber: number) => number {
  return memoizeByWord((word) =>
    wordLists.reduce((bits, words, index) => bits | (words.has(word) ? 2 << index : 0), word.joins ? JOINS : 0),
  );
}

function countBits(bits: number): number {
  let count = 0;
  for (let left = bits; left > 0; left &= left - 1) count++;
  return count;
}

/**
 * Counts the words of the query that go to say a text in full, in any order, number or spelling and slips aside: "breast
 * chiken" says "Chicken breast" with two. 0 when a word of the text is left over.
 */
export function sayingCounter(matches: readonly WordMatch[]): (text: number) => number {
  const sayersOf = holdersAmong(matches.map(({ wholeWords }) => wholeWords));

  return (text) => {
    let said = 0;
    for (let at = text + 1; at < endOfText(text); at++) {
      const sayers = sayersOf(wordAt(at));
      if (sayers === 0) return 0;
      said |= sayers;
    }
    return countBits(said & ~JOINS);
  };
}

/**
 * Tells whether the whole query is said of a food itself, and not of what it comes with or in. A name speaks of the food up
 * to its first joining word. Any other text that joins words, such as the shelf "Salt and spices", leaves open which of
 * them the food is.
 */
export function subjectTest(matches: readonly WordMatch[]): (foodNumber: number) => boolean {
  const sayersOf = holdersAmong(matches.map(({ words }) => words));
  const everySayer = (2 << matches.length) - 2;

  function saidBy(text: number): number {
    let said = 0;
    for (let at = text + 1; at < endOfText(text); at++) {
      const sayers = sayersOf(wordAt(at));
      if (sayers & JOINS) return kindOfText(text) === NAME ? said : 0;
      said |= sayers;
    }
    return said;
  }

  return (foodNumber) => {
    let said = 0;
    const end = firstText(foodNumber + 1);
    for (let text = firstText(foodNumber); text < end; text = endOfText(text)) {
      said |= saidBy(text);
      if (said === everySayer) return true;
    }
    return false;
  };
}

interface Said {
  /** How many words of the query go to say one of the food's names, and one of its aliases. */
  ofName: number;
  ofAlias: number;
  fewestNameWords: number;
}

/** Values a food whose whole name the query says. 0 for any other food. */
export function namingValue({ ofName, ofAlias, fewestNameWords }: Said, wordsHit: number, words: number): number {
  if (ofName === words) return SAYS_NAME;
  if (ofAlias === words) return SAYS_ALIAS;
  const isCalledElse = wordsHit < words && fewestNameWords > wordsHit + SPARE_WORDS;
  return ofName + ofAlias > 0 && !isCalledElse ? SAYS_MORE_THAN_NAME : 0;
}
