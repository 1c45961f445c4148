/*
 * Shows the daily calorie target in a card, with a reason when there is one and the progress
 * tracks below. A toggle inside the card opens the list of sources under it. The figures come from
 * the plan and targets passed in, and the diary's maintenance estimate is read here and handed
 * down. A source chosen below is written to the settings, not returned to this component.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useGoalWhy } from '@/lib/body/goal/useGoalWhy';
import { useAdaptiveMaintenance } from '@/lib/body/maintenance/useAdaptiveMaintenance';
import type { DailyTargets } from '@/lib/body/targets/dailyTargets';
import type { Plan } from '@/lib/body/usePlan';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';
import { TargetFigure, targetCard } from '../../form/TargetFigure';
import { GoalTracks } from './GoalTracks';
import { TargetSources } from './TargetSources';

interface DailyTargetProps {
  plan: Plan;
  targets: DailyTargets;
  reached: boolean;
}

/** The target with its reason and the way to the goal, and under it, on request, where it comes from. */
export function DailyTarget({ plan: { math, today, fat }, targets, reached }: DailyTargetProps) {
  const t = useT();
  // The sources are mounted only while this is true, so folding them away also drops a half-typed
  // number there.
  const [sourcesOpen, setSourcesOpen] = useState(false);
  const why = useGoalWhy(math, true, today);
  // Read even while the sources are folded, because a hook can't be called conditionally.
  const adaptive = useAdaptiveMaintenance(today);

  // Sits at the end of the figure's row. The hit slop widens its small touch area by 12 on each
  // side.
  const toggle = (
    <Touchable
      aria-expanded={sourcesOpen}
      hitSlop={12}
      onPress={() => setSourcesOpen(!sourcesOpen)}
      style={styles.toggle}
    >
      <Text style={styles.toggleLabel}>{t.targetChange}</Text>
      <FoldChevron open={sourcesOpen} size={16} color={colors.oliveDark} />
    </Touchable>
  );

  return (
    <>
      <View style={targetCard}>
        <TargetFigure kcal={targets.kcal} end={toggle} />
        {why ? <Muted>{why}</Muted> : null}
        <GoalTracks reached={reached} fat={fat?.progress ?? null} />
      </View>
      {sourcesOpen ? <TargetSources targets={targets} math={math} adaptive={adaptive} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  toggleLabel: { ...sans(15, 'bold'), color: colors.oliveDark },
});
