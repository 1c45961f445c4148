/*
 * Holds the limits for body values and derives the ranges that depend on a person or on the
 * current year. Fixed limits are compared directly, while the goal weight range starts from the
 * height and is then widened by the person's own weights. All the checks include both ends.
 */
import { isBetween } from '@/lib/values/numbers';
import { weightAtBmi } from '../composition';

/** Both ends included. */
export interface Range {
  min: number;
  max: number;
}

/** Whole kilograms, both ends included. */
export interface GoalWeightRange {
  minKg: number;
  maxKg: number;
}

export const HEIGHT_CM: Range = { min: 120, max: 230 };
export const WEIGHT_KG: Range = { min: 30, max: 300 };
export const BODY_FAT_PCT: Range = { min: 3, max: 70 };
export const GOAL_FAT_RANGE: Range = { min: 3, max: 60 };

const AGE_YEARS: Range = { min: 13, max: 110 };
const GOAL_BMI: Range = { min: 15, max: 45 };
const GOAL_KG_WITHOUT_HEIGHT: Range = { min: 35, max: 250 };

function fits(value: number, { min, max }: Range): boolean {
  return isBetween(value, min, max);
}

export function heightFits(cm: number): boolean {
  return fits(cm, HEIGHT_CM);
}

export function weightFits(kg: number): boolean {
  return fits(kg, WEIGHT_KG);
}

export function bodyFatFits(pct: number): boolean {
  return fits(pct, BODY_FAT_PCT);
}

export function goalFatFits(pct: number): boolean {
  return fits(pct, GOAL_FAT_RANGE);
}

/**
 * Only calendar years are compared, so a person can be a year younger than the difference
 * suggests. In 2025 the range is 1915 to 2012.
 */
export function birthYearRange(now = new Date()): Range {
  return { min: now.getFullYear() - AGE_YEARS.max, max: now.getFullYear() - AGE_YEARS.min };
}

export function birthYearFits(year: number, now = new Date()): boolean {
  return Number.isInteger(year) && fits(year, birthYearRange(now));
}

function goalKgForHeight(heightCm: number | null): Range {
  // An implausible height is treated like a missing one, so that it can't produce an absurd range.
  if (heightCm === null || !heightFits(heightCm)) return GOAL_KG_WITHOUT_HEIGHT;
  // Rounded inwards, so that both whole kilograms stay within the BMI limits.
  return { min: Math.ceil(weightAtBmi(GOAL_BMI.min, heightCm)), max: Math.floor(weightAtBmi(GOAL_BMI.max, heightCm)) };
}

/** Always holds the person's own weights, so that staying as they are is never refused. */
export function goalWeightRange(
  heightCm: number | null,
  currentKg: number | null,
  startKg: number | null,
): GoalWeightRange {
  const { min, max } = goalKgForHeight(heightCm);
  // Implausible own weights must not stretch the range.
  const own = [currentKg, startKg].filter((kg) => kg !== null).filter(weightFits);
  // Here the rounding goes outwards to keep own weights inside: 150.4 kg raises the maximum to
  // 151. The outer limits still win: at 120 cm the minimum of 22 becomes 30.
  return {
    minKg: Math.max(WEIGHT_KG.min, Math.floor(Math.min(min, ...own))),
    maxKg: Math.min(WEIGHT_KG.max, Math.ceil(Math.max(max, ...own))),
  };
}

export function goalWeightFits(kg: number, { minKg, maxKg }: GoalWeightRange): boolean {
  return isBetween(kg, minKg, maxKg);
}

/**
 * Tests only the absolute limits, not the range for this person, so a goal can fall outside that
 * range without being impossible.
 */
export function goalWeightImpossible(kg: number): boolean {
  return !weightFits(kg);
}
