/*
 * Sums up a period in one pressable row, with the number of logged days and the average kcal, and
 * leads to the food view of the progress screen.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { formatKcal } from '@/i18n/amounts';
import { useT } from '@/i18n/useT';
import type { Period } from '@/lib/time/period';
import { dotted } from '@/lib/values/text/dotted';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';

interface PeriodOverviewProps {
  /**
   * Used only in the testID; the figures must already belong to this period.
   */
  period: Period;
  daysLogged: number;
  averageKcal: number;
}

export function PeriodOverview({ period, daysLogged, averageKcal }: PeriodOverviewProps) {
  const t = useT();
  // The count is also passed to the label, so its wording can agree with the number.
  const days = `${daysLogged} ${t.daysLoggedLabel(daysLogged)}`;
  // The average is shown as given, so the caller decides what it is when no day was logged.
  const average = `${t.avgShort} ${formatKcal(averageKcal)} ${t.kcalUnit}`;
  return (
    <Touchable onPress={() => router.push('/progress?view=food')} style={styles.row} testID={`overview-${period}`}>
      <View style={styles.texts}>
        <Text style={sans(16, 'bold')}>{dotted(days, average)}</Text>
        <Muted>{t.logSeeTrends}</Muted>
      </View>
      <Icon name="chevron-forward" size={18} color={colors.muted} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...raised,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
  },
  texts: { flex: 1 },
});
