import { unique } from '@/lib/values/lists';
import { lettersOf } from './nearestWord';

const words: string[] = [];
const masks: number[] = [];
const numbers = new Map<string, number>();

/** Every word of every food seen so far, by number. It only grows, so a number never changes its word. */
export const vocabulary: { words: readonly string[]; masks: readonly number[] } = { words, masks };

function numberOf(word: string): number {
  const known = numbers.get(word);
  if (known !== undefined) return known;
  const number = words.length;
  words.push(word);
  masks.push(lettersOf(word));
  numbers.set(word, number);
  return number;
}

/** The numbers of the distinct words, in the order first met. */
export function numbered(someWords: readonly string[]): number[] {
  return unique(someWords.map(numberOf));
}
