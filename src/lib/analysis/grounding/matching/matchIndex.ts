import type { Food } from '@/lib/catalog/food';
import { wordsOf } from '@/lib/catalog/search/fold';
import { forEachSlices, runNow, runSliced, type Work } from '@/lib/catalog/slices';
import { addToGroup, unique } from '@/lib/values/lists';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { namesABrand } from '../productWords';
import { haystackOf } from './foodTraits';
import type { PreparedText } from './text';

export const MAX_FOODS_PER_ALIAS = 4;

interface MatchIndex {
  /** For each word of any haystack, the places in the list of the foods that have it. */
  placesByWord: Map<string, number[]>;
  weakAliases: Set<string>;
}

const indexes = new WeakMap<readonly Food[], MatchIndex>();

/** Many foods have it, or it is a bare brand: either way it does not single out one food. */
function isWeak(alias: string, holderIds: readonly string[]): boolean {
  return new Set(holderIds).size > MAX_FOODS_PER_ALIAS || (!alias.includes(' ') && namesABrand(alias));
}

function* indexSlices(foods: readonly Food[]): Work<MatchIndex> {
  const known = indexes.get(foods);
  if (known) return known;

  const index: MatchIndex = { placesByWord: new Map(), weakAliases: new Set() };
  const idsByAlias = new Map<string, string[]>();
  yield* forEachSlices(foods.entries(), ([place, food]) => {
    const haystack = haystackOf(food);
    for (const word of unique(haystack.flatMap(({ text }) => wordsOf(text))))
      addToGroup(index.placesByWord, word, place);
    for (const { text, isAlias } of haystack) if (isAlias) addToGroup(idsByAlias, text, food.id);
  });
  yield* forEachSlices(idsByAlias, ([alias, ids]) => {
    if (isWeak(alias, ids)) index.weakAliases.add(alias);
  });
  indexes.set(foods, index);
  return index;
}

/** Builds in slices what the first match against this list would otherwise build in one go. */
export const warmMatching = memoizeByIdentity(async (foods: readonly Food[]) => {
  await runSliced(indexSlices(foods));
});

export function weakAliases(foods: readonly Food[]): ReadonlySet<string> {
  return runNow(indexSlices(foods)).weakAliases;
}

/** The foods that share a word with a query, in list order. Every other food scores 0. */
export function candidatesFor(queries: readonly PreparedText[], foods: readonly Food[]): Food[] {
  const { placesByWord } = runNow(indexSlices(foods));
  const sharesWord = new Uint8Array(foods.length);
  for (const word of unique(queries.flatMap(({ text }) => wordsOf(text)))) {
    for (const place of placesByWord.get(word) ?? []) sharesWord[place] = 1;
  }
  return foods.filter((_, place) => sharesWord[place]);
}
