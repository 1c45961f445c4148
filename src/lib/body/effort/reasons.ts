/*
 * Holds the separate checks from which the reasons for a goal's difficulty are collected. Each
 * takes the inputs, some also a pace worked out beforehand, and gives an empty list when it does
 * not apply or lacks a measurement. The checks on body fat share one calculation, which splits
 * today's weight and the goal weight into lean mass and fat and compares the two. None of them
 * grades anything: they pass on the amounts and times, and `level.ts` decides from those.
 */
import type { Sex } from '@/state/stored/profile';
import { BMI_MARGIN_KG, fatMass, HEALTHY_BMI, isUnderweight, leanMass, weightAtBmi, weightAtFat } from '../composition';
import type { EffortInputs, EffortReason, RecompReason } from './effort';
import { LEAST_MUSCLE_KG, MUSCLE_KG_A_MONTH, muscleMonths, WEEKS_A_MONTH } from './rulesOfThumb';

/**
 * Both limits are exclusive: a goal of exactly 11% for a man gives no reason, and exactly 6% gives
 * `leanFat`.
 */
const FAT_LIMITS_PCT: Record<Sex, { essential: number; lean: number }> = {
  male: { essential: 6, lean: 11 },
  female: { essential: 14, lean: 19 },
  unspecified: { essential: 10, lean: 15 },
};

const ADULT_AGE = 18;
const FEASIBLE_MONTHS = 24;
const LONG_WEEKS = 26;
/** Losing this much muscle, or stopping this far above the goal, is worth a word. */
const NOTABLE_KG = 1;
/**
 * A share of the current weight: at 80 kg, more than 0.6 kg a week is fast.
 */
const FAST_WEEKLY_FRACTION = 0.0075;

/** The way from today's body fat to the goal's. Masses are negative when they go the other way. */
interface FatChange {
  fromPct: number;
  toPct: number;
  leanNowKg: number;
  leanToAddKg: number;
  fatToLoseKg: number;
}

function fatChangeOf({ currentKg, goalKg, currentFatPct: fromPct, goalFatPct: toPct }: EffortInputs): FatChange | null {
  // The goal must lie strictly between 0 and 100, because `weightAtFat` divides by the lean share,
  // which is 0 at 100%.
  if (fromPct === null || toPct === null || toPct <= 0 || toPct >= 100) return null;
  const leanNowKg = leanMass(currentKg, fromPct);
  const fatToLoseKg = fatMass(currentKg, fromPct) - fatMass(goalKg, toPct);
  // From 90 kg at 25% to 80 kg at 12%, lean mass goes from 67.5 to 70.4 kg, so 2.9 kg is to be
  // added, and 22.5 - 9.6 = 12.9 kg of fat is to be lost.
  return { fromPct, toPct, leanNowKg, leanToAddKg: leanMass(goalKg, toPct) - leanNowKg, fatToLoseKg };
}

/** Whether the muscle takes over a month longer than the weight does. */
function isSlowerThanScale(months: number, weeks: number | null): boolean {
  // Without a pace the scale never gets there, so the muscle counts as slower.
  return weeks === null || months * WEEKS_A_MONTH > weeks + WEEKS_A_MONTH;
}

export function underweight({ goalKg, heightCm }: EffortInputs): EffortReason[] {
  if (!heightCm || !isUnderweight(goalKg, heightCm)) return [];
  // Rounded up so that the weight named is itself not underweight: at 180 cm, 59.94 becomes 60.
  // `obese` rounds its limit down for the same reason.
  return [{ kind: 'underweight', minKg: Math.ceil(weightAtBmi(HEALTHY_BMI.min, heightCm)) }];
}

export function minor({ age }: EffortInputs): EffortReason[] {
  return age < ADULT_AGE ? [{ kind: 'minor' }] : [];
}

/** A body-fat goal says that the weight is meant to be muscle, which the BMI cannot judge. */
export function obese({ goalKg, heightCm, goalFatPct }: EffortInputs): EffortReason[] {
  if (!heightCm || goalFatPct !== null) return [];
  const limit = weightAtBmi(HEALTHY_BMI.obeseAbove, heightCm);
  return goalKg > limit + BMI_MARGIN_KG ? [{ kind: 'obese', maxKg: Math.floor(limit) }] : [];
}

export function tooLean({ goalFatPct, sex }: EffortInputs): EffortReason[] {
  const { essential, lean } = FAT_LIMITS_PCT[sex];
  if (goalFatPct === null || goalFatPct >= lean) return [];
  return [goalFatPct < essential ? { kind: 'essentialFat', pct: essential } : { kind: 'leanFat', pct: lean }];
}

export function fatWhileLosing(inputs: EffortInputs, weeks: number | null): EffortReason[] {
  const change = fatChangeOf(inputs);
  // A goal at or above today's body fat gives no reason while losing.
  if (!change || change.toPct >= change.fromPct) return [];
  const { fromPct, toPct, leanNowKg, leanToAddKg: leanKg } = change;
  const weightKept = weightAtFat(leanNowKg, toPct);

  // More lean mass at the goal than today means muscle to build; otherwise the loss is of fat, and
  // perhaps of some muscle.
  if (leanKg > LEAST_MUSCLE_KG) {
    const { monthsSoon, months } = muscleMonths(leanKg);
    const slower = isSlowerThanScale(months, weeks);
    const feasible = months <= FEASIBLE_MONTHS;
    // The share of fat at the goal weight if lean mass stays as it is, rounded up so that it does
    // not promise too much.
    const fatPctKept = Math.ceil((1 - leanNowKg / inputs.goalKg) * 100);
    return [{ kind: 'build', leanKg, monthsSoon, months, slower, feasible, fatPctKept, weightKept }];
  }
  const fatLoss: EffortReason = { kind: 'fatLoss', fromPct, toPct, fatKg: change.fatToLoseKg };
  // `leanKg` is negative when lean mass has to shrink to meet both goals.
  const costsMuscle = leanKg < -NOTABLE_KG && weightKept - inputs.goalKg > NOTABLE_KG;
  return costsMuscle ? [fatLoss, { kind: 'fatFirst', weightKept }] : [fatLoss];
}

export function fatWhileGaining(inputs: EffortInputs, weeks: number | null): EffortReason[] {
  const change = fatChangeOf(inputs);
  if (!change) return [];
  const leanKg = change.leanToAddKg;
  // Little or no muscle is needed to meet the body-fat goal, so the gain may be largely fat.
  if (leanKg <= LEAST_MUSCLE_KG) return [{ kind: 'gainFatOk' }];
  // On a surplus, muscle comes at the quick rate.
  const months = Math.ceil(leanKg / MUSCLE_KG_A_MONTH.quick);
  // Negative when fat is gained along with the muscle, in which case there is none to lose.
  const fatKg = Math.max(0, change.fatToLoseKg);
  const slower = isSlowerThanScale(months, weeks);
  return [{ kind: 'gainBuild', leanKg, fatKg, months, slower, feasible: months <= FEASIBLE_MONTHS }];
}

export function recomposition(currentKg: number, fromPct: number, toPct: number): RecompReason {
  // The weight stays the same, so the fat lost equals the muscle gained: 80 kg from 22% to 20%
  // trades 1.6 kg.
  const kg = fatMass(currentKg, fromPct - toPct);
  const { monthsSoon, months } = muscleMonths(kg);
  return { kind: 'recomp', fromPct, toPct, kg, monthsSoon, months, feasible: months <= FEASIBLE_MONTHS };
}

/**
 * Only the first that applies is given, so a missing deficit hides a date that is too soon, and
 * both hide the calorie floor and the fast pace.
 */
export function paceOfLoss({ math }: EffortInputs, weeklyFraction: number): EffortReason[] {
  if (math.appliedDailyDeficit === 0) return [{ kind: 'noDeficit' }];
  if (math.tooAggressive) return [{ kind: 'dateTooSoon' }];
  if (math.heldBack && math.requiredDailyDeficit !== null) return [{ kind: 'floor' }];
  return weeklyFraction > FAST_WEEKLY_FRACTION ? [{ kind: 'fastPace' }] : [];
}

export function paceOfGain({ math }: EffortInputs): EffortReason[] {
  return math.tooAggressive ? [{ kind: 'gainTooFast' }] : [];
}

export function longRoad(weeks: number | null): EffortReason[] {
  // A null pace is not long; `paceOfLoss` reports a missing deficit itself.
  return weeks !== null && weeks > LONG_WEEKS ? [{ kind: 'long' }] : [];
}
