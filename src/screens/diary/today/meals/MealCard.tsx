/*
 * Draws one meal as a row of picture, texts and chevron, over an absolutely placed button that
 * opens the meal's page. The content lets touches through to that button, except for the pill and
 * the retry chip, which take their own. The title, the line and the retry are worked out from
 * `meal` before anything is drawn, and the button's label is built from the same title and line
 * that are shown.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useReaderMissing } from '@/lib/analysis/allowance/useReaderMissing';
import { canRetryAnalysis, isUnidentified, needsCheck } from '@/lib/analysis/status';
import { mealQuality } from '@/lib/meal/mealQuality';
import type { Meal } from '@/lib/meal/records';
import { longPressProps } from '@/ui/controls/longPressProps';
import { Touchable } from '@/ui/controls/Touchable';
import { MealQualityPill } from '@/ui/food/quality/MealQualityPill';
import { useLiveScores } from '@/ui/food/quality/useLiveScores';
import { Icon } from '@/ui/icon/Icon';
import { CapsText } from '@/ui/text/CapsText';
import { Text } from '@/ui/text/Text';
import { colors, radius, rule, sans, serif, space, touches } from '@/ui/theme/tokens';
import { mealName, slotAndTime } from '../../mealCaption';
import { CheckChip, RetryChip } from './MealChips';
import { MealPicture } from './MealPicture';
import { mealLine } from './mealLine';

interface MealCardProps {
  meal: Meal;
  onLongPress?: () => void;
  onRetry?: () => void;
  last?: boolean;
}

/** The card's button lies behind its content, so that the pill and the retry are not buttons inside a button. */
export function MealCard({ meal, onLongPress, onRetry, last }: MealCardProps) {
  const t = useT();
  // The button is a sibling of the content, so a pressed style of its own would not reach the
  // texts and the picture. This carries the press to the whole row.
  const [pressed, setPressed] = useState(false);
  useLiveScores();

  const analyzing = meal.status === 'analyzing';
  const name = mealName(t, meal);
  const title = analyzing ? t.identifying : name;
  const quality = mealQuality(meal);
  // A hook has to run on each render, so the condition goes in as an argument. It holds only for
  // an unidentified meal that could be retried.
  const noModel = useReaderMissing('model', isUnidentified(meal) && canRetryAnalysis(meal));
  // Without `onRetry`, or with the reader missing, there is no chip. `mealLine` gets the same
  // flag, so the text fits whether one is drawn.
  const canRetry = onRetry !== undefined && canRetryAnalysis(meal) && !noModel;
  const line = noModel ? t.identifyNoReader : mealLine(t, meal, canRetry);

  // The title and the line are hidden from screen readers because the button's label already
  // speaks them; they would be read twice otherwise. The long press is offered as an accessibility
  // action too, and left out when there is no `onLongPress`.
  return (
    <View style={[styles.card, !last && rule, pressed && styles.pressed]} testID={`meal-card-${meal.id}`}>
      <Touchable
        aria-label={`${title}, ${line}`}
        onPress={() => router.push(`/meal/${meal.id}`)}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        {...longPressProps(onLongPress)}
        accessibilityActions={onLongPress && [{ name: 'longpress', label: t.deleteMeal }]}
        onAccessibilityAction={onLongPress}
        style={styles.button}
      />
      <View style={[styles.pictureBox, touches.none]}>
        <MealPicture meal={meal} style={styles.picture} />
        {analyzing ? <ActivityIndicator color={colors.white} style={styles.veil} /> : null}
      </View>
      <View style={[styles.body, touches.childrenOnly]}>
        <View style={[styles.meta, touches.childrenOnly]}>
          <CapsText style={[styles.when, touches.none]}>{slotAndTime(t, meal)}</CapsText>
          {quality ? <MealQualityPill quality={quality} name={name} testID={`meal-score-${meal.id}`} /> : null}
        </View>
        <View aria-hidden style={touches.none}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <Text style={[styles.line, isUnidentified(meal) && !noModel && styles.failure]}>{line}</Text>
        </View>
        {canRetry ? <RetryChip onPress={onRetry} testID={`retry-${meal.id}`} /> : null}
        {needsCheck(meal) ? <CheckChip /> : null}
      </View>
      <Icon name="chevron-forward" size={18} color={colors.muted} style={touches.none} />
    </View>
  );
}

/**
 * `button` reaches 8 past the row on both sides. `picture` is 60 because the box of 62 loses 1 to
 * its border on each side, and its corner is 1 tighter to follow the inside of that border.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 14 },
  pressed: { opacity: 0.6 },
  button: { position: 'absolute', top: 4, right: -8, bottom: 4, left: -8, borderRadius: radius.sm },
  pictureBox: {
    width: 62,
    height: 62,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.sm,
  },
  picture: { width: 60, height: 60, borderRadius: radius.sm - 1 },
  veil: { position: 'absolute', inset: 0, backgroundColor: colors.overlay },
  body: { flex: 1, gap: 2 },
  meta: { minHeight: 22, flexDirection: 'row', alignItems: 'center', gap: space.xs },
  when: { ...sans(12, 'bold'), flexShrink: 1, letterSpacing: 0.8, color: colors.oliveMid },
  title: { ...serif(17), lineHeight: 22 },
  line: { ...sans(14), marginTop: 2, lineHeight: 19, color: colors.muted },
  failure: { color: colors.danger },
});
