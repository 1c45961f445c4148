import { clamp } from '@/lib/values/numbers';
import { ALCOHOL_KCAL_PER_G, atwaterKcal } from '../atwater';
import { saltGramsOf } from '../salt';
import type { CareKey } from './care';
import type { FoodProfile } from './profile';
import type { QualityGroup, QualityReason, QualityStepKey } from './records';
import { DISH_SHARES, OTHER_PROTEIN_FACTOR, PROTEIN_FACTORS, SOY_PROTEIN_FACTOR } from './tables/byKind';
import { GROUP_POINTS } from './tables/groupPoints';
import { WORDS } from './tables/words';

/** One thing that moves a food's score, before the user's care is weighed in. */
export interface Factor {
  key: QualityStepKey;
  points: number;
  /** The care choice that makes these points count more. */
  care?: CareKey;
  reason?: QualityReason;
  /** The reason is given only from this many points, up or down. */
  reasonFrom?: number;
}

type Thresholds = readonly [low: number, high: number];

/** Traffic-light thresholds, in grams per 100 g. */
const FOOD_LIMITS = { sugar: [5, 22.5], salt: [0.3, 1.5], satFat: [1.5, 5] } as const;
const DRINK_LIMITS = { sugar: [0, 8], salt: [0.3, 0.75], satFat: [0.75, 2.5] } as const;

const NATURALLY_SWEET: readonly QualityGroup[] = ['vegetables', 'fruit', 'dried-fruit', 'legumes'];
const NUTS_AND_OILS: readonly QualityGroup[] = ['nuts', 'olive-oil', 'seed-oil'];

/** Rises evenly from 0 at `from` to `points` at `to`, and stays there. */
function ramp(value: number, from: number, to: number, points: number): number {
  return clamp((points * (value - from)) / (to - from), 0, points);
}

function limitsOf({ drinkLike }: FoodProfile): Record<keyof typeof FOOD_LIMITS, Thresholds> {
  return drinkLike ? DRINK_LIMITS : FOOD_LIMITS;
}

function proteinPoints({ food, words, kind, group }: FoodProfile): number {
  if (food.kcal100g < 20 || food.protein100g < 3 || group === 'coffee-tea' || group === 'water') return 0;
  const usable = WORDS.soy.test(words) ? SOY_PROTEIN_FACTOR : (PROTEIN_FACTORS.get(kind) ?? OTHER_PROTEIN_FACTOR);
  const gramsPer100Kcal = ((food.protein100g * usable) / food.kcal100g) * 100;
  return ramp(gramsPer100Kcal, 2, 8, 20);
}

function friedCost({ food, words }: FoodProfile): number {
  return food.cuisineTags.includes('fried') || WORDS.fried.test(words) ? 10 : 0;
}

function sugarCost(profile: FoodProfile): number {
  const { food, words, kind, group, nova } = profile;
  const onlyLactose = (kind === 'milk' || kind === 'yogurt') && nova === 1;
  if (onlyLactose || WORDS.sugarFree.test(words)) return 0;
  const sugar = food.micros.sugarsG ?? 0;
  const [low, high] = limitsOf(profile).sugar;
  const cost = ramp(sugar, low, high, 10) + ramp(sugar, high, 3 * high, 15);
  return NATURALLY_SWEET.includes(group) ? cost / 2 : cost;
}

function saltCost(profile: FoodProfile): number {
  const salt = saltGramsOf(profile.food.micros.sodiumMg ?? 0);
  const [low, high] = limitsOf(profile).salt;
  return ramp(salt, low, high, 10) + ramp(salt, high, 2 * high, 5);
}

function satFatCost(profile: FoodProfile): number {
  const { food, kind, group } = profile;
  const satFat = food.micros.satFatG ?? 0;
  // Foods that are eaten for their fat are judged by what sort it is, not by how much.
  const eatenForItsFat = NUTS_AND_OILS.includes(group) || group === 'fish' || kind === 'olives';
  if (eatenForItsFat && food.fat100g > 0) return ramp((satFat / food.fat100g) * 100, 20, 50, 10);
  const [low, high] = limitsOf(profile).satFat;
  return ramp(satFat, low, high, 7) + ramp(satFat, high, 2 * high, 3);
}

function fibrePoints({ food, drinkLike }: FoodProfile): number {
  return drinkLike ? 0 : ramp(food.micros.fiberG ?? 0, 1.5, 6, 10);
}

function energyCost({ food, group }: FoodProfile): number {
  return NUTS_AND_OILS.includes(group) ? 0 : ramp(food.kcal100g, 400, 600, 5);
}

function alcoholCost({ food, group }: FoodProfile): number {
  if (group !== 'alcohol') return 0;
  // Labels leave the alcohol out, but it is the energy that the macronutrients don't explain.
  const unexplainedKcal =
    food.kcal100g - atwaterKcal({ proteinG: food.protein100g, carbG: food.carb100g, fatG: food.fat100g });
  return 25 + ramp(unexplainedKcal / ALCOHOL_KCAL_PER_G, 4, 32, 15);
}

function groupPoints({ food, kind, group, nova }: FoodProfile): number {
  const share = group === 'dish' ? clamp(food.vegShare ?? DISH_SHARES.get(kind) ?? 0, 0, 1) : 1;
  const points = share * GROUP_POINTS[group].points;
  return nova === 4 ? Math.min(points, 0) : points;
}

/** Every factor, in the order in which the breakdown lists them. One that doesn't apply is worth 0. */
export function factorsOf(profile: FoodProfile): Factor[] {
  const { nova, group } = profile;
  // Wanting more protein must not lift ultra-processed foods.
  const proteinCare = nova === 4 ? undefined : 'protein';
  return [
    { key: 'protein', points: proteinPoints(profile), care: proteinCare, reason: 'highProtein', reasonFrom: 10 },
    { key: 'processing', points: nova === 1 ? 10 : 0, reason: 'wholeFood' },
    { key: 'processing', points: nova === 4 ? -15 : 0, care: 'processing', reason: 'processed' },
    { key: 'fried', points: -friedCost(profile), care: 'processing', reason: 'fried' },
    { key: 'sugar', points: -sugarCost(profile), care: 'sugar', reason: 'highSugar', reasonFrom: 10 },
    { key: 'sodium', points: -saltCost(profile), care: 'sodium', reason: 'highSodium', reasonFrom: 10 },
    { key: 'satFat', points: -satFatCost(profile), care: 'satFat', reason: 'highSatFat', reasonFrom: 7 },
    { key: 'fibre', points: fibrePoints(profile), care: 'fibre', reason: 'highFibre', reasonFrom: 10 },
    { key: 'energy', points: -energyCost(profile), reason: 'energyDense', reasonFrom: 2.5 },
    { key: 'alcohol', points: -alcoholCost(profile), reason: 'alcohol' },
    { key: 'group', points: groupPoints(profile), reason: GROUP_POINTS[group].reason },
  ];
}
