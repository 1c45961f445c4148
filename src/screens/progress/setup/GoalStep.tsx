/*
 * The step of the plan where the goal is set, with what follows from it shown below. The fields
 * and the date chips write to the settings, from which the targets and the effort are worked out
 * anew. Each later part appears only once its figures exist, so the step starts short and grows as
 * it is filled in. The ref goes on to the fields, so the parent can end the edits before it moves
 * on.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { GoalEffort } from '@/lib/body/effort/effort';
import { useGoalEffort } from '@/lib/body/effort/useGoalEffort';
import { healthWarnings } from '@/lib/body/effort/words/sentences';
import type { DailyTargets } from '@/lib/body/targets/dailyTargets';
import type { GoalMath } from '@/lib/body/targets/goalMath';
import { useDailyTargets } from '@/lib/body/targets/useDailyTargets';
import { weightAndUnit } from '@/lib/body/units';
import { useToday } from '@/lib/time/useToday';
import { dotted } from '@/lib/values/text/dotted';
import { useSettings } from '@/state/settings';
import { Banner } from '@/ui/notices/Banner';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { space, type } from '@/ui/theme/tokens';
import type { DecimalFieldProps } from '../form/DecimalField';
import { TargetFigure, targetCard } from '../form/TargetFigure';
import { DateWarning } from '../goal/date/DateWarning';
import { HorizonChips } from '../goal/date/HorizonChips';
import { GoalFields } from './GoalFields';

export function GoalStep({ ref }: Pick<DecimalFieldProps, 'ref'>) {
  const t = useT();
  const today = useToday();
  // One day is used for the targets, the chips and the date warning, so they agree even around
  // midnight.
  const { math, targets } = useDailyTargets(today);
  const effort = useGoalEffort(math, targets);

  return (
    <>
      <GoalFields ref={ref} today={today} />
      <View style={styles.when}>
        <Text style={type.label}>{t.goalWhen}</Text>
        <HorizonChips today={today} />
      </View>
      {targets ? <Result targets={targets} math={math} /> : null}
      {effort ? <HealthWarnings effort={effort} /> : null}
      <DateWarning math={math} effort={effort} today={today} ofGainToo />
    </>
  );
}

/**
 * Can give several banners, one for each warning.
 */
function HealthWarnings({ effort }: { effort: GoalEffort }) {
  const t = useT();
  const { goalWeightKg: goalKg, goalBodyFatPct: goalFatPct, units } = useSettings();
  // The warnings are about a goal weight, so without one there is nothing to judge.
  if (goalKg === null) return null;
  // The text itself is the key, so the sentences for one goal have to differ from each other.
  return healthWarnings(t, effort, { goalKg, goalFatPct, units }).map((warning) => (
    <Banner key={warning} tone="warning">
      {warning}
    </Banner>
  ));
}

interface ResultProps {
  targets: DailyTargets;
  math: GoalMath | null;
}

/**
 * Shows the daily calories, with the protein and the weight still to go in one line beneath.
 */
function Result({ targets, math }: ResultProps) {
  const t = useT();
  const units = useSettings((settings) => settings.units);
  // Being a constant, this also tells TypeScript that `math` is not null where `kgToGo` is read
  // below.
  const underWay = math !== null && math.direction !== 'reached';
  const protein = t.planResultProtein(Math.round(targets.proteinG));
  // From 176.4 lb to a goal of 190 lb this says 13.6 lb to go. A goal already reached, or no goal
  // at all, leaves only the protein.
  const toGo = underWay ? t.planResultToGo(...weightAndUnit(math.kgToGo, units)) : null;

  return (
    <View style={targetCard}>
      <TargetFigure kcal={targets.kcal}>
        <Muted>{dotted(protein, toGo)}</Muted>
      </TargetFigure>
    </View>
  );
}

const styles = StyleSheet.create({
  when: { gap: space.xs },
});
