/*
 * Grades a goal by giving each reason a level of its own and keeping the highest. Some kinds have
 * a fixed level, while fat loss and muscle are graded by their size or duration. The comparison
 * rests on the order of `EFFORT_LEVELS`, so moving an entry there changes the results here.
 */
import { EFFORT_LEVELS, type EffortLevel, type EffortReason } from './effort';

/**
 * In percentage points, not per cent of the fat: from 25 to 19 is 6, which is demanding.
 */
const FAT_LOSS_POINTS = { demandingFrom: 6, veryHardFrom: 12 };
const MUSCLE_MONTHS = { demandingAbove: 3, veryHardAbove: 12 };
const GAIN_VERY_HARD_ABOVE = { months: 6, fatKg: 1 };

function levelOfFatLoss(points: number): EffortLevel {
  if (points >= FAT_LOSS_POINTS.veryHardFrom) return 'veryHard';
  return points >= FAT_LOSS_POINTS.demandingFrom ? 'demanding' : 'steady';
}

/** The least that a goal with this reason is. */
function levelOf(reason: EffortReason): EffortLevel {
  // Comes before the kinds, so the limits in months below only grade muscle that is feasible.
  if ('feasible' in reason && !reason.feasible) return 'unrealistic';
  switch (reason.kind) {
    case 'minor':
    case 'underweight':
    case 'obese':
    case 'essentialFat':
      return 'unhealthy';
    case 'noDeficit':
      return 'unrealistic';
    case 'leanFat':
    case 'dateTooSoon':
      return 'veryHard';
    case 'floor':
    case 'fastPace':
    case 'gainTooFast':
    case 'long':
      return 'demanding';
    case 'fatFirst':
    case 'gainFatOk':
      return 'steady';
    case 'fatLoss':
      return levelOfFatLoss(reason.fromPct - reason.toPct);
    case 'build':
      // Exactly 12 months is still demanding.
      return reason.months > MUSCLE_MONTHS.veryHardAbove ? 'veryHard' : 'demanding';
    case 'gainBuild':
      return reason.months > GAIN_VERY_HARD_ABOVE.months || reason.fatKg > GAIN_VERY_HARD_ABOVE.fatKg
        ? 'veryHard'
        : 'demanding';
    case 'recomp':
      if (reason.months > MUSCLE_MONTHS.veryHardAbove) return 'veryHard';
      return reason.months > MUSCLE_MONTHS.demandingAbove ? 'demanding' : 'steady';
  }
}

function harder(a: EffortLevel, b: EffortLevel): EffortLevel {
  return EFFORT_LEVELS.indexOf(b) > EFFORT_LEVELS.indexOf(a) ? b : a;
}

/** A goal is as hard as its hardest reason. */
export function effortLevel(least: EffortLevel, reasons: readonly EffortReason[]): EffortLevel {
  // With no reasons, the result is `least`; no reason can lower it.
  return reasons.map(levelOf).reduce(harder, least);
}
