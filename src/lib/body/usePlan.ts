import { useEffect, useMemo } from 'react';
import type { LocalDate } from '@/lib/time/localDate';
import { useToday } from '@/lib/time/useToday';
import { useSettings } from '@/state/settings';
import type { GoalEffort } from './effort/effort';
import { useGoalEffort } from './effort/useGoalEffort';
import { type FatGoal, fatProgress } from './progress/fatProgress';
import { type GoalProgress, goalProgress } from './progress/goalProgress';
import { useBodyFats, useWeighIns } from './progress/useBodySeries';
import type { DayValue } from './series/dayValue';
import type { ProfileTargets } from './targets/profileTargets';
import { useDailyTargets } from './targets/useDailyTargets';

export interface Plan extends ProfileTargets {
  today: LocalDate;
  hasGoal: boolean;
  /** Weight, height and birth year are known, so there are targets. */
  hasMetrics: boolean;
  effort: GoalEffort | null;
  weighIns: DayValue[];
  progress: GoalProgress | null;
  fat: FatGoal | null;
}

/** Without a stored start the journey would begin later each day, as old weigh-ins drop out of sight. */
function recordMissingStart({ startDate, startKg }: GoalProgress): void {
  // Read afresh: another screen may just have recorded it, or the goal may just have been cleared as implausible.
  const { goalWeightKg, goalStartDate, setSettings } = useSettings.getState();
  if (goalWeightKg !== null && goalStartDate === null) {
    setSettings({ goalStartDate: startDate, goalStartWeightKg: startKg });
  }
}

function useGoalProgress(weighIns: DayValue[], today: LocalDate): GoalProgress | null {
  const goalKg = useSettings((settings) => settings.goalWeightKg);
  const targetDate = useSettings((settings) => settings.goalTargetDate);
  const datedOn = useSettings((settings) => settings.goalDatedOn);
  const startKg = useSettings((settings) => settings.goalStartWeightKg);
  const startDate = useSettings((settings) => settings.goalStartDate);
  const progress = useMemo(
    () => goalProgress(weighIns, goalKg, targetDate, startKg, startDate, today, datedOn),
    [weighIns, goalKg, targetDate, startKg, startDate, today, datedOn],
  );

  useEffect(() => {
    if (progress) recordMissingStart(progress);
  }, [progress]);

  return progress;
}

function useFatGoal(weight: GoalProgress | null): FatGoal | null {
  const goalPct = useSettings((settings) => settings.goalBodyFatPct);
  const fats = useBodyFats();
  return useMemo(
    () => (goalPct === null ? null : { goalPct, progress: fatProgress(fats, goalPct, weight) }),
    [fats, goalPct, weight],
  );
}

/** Everything about the user's goal as it stands today. Also records the goal's start when none is stored. */
export function usePlan(): Plan {
  const today = useToday();
  const hasGoal = useSettings((settings) => settings.goalWeightKg !== null);
  const { math, targets } = useDailyTargets(today);
  const effort = useGoalEffort(math, targets);
  const weighIns = useWeighIns();
  const progress = useGoalProgress(weighIns, today);
  const fat = useFatGoal(progress);

  return useMemo(
    () => ({ today, hasGoal, hasMetrics: targets !== null, math, targets, effort, weighIns, progress, fat }),
    [today, hasGoal, math, targets, effort, weighIns, progress, fat],
  );
}
