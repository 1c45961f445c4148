import type { StringTable } from '@/i18n/strings';
import type { Units } from '@/state/stored/profile';
import { type GoalProgress, journeyWalked } from '../progress/goalProgress';
import { formatWeight, weightUnit } from '../units';

export interface GoalCheer {
  /** The weight moved to the goal, and not the goal to the weight. */
  earned: boolean;
  title: string;
  says: string;
}

export function goalCheer(t: StringTable, units: Units, progress: GoalProgress, fatReached: boolean): GoalCheer {
  const journey = journeyWalked(progress);
  if (!journey) return { earned: false, title: t.goalAt, says: t.goalCheerHold };

  const { fromKg, toKg, weeks } = journey;
  const story = t.goalCheerStory(formatWeight(fromKg, units), formatWeight(toKg, units), weightUnit(units), weeks);
  const sentences = [story, fatReached && t.goalCheerFat, t.goalCheerHold, t.goalCheerNext];
  return { earned: true, title: t.goalCheer, says: sentences.filter(Boolean).join(' ') };
}

/** Tells one reached goal from the next. Null for a goal that was not earned. */
export function celebrationKey(progress: GoalProgress): string | null {
  return journeyWalked(progress) && `${progress.goalKg}|${progress.startDate}`;
}
