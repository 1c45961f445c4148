/*
 * Lists the extras that can be offered and the words that call for them. Several rules may match
 * one text, and their extras are taken in the order of the rules until the limit on suggestions is
 * reached, so moving a rule can change what is offered.
 */
import { DRINK_EXTRAS, TOAST_PARTS } from '@/lib/analysis/grounding/tables/parts';
import { wordTest } from '@/lib/catalog/wordTest';

/** An extra that a photo easily misses, offered with one tap. */
export interface MealModifier {
  /**
   * Rules name an extra by this id. An id in `adds` without an entry in MODIFIERS offers nothing,
   * with no error.
   */
  id: string;
  /** The `externalId` of its food in the built-in catalog. */
  foodSlug: string;
  /**
   * The default amount, which suggestModifiers replaces for extras found by rule.
   */
  grams: number;
}

export const MODIFIERS: readonly MealModifier[] = [
  ...DRINK_EXTRAS,
  TOAST_PARTS.ham,
  TOAST_PARTS.turkey,
  TOAST_PARTS.cheese,
  { id: 'olive-oil', foodSlug: 'olive-oil', grams: 12 },
  { id: 'feta', foodSlug: 'feta', grams: 30 },
  { id: 'tzatziki', foodSlug: 'tzatziki', grams: 40 },
  { id: 'village-bread', foodSlug: 'village-bread', grams: 40 },
  { id: 'pita-bread', foodSlug: 'pita-bread', grams: 70 },
];

interface ModifierRule {
  /**
   * Keep these without the g flag, as `test` would then remember its position from one meal to the
   * next.
   */
  words: RegExp;
  /**
   * Wins over `words`: "yogurt with milk" gets no milk from the milk rule.
   */
  unless?: RegExp;
  adds: string[];
}

/** In order of precedence. They read lower-case text with its accents. */
export const MODIFIER_RULES: readonly ModifierRule[] = [
  { words: /coffee|espresso|freddo|frappe|frappé|καφ|americano|cappuccino|latte/, adds: ['milk', 'sugar'] },
  { words: wordTest('<tea>|τσάι|chai'), adds: ['milk', 'honey'] },
  { words: /yogurt|γιαούρτ|στραγγιστ/, adds: ['honey'] },
  { words: /salad|χωριάτικ|horiatiki|horta|χόρτα|dakos|ντάκο|greens/, adds: ['olive-oil', 'feta'] },
  { words: /fish|ψάρ|seabream|τσιπούρα|octopus|χταπόδ|kalamari|καλαμάρ/, adds: ['olive-oil'] },
  { words: /gyros|γύρο|souvlaki|σουβλάκ/, adds: ['tzatziki', 'pita-bread'] },
  { words: /oil|ελαιόλαδ|λάδι|dressing|sauce|σάλτσ|béchamel|bechamel|phyllo/, adds: ['olive-oil'] },
  { words: /milk|γάλα/, unless: /yogurt|γιαούρτ/, adds: ['milk'] },
  { words: /sugar|ζάχαρ|sweetener/, adds: ['sugar'] },
  { words: /honey|μέλι/, adds: ['honey'] },
  { words: /(?:^|[^a-z])bread|ψωμ|χωριάτικο/, unless: /pita|πίτα/, adds: ['village-bread'] },
];
