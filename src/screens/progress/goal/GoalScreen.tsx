/*
 * Puts the goal page together. Once PlanPage lets the sections through, GoalSections reads the
 * plan and hands its parts to the cards. useGoalEntry ties the weight and fat fields to the
 * reached card, which can begin a new goal, and to the effort sections, which can pick a weight.
 */
import { router } from 'expo-router';
import { useT } from '@/i18n/useT';
import { healthRisks } from '@/lib/body/effort/effort';
import { goalLine } from '@/lib/body/journey/goalLine';
import { usePlan } from '@/lib/body/usePlan';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { Button } from '@/ui/controls/Button';
import { PlanPage } from '../form/PlanPage';
import { PlanResetLink } from '../form/PlanResetLink';
import { GoalReachedCard } from '../journey/GoalReachedCard';
import { DateWarning } from './date/DateWarning';
import { GoalDate } from './date/GoalDate';
import { GoalDetail } from './detail/GoalDetail';
import { EffortSections } from './effort/EffortSections';
import { GoalEntry } from './entry/GoalEntry';
import { useGoalEntry } from './entry/useGoalEntry';
import { DailyTarget } from './target/DailyTarget';

/** There is no save step: every change goes into the settings, and all that is shown follows from them. */
export function GoalScreen() {
  return (
    <PlanPage>
      <GoalSections />
    </PlanPage>
  );
}

/**
 * A component of its own, so that its hooks first run when PlanPage draws it. useGoalEntry then
 * starts from settings that have loaded.
 */
function GoalSections() {
  const t = useT();
  const goBack = useGoBack();
  const plan = usePlan();
  const { today, math, targets, effort, weighIns, progress, fat } = plan;
  // Without progress the goal counts as not reached.
  const reached = progress !== null && goalLine(progress, weighIns.length, fat).kind === 'reached';
  const entry = useGoalEntry(reached);

  // A reached goal with health risks gets no reached card, though `reached` stays true for the
  // other parts. After a reset the page is replaced and not pushed, so going back does not return
  // to it.
  return (
    <>
      {reached && healthRisks(effort).length === 0 ? (
        <GoalReachedCard
          progress={progress}
          fatReached={fat?.progress?.reached ?? false}
          quiet={entry.quiet}
          onNewGoal={entry.newGoal}
        />
      ) : null}
      {targets ? <DailyTarget plan={plan} targets={targets} reached={reached} /> : null}
      <DateWarning math={math} effort={effort} today={today} />
      <GoalEntry weight={entry.weight} fat={entry.fat} />
      <GoalDate math={math} today={today} />
      <EffortSections plan={plan} onPickWeight={entry.pickWeight} />
      <GoalDetail plan={plan} />
      <Button label={t.done} onPress={goBack} />
      <PlanResetLink onDone={() => router.replace('/plan-setup')} />
    </>
  );
}
