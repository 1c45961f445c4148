/*
 * Turns the state of a goal into what its card shows. Without progress, cardFace returns a fixed
 * face around the goal weight. Otherwise goalLine first picks the one kind that describes the
 * goal, and that kind then steers the figure, the cheer and the main remark. Health warnings are
 * gathered before the cheer, because a single warning withholds it and also takes the place of
 * both remarks.
 */
import { formatDecimal } from '@/i18n/numbers';
import { fatOutOfReach, type GoalEffort } from '../effort/effort';
import { healthWarnings } from '../effort/words/sentences';
import type { FatGoal } from '../progress/fatProgress';
import type { GoalProgress } from '../progress/goalProgress';
import { weightAndUnit } from '../units';
import { type GoalCheer, goalCheer } from './cheer';
import { type GoalLine, goalLine } from './goalLine';
import { fatSentence, sentence, type Telling } from './sentence';

/** How the goal stands. */
export interface GoalStanding {
  progress: GoalProgress | null;
  fat: FatGoal | null;
  effort: GoalEffort | null;
  weighInCount: number;
}

export interface Remark {
  text: string;
  warning: boolean;
}

interface Figure {
  kg: number;
  note: string;
}

/** Everything that the goal card shows. */
export interface CardFace {
  /** How far along its path the picture's marker stands. */
  fraction: number | null;
  /** Only for a goal that is wholly reached, and is no risk to health. */
  cheer: GoalCheer | null;
  figure: Figure;
  remark: Remark;
  /** Only while both goals are still ahead; after that the main remark is about the body fat. */
  fatRemark: Remark | null;
}

function figureOf(line: GoalLine, progress: GoalProgress, cheer: GoalCheer | null, telling: Telling): Figure {
  const { t, units, goalKg } = telling;
  const goal = weightAndUnit(goalKg, units);
  switch (line.kind) {
    case 'fatLeft':
      // The kilograms here are fat mass still to lose, since the goal weight itself is already
      // met.
      return { kg: line.leftKg, note: t.goalFatKgLeft(formatDecimal(line.toPct)) };
    case 'fatUnknown':
      return { kg: progress.currentKg, note: t.goalWeightReachedNote(...goal) };
    case 'reached':
      // A warning leaves the cheer null, so a risky goal gets the plain note, as does one that
      // took no journey.
      return { kg: progress.currentKg, note: cheer?.earned ? t.goalReachedNote : t.goalAtNote };
    default:
      return { kg: progress.leftKg, note: t.goalKgLeft(...goal) };
  }
}

function beforeFirstWeighIn({ t, goalKg }: Telling): CardFace {
  return {
    fraction: null,
    cheer: null,
    figure: { kg: goalKg, note: t.goalYours },
    remark: { text: t.goalSayNoWeight, warning: false },
    fatRemark: null,
  };
}

export function cardFace({ progress, fat, effort, weighInCount }: GoalStanding, telling: Telling): CardFace {
  if (!progress) return beforeFirstWeighIn(telling);

  const line = goalLine(progress, weighInCount, fat);
  const fatReached = fat?.progress?.reached ?? false;
  const warnings = healthWarnings(telling.t, effort, { ...telling, goalFatPct: fat?.goalPct ?? null });
  const cheer =
    line.kind === 'reached' && warnings.length === 0 ? goalCheer(telling.t, telling.units, progress, fatReached) : null;
  // Once the weight is reached, goalLine makes the body fat the subject of the main remark, and a
  // second row would repeat it.
  const bothAhead = fat !== null && progress.status !== 'reached';
  // A cheer puts the marker at the very end even if the measured share falls short, as fat counts
  // as reached within a tolerance. The weight's share stands in when the fat has none.
  const fraction = cheer ? 1 : (fat?.progress?.fraction ?? progress.fraction);
  const head = { fraction, cheer, figure: figureOf(line, progress, cheer, telling) };

  if (warnings.length > 0) return { ...head, remark: { text: warnings.join(' '), warning: true }, fatRemark: null };
  // No warning is left here, so a 'reached' line has its cheer, whose text sentence() hands back.
  return {
    ...head,
    remark: {
      text: sentence(line, cheer?.says ?? '', effort, telling),
      warning: line.kind === 'behind' || line.kind === 'dateGone',
    },
    fatRemark: bothAhead ? { text: fatSentence(fat, effort, telling), warning: fatOutOfReach(effort) !== null } : null,
  };
}
