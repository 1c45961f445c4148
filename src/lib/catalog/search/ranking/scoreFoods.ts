import type { Food } from '../../food';
import { numbersOf } from '../foodTexts';
import { countHits, hitsOf, matchWords } from './hits';
import { prepareQuery } from './preparedQuery';
import { type ScoredFood, scorerOf } from './score';

interface Found {
  /** How many words the query has. */
  words: number;
  /** Scores the foods that hold so many of them, in their given order. */
  holding(isWanted: (words: number) => boolean): ScoredFood[];
}

function find(foods: readonly Food[], text: string): Found {
  const query = prepareQuery(text);
  // First, so that foods which the warm-up has not reached are in the index too.
  const numbers = numbersOf(foods);
  const matches = matchWords(query);
  const scoreOf = scorerOf(query, matches);
  const counts = countHits(numbers, matches);

  function holding(isWanted: (words: number) => boolean): ScoredFood[] {
    const scored: ScoredFood[] = [];
    for (let index = 0; index < counts.length; index++) {
      if (!isWanted(counts[index] ?? 0)) continue;
      const [food, number = 0] = [foods[index], numbers[index]];
      const candidate = food && scoreOf(food, number, hitsOf(number, matches));
      if (candidate) scored.push(candidate);
    }
    return scored;
  }
  return { words: matches.length, holding };
}

/** The foods that answer the query, those that hold the most of its words first. A group is scored when it is read. */
export function* scoredByHits(foods: readonly Food[], text: string): Generator<ScoredFood[], void> {
  const { words, holding } = find(foods, text);
  for (let count = words; count > 0; count--) yield holding((held) => held === count);
}

/**
 * The foods that answer the query, in their given order.
 * When `strict`, foods that hold only some of its words are left out provided that some food holds them all.
 */
export function scoreFoods(foods: readonly Food[], text: string, strict = false): ScoredFood[] {
  const { words, holding } = find(foods, text);
  const complete = strict ? holding((held) => held === words) : [];
  return complete.length > 0 ? complete : holding((held) => held > 0);
}
