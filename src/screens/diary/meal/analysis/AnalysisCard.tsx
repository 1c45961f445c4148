/*
 * Shows how far a reading has come: the current step by name, the seconds gone, a bar, the list of
 * steps and a changing fact. All of it is derived from one progress view of the meal, so name, bar
 * and marks move together. Nothing here starts or ends the reading, and the card goes when its
 * parent stops drawing it.
 */
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { factIndex } from '@/lib/analysis/progress/analysisView';
import { useAnalysisView } from '@/lib/analysis/progress/useAnalysisView';
import { mealHasPhoto } from '@/lib/meal/mealHasPhoto';
import type { Meal } from '@/lib/meal/records';
import { timing } from '@/ui/motion/animate';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, serif, space, tabular } from '@/ui/theme/tokens';
import { AnalysisStep } from './AnalysisStep';
import { FactBox } from './FactBox';

/**
 * How long the bar takes to glide to a new fraction.
 */
const BAR_MS = 300;

interface AnalysisCardProps {
  meal: Meal;
}

/** Stands in for a meal's foods while they are being read. */
export function AnalysisCard({ meal }: AnalysisCardProps) {
  const t = useT();
  // A photo and a description are followed as different kinds of reading, so the kind has to be
  // settled before the steps are known.
  const { steps, active, fraction, elapsedMs, slow } = useAnalysisView(
    meal.id,
    mealHasPhoto(meal) ? 'photo' : 'describe',
  );
  // The labels also serve as keys for the rows below, so the steps of one reading need distinct
  // texts.
  const labels = steps.map((step) => t.analysisSteps[step]);
  // The choice depends on the meal and the time gone, so a redraw at the same moment keeps the
  // same fact. With an empty list the lookup gives undefined and the box is left out.
  const fact = t.analysisFacts[factIndex(meal.id, elapsedMs, t.analysisFacts.length)];

  // The card is one element to a screen reader, named after the current step, with the fraction as
  // a whole percentage: 0.426 is read as 43. Steps before the active one count as done, so with
  // active at 2, steps 0 and 1 are ticked and later ones are open.
  return (
    <View
      accessible
      role="progressbar"
      aria-label={labels[active]}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fraction * 100)}
      style={styles.card}
    >
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.step}>
          {labels[active]}…
        </Text>
        <Text style={styles.seconds}>{t.analysisSeconds(Math.floor(elapsedMs / 1000))}</Text>
      </View>
      <Bar fraction={fraction} />
      <View style={styles.steps}>
        {labels.map((label, index) => (
          <AnalysisStep key={label} label={label} done={index < active} active={index === active} />
        ))}
      </View>
      {slow ? <Muted>{t.analysisSlow}</Muted> : null}
      {fact ? <FactBox key={fact} fact={fact} /> : null}
    </View>
  );
}

function Bar({ fraction }: { fraction: number }) {
  // Starts at the present fraction, so a card opened halfway through a reading shows a half-full
  // bar at once instead of growing from empty.
  const scaleX = useAnimatedValue(fraction);

  // Each new fraction starts a glide from wherever the bar stands. The fill is full width and
  // scaled from its left edge, so 0.25 covers the first quarter of the track.
  useEffect(() => {
    timing(scaleX, fraction, BAR_MS, { easing: Easing.out(Easing.quad) }).start();
  }, [scaleX, fraction]);

  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, { transform: [{ scaleX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...raised, gap: 14, padding: space.md, borderRadius: radius.md },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: space.xs },
  step: { ...serif(17), flex: 1 },
  seconds: { ...sans(14, 'semibold'), ...tabular, color: colors.muted },
  track: { height: 6, overflow: 'hidden', borderRadius: radius.pill, backgroundColor: colors.paperSunken },
  fill: { flex: 1, transformOrigin: 'left', backgroundColor: colors.olive },
  steps: { gap: 10 },
});
