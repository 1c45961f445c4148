/*
 * Cheers a goal that has been reached and offers to set the next one. `goalCheer` supplies the
 * words and says whether the goal was earned, while `useGoalCelebration` decides whether the
 * confetti plays on this showing.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { goalCheer } from '@/lib/body/journey/cheer';
import type { GoalProgress } from '@/lib/body/progress/goalProgress';
import { useSettings } from '@/state/settings';
import { Button } from '@/ui/controls/Button';
import { RoundMark } from '@/ui/figures/RoundMark';
import { CARD_PADDING } from '@/ui/page/Card';
import { Body } from '@/ui/text/Body';
import { Text } from '@/ui/text/Text';
import { colors, radius, serif, space } from '@/ui/theme/tokens';
import { Confetti } from './Confetti';
import { useGoalCelebration } from './useGoalCelebration';

/**
 * There is no state for a goal still under way, so whoever renders this must have found the goal
 * reached.
 */
interface GoalReachedCardProps {
  progress: GoalProgress;
  fatReached: boolean;
  /** Holds the celebration back, as while a goal is being typed. */
  quiet: boolean;
  onNewGoal: () => void;
}

export function GoalReachedCard({ progress, fatReached, quiet, onNewGoal }: GoalReachedCardProps) {
  const t = useT();
  const units = useSettings((settings) => settings.units);
  // The `true` stands for reached, which leaves the focus, `quiet` and the goal celebrated last to
  // hold the confetti back.
  const { playing, stop } = useGoalCelebration(progress, true, quiet);
  // An earned goal gets the trophy and any other the flag; title and text come from the same call,
  // so they fit the mark.
  const { earned, title, says } = goalCheer(t, units, progress, fatReached);

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <RoundMark icon={earned ? 'trophy' : 'flag'} size={52} tone="filled" />
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
      </View>
      <Body>{says}</Body>
      <Button label={t.goalNewGoal} icon="flag-outline" onPress={onNewGoal} />
      <Confetti play={playing} onDone={stop} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm, padding: CARD_PADDING, borderRadius: radius.lg, backgroundColor: colors.oliveSoft },
  head: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  title: { ...serif(27, 'bold'), flex: 1, lineHeight: 33 },
});
