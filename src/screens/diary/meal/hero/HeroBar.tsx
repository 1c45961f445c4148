/*
 * Places the back button at the left above the meal's picture and, when mealQuality gives a
 * result, the quality pill at the right. The title is not drawn here; it only names the meal for
 * the pill.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { mealQuality } from '@/lib/meal/mealQuality';
import type { Meal } from '@/lib/meal/records';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { IconButton } from '@/ui/controls/IconButton';
import { MealQualityPill } from '@/ui/food/quality/MealQualityPill';
import { useLiveScores } from '@/ui/food/quality/useLiveScores';
import { touches } from '@/ui/theme/tokens';

interface HeroBarProps {
  meal: Meal;
  title: string;
}

export function HeroBar({ meal, title }: HeroBarProps) {
  const t = useT();
  const goBack = useGoBack();
  // The return value is not used. As a hook it has to run on every render, so it must stay outside
  // any condition.
  useLiveScores();
  const quality = mealQuality(meal);

  return (
    <View style={[styles.bar, touches.childrenOnly]}>
      <IconButton name="chevron-back" accessibilityLabel={t.back} onPress={goBack} testID="meal-back" />
      {quality ? <MealQualityPill quality={quality} name={title} withLabel testID="meal-hero-score" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
