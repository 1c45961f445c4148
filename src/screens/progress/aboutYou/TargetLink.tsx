/*
 * Shows the daily energy target as a pressable card that leads to the goal page, or to plan setup
 * while no goal weight is set. With null targets the card still works as a link, but passes a null
 * figure and adds a note on what is needed.
 */
import { router } from 'expo-router';
import { useT } from '@/i18n/useT';
import type { DailyTargets } from '@/lib/body/targets/dailyTargets';
import { useSettings } from '@/state/settings';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Muted } from '@/ui/text/Muted';
import { colors } from '@/ui/theme/tokens';
import { TargetFigure, targetCard } from '../form/TargetFigure';

interface TargetLinkProps {
  targets: DailyTargets | null;
}

/** What the details come to, and the way on to the goal. */
export function TargetLink({ targets }: TargetLinkProps) {
  const t = useT();
  // Tested against null, the store's mark for no goal.
  const hasGoal = useSettings((settings) => settings.goalWeightKg !== null);

  return (
    <Touchable onPress={() => router.push(hasGoal ? '/goal' : '/plan-setup')} pressedOpacity={0.8} style={targetCard}>
      <TargetFigure kcal={targets?.kcal ?? null} end={<Icon name="chevron-forward" size={20} color={colors.muted} />}>
        {targets ? null : <Muted>{t.targetNeeds}</Muted>}
        <Muted>{t.planSeeGoal}</Muted>
      </TargetFigure>
    </Touchable>
  );
}
