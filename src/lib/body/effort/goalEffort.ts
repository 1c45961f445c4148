/*
 * Turns the figures of a goal into a level of effort with its reasons and pace. The direction
 * already worked out in `math` picks one of three paths: losing, gaining or holding. Each path
 * works out its pace first where there is one, because the reasons about muscle and duration
 * compare against the weeks. The reason functions return lists, empty when they do not apply,
 * which are joined in a fixed order and then graded together.
 */
import { FAT_REACHED_POINTS } from '../composition';
import { KCAL_PER_KG } from '../targets/goalMath';
import type { EffortInputs, EffortReason, GoalEffort } from './effort';
import { effortLevel } from './level';
import {
  fatWhileGaining,
  fatWhileLosing,
  longRoad,
  minor,
  obese,
  paceOfGain,
  paceOfLoss,
  recomposition,
  tooLean,
  underweight,
} from './reasons';
import { periodsFor } from './rulesOfThumb';

/**
 * Both limits must hold. At 80 kg, the fraction allows 0.44 kg a week.
 */
const GENTLE_UP_TO = { kg: 2, weeklyFraction: 0.0055 };

function paceOf(kgToGo: number, dailyGapKcal: number): Pick<GoalEffort, 'kgToGo' | 'weeklyKg' | 'weeks'> {
  // Without a daily gap the weight never arrives, so the pace is null instead of a division by
  // zero.
  if (dailyGapKcal === 0) return { kgToGo, weeklyKg: null, weeks: null };
  const weeklyKg = (dailyGapKcal * 7) / KCAL_PER_KG;
  return { kgToGo, weeklyKg, weeks: periodsFor(kgToGo, weeklyKg) };
}

/**
 * `build` and `fatLoss` never occur together, since `fatWhileLosing` gives one or the other.
 */
function strengthWhileLosing(reasons: readonly EffortReason[]): GoalEffort['strength'] {
  if (reasons.some(({ kind }) => kind === 'build')) return 'build';
  return reasons.some(({ kind }) => kind === 'fatLoss') ? 'shape' : 'keep';
}

function losing(inputs: EffortInputs): GoalEffort {
  const { currentKg, math, kcal, proteinG } = inputs;
  const deficitKcal = math.appliedDailyDeficit;
  const pace = paceOf(math.kgToGo, deficitKcal);
  // No pace counts as 0 here, which can pass as gentle; `paceOfLoss` then adds `noDeficit`, which
  // raises the level to unrealistic.
  const weeklyFraction = (pace.weeklyKg ?? 0) / currentKg;
  const isGentle = math.kgToGo <= GENTLE_UP_TO.kg && weeklyFraction <= GENTLE_UP_TO.weeklyFraction;

  // The order is what callers see in `reasons`; it has no effect on the level.
  const reasons = [
    ...minor(inputs),
    ...underweight(inputs),
    ...tooLean(inputs),
    ...fatWhileLosing(inputs, pace.weeks),
    ...paceOfLoss(inputs, weeklyFraction),
    ...longRoad(pace.weeks),
  ];
  const level = effortLevel(isGentle ? 'gentle' : 'steady', reasons);
  const strength = strengthWhileLosing(reasons);
  return { direction: 'lose', level, reasons, ...pace, deficitKcal, surplusKcal: 0, kcal, proteinG, strength };
}

function gaining(inputs: EffortInputs): GoalEffort {
  const { math, kcal, proteinG } = inputs;
  const surplusKcal = math.appliedDailySurplus;
  const pace = paceOf(math.kgToGo, surplusKcal);

  const reasons = [
    ...obese(inputs),
    ...tooLean(inputs),
    ...fatWhileGaining(inputs, pace.weeks),
    ...paceOfGain(inputs),
    ...longRoad(pace.weeks),
  ];
  // A gain starts at steady, however small it is.
  const level = effortLevel('steady', reasons);
  return { direction: 'gain', level, reasons, ...pace, deficitKcal: 0, surplusKcal, kcal, proteinG, strength: 'build' };
}

function fatWhileHolding(inputs: EffortInputs): EffortReason[] {
  const { currentKg, currentFatPct, goalFatPct } = inputs;
  // This comes before the checks of age and leanness, so a body fat that is reached, or already
  // below the goal, brings up neither. A goal of 0 counts as no goal.
  if (currentFatPct === null || !goalFatPct || currentFatPct - goalFatPct <= FAT_REACHED_POINTS) return [];
  return [...minor(inputs), ...tooLean(inputs), recomposition(currentKg, currentFatPct, goalFatPct)];
}

function holding(inputs: EffortInputs): GoalEffort | null {
  const { goalKg, startKg, kcal, proteinG } = inputs;
  // Someone who climbed to the goal weight from below is not warned that it is low. An unknown
  // start does not count as a gain, so the warning stays possible.
  const gained = startKg !== null && startKg < goalKg;
  const reasons = [...(gained ? [] : underweight(inputs)), ...fatWhileHolding(inputs)];
  if (reasons.length === 0) return null;

  const level = effortLevel('steady', reasons);
  const still = { kgToGo: 0, weeklyKg: null, weeks: null, deficitKcal: 0, surplusKcal: 0 };
  return { direction: 'hold', level, reasons, ...still, kcal, proteinG, strength: 'build' };
}

/**
 * The keys are the directions of `GoalMath`; its `reached` is reported as `hold`.
 */
const BY_DIRECTION = { lose: losing, gain: gaining, reached: holding };

/** How hard a goal is, and why. Null once nothing is left to change or to warn of. */
export function goalEffort(inputs: EffortInputs): GoalEffort | null {
  return BY_DIRECTION[inputs.math.direction](inputs);
}
