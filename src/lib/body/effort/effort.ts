import type { Sex } from '@/state/stored/profile';
import type { GoalMath } from '../targets/goalMath';

/** From the easiest to the worst. */
export const EFFORT_LEVELS = ['gentle', 'steady', 'demanding', 'veryHard', 'unrealistic', 'unhealthy'] as const;
export type EffortLevel = (typeof EFFORT_LEVELS)[number];

export interface EffortInputs {
  currentKg: number;
  goalKg: number;
  startKg: number | null;
  heightCm: number | null;
  sex: Sex;
  age: number;
  currentFatPct: number | null;
  goalFatPct: number | null;
  math: GoalMath;
  /** The daily target. */
  kcal: number;
  proteinG: number;
}

/** Muscle to build, and the months that it takes at a quick and at a steady rate. */
export interface MuscleSpan {
  leanKg: number;
  monthsSoon: number;
  months: number;
}

/** Losing towards a body fat that needs more muscle than there is. */
export interface BuildReason extends MuscleSpan {
  kind: 'build';
  /** The muscle takes longer than the weight. */
  slower: boolean;
  feasible: boolean;
  /** With today's muscle: the body fat at the goal weight, and the weight at the goal body fat. */
  fatPctKept: number;
  weightKept: number;
}

export interface GainBuildReason {
  kind: 'gainBuild';
  leanKg: number;
  /** To lose meanwhile. */
  fatKg: number;
  months: number;
  slower: boolean;
  feasible: boolean;
}

/** Trading `kg` of fat for as much muscle, at the same weight. */
export interface RecompReason {
  kind: 'recomp';
  fromPct: number;
  toPct: number;
  kg: number;
  monthsSoon: number;
  months: number;
  feasible: boolean;
}

export type EffortReason =
  | { kind: 'underweight'; minKg: number }
  | { kind: 'obese'; maxKg: number }
  | { kind: 'essentialFat' | 'leanFat'; pct: number }
  | { kind: 'fatLoss'; fromPct: number; toPct: number; fatKg: number }
  | { kind: 'fatFirst'; weightKept: number }
  | BuildReason
  | GainBuildReason
  | RecompReason
  | { kind: 'minor' | 'noDeficit' | 'gainFatOk' | 'dateTooSoon' | 'floor' | 'fastPace' | 'gainTooFast' | 'long' };

export interface GoalEffort {
  /** "hold": the weight is reached, and is too low, or body fat is still to come down. */
  direction: 'lose' | 'gain' | 'hold';
  level: EffortLevel;
  reasons: EffortReason[];
  kgToGo: number;
  /** What the daily target really gives, after the calorie floor. Null when it gives no change. */
  weeklyKg: number | null;
  weeks: number | null;
  deficitKcal: number;
  surplusKcal: number;
  kcal: number;
  proteinG: number;
  /** What training is for: to keep muscle, to make what goes be fat, or to build muscle. */
  strength: 'keep' | 'shape' | 'build';
}

function muscleAfterWeight(reason: EffortReason): MuscleSpan | null {
  switch (reason.kind) {
    case 'gainBuild':
      return reason.slower ? { leanKg: reason.leanKg, monthsSoon: reason.months, months: reason.months } : null;
    case 'build':
      return reason.feasible && reason.slower ? reason : null;
    case 'recomp':
      return reason.feasible ? { leanKg: reason.kg, monthsSoon: reason.monthsSoon, months: reason.months } : null;
    default:
      return null;
  }
}

/** The muscle that is still being built when the scale already shows the goal. */
export function muscleBeyondScale(effort: GoalEffort | null): MuscleSpan | null {
  return effort?.reasons.map(muscleAfterWeight).find(Boolean) ?? null;
}

const HEALTH_RISKS: readonly EffortReason['kind'][] = ['minor', 'underweight', 'essentialFat'];

/** The reasons for which nothing may call the goal safe or workable, or advise on how to get there. */
export function healthRisks(effort: GoalEffort | null): EffortReason[] {
  return effort?.reasons.filter(({ kind }) => HEALTH_RISKS.includes(kind)) ?? [];
}

/** The reason why the goal body fat cannot be had at the goal weight. */
export function fatOutOfReach(effort: GoalEffort | null): BuildReason | null {
  const build = effort?.reasons.find((reason) => reason.kind === 'build');
  return build && !build.feasible ? build : null;
}
