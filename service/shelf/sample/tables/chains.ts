import type { Brand } from '../range';

export interface Chain {
  /** The real code, by which the app finds the chain's English name and web shop. All figures are made up. */
  id: string;
  name: string;
  /** The chance that it stocks a brand's staple. */
  range: number;
  ownLabel?: Brand;
}

export const CHAINS: readonly Chain[] = [
  { id: 'sklavenitis', name: 'Σκλαβενίτης', range: 0.92, ownLabel: { el: 'ΖΕΜΠΙΛΙ', en: 'Zempili' } },
  { id: 'ab_vasilopoulos', name: 'ΑΒ Βασιλόπουλος', range: 0.92, ownLabel: { el: 'ΚΟΦΙΝΑΚΙ', en: 'Kofinaki' } },
  { id: 'masoutis', name: 'Μασούτης', range: 0.86, ownLabel: { el: 'ΤΑΓΑΡΑΚΙ', en: 'Tagaraki' } },
  { id: 'mymarket', name: 'My market', range: 0.86, ownLabel: { el: 'ΡΑΦΑΚΙ', en: 'Rafaki' } },
  { id: 'kritikos', name: 'Κρητικός', range: 0.76, ownLabel: { el: 'ΣΕΣΟΥΛΙΤΣΑ', en: 'Sesoulitsa' } },
  { id: 'galaxias', name: 'Γαλαξίας', range: 0.76, ownLabel: { el: 'ΤΕΦΤΕΡΑΚΙ', en: 'Tefteraki' } },
  { id: 'market_in', name: 'Market In', range: 0.66, ownLabel: { el: 'ΠΑΛΑΝΤΖΑ', en: 'Palantza' } },
  { id: 'bazaar', name: 'Bazaar', range: 0.6, ownLabel: { el: 'ΝΤΟΥΛΑΠΑΚΙ', en: 'Ntoulapaki' } },
  // These two list too little to be ranked for a household.
  { id: 'synka', name: 'ΣΥΝ.ΚΑ', range: 0.18 },
  { id: 'halkiadakis', name: 'Χαλκιαδάκης', range: 0.16 },
];
