/*
 * Shows the amount eaten as text and, when it can be typed, makes that text a button with a
 * pencil. Pressing it only calls onEdit; PortionBlock then puts the typing field in its place.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { formatAmount } from '@/lib/amounts/format';
import { type AmountMeasure, GRAMS } from '@/lib/amounts/measure';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, serif, space, tabular } from '@/ui/theme/tokens';

interface AmountLineProps {
  grams: number;
  /** Null for a plate of several foods, whose weight cannot be typed. */
  measure: AmountMeasure | null;
  onEdit: () => void;
}

export function AmountLine({ grams, measure, onEdit }: AmountLineProps) {
  const t = useT();
  // Without a measure the weight is still written, in grams.
  const amount = formatAmount(grams, measure ?? GRAMS, t);
  const text = <Text style={styles.amount}>{amount}</Text>;
  if (!measure) return text;

  // The label repeats the amount because a screen reader reads it in place of the text inside.
  return (
    <Touchable
      aria-label={`${amount}, ${t.customShareA11y}`}
      onPress={onEdit}
      hitSlop={8}
      style={styles.button}
      testID="share-custom-toggle"
    >
      {text}
      <Icon name="pencil" size={15} color={colors.oliveMid} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  amount: { ...serif(20), ...tabular, lineHeight: 26, color: colors.inkSoft, textAlign: 'center' },
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: space.xs },
});
