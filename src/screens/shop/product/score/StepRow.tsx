/*
 * Draws one step of a score, with its label and reasons on the left and its points on the right.
 * The unrounded points pick the colour and the wording of a `cared` step, while the rounded ones
 * are printed.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { ExplainedStep } from '@/lib/catalog/quality/foodQuality';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, tabular } from '@/ui/theme/tokens';
import { Note } from '../Note';

interface StepRowProps {
  step: ExplainedStep;
}

export function StepRow({ step: { key, group, points, cared, reasons } }: StepRowProps) {
  const t = useT();
  // A plus sign is added by hand: 4.6 shows as "+5", -4.6 as "-5" and 0.3 as a plain "0".
  const rounded = Math.round(points);
  // The `base` step is no change to the score, so it gets neither a plus sign nor a colour.
  const isChange = key !== 'base';
  // Zero counts as a gain. As this looks at the unrounded points, -0.3 shows as "0" in the warning
  // colour.
  const gains = points >= 0;

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.label}>
          {group ? t.qualityGroup[group] : t.qualityStep[key]}
          {cared ? <Text style={styles.cared}>{`  ${gains ? t.productCaredMore : t.productCaredLess}`}</Text> : null}
        </Text>
        {reasons.map((reason) => (
          <Note key={reason}>{t.qualityReasonLong[reason]}</Note>
        ))}
      </View>
      <Text style={[styles.points, isChange && { color: gains ? colors.olive : colors.warning }]}>
        {`${isChange && rounded > 0 ? '+' : ''}${rounded}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.md },
  texts: { flex: 1 },
  label: { ...sans(15, 'semibold'), color: colors.inkSoft },
  cared: { ...sans(13, 'bold'), color: colors.gold },
  points: { ...sans(16, 'bold'), ...tabular },
});
