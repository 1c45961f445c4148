/*
 * Shows the daily energy target as a large number beside its round mark, with room for the
 * caller's lines below and something at the row's end. The ground is exported as a style of its
 * own, which a caller puts on the container around the figure.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { formatKcal } from '@/i18n/amounts';
import { useT } from '@/i18n/useT';
import { CARD_PADDING } from '@/ui/page/Card';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, serif, space, tabular, type } from '@/ui/theme/tokens';
import { TargetMark } from './TargetMark';

/** The ground on which the daily target is shown. */
export const targetCard = {
  gap: space.sm,
  padding: CARD_PADDING,
  borderRadius: radius.lg,
  backgroundColor: colors.oliveSoft,
} satisfies ViewStyle;

interface TargetFigureProps {
  /**
   * Null leaves out the number and its unit but keeps the label, the mark and the children. Zero
   * is still shown, because the test is for null.
   */
  kcal: number | null;
  /** Under the figure. */
  children?: ReactNode;
  /** At the row's end. */
  end?: ReactNode;
}

export function TargetFigure({ kcal, children, end }: TargetFigureProps) {
  const t = useT();
  return (
    <View style={styles.row}>
      <TargetMark />
      <View style={styles.texts}>
        <Text style={type.label}>{t.planDailyTarget}</Text>
        {kcal === null ? null : (
          <Text style={styles.figure}>
            {formatKcal(kcal)} <Text style={styles.unit}>{t.kcalUnit}</Text>
          </Text>
        )}
        {children}
      </View>
      {end}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  texts: { flex: 1 },
  figure: { ...serif(30), ...tabular, lineHeight: 36, color: colors.oliveDark },
  unit: { ...sans(16, 'semibold'), color: colors.oliveMid },
});
