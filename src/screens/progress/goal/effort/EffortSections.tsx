/*
 * Puts the effort and the options parts of the plan under the goal. Both parts are decided
 * separately: the effort card needs a computed effort and a goal weight, while the easier options
 * need a body fat goal and an effort without health risks. Plan values arrive as props and goal
 * values come from the settings store. A weight picked among the options goes back up through
 * onPickWeight, in kilograms, and nothing is stored here.
 */
import { formatDecimal } from '@/i18n/numbers';
import { useT } from '@/i18n/useT';
import { healthRisks } from '@/lib/body/effort/effort';
import { useGoalOptions } from '@/lib/body/effort/useGoalEffort';
import { appliedPaceDate } from '@/lib/body/targets/goalMath';
import type { Plan } from '@/lib/body/usePlan';
import { useSettings } from '@/state/settings';
import { PlanSection } from '../../form/PlanSection';
import { GoalEffortCard } from './GoalEffortCard';
import { GoalOptionsCard } from './GoalOptionsCard';

interface EffortSectionsProps {
  plan: Plan;
  onPickWeight: (kg: number) => void;
}

/** What the goal takes, and easier ways to its body fat when there are any. */
export function EffortSections({ plan: { math, effort, today }, onPickWeight }: EffortSectionsProps) {
  const t = useT();
  const goalKg = useSettings((settings) => settings.goalWeightKg);
  const goalFatPct = useSettings((settings) => settings.goalBodyFatPct);
  const options = useGoalOptions();
  // Without goal math there is no pace to project, so null is passed on as the arrival.
  const arrival = math && appliedPaceDate(math, today);

  return (
    <>
      {effort && goalKg !== null ? (
        <PlanSection icon="trail-sign-outline" title={t.effortTitle}>
          <GoalEffortCard effort={effort} goalKg={goalKg} goalFatPct={goalFatPct} arrival={arrival} />
        </PlanSection>
      ) : null}
      {options && goalFatPct !== null && healthRisks(effort).length === 0 ? (
        <PlanSection icon="git-branch-outline" title={t.optionsTitle(formatDecimal(goalFatPct))}>
          <GoalOptionsCard options={options} goalFatPct={goalFatPct} onPick={onPickWeight} />
        </PlanSection>
      ) : null}
    </>
  );
}
