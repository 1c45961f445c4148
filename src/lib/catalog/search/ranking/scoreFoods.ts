import { groupBy } from '@/lib/values/lists';
import type { Food } from '../../food';
import { numbersOf } from '../foodTexts';
import { countHits, hitsOf, holdsExactly, matchWords } from './hits';
import { partedWords } from './joinedWords';
import { headStart } from './order';
import { type PreparedQuery, prepareQuery } from './preparedQuery';
import { type ScoredFood, scorerOf } from './score';

interface Found {
  /** How many words the query has. */
  words: number;
  /** Tells whether some food holds them all without a slip. */
  isExact(): boolean;
  /** Where in the list the foods stand that hold so many of them. */
  holding(isWanted: (words: number) => boolean): number[];
  headStartAt(place: number): number;
  /** Scores the foods that stand there. */
  score(places: readonly number[]): ScoredFood[];
}

function lookUp(foods: readonly Food[], query: PreparedQuery): Found {
  const numbers = numbersOf(foods);
  const matches = matchWords(query);
  const scoreOf = scorerOf(query, matches);
  const counts = countHits(numbers, matches);
  const hitsAt = (place: number) => hitsOf(numbers[place] ?? 0, matches);

  return {
    words: matches.length,
    isExact: () => holdsExactly(numbers, matches),
    holding(isWanted) {
      const places: number[] = [];
      for (let place = 0; place < counts.length; place++) if (isWanted(counts[place] ?? 0)) places.push(place);
      return places;
    },
    headStartAt(place) {
      const food = foods[place];
      return food ? headStart(food, hitsAt(place).edits) : 0;
    },
    score(places) {
      const scored: ScoredFood[] = [];
      for (const place of places) {
        const food = foods[place];
        const found = food && scoreOf(food, numbers[place] ?? 0, hitsAt(place));
        if (found) scored.push(found);
      }
      return scored;
    },
  };
}

/** A single word that no food holds as it was typed may be two that some food holds, with the space left out. */
function find(foods: readonly Food[], text: string): Found {
  const query = prepareQuery(text);
  const found = lookUp(foods, query);
  if (query.fold.includes(' ') || found.isExact()) return found;
  for (const parted of partedWords(query.fold)) {
    const foundApart = lookUp(foods, prepareQuery(parted));
    if (foundApart.isExact()) return foundApart;
  }
  return found;
}

/** The foods that answer the query, in groups: the better ones first, as far as that shows without reading their texts. */
export function* scoredInTurn(foods: readonly Food[], text: string): Generator<ScoredFood[], void> {
  const { words, holding, headStartAt, score } = find(foods, text);
  for (let count = words; count > 0; count--) {
    const places = holding((held) => held === count);
    const groups = [...groupBy(places, headStartAt)].sort(([a], [b]) => b - a);
    for (const [, group] of groups) yield score(group);
  }
}

/**
 * The foods that answer the query, in their given order.
 * When `strict`, foods that hold only some of its words are left out provided that some food holds them all.
 */
export function scoreFoods(foods: readonly Food[], text: string, strict = false): ScoredFood[] {
  const { words, holding, score } = find(foods, text);
  const complete = strict ? score(holding((held) => held === words)) : [];
  return complete.length > 0 ? complete : score(holding((held) => held > 0));
}
