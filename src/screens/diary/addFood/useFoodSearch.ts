import { startTransition, useEffect, useState } from 'react';
import type { Food } from '@/lib/catalog/food';
import { loadCatalogFoods } from '@/lib/catalog/load/catalog';
import { searchReady } from '@/lib/catalog/search/warmSearch';
import { getRepository } from '@/lib/diary/store/openRepository';
import { track } from '@/lib/usage/track';

const TYPING_PAUSE_MS = 120;
const SETTLED_MS = 2000;
const SHORTEST_TRACKED_QUERY = 2;

export interface SearchResult {
  foods: Food[];
  /** The query that these foods answer, which lags behind the one being typed. */
  query: string;
}

const NOTHING: SearchResult = { foods: [], query: '' };

async function search(query: string): Promise<SearchResult> {
  // Ahead of the warm-up, a search would do all of that work in one stretch, while the user types.
  if (query) await searchReady(await loadCatalogFoods());
  return { foods: await getRepository().searchFoods(query), query };
}

function useTrackSettled(result: SearchResult | null): void {
  useEffect(() => {
    const { foods, query } = result ?? NOTHING;
    if (query.trim().length < SHORTEST_TRACKED_QUERY) return;
    const timer = setTimeout(() => track('search', { query: query.trim(), results: foods.length }), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [result]);
}

/** The foods for what is typed; null until the first answer. Recent foods are read again at each return into view. */
export function useFoodSearch(typed: string, focused: boolean): SearchResult | null {
  const [result, setResult] = useState<SearchResult | null>(null);
  const resting = typed === '' && !focused;

  useEffect(() => {
    if (resting) return;
    let isCurrent = true;

    async function run() {
      const found = await search(typed).catch(() => null);
      if (isCurrent) startTransition(() => setResult((shown) => found ?? shown ?? NOTHING));
    }

    const timer = setTimeout(run, typed ? TYPING_PAUSE_MS : 0);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [typed, resting]);

  useTrackSettled(result);
  return result;
}
