import type { Food } from '../food';

/** What scoring reads of a food, so that a meal item or an example can be scored without being one. */
export type ScorableFood = Omit<Food, 'id' | 'source' | 'typicalPlatedGrams'>;

export const QUALITY_GROUPS = [
  'vegetables',
  'potato',
  'fruit',
  'dried-fruit',
  'legumes',
  'nuts',
  'olive-oil',
  'seed-oil',
  'fish',
  'whole-grain',
  'red-meat',
  'processed-meat',
  'sugary-drink',
  'sweetened-drink',
  'water',
  'coffee-tea',
  'alcohol',
  'dish',
  'other',
] as const;

/** Stands for what a label can't show: the vitamins of a vegetable, the nitrites of a sausage. */
export type QualityGroup = (typeof QUALITY_GROUPS)[number];

export type QualityBand = 'great' | 'good' | 'ok' | 'treat';

export type QualityStepKey =
  | 'base'
  | 'protein'
  | 'processing'
  | 'fried'
  | 'sugar'
  | 'sodium'
  | 'satFat'
  | 'fibre'
  | 'energy'
  | 'alcohol'
  | 'group'
  | 'clamp';

/** Every reason that a score can give, with the step that gives it. */
export const REASON_STEPS = {
  wholeFood: 'processing',
  processed: 'processing',
  fried: 'fried',
  highProtein: 'protein',
  highFibre: 'fibre',
  highSugar: 'sugar',
  highSatFat: 'satFat',
  highSodium: 'sodium',
  energyDense: 'energy',
  alcohol: 'alcohol',
  plantFood: 'group',
  healthyFat: 'group',
  wholeGrain: 'group',
  redMeat: 'group',
  processedMeat: 'group',
  sugaryDrink: 'group',
  sweetener: 'group',
  water: 'group',
  coffeeTea: 'group',
} as const satisfies Record<string, QualityStepKey>;

export type QualityReason = keyof typeof REASON_STEPS;

const GOOD_REASONS: readonly QualityReason[] = [
  'wholeFood',
  'highProtein',
  'highFibre',
  'plantFood',
  'healthyFat',
  'wholeGrain',
  'water',
  'coffeeTea',
];

export function isGoodReason(reason: QualityReason): boolean {
  return GOOD_REASONS.includes(reason);
}

export const MAX_REASONS = 3;

export interface QualityStep {
  key: QualityStepKey;
  /** Signed, to one decimal, with the user's care already weighed in. */
  points: number;
  cared?: true;
  group?: QualityGroup;
}

/** What the score of a food, a meal and a day have in common. */
export interface Scored {
  /** A whole number from 0 to 100. */
  score: number;
  band: QualityBand;
  /** Strongest first. */
  reasons: QualityReason[];
}

export interface Quality extends Scored {
  steps: QualityStep[];
  /** The score of someone who cares about nothing in particular, when that is another one. */
  plain?: number;
}

export function bandOf(score: number): QualityBand {
  if (score >= 75) return 'great';
  if (score >= 60) return 'good';
  return score >= 40 ? 'ok' : 'treat';
}
