/*
 * Names a household and sums it up in one line. A household is compared with the presets on a few
 * fields only, so changing its period or pets keeps the name. One that matches no preset gets the
 * general name from the string table.
 */
import type { UiLocale } from '@/i18n/locale';
import type { StringTable } from '@/i18n/strings';
import { sameJson } from '@/lib/values/json';
import { dotted } from '@/lib/values/text/dotted';
import { FAMILY_OF_FOUR, type Household } from '@/state/stored/household';

export interface HouseholdPreset {
  id: string;
  el: string;
  en: string;
  household: Household;
}

/**
 * The other presets spread this or the family of four, so a changed default there reaches all of
 * them.
 */
const COUPLE: Household = { ...FAMILY_OF_FOUR, children: 0 };

export const HOUSEHOLD_PRESETS: readonly HouseholdPreset[] = [
  { id: 'single', el: 'Ένα άτομο', en: 'Living alone', household: { ...COUPLE, adults: 1 } },
  { id: 'couple', el: 'Ζευγάρι', en: 'Couple', household: COUPLE },
  { id: 'baby', el: 'Ζευγάρι με μωρό', en: 'Couple with a baby', household: { ...COUPLE, babies: 1, formula: true } },
  { id: 'family-4', el: 'Οικογένεια 4 ατόμων', en: 'Family of four', household: FAMILY_OF_FOUR },
  { id: 'family-5', el: 'Οικογένεια 5 ατόμων', en: 'Family of five', household: { ...COUPLE, children: 3 } },
];

/** What makes a household one of the presets. Its period, its pets and its other options are its own. */
export function presetFields({ adults, children, babies, diet, house, formula }: Household): Partial<Household> {
  // A field added here must hold for a preset to match, so households that differ in it lose their
  // preset's name.
  return { adults, children, babies, diet, house, formula };
}

export function presetOf(household: Household): HouseholdPreset | null {
  const fields = presetFields(household);
  // Both sides pass through `presetFields`, which gives them the same keys in the same order.
  return HOUSEHOLD_PRESETS.find((preset) => sameJson(presetFields(preset.household), fields)) ?? null;
}

export function householdName(household: Household, t: StringTable, locale: UiLocale): string {
  return presetOf(household)?.[locale] ?? t.householdYours;
}

/** "2 adults, 2 children · one week · gluten-free · 32 items" */
export function householdSummary(household: Household, items: number, t: StringTable, locale: UiLocale): string {
  // An option that is off passes `false`, which adds no part to the line. `items` is shown as the
  // caller counted it.
  return dotted(
    t.householdPeople(household.adults, household.children, household.babies),
    t.householdPets(household.cats, household.dogs),
    t.householdPeriod(household.days),
    household.brands && t.householdBrands.toLocaleLowerCase(locale),
    household.lactoseFree && t.householdLactoseFree.toLocaleLowerCase(locale),
    household.glutenFree && t.householdGlutenFree.toLocaleLowerCase(locale),
    t.householdItems(items),
  );
}
