/*
 * Writes an effort out as sentences: a name for its level, warnings about health, and the
 * paragraphs that explain the goal. The goal is first turned into a Wording, which holds its
 * numbers already formatted in the user's units, and each reason then picks its own sentence from
 * the string table. When there are health warnings, they replace the lead and all the other
 * reasons.
 */
import { formatDecimal } from '@/i18n/numbers';
import type { StringTable } from '@/i18n/strings';
import type { Units } from '@/state/stored/profile';
import { formatWeight, weightUnit } from '../../units';
import {
  type BuildReason,
  type EffortReason,
  fatOutOfReach,
  type GainBuildReason,
  type GoalEffort,
  healthRisks,
  type RecompReason,
} from '../effort';

/** Less than this shows as no weight at all. */
const NEGLIGIBLE_KG = 0.05;
/** With no more to lose than this, the goal is a trade of fat for muscle. */
const NEAR_GOAL_KG = 1;

export interface StatedGoal {
  /**
   * In kilograms whatever the units are; wordingOf converts it for display.
   */
  goalKg: number;
  goalFatPct: number | null;
  units: Units;
}

/** The goal as it is written, and how to write further weights. */
interface Wording {
  t: StringTable;
  goal: string;
  unit: string;
  goalFat: string;
  /**
   * Takes kilograms and writes the number alone, since the sentences take the unit as a separate
   * argument.
   */
  weight(kg: number): string;
}

/**
 * A minor or obese reason overrides the name of the level, and minor wins when both are present.
 */
export function levelName(t: StringTable, { level, reasons }: GoalEffort): string {
  const has = (kind: EffortReason['kind']) => reasons.some((reason) => reason.kind === kind);
  if (has('minor')) return t.effortLevelMinor;
  return has('obese') ? t.effortLevelOver : t.effortLevel[level];
}

function lead({ direction, kgToGo, weeklyKg, weeks }: GoalEffort, { t, unit, weight }: Wording): string {
  if (direction === 'hold') return t.effortLeadHold;
  // The three sentences take different arguments: without a pace only the weight to go, at a slow
  // pace also the weeks, and otherwise the weekly weight too.
  const [unpaced, slow, paced] =
    direction === 'gain'
      ? [t.effortLeadGainNoPace, t.effortLeadGainSlow, t.effortLeadGain]
      : [t.effortLeadNoPace, t.effortLeadSlow, t.effortLead];
  const toGo = weight(kgToGo);
  if (weeklyKg === null || weeks === null) return unpaced(toGo, unit);
  // A weekly pace under 0.05 kg would be written as 0, so it is not named. Losing 0.8 kg in 20
  // weeks is 0.04 kg a week and gets the slow sentence.
  return weeklyKg < NEGLIGIBLE_KG ? slow(toGo, unit, weeks) : paced(toGo, unit, weight(weeklyKg), weeks);
}

function buildOutlook(reason: BuildReason, { t, goal, unit, goalFat, weight }: Wording): string {
  // Muscle that cannot be built in time is answered with what can be reached instead: the fat
  // percentage at the goal weight, or the weight at the goal percentage. Months are named only for
  // a feasible build that is slower than the weight loss.
  if (!reason.feasible) return t.effortBuildNo(reason.fatPctKept, goal, goalFat, weight(reason.weightKept), unit);
  return reason.slower ? t.effortBuildMonths(t.aboutMonths(reason.monthsSoon, reason.months)) : t.effortBuildSlow;
}

function build(reason: BuildReason, kgToGo: number, wording: Wording): string {
  const { t, goal, unit, goalFat, weight } = wording;
  // Going from 90 to 89 kg leaves exactly 1 kg, which still counts as near; from 90 to 80 kg gets
  // the usual sentence.
  const asks = kgToGo <= NEAR_GOAL_KG ? t.effortBuildNear : t.effortBuild;
  return `${asks(goal, unit, goalFat, weight(reason.leanKg))} ${buildOutlook(reason, wording)}`;
}

function gainBuild({ leanKg, fatKg, months, feasible }: GainBuildReason, wording: Wording): string {
  const { t, goal, unit, goalFat, weight } = wording;
  // Fat is mentioned only if enough of it has to go to show as a number. From 70 kg at 18% to 71
  // kg at 16%, lean mass rises from 57.4 to 59.6 kg and fat falls from 12.6 to 11.4 kg, so both
  // are named.
  const asks =
    fatKg > NEGLIGIBLE_KG
      ? t.effortGainBuildFat(goal, unit, goalFat, weight(leanKg), weight(fatKg))
      : t.effortGainBuild(goal, unit, goalFat, weight(leanKg));
  return `${asks} ${feasible ? t.effortGainMonths(months) : t.effortGainYears}`;
}

function recomp(
  { fromPct, toPct, kg, monthsSoon, months, feasible }: RecompReason,
  { t, unit, weight }: Wording,
): string {
  const asks = t.effortRecomp(formatDecimal(fromPct), formatDecimal(toPct), weight(kg), unit);
  return `${asks} ${feasible ? t.effortRecompMonths(t.aboutMonths(monthsSoon, months)) : t.effortRecompYears}`;
}

/**
 * There is no default case, so a new kind of reason without a sentence here fails the type check.
 * Only the build sentence reads kgToGo.
 */
function reasonText(reason: EffortReason, kgToGo: number, wording: Wording): string {
  const { t, goal, unit, goalFat, weight } = wording;
  switch (reason.kind) {
    case 'minor':
      return t.effortMinor;
    case 'underweight':
      return t.effortUnderweight(goal, unit, weight(reason.minKg));
    case 'obese':
      return t.effortObese(goal, unit, weight(reason.maxKg));
    case 'essentialFat':
      return t.effortEssentialFat(reason.pct);
    case 'leanFat':
      return t.effortLeanFat(reason.pct);
    case 'fatLoss':
      return t.effortFatLoss(formatDecimal(reason.fromPct), formatDecimal(reason.toPct), weight(reason.fatKg), unit);
    case 'fatFirst':
      return t.effortFatFirst(goalFat, weight(reason.weightKept), unit);
    case 'build':
      return build(reason, kgToGo, wording);
    case 'gainBuild':
      return gainBuild(reason, wording);
    case 'recomp':
      return recomp(reason, wording);
    case 'gainFatOk':
      return t.effortGainFatOk(goalFat);
    case 'gainTooFast':
      return t.effortGainTooFast;
    case 'dateTooSoon':
      return t.effortDateTooSoon;
    case 'fastPace':
      return t.effortFastPace;
    case 'noDeficit':
      return t.goalNoDeficit;
    case 'floor':
      return t.effortFloor;
    case 'long':
      return t.effortLong;
  }
}

function wordingOf(t: StringTable, { goalKg, goalFatPct, units }: StatedGoal): Wording {
  const weight = (kg: number) => formatWeight(kg, units);
  // Without a body-fat goal goalFat reads as 0, so a sentence may use it only for a reason that
  // needs such a goal.
  return { t, weight, goal: weight(goalKg), unit: weightUnit(units), goalFat: formatDecimal(goalFatPct ?? 0) };
}

export function healthWarnings(t: StringTable, effort: GoalEffort | null, goal: StatedGoal): string[] {
  // The 0 stands for kgToGo, which has no part in the wording of a risk.
  return healthRisks(effort).map((risk) => reasonText(risk, 0, wordingOf(t, goal)));
}

/** What is left to do, then a paragraph for each thing that makes it hard. A risk to health is all that is said. */
export function effortParagraphs(t: StringTable, effort: GoalEffort, goal: StatedGoal): string[] {
  const warnings = healthWarnings(t, effort, goal);
  if (warnings.length > 0) return warnings;

  const wording = wordingOf(t, goal);
  // The lead comes first, then the sentence for a fat goal out of reach, then the reasons in the
  // order in which the effort lists them.
  return [
    lead(effort, wording),
    ...(fatOutOfReach(effort) ? [t.effortSplit(wording.goal, wording.unit)] : []),
    ...effort.reasons.map((reason) => reasonText(reason, effort.kgToGo, wording)),
  ];
}
