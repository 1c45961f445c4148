import { byKind } from '../kinds/byKind';
import type { PictureKind } from '../kinds/pictureKind';
import { wordTest } from '../wordTest';

/** The grams of a serving, for a food that tells nothing better. */
export const SERVING_BY_KIND = byKind(
  [10, ['olive-oil', 'butter']],
  [15, ['honey']],
  [20, ['spread']],
  [25, ['chocolate']],
  [30, ['chips', 'biscuits', 'nuts', 'rusk', 'sauce', 'olives', 'pantry']],
  [40, ['cheese', 'feta', 'deli', 'cereal']],
  [50, ['bread', 'dip']],
  [60, ['sweets', 'eggs']],
  [90, ['pasta', 'rice']],
  [150, ['wine']],
  [170, ['yogurt']],
  [250, ['milk', 'juice', 'plant-drink', 'coffee', 'tea', 'water']],
  [300, ['frozen', 'moussaka', 'pastitsio', 'stew', 'soup']],
  [330, ['soda']],
);
export const OTHER_SERVING = 100;

interface SpecialServing {
  kinds: readonly PictureKind[];
  /** Per 100 g. */
  fromKcal?: number;
  underKcal?: number;
  words?: RegExp;
  tag?: string;
  grams: number;
}

/** What is taken in another amount than the rest of its kind. The first row that holds decides. */
export const SPECIAL_SERVINGS: readonly SpecialServing[] = [
  // Spirits, and beer.
  { kinds: ['wine'], fromKcal: 150, grams: 50 },
  { kinds: ['wine'], underKcal: 60, grams: 330 },
  // Evaporated milk and cream.
  { kinds: ['milk'], fromKcal: 115, grams: 30 },
  { kinds: ['milk', 'pack'], words: wordTest('evaporated|εβαπορ'), grams: 30 },
  // The dry leaves, grounds or powder.
  { kinds: ['coffee', 'tea'], fromKcal: 150, grams: 5 },
  // Cottage cheese, and puddings in a pot.
  { kinds: ['cheese', 'sweets'], underKcal: 130, grams: 150 },
  { kinds: ['sweets'], fromKcal: 450, grams: 30 },
  { kinds: ['fruit'], fromKcal: 200, grams: 30 },
  { kinds: ['legumes'], fromKcal: 250, grams: 70 },
  { kinds: ['toast'], words: wordTest('bread|ψωμ'), grams: 56 },
  { kinds: ['deli'], words: wordTest('sausage|frankfurt|λουκ[άα]νικ'), grams: 80 },
  { kinds: ['pantry'], words: wordTest('<salt>|<αλ[άα]τι|pepper|<πιπ[έε]ρι|oregano|ρ[ίι]γαν|cinnamon|καν[έε]λ|paprika|π[άα]πρικ|spice|μπαχαρ'), grams: 1 },
  { kinds: ['pantry'], words: wordTest('sugar|ζ[άα]χαρ[ηίι]|sweetener|γλυκαντ|coffee|<καφ[έε]|nescaf|cubes|<κ[ύυ]βο'), grams: 5 },
  { kinds: ['sauce', 'pantry', 'pack'], words: wordTest('<mayo|μαγιον[έε]ζ|ketchup|κ[έε]τσαπ|mustard|μουστ[άα]ρδ|vinegar|<ξ[ίιύυ]δι'), grams: 15 },
  // Some drink, and some snack.
  { kinds: ['pack'], tag: 'liquid', underKcal: 110, grams: 250 },
  { kinds: ['pack'], fromKcal: 300, grams: 30 },
];
