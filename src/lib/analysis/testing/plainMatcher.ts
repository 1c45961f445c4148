/*
 * Prepares the texts of each food once, then scores them all for every request and leaves the
 * choice to matchAmong. Scoring comes from the grounding code, so its own part is the plain walk
 * over the foods.
 */
import type { Food } from '@/lib/catalog/food';
import { runNow } from '@/lib/catalog/slices';
import { haystackOf } from '../grounding/matching/foodTraits';
import { type FoodMatch, matchAmong } from '../grounding/matching/matchFood';
import { weakAliases } from '../grounding/matching/matchIndex';
import { scoreFood, textScore } from '../grounding/matching/scoreFood';
import { soughtBy } from '../grounding/matching/sought';
import { tokenized } from '../grounding/matching/text';
import type { GroundingRequest } from '../grounding/request';

/** Matches without the index, holding every query against every text of every food. */
export function plainMatcher(foods: readonly Food[]): (request: GroundingRequest) => FoodMatch {
  const weak = runNow(weakAliases(foods));
  const rows = foods.map((food) => {
    const { names, externalId, aliases } = haystackOf(food);
    // Names and the externalId never count as weak; an alias does when weakAliases, given all the
    // foods, lists it.
    const texts = [
      ...[...names, externalId].map((text) => ({ entry: tokenized(text), isWeak: false })),
      ...aliases.map((alias) => ({ entry: tokenized(alias), isWeak: weak.has(alias) })),
    ];
    return { food, texts };
  });

  return (request) => {
    const sought = soughtBy(request);
    const scored = rows.map(({ food, texts }) => {
      const scores = sought.queries.flatMap((query) =>
        texts.map(({ entry, isWeak }) => textScore(query, entry, isWeak)),
      );
      // A food counts by its best pair of query and text. The 0 stands in when there are no
      // scores, as Math.max of nothing is -Infinity.
      return { food, score: scoreFood(food, sought, Math.max(0, ...scores)) };
    });
    return matchAmong(sought, scored);
  };
}
