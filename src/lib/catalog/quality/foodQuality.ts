import { clamp, roundTo } from '@/lib/values/numbers';
import type { Food } from '../food';
import { type Factor, factorsOf } from './factors';
import { CARE_WEIGHT, type Care, scoreCare } from './preferences/care';
import { profileOf } from './profile';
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
  weighted: number;
}

export interface ExplainedStep extends QualityStep {
  reasons: QualityReason[];
}

const BASE_POINTS = 50;
/** A smaller step would only clutter the breakdown. */
const MIN_STEP_POINTS = 0.5;

function weigh(factor: Factor, care: Care): WeightedFactor {
  const cared = factor.care !== undefined && care.has(factor.care);
  return { ...factor, cared, weighted: cared ? factor.points * CARE_WEIGHT : factor.points };
}

function stepOf({ key, weighted, cared }: WeightedFactor, group: QualityGroup): QualityStep {
  return { key, points: roundTo(weighted, 1), ...(cared && { cared }), ...(key === 'group' && { group }) };
}

function strongestReasons(factors: readonly WeightedFactor[]): QualityReason[] {
  return factors
    .filter(({ points, reasonFrom = 0 }) => Math.abs(points) >= reasonFrom)
    .sort((a, b) => Math.abs(b.weighted) - Math.abs(a.weighted))
    .flatMap(({ reason }) => reason ?? [])
    .slice(0, MAX_REASONS);
}

export function foodQuality(food: ScorableFood, care: Care = scoreCare()): Quality {
  const profile = profileOf(food);
  const factors = factorsOf(profile)
    .filter(({ points }) => Math.abs(points) >= MIN_STEP_POINTS)
    .map((factor) => weigh(factor, care));

  const total = factors.reduce((sum, { weighted }) => sum + weighted, BASE_POINTS);
  const plainTotal = factors.reduce((sum, { points }) => sum + points, BASE_POINTS);
  const limited = clamp(total, 0, 100);
  const score = Math.round(limited);
  const plain = Math.round(clamp(plainTotal, 0, 100));

  const steps: QualityStep[] = [
    { key: 'base', points: BASE_POINTS },
    ...factors.map((factor) => stepOf(factor, profile.group)),
  ];
  if (limited !== total) steps.push({ key: 'clamp', points: roundTo(limited - total, 1) });

  return { score, band: bandOf(score), reasons: strongestReasons(factors), steps, ...(plain !== score && { plain }) };
}

const cache = new WeakMap<Food, { care: Care; quality: Quality }>();

/** `foodQuality` for lists that rank thousands of foods. Kept by the record's identity. */
export function qualityOf(food: Food, care: Care = scoreCare()): Quality {
  const cached = cache.get(food);
  if (cached?.care === care) return cached.quality;
  const quality = foodQuality(food, care);
  cache.set(food, { care, quality });
  return quality;
}

/** Whoever changes a food in place must call this, or `qualityOf` keeps giving its old score. */
export function forgetQuality(food: Food): void {
  cache.delete(food);
}

export function stepsWithReasons({
  steps = [],
  reasons,
}: {
  steps?: QualityStep[];
  reasons: QualityReason[];
}): ExplainedStep[] {
  return steps.map((step) => ({ ...step, reasons: reasons.filter((reason) => REASON_STEPS[reason] === step.key) }));
}
