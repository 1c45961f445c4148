/*
 * Draws the head of a setup step: a bar with one segment per step, then the icon, title and text
 * that belong to it. The step's place in SETUP_STEPS gives its number, which both fills the bar
 * and is announced to screen readers, while a table keyed by step supplies the rest.
 */
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { SETUP_STEPS, type SetupStep } from '@/lib/body/form/setupSteps';
import { RoundMark } from '@/ui/figures/RoundMark';
import type { IconName } from '@/ui/icon/Icon';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, serif, space } from '@/ui/theme/tokens';

/**
 * Holds the keys of the texts and not the texts, as those are looked up with `t` inside the
 * component. The Record type turns a step without an entry into a compile error.
 */
const HEADS: Record<SetupStep, { icon: IconName; title: TextKey; body: TextKey }> = {
  you: { icon: 'person-outline', title: 'planStepYou', body: 'planStepYouBody' },
  today: { icon: 'scale-outline', title: 'planStepToday', body: 'planStepTodayBody' },
  goal: { icon: 'flag-outline', title: 'planStepGoal', body: 'planStepGoalBody' },
};

interface StepHeadProps {
  step: SetupStep;
}

export function StepHead({ step }: StepHeadProps) {
  const t = useT();
  const { icon, title, body } = HEADS[step];
  // Counted from 1, so that the current step's own segment is filled too: on the second step the
  // number is 2, and the indexes 0 and 1 pass `index < number`.
  const number = SETUP_STEPS.indexOf(step) + 1;

  return (
    <>
      <View
        accessible
        role="progressbar"
        aria-label={t.planStepOf(number, SETUP_STEPS.length)}
        aria-valuemin={0}
        aria-valuemax={SETUP_STEPS.length}
        aria-valuenow={number}
        style={styles.bar}
      >
        {SETUP_STEPS.map((each, index) => (
          <View key={each} style={[styles.segment, index < number && styles.reached]} />
        ))}
      </View>
      <View style={styles.head}>
        <RoundMark icon={icon} size={56} />
        <Text role="heading" aria-level={2} style={styles.title}>
          {t[title]}
        </Text>
        <Muted>{t[body]}</Muted>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 6 },
  segment: { flex: 1, height: 5, borderRadius: radius.pill, backgroundColor: colors.line },
  reached: { backgroundColor: colors.olive },
  head: { gap: space.xxs },
  title: { ...serif(28), lineHeight: 34, marginTop: space.xs },
});
