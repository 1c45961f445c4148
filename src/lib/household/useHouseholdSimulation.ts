/*
 * Turns a household into needs and prices them on a shelf, recomputing only when an input changes
 * identity; `only` and `household` should therefore keep their identity between renders.
 */
import { useMemo } from 'react';
import type { ChainSet } from '@/lib/prices/basket/chains';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import type { Household } from '@/state/stored/household';
import type { PriceMode } from './candidates';
import { householdNeeds } from './needs';
import { simulateBasket } from './simulateBasket';

/** Pass no shelf while the result is not shown: that spares the work. */
export function useHouseholdSimulation(
  shelf: Shelf | undefined,
  household: Household,
  only: ChainSet,
  prices: PriceMode = 'now',
) {
  // Without a shelf `sim` is null, but `needs` is still returned.
  const aisles = shelf?.aisles;
  const needs = useMemo(() => householdNeeds(household), [household]);
  const sim = useMemo(
    () => (aisles ? simulateBasket(needs, aisles, { only, prices }) : null),
    [needs, aisles, only, prices],
  );
  return { needs, sim };
}
