import { startTransition, useEffect, useState } from 'react';
import { cacheOffHits, fetchOffSearch, OFF_LOOKUP_DEBOUNCE_MS } from '@/lib/barcode/lookup/offSearch';
import type { Food } from '@/lib/catalog/food';
import { shouldLookupOff, withOffHits } from '@/lib/catalog/search/offHits';
import { searchReady } from '@/lib/catalog/search/searchReady';
import { getRepository } from '@/lib/diary/store/openRepository';
import { track } from '@/lib/usage/track';
import { useLastWhile } from '@/lib/values/useLastWhile';
import { network } from '@/platform/app/network';

const TYPING_PAUSE_MS = 60;
const SETTLED_MS = 2000;
const SHORTEST_TRACKED_QUERY = 2;

export interface SearchResult {
  foods: Food[];
  /** The query that these foods answer, which lags behind the one being typed. */
  query: string;
  /** How asking the open food database stands. "none" means that it answered with nothing. */
  lookup: 'idle' | 'looking' | 'none' | 'unreachable';
}

const NOTHING: SearchResult = { foods: [], query: '', lookup: 'idle' };

async function search(query: string, isWanted: () => boolean): Promise<SearchResult | null> {
  const diary = getRepository();
  const all = await diary.listFoods();
  // More may have been typed while the catalog loaded.
  if (!isWanted()) return null;
  // Or the first search would index the foods in one stretch, while the user types.
  if (query) await searchReady(all);
  const foods = await diary.searchFoods(query);
  return { foods, query, lookup: shouldLookupOff(query, foods) ? 'looking' : 'idle' };
}

function useTrackSettled({ foods, query }: SearchResult): void {
  useEffect(() => {
    if (query.trim().length < SHORTEST_TRACKED_QUERY) return;
    const timer = setTimeout(() => track('search', { query: query.trim(), results: foods.length }), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [foods, query]);
}

/** The foods for what is typed; null until the first answer. Recent foods are read again at each return into view. */
export function useFoodSearch(typed: string, focused: boolean): SearchResult | null {
  const [result, setResult] = useState<SearchResult | null>(null);
  const resting = typed === '' && !focused;

  useEffect(() => {
    if (resting) return;
    let isCurrent = true;

    function show(found: SearchResult | null) {
      if (isCurrent) startTransition(() => setResult((shown) => found ?? shown ?? NOTHING));
    }

    async function lookFurther(local: SearchResult) {
      const packs = await fetchOffSearch(typed);
      if (!isCurrent) return;
      if (!packs?.length) return show({ ...local, lookup: packs ? 'none' : 'idle' });
      const hits = await cacheOffHits(getRepository(), packs);
      show({ ...local, foods: withOffHits(local.foods, hits, typed), lookup: 'idle' });
    }

    async function run() {
      const local = await search(typed, () => isCurrent).catch(() => null);
      show(local);
      // A browser may still have to load the foods.
      if (!local) retry = run;
      if (!isCurrent || local?.lookup !== 'looking') return;
      const ask = () =>
        lookFurther(local).catch(() => {
          show({ ...local, lookup: 'unreachable' });
          retry = ask;
        });
      timer = setTimeout(ask, OFF_LOOKUP_DEBOUNCE_MS);
    }

    let retry = async () => {};
    const unwatch = network.watch(() => void retry());
    let timer = setTimeout(run, typed ? TYPING_PAUSE_MS : 0);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      unwatch();
    };
  }, [typed, resting]);

  useTrackSettled(result ?? NOTHING);
  // Once more has been typed, the foods for this text are no longer worth drawing.
  return useLastWhile(result, result === NOTHING || result?.query === typed);
}
