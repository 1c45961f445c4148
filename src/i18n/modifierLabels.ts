import type { StringTable } from './strings';

type LabelKey = Extract<keyof StringTable, `mod${Capitalize<string>}`>;

/** The key of each add-in's label, by the add-in's id. */
export const MODIFIER_LABELS: Readonly<Record<string, LabelKey>> = {
  ham: 'modHam',
  turkey: 'modTurkey',
  cheese: 'modCheese',
  milk: 'modMilk',
  sugar: 'modSugar',
  'olive-oil': 'modOil',
  honey: 'modHoney',
  feta: 'modFeta',
  tzatziki: 'modTzatziki',
  'village-bread': 'modBread',
  'pita-bread': 'modPita',
};
