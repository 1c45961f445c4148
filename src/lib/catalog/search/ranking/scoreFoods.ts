import type { Food } from '../../food';
import { numbersOf } from '../foodTexts';
import { countHits, hitsOf, matchWords } from './hits';
import { prepareQuery } from './preparedQuery';
import { type ScoredFood, scorerOf } from './score';

interface Found {
  /** How many words the query has. */
  words: number;
  /** Scores the foods that hold so many of them, one by one in their given order. */
  holding(isWanted: (words: number) => boolean): Iterable<ScoredFood>;
}

function find(foods: readonly Food[], text: string): Found {
  const query = prepareQuery(text);
  const numbers = numbersOf(foods);
  const matches = matchWords(query);
  const scoreOf = scorerOf(query, matches);
  const counts = countHits(numbers, matches);

  function* holding(isWanted: (words: number) => boolean): Iterable<ScoredFood> {
    for (let index = 0; index < counts.length; index++) {
      if (!isWanted(counts[index] ?? 0)) continue;
      const food = foods[index];
      const number = numbers[index] ?? 0;
      const scored = food && scoreOf(food, number, hitsOf(number, matches));
      if (scored) yield scored;
    }
  }
  return { words: matches.length, holding };
}

/** The foods that answer the query, in groups: first those that hold the most of its words. Each call scores a group anew. */
export function* scoredByHits(foods: readonly Food[], text: string): Generator<() => Iterable<ScoredFood>, void> {
  const { words, holding } = find(foods, text);
  for (let count = words; count > 0; count--) yield () => holding((held) => held === count);
}

/**
 * The foods that answer the query, in their given order.
 * When `strict`, foods that hold only some of its words are left out provided that some food holds them all.
 */
export function scoreFoods(foods: readonly Food[], text: string, strict = false): ScoredFood[] {
  const { words, holding } = find(foods, text);
  const complete = strict ? [...holding((held) => held === words)] : [];
  return complete.length > 0 ? complete : [...holding((held) => held > 0)];
}
