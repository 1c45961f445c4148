/*
 * Runs the household simulation on inputs that are held still while the screen is not focused.
 */
import { useIsFocused } from 'expo-router';
import type { PriceMode } from '@/lib/household/candidates';
import { useHousehold } from '@/lib/household/useHousehold';
import { useHouseholdSimulation } from '@/lib/household/useHouseholdSimulation';
import { useChosenChains } from '@/lib/prices/basket/useChosenChains';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { useLastWhile } from '@/lib/values/useLastWhile';

/** The user's household at the chosen chains. A screen beneath another keeps its last simulation. */
export function useShownSimulation(loaded: Shelf | undefined, prices?: PriceMode) {
  const shown = useIsFocused();
  // The three inputs share one flag, so they freeze and catch up together. The price mode is
  // passed on directly and is not held back.
  const shelf = useLastWhile(loaded, shown);
  const household = useLastWhile(useHousehold().household, shown);
  const only = useLastWhile(useChosenChains(), shown);
  return useHouseholdSimulation(shelf, household, only, prices);
}
