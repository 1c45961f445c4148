/*
 * Turns a food's factors into a score from 0 to 100, with a band, the strongest reasons and a
 * step-by-step breakdown. Factors are first summed into parts, one for each care key and one for
 * the rest, so a change of care needs only a new weighted sum. `foodQuality` builds the full
 * result, while `scoreOf` takes the short way through cached parts; both use the same filter and
 * sums, so they agree. The caches go by object identity, so a food changed in place must be passed
 * to `forgetQuality`.
 */
import { sumBy } from '@/lib/values/lists';
import { clamp, roundTo } from '@/lib/values/numbers';
import type { Food } from '../food';
import { CARE_KEYS, CARE_WEIGHT, type Care, type CareKey, careOf, scoreCare } from './care';
import { type Factor, factorsOf } from './factors';
import { type FoodProfile, profileOf } from './profile';
import {
  bandOf,
  MAX_REASONS,
  type Quality,
  type QualityGroup,
  type QualityReason,
  type QualityStep,
  REASON_STEPS,
  type ScorableFood,
} from './records';

interface WeightedFactor extends Factor {
  cared: boolean;
  /**
   * Ranks reasons and fills the breakdown; `points` stays unweighted for the thresholds.
   */
  weighted: number;
}

export interface ExplainedStep extends QualityStep {
  reasons: QualityReason[];
}

const BASE_POINTS = 50;
/** A smaller step would only clutter the breakdown. */
const MIN_STEP_POINTS = 0.5;
const NO_CARE = careOf([]);

function weigh(factor: Factor, care: Care): WeightedFactor {
  const cared = factor.care !== undefined && care.has(factor.care);
  return { ...factor, cared, weighted: cared ? factor.points * CARE_WEIGHT : factor.points };
}

function stepOf({ key, weighted, cared }: WeightedFactor, group: QualityGroup): QualityStep {
  return { key, points: roundTo(weighted, 1), ...(cared && { cared }), ...(key === 'group' && { group }) };
}

/**
 * Thresholds look at the plain points and the ranking at the weighted ones, so care can reorder
 * reasons but not create them. Factors without a reason drop out before the cut and take up no
 * place.
 */
function strongestReasons(factors: readonly WeightedFactor[]): QualityReason[] {
  return factors
    .filter(({ points, reasonFrom = 0 }) => Math.abs(points) >= reasonFrom)
    .sort((a, b) => Math.abs(b.weighted) - Math.abs(a.weighted))
    .flatMap(({ reason }) => reason ?? [])
    .slice(0, MAX_REASONS);
}

/** So fine that no score hangs on it, and short to store. */
const PART_DECIMALS = 4;

/** What makes up a score before anybody's care: the points that no care weighs, then those of each care key. */
export type ScoreParts = readonly number[];

/**
 * Position carries the meaning: first the base plus factors without a care key, then the sums in
 * the order of `CARE_KEYS`. The example bar gives about [65, 0, 10, -2.3, -1.7, -8.5, -15], its
 * protein counted in the 65. Reordering the keys would make parts kept elsewhere read wrongly.
 */
function partsOf(factors: readonly Factor[]): ScoreParts {
  const pointsOf = (care?: CareKey) => sumBy(factors, (factor) => (factor.care === care ? factor.points : 0));
  return [BASE_POINTS + pointsOf(), ...CARE_KEYS.map(pointsOf)].map((points) => roundTo(points, PART_DECIMALS));
}

function totalOf([free = 0, ...cared]: ScoreParts, care: Care): number {
  return cared.reduce((sum, points, index) => {
    const key = CARE_KEYS[index];
    return sum + (key && care.has(key) ? points * CARE_WEIGHT : points);
  }, free);
}

function scoreFrom(parts: ScoreParts, care: Care): number {
  return Math.round(clamp(totalOf(parts, care), 0, 100));
}

/**
 * Filters before care is applied: 0.4 points stay out even though care would make them 0.6.
 */
function countedFactors(profile: FoodProfile): Factor[] {
  return factorsOf(profile).filter(({ points }) => Math.abs(points) >= MIN_STEP_POINTS);
}

export function foodQuality(food: ScorableFood, care: Care = scoreCare()): Quality {
  const profile = profileOf(food);
  const counted = countedFactors(profile);
  const factors = counted.map((factor) => weigh(factor, care));
  const parts = partsOf(counted);
  const total = totalOf(parts, care);
  // Scored from the rounded parts, not from the weighted factors, so that it matches `scoreOf`.
  const score = scoreFrom(parts, care);
  const plain = scoreFrom(parts, NO_CARE);

  const steps: QualityStep[] = [
    { key: 'base', points: BASE_POINTS },
    ...factors.map((factor) => stepOf(factor, profile.group)),
  ];
  const limited = clamp(total, 0, 100);
  // Shows what the limits took off or gave back, so the steps still add up to the score, apart
  // from rounding.
  if (limited !== total) steps.push({ key: 'clamp', points: roundTo(limited - total, 1) });

  return { score, band: bandOf(score), reasons: strongestReasons(factors), steps, ...(plain !== score && { plain }) };
}

/**
 * Parts don't depend on care and outlive a change of it; the other two caches hold one result per
 * food, for the care last asked about.
 */
const partsByFood = new WeakMap<Food, ScoreParts>();
const scores = new WeakMap<Food, { care: Care; score: number }>();
const qualities = new WeakMap<Food, { care: Care; quality: Quality }>();

/** Kept by the record's identity. */
export function scorePartsOf(food: Food): ScoreParts {
  const parts = partsByFood.get(food) ?? partsOf(countedFactors(profileOf(food)));
  partsByFood.set(food, parts);
  return parts;
}

/** Spares a food from the device's storage the work of being scored anew. */
export function rememberScoreParts(food: Food, parts: ScoreParts): void {
  // Replaces the parts only: a score already cached for the same care stands.
  partsByFood.set(food, parts);
}

/** The score of `foodQuality` alone, for lists that rank thousands of foods. */
export function scoreOf(food: Food, care: Care = scoreCare()): number {
  const known = scores.get(food);
  // Compares sets by identity, which works because `careOf` gives one set for the same keys.
  if (known?.care === care) return known.score;
  const score = scoreFrom(scorePartsOf(food), care);
  scores.set(food, { care, score });
  return score;
}

/** `foodQuality`, kept by the record's identity. */
export function qualityOf(food: Food, care: Care = scoreCare()): Quality {
  const known = qualities.get(food);
  if (known?.care === care) return known.quality;
  const quality = foodQuality(food, care);
  qualities.set(food, { care, quality });
  return quality;
}

/** Whoever changes a food in place must call this, or it keeps its old score. */
export function forgetQuality(food: Food): void {
  // All three must go, since old parts alone would bring the old score back.
  for (const cache of [partsByFood, scores, qualities]) cache.delete(food);
}

export function stepsWithReasons({
  steps = [],
  reasons,
}: {
  steps?: QualityStep[];
  reasons: QualityReason[];
}): ExplainedStep[] {
  // Reasons are matched by step key, and missing `steps` give an empty list.
  return steps.map((step) => ({ ...step, reasons: reasons.filter((reason) => REASON_STEPS[reason] === step.key) }));
}
