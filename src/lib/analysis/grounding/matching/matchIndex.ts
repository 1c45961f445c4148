import type { Food } from '@/lib/catalog/food';
import { wordsOf } from '@/lib/catalog/search/fold';
import { forEachSlices, runNow, runSliced, type Work } from '@/lib/catalog/slices';
import { addToGroup, unique } from '@/lib/values/lists';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { namesABrand } from '../productWords';
import { haystackOf } from './foodTraits';
import { type Scored, scoreFood, textScore } from './scoreFood';
import type { Sought } from './sought';
import { type PreparedText, tokenized } from './text';

export const MAX_FOODS_PER_ALIAS = 4;

/** A text of the haystacks. It is scored once, however many foods have it. */
interface Entry extends PreparedText {
  isWeakAlias: boolean;
  /** Where its foods stand in the list. */
  places: number[];
}

type EntriesByWord = Map<string, Entry[]>;

const indexes = new WeakMap<readonly Food[], EntriesByWord>();

/** The aliases that don't single out one food: many have them, or they are a bare brand. */
export function* weakAliases(foods: readonly Food[]): Work<Set<string>> {
  const weak = new Set<string>();
  const idsByAlias = new Map<string, string[]>();
  yield* forEachSlices(foods, (food) => {
    for (const alias of haystackOf(food).aliases) addToGroup(idsByAlias, alias, food.id);
  });
  yield* forEachSlices(idsByAlias, ([alias, ids]) => {
    if (new Set(ids).size > MAX_FOODS_PER_ALIAS || (!alias.includes(' ') && namesABrand(alias))) weak.add(alias);
  });
  return weak;
}

function* indexSlices(foods: readonly Food[]): Work<EntriesByWord> {
  const known = indexes.get(foods);
  if (known) return known;

  const weak = yield* weakAliases(foods);
  const placesByText = new Map<string, number[]>();
  const placesByWeakAlias = new Map<string, number[]>();
  yield* forEachSlices(foods.entries(), ([place, food]) => {
    const { names, externalId, aliases } = haystackOf(food);
    const strong = unique([...names, externalId, ...aliases.filter((alias) => !weak.has(alias))]);
    for (const text of strong) addToGroup(placesByText, text, place);
    for (const alias of aliases) if (weak.has(alias)) addToGroup(placesByWeakAlias, alias, place);
  });

  const index: EntriesByWord = new Map();
  for (const texts of [placesByText, placesByWeakAlias]) {
    yield* forEachSlices(texts, ([text, places]) => {
      const entry = { text, tokens: tokenized(text).tokens, isWeakAlias: texts === placesByWeakAlias, places };
      for (const word of unique(wordsOf(text))) addToGroup(index, word, entry);
    });
  }
  indexes.set(foods, index);
  return index;
}

/** Builds in slices what the first match against this list would otherwise build in one go. */
export const warmMatching = memoizeByIdentity(async (foods: readonly Food[]) => {
  await runSliced(indexSlices(foods));
});

function raiseScores(bestByPlace: Float64Array, query: PreparedText, entries: readonly Entry[]): void {
  for (const entry of entries) {
    const score = textScore(query, entry, entry.isWeakAlias);
    for (const place of entry.places) bestByPlace[place] = Math.max(bestByPlace[place] ?? 0, score);
  }
}

/** The foods that score above 0, in list order. Only a text that shares a word with a query can make one do so. */
export function candidatesFor(sought: Sought, foods: readonly Food[]): Scored[] {
  const index = runNow(indexSlices(foods));
  const bestByPlace = new Float64Array(foods.length);
  for (const query of sought.queries) {
    for (const word of wordsOf(query.text)) raiseScores(bestByPlace, query, index.get(word) ?? []);
  }

  const candidates: Scored[] = [];
  foods.forEach((food, place) => {
    const best = bestByPlace[place];
    const score = best && scoreFood(food, sought, best);
    if (score) candidates.push({ food, score });
  });
  return candidates;
}
