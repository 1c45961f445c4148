import type { Food } from '../../food';
import { formsNumbersOf } from '../foodForms';
import { hitFinder } from './hits';
import { prepareQuery } from './preparedQuery';
import { type ScoredFood, scoreFood } from './score';

/**
 * The foods that answer the query, in their given order.
 * When `strict`, foods that hold only some of its words are left out provided that some food holds them all.
 */
export function scoreFoods(foods: readonly Food[], text: string, strict = false): ScoredFood[] {
  const query = prepareQuery(text);
  // First, so that foods which the warm-up has not reached are in the index too.
  const numbers = formsNumbersOf(foods);
  const hitsOf = hitFinder(query);

  const scored: ScoredFood[] = [];
  numbers.forEach((number, index) => {
    const hits = hitsOf(number);
    const food = foods[index];
    const candidate = hits && food && scoreFood(food, query, hits);
    if (candidate) scored.push(candidate);
  });

  const complete = strict ? scored.filter(({ hits, tokens }) => hits === tokens) : [];
  return complete.length > 0 ? complete : scored;
}
