import { startTransition, useEffect, useState } from 'react';
import type { Food } from '@/lib/catalog/food';
import { runSliced } from '@/lib/catalog/runSliced';
import { forEachSlices } from '@/lib/catalog/slices';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { rememberAisles } from '../aisles/lastAisles';
import { type SectionIndex, sectionIndexSliced } from '../aisles/sectionIndex';
import { type ChainSet, isSoldAt } from '../basket/chains';
import type { Shelf } from '../shelf/shelf';
import { type Filters, filtersOn, passesFilters } from './filters';

/** Keyed by the foods, because the shelf is a different object in each language. */
const indexesOf = memoizeByIdentity((_foods: readonly Food[]) => new Map<string, SectionIndex>());

/** The same text for the same chains and filters. */
export function choiceKey(chains: ChainSet, filters: Filters): string {
  return `${chains ? [...chains].sort() : '*'}|${filtersOn(filters)}`;
}

/** The aisles, holding only what the chosen chains sell and the filters let through. */
export async function buildAisleIndex(shelf: Shelf, chains: ChainSet, filters: Filters): Promise<SectionIndex> {
  const wanted: Food[] = [];
  await runSliced(
    forEachSlices(shelf.foods, (food) => {
      const row = shelf.rowOfFood.get(food.id);
      if (row && isSoldAt(row, chains) && passesFilters(row, filters, chains)) wanted.push(food);
    }),
  );
  const index = await sectionIndexSliced(wanted);
  indexesOf(shelf.foods).set(choiceKey(chains, filters), index);
  return index;
}

function builtIndex(shelf: Shelf, chains: ChainSet, filters: Filters): SectionIndex | undefined {
  return indexesOf(shelf.foods).get(choiceKey(chains, filters));
}

interface ShownIndex {
  /** What it holds: see `choiceKey`. */
  choice: string;
  index: SectionIndex | undefined;
}

/** While a new index is being built, the one before stays in use. */
export function useAisleIndex(shelf: Shelf | undefined, chains: ChainSet, filters: Filters): ShownIndex {
  const choice = choiceKey(chains, filters);
  const [shown, setShown] = useState(() => ({ choice, index: shelf && builtIndex(shelf, chains, filters) }));

  useEffect(() => {
    if (!shelf) return;
    let isCurrent = true;
    const built = builtIndex(shelf, chains, filters) ?? buildAisleIndex(shelf, chains, filters);
    void Promise.resolve(built).then((index) => {
      if (!isCurrent) return;
      startTransition(() => setShown({ choice, index }));
      void rememberAisles(choice, index);
    });
    return () => {
      isCurrent = false;
    };
  }, [shelf, chains, filters, choice]);

  return shown;
}
