import type { UiLocale } from '@/i18n/locale';
import { formatDecimal } from '@/i18n/numbers';
import type { StringTable } from '@/i18n/strings';
import { packLabel } from '@/lib/prices/format';

/** In the order in which a basket lists them. */
export const NEED_SECTIONS = [
  'dairy',
  'breakfast',
  'cupboard',
  'meat',
  'frozen',
  'water',
  'house',
  'care',
  'baby',
  'pets',
] as const;

export type NeedSection = (typeof NEED_SECTIONS)[number];

/** Decides whether a household has a need at all, and how its diet scales it. */
export type NeedGroup = 'food' | 'meatless' | 'meat' | 'fish' | 'house' | 'water' | 'care' | 'formula' | 'pet' | 'baby';

export type Member = 'adult' | 'child' | 'baby' | 'cat' | 'dog';

interface Named {
  el: string;
  en: string;
}

/** What to look for on the shelf. Words are folded as the search folds them, and match the start of a name's word. */
interface Sought extends Named {
  aisles: readonly string[];
  /** The smallest and the largest pack that a household would buy. */
  pack: readonly [min: number, max: number];
  /** The name holds a word of each group. */
  all?: readonly (readonly string[])[];
  /** The name holds none of these. */
  none?: readonly string[];
}

export interface Need extends Sought {
  id: string;
  section: NeedSection;
  unit: 'kg' | 'l' | 'pcs';
}

export interface NeedRow extends Need {
  group: NeedGroup;
  /** For each member, and for the home as such. */
  perWeek: Partial<Record<Member | 'home', number>>;
  // With a null variant the household goes without; with none, the row serves it as it is.
  lactoseFree?: Partial<Sought> | null;
  glutenFree?: Partial<Sought> | null;
}

export interface HouseholdNeed extends Need {
  /** For the household's week or month. */
  amount: number;
  brands?: true;
}

export function needName(need: Named, locale: UiLocale): string {
  return need[locale];
}

/** "500 g", "1.5 l" or "6 pcs" */
export function amountLabel(t: StringTable, amount: number, unit: Need['unit']): string {
  return packLabel(amount, unit, t.shopPieces) ?? formatDecimal(amount, 2);
}
