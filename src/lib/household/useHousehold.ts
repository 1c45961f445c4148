/*
 * Reads and saves the household through the settings store, with the family of four standing in
 * while none is stored.
 */
import { saveSettings } from '@/state/saveSettings';
import { useSettings } from '@/state/settings';
import { FAMILY_OF_FOUR, type Household } from '@/state/stored/household';

interface HouseholdService {
  /** The family of four, until one is chosen. */
  household: Household;
  chosen: boolean;
  setHousehold(household: Household): void;
  change(fields: Partial<Household>): void;
}

function setHousehold(household: Household): void {
  saveSettings({ household });
}

function change(fields: Partial<Household>): void {
  // Reads the store at call time, not a rendered value, so successive changes build on what the
  // store then holds.
  setHousehold({ ...(useSettings.getState().household ?? FAMILY_OF_FOUR), ...fields });
}

export function useHousehold(): HouseholdService {
  const stored = useSettings((settings) => settings.household);
  return { household: stored ?? FAMILY_OF_FOUR, chosen: stored !== null, setHousehold, change };
}
