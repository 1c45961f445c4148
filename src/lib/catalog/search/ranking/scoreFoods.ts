import type { Food } from '../../food';
import { formsNumbersOf } from '../foodForms';
import { hitsOf, matchWords } from './hits';
import { namingValuer } from './naming';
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
  const matches = matchWords(query);
  const namingValue = namingValuer(query, matches);

  const scored: ScoredFood[] = [];
  numbers.forEach((number, index) => {
    const hits = hitsOf(number, matches);
    const food = foods[index];
    const candidate = hits && food && scoreFood(food, query, hits, namingValue);
    if (candidate) scored.push(candidate);
  });

  const complete = strict ? scored.filter(({ hits, tokens }) => hits === tokens) : [];
  return complete.length > 0 ? complete : scored;
}
