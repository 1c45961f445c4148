/*
 * Shows how far somebody is on the way to a goal weight, as one large button. `cardFace` turns the
 * standing into what is shown: the fraction goes to the picture, the figure to the large number,
 * and the rest to the remarks. Its `cheer` decides between two faces: null means under way, with a
 * chevron, and anything else means reached, with a title and a pill for a new goal. That same
 * answer steers the confetti, the label and the screen that a press opens.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { cardFace, type GoalStanding } from '@/lib/body/journey/cardFace';
import { formatWeight, weightUnit } from '@/lib/body/units';
import type { LocalDate } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Card } from '@/ui/page/Card';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, serif, space, tabular, type } from '@/ui/theme/tokens';
import { Confetti } from './Confetti';
import { GoalRemarks } from './GoalRemarks';
import { JourneyArt } from './JourneyArt';
import { useGoalCelebration } from './useGoalCelebration';

/**
 * The standing arrives flattened among the props, and the card gathers it again as the rest, so a
 * new field of `GoalStanding` passes through to `cardFace` untouched.
 */
interface GoalCardProps extends GoalStanding {
  goalKg: number;
  targetDate: LocalDate | null;
}

export function GoalCard({ goalKg, targetDate, ...standing }: GoalCardProps) {
  const t = useT();
  const locale = useUiLocale();
  const units = useSettings((settings) => settings.units);
  // What is left after these three names goes to `GoalRemarks` as its props, so a name taken out
  // here no longer reaches it.
  const { fraction, cheer, figure, ...remarks } = cardFace(standing, { t, locale, units, goalKg, targetDate });
  const reached = cheer !== null;
  // The hook keeps the key of the goal it played for in the settings, which `GoalReachedCard`
  // reads too, so the same goal is not cheered on both.
  const { playing, stop } = useGoalCelebration(standing.progress, reached);

  // Three ways lead on: a reached goal asks for a new one, a goal with progress opens for editing,
  // and without progress the plan is set up first.
  function open() {
    if (reached) router.push('/goal?new=1');
    else router.push(standing.progress ? '/goal' : '/plan-setup');
  }

  return (
    <Touchable
      aria-label={reached ? t.goalNewGoal : t.editGoal}
      onPress={open}
      pressedOpacity={0.85}
      style={styles.button}
    >
      <Card style={styles.card}>
        <JourneyArt fraction={fraction} />
        <View style={styles.texts}>
          {cheer ? <Text style={styles.title}>{cheer.title}</Text> : null}
          <View style={styles.head}>
            <View style={styles.figures}>
              <Text style={styles.figure}>
                {formatWeight(figure.kg, units)} <Text style={styles.unit}>{weightUnit(units)}</Text>
              </Text>
              <Muted>{figure.note}</Muted>
            </View>
            {reached ? null : <Icon name="chevron-forward" size={20} color={colors.muted} />}
          </View>
          <GoalRemarks {...remarks} />
          {reached ? (
            <View style={styles.pill}>
              <Icon name="flag-outline" size={16} color={colors.onAccent} />
              <Text style={styles.pillLabel}>{t.goalNewGoal}</Text>
            </View>
          ) : null}
        </View>
        <Confetti play={playing} onDone={stop} />
      </Card>
    </Touchable>
  );
}

/**
 * The radius matches no child by itself: it belongs to the touchable around the card.
 */
const styles = StyleSheet.create({
  button: { borderRadius: radius.lg },
  card: { padding: space.xs },
  texts: { gap: space.sm, padding: space.sm, paddingTop: 14 },
  title: { ...serif(27, 'bold'), lineHeight: 33, color: colors.oliveDark },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  figures: { flex: 1 },
  figure: { ...type.display, ...tabular },
  unit: { ...sans(18, 'semibold'), letterSpacing: 0, color: colors.muted },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: space.xs,
    paddingHorizontal: space.md,
    paddingVertical: 11,
    borderRadius: radius.pill,
    backgroundColor: colors.oliveFill,
  },
  pillLabel: { ...sans(15, 'bold'), color: colors.onAccent },
});
