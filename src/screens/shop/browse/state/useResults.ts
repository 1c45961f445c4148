import { useDeferredValue, useMemo, useState } from 'react';
import { useChosenChains } from '@/lib/prices/basket/useChosenChains';
import { choiceKey, useAisleIndex } from '@/lib/prices/browse/aisleIndex';
import { aisleFoodsOf, findProducts, NO_RESULTS, type ShopRequest } from '@/lib/prices/browse/results';
import { useSettledQuery } from '@/lib/prices/browse/useSettledQuery';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { useLastWhile } from '@/lib/values/useLastWhile';
import { useScoreCare } from '@/ui/food/quality/useScoreCare';
import type { ShopSelection } from './useSelection';

const PAGE_SIZE = 40;

/** How far someone has got in one list of results. */
interface Progress {
  limit: number;
  /** The rows that only other chains sell are shown below the results. */
  elsewhereOpen: boolean;
  /** The row that the keyboard has reached. */
  picked: string | null;
}

const AT_START: Progress = { limit: PAGE_SIZE, elsewhereOpen: false, picked: null };

function keyOf({ chains, filters, care, ...rest }: ShopRequest): string {
  return choiceKey(chains, filters) + JSON.stringify(rest);
}

function useProgress(listKey: string) {
  const [progress, setProgress] = useState({ ...AT_START, listKey });
  if (progress.listKey !== listKey) setProgress({ ...AT_START, listKey });
  const advance = (change: Partial<Progress>) => setProgress((last) => ({ ...last, ...change }));
  return [progress.listKey === listKey ? progress : AT_START, advance] as const;
}

/** The results lag behind the selection, so that a key or a press is answered before they are worked out. */
function useRequest(shelf: Shelf | undefined, selection: ShopSelection): ShopRequest {
  const { aisle, shelves, typed, filters, aisleSort, searchSort } = selection;
  const chains = useChosenChains();
  const care = useScoreCare();
  const query = useSettledQuery(typed, shelf?.foods);
  const request = useMemo(
    () => ({ aisle, shelves, query, chains, filters, aisleSort, searchSort, care }),
    [aisle, shelves, query, chains, filters, aisleSort, searchSort, care],
  );
  return useDeferredValue(request);
}

export function useResults(shelf: Shelf | undefined, selection: ShopSelection) {
  const wanted = useRequest(shelf, selection);
  const built = useAisleIndex(shelf, wanted.chains, wanted.filters);
  // An open aisle stays as it is until it is known what the other choice leaves in it.
  const request = useLastWhile(wanted, !wanted.aisle || built.choice === choiceKey(wanted.chains, wanted.filters));
  const { aisle, shelves, aisleSort, query, care } = request;
  // An aisle's screen is first drawn without its products, even when the index is at hand.
  const index = useDeferredValue(built.index, aisle ? null : (built.index ?? null)) ?? undefined;

  const aisleFoods = useMemo(
    () => (index && aisle ? aisleFoodsOf(index, aisle, shelves, aisleSort, care) : null),
    [care, index, aisle, shelves, aisleSort],
  );
  const firstResults = useMemo(() => shelf && findProducts(shelf, aisleFoods, request), [shelf, aisleFoods, request]);

  const listKey = keyOf(request);
  const [{ limit, elsewhereOpen, picked }, advance] = useProgress(listKey);
  const results = useMemo(() => firstResults?.(limit) ?? NO_RESULTS, [firstResults, limit]);

  return {
    index,
    request,
    results,
    /** How many products the open aisle has on its chosen shelves. */
    aisleSize: aisleFoods?.length ?? 0,
    /** Changes when the results are another list, and not just more of the same. */
    listKey,
    searching: selection.typed.trim() !== query.trim(),
    elsewhereOpen,
    picked,
    pick: (id: string | null) => advance({ picked: id }),
    openElsewhere: () => advance({ elsewhereOpen: true }),
    showMore: () => results.total > limit && advance({ limit: limit + PAGE_SIZE }),
  };
}

export type FoundProducts = ReturnType<typeof useResults>;
