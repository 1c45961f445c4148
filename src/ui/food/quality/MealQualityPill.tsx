/*
 * Builds the explanation for a meal's score and hands it to the general quality pill. The
 * explanation says how the score was weighed by energy, then names the foods that raised it most
 * and those that lowered it most.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { ScoreShare, WeighedQuality } from '@/lib/meal/mealQuality';
import { Text } from '../../text/Text';
import { colors, sans, weights } from '../../theme/tokens';
import { QualityPill } from './QualityPill';

interface MealQualityPillProps {
  quality: WeighedQuality;
  name?: string;
  withLabel?: boolean;
  testID?: string;
}

/** A meal's pill, whose dialog also says which foods moved the score. */
export function MealQualityPill(props: MealQualityPillProps) {
  const t = useT();
  const { kcal, best, worst } = props.quality;
  const detail = (
    <View style={styles.detail}>
      <Text style={styles.text}>{t.mealQualityHow(kcal)}</Text>
      <Pulls title={t.dayQualityBest} foods={best} />
      <Pulls title={t.dayQualityWorst} foods={worst} />
    </View>
  );
  // All props are passed on as they came, and `detail` comes last so that it is the one built
  // here.
  return <QualityPill {...props} detail={detail} />;
}

interface PullsProps {
  title: string;
  foods: ScoreShare[];
}

/**
 * An empty list gives nothing at all, so no title stands alone. Otherwise the foods share one
 * line, such as "Milk (70), Bread (40)".
 */
function Pulls({ title, foods }: PullsProps) {
  if (foods.length === 0) return null;
  return (
    <Text style={styles.text}>
      <Text style={styles.title}>{title}: </Text>
      {foods.map(({ label, score }) => `${label} (${score})`).join(', ')}
    </Text>
  );
}

const styles = StyleSheet.create({
  detail: { gap: 6 },
  text: { ...sans(14), lineHeight: 20, color: colors.inkSoft },
  title: { fontWeight: weights.bold },
});
