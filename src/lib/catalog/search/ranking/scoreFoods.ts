import type { Food } from '../../food';
import { foldedOf } from '../foodForms';
import { hitsOf } from './hits';
import { prepareQuery } from './preparedQuery';
import { type ScoredFood, scoreFood } from './score';

/**
 * The foods that answer the query, in their given order.
 * When `strict`, foods that hold only some of its words are left out as long as any food holds them all.
 */
export function scoreFoods(foods: readonly Food[], text: string, strict = false): ScoredFood[] {
  const query = prepareQuery(text);
  const scored: ScoredFood[] = [];
  for (const food of foods) {
    const hits = hitsOf(foldedOf(food), query);
    if (hits.exactHits + hits.fuzzyHits === 0) continue;
    const candidate = scoreFood(food, query, hits);
    if (candidate.score >= 0) scored.push(candidate);
  }
  const complete = strict ? scored.filter(({ hits, tokens }) => hits === tokens) : [];
  return complete.length > 0 ? complete : scored;
}
