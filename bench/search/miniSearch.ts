/*
 * Builds a MiniSearch index over both names of the foods and times it against another search on
 * the same queries. The index folds its terms with the catalog search's own function.
 */
import MiniSearch from 'minisearch';
import type { Food } from '@/lib/catalog/food';
import { foldSearchText } from '@/lib/catalog/search/fold';
import { medians, percentile } from '../support/measure';
import type { Query } from './queries';

const ROUNDS = 5;

export function buildMiniSearch(foods: readonly Food[]): MiniSearch<Food> {
  // A fuzziness below 1 is a share of the term's length: five letters allow one edit, ten allow
  // two.
  const index = new MiniSearch<Food>({
    idField: 'id',
    fields: ['nameEn', 'nameEl'],
    processTerm: foldSearchText,
    searchOptions: { prefix: true, fuzzy: 0.2 },
  });
  // MiniSearch throws on an id that it already holds, so the foods need distinct ones.
  index.addAll(foods);
  return index;
}

/** The warm p95, in milliseconds, of a search and of MiniSearch over the same foods and queries. */
export async function againstMiniSearch(
  foods: readonly Food[],
  queries: readonly Query[],
  search: (text: string) => unknown,
): Promise<{ own: number; reference: number }> {
  const index = buildMiniSearch(foods);
  const own: number[] = [];
  const reference: number[] = [];
  for (const { text } of queries) {
    // The median of the rounds evens out a single slow run, so the percentile compares queries and
    // not runs.
    const timeOf = await medians({ own: () => search(text), reference: () => index.search(text) }, ROUNDS);
    own.push(timeOf('own'));
    reference.push(timeOf('reference'));
  }
  return { own: percentile(own, 95), reference: percentile(reference, 95) };
}
