import type { CHAIN_NAMES } from '../../chains';
import type { Brand } from '../range';

export interface Chain {
  /** The real code, by which the app finds the chain's English name and web shop. All figures are made up. */
  id: keyof typeof CHAIN_NAMES;
  /** The chance that it stocks a brand's staple. */
  range: number;
  ownLabel?: Brand;
}

export const CHAINS: readonly Chain[] = [
  { id: 'sklavenitis', range: 0.92, ownLabel: { el: 'ΖΕΜΠΙΛΙ', en: 'Zempili' } },
  { id: 'ab_vasilopoulos', range: 0.92, ownLabel: { el: 'ΚΟΦΙΝΑΚΙ', en: 'Kofinaki' } },
  { id: 'masoutis', range: 0.86, ownLabel: { el: 'ΤΑΓΑΡΑΚΙ', en: 'Tagaraki' } },
  { id: 'mymarket', range: 0.86, ownLabel: { el: 'ΡΑΦΑΚΙ', en: 'Rafaki' } },
  { id: 'kritikos', range: 0.76, ownLabel: { el: 'ΣΕΣΟΥΛΙΤΣΑ', en: 'Sesoulitsa' } },
  { id: 'galaxias', range: 0.76, ownLabel: { el: 'ΤΕΦΤΕΡΑΚΙ', en: 'Tefteraki' } },
  { id: 'market_in', range: 0.66, ownLabel: { el: 'ΠΑΛΑΝΤΖΑ', en: 'Palantza' } },
  { id: 'bazaar', range: 0.6, ownLabel: { el: 'ΝΤΟΥΛΑΠΑΚΙ', en: 'Ntoulapaki' } },
  // These two list too little to be ranked for a household.
  { id: 'synka', range: 0.18 },
  { id: 'halkiadakis', range: 0.16 },
];
