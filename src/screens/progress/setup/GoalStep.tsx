import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { DailyTargets } from '@/lib/body/targets/dailyTargets';
import type { GoalMath } from '@/lib/body/targets/goalMath';
import { useDailyTargets } from '@/lib/body/targets/useDailyTargets';
import { weightAndUnit } from '@/lib/body/units/units';
import { localDateOf } from '@/lib/time/localDate';
import { dotted } from '@/lib/values/text/dotted';
import { useSettings } from '@/state/settings';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { space, type } from '@/ui/theme/tokens';
import { TargetFigure, targetCard } from '../form/TargetFigure';
import { DateWarning } from '../goal/date/DateWarning';
import { HorizonChips } from '../goal/date/HorizonChips';
import { GoalFields } from './GoalFields';

export function GoalStep() {
  const t = useT();
  const today = localDateOf();
  const { math, targets } = useDailyTargets(today);

  return (
    <>
      <GoalFields today={today} />
      <View style={styles.when}>
        <Text style={type.label}>{t.goalWhen}</Text>
        <HorizonChips today={today} />
      </View>
      {targets ? <Result targets={targets} math={math} /> : null}
      <DateWarning math={math} today={today} ofGainToo />
    </>
  );
}

interface ResultProps {
  targets: DailyTargets;
  math: GoalMath | null;
}

function Result({ targets, math }: ResultProps) {
  const t = useT();
  const units = useSettings((settings) => settings.units);
  const underWay = math !== null && math.direction !== 'reached';
  const protein = t.planResultProtein(Math.round(targets.proteinG));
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
