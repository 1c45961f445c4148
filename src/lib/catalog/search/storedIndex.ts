import { chunk } from '@/lib/values/lists';
import { packNumbers } from '@/lib/values/numbers';
import type { Food } from '../food';
import { runSliced } from '../runSliced';
import { mapSlices } from '../slices';
import { countFoods, numberOf, restoreTexts, textsOf } from './foodTexts';
import { allWords, restoreWords, type Word } from './fuzzy/vocabulary';

/** Each piece is read in one go, and many small ones take longer. */
export const FOODS_IN_A_PIECE = 4000;

/** A part of the index as the device stores it. Foods and words are numbered from 0, in the order of all pieces. */
export interface IndexPiece {
  /** How long the texts of each food are, and those texts in a row. */
  lengths: ArrayLike<number>;
  texts: ArrayLike<number>;
  /** Each word's spellings. */
  spellings: readonly (readonly string[])[];
  /** The places of each word in turn, as three lists, each after its length. */
  lists: ArrayLike<number>;
}

/** Numbers from 0 what is asked for, in the order of asking. */
function numberAnew() {
  const numbers = new Map<number, number>();
  return {
    numbers,
    numberOf(own: number): number {
      const number = numbers.get(own) ?? numbers.size;
      numbers.set(own, number);
      return number;
    },
  };
}

/** The index of these foods alone: stored, other foods and their words would outlive them and change what is found. */
export async function packIndex(foods: readonly Food[]): Promise<IndexPiece[]> {
  const foodNumbers = numberAnew();
  const wordNumbers = numberAnew();
  const texts = await runSliced(
    mapSlices(foods, (food) => {
      foodNumbers.numberOf(numberOf(food));
      return textsOf(food, wordNumbers.numberOf);
    }),
  );

  const known = (list: Iterable<number>, numbers: ReadonlyMap<number, number>) => {
    const found = Array.from(list).flatMap((own) => numbers.get(own) ?? []);
    return [found.length, ...found];
  };
  const words = await runSliced(
    mapSlices(wordNumbers.numbers.keys(), (own) => {
      const { spellings, places } = allWords()[own] as Word;
      const { inNames, elsewhere, followers } = places();
      const lists = [
        ...known(inNames, foodNumbers.numbers),
        ...known(elsewhere, foodNumbers.numbers),
        ...known(followers, wordNumbers.numbers),
      ];
      return { spellings, lists };
    }),
  );

  const textPieces = chunk(texts, FOODS_IN_A_PIECE);
  const wordPieces = chunk(words, Math.ceil(words.length / textPieces.length));
  return textPieces.map((some, index) => ({
    lengths: packNumbers(some.map(({ length }) => length)),
    texts: packNumbers(some.flat()),
    spellings: (wordPieces[index] ?? []).map(({ spellings }) => spellings),
    lists: packNumbers((wordPieces[index] ?? []).flatMap(({ lists }) => lists)),
  }));
}

/** Takes a stored index over for its foods, unless others are indexed already: then these will be when they are searched. */
export function restoreIndex(foods: readonly Food[], pieces: readonly IndexPiece[]): void {
  if (countFoods() > 0) return;
  for (const { spellings, lists } of pieces) restoreWords(spellings, lists);
  restoreTexts(foods, pieces);
}
