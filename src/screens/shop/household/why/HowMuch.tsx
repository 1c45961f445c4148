/*
 * Shows how the amount of a need comes about, as a list of steps with the total below. The numbers
 * come from needReckoning for the current household, and this component just words them.
 */
import { StyleSheet, View } from 'react-native';
import { formatDecimal } from '@/i18n/numbers';
import { useT } from '@/i18n/useT';
import type { HouseholdNeed } from '@/lib/household/need';
import { amountLabel } from '@/lib/household/need';
import { needReckoning } from '@/lib/household/needs';
import { useHousehold } from '@/lib/household/useHousehold';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

interface HowMuchProps {
  need: HouseholdNeed;
}

export function HowMuch({ need }: HowMuchProps) {
  const t = useT();
  const reckoning = needReckoning(useHousehold().household, need.id);
  // Without a reckoning for this need the whole block disappears, heading included.
  if (!reckoning) return null;

  const { shares, home, factor, days, unit } = reckoning;
  // One step for each share, then the household's own amount and the factor, both left out when
  // they change nothing: 0 for the one, 1 for the other. A factor of 1.25 gets a line, and so
  // would a negative home amount.
  const steps = shares.map(({ who, count, perWeek }) => t.householdWhyShare(count, who, amountLabel(t, perWeek, unit)));
  if (home !== 0) steps.push(t.householdWhyHome(amountLabel(t, home, unit)));
  if (factor !== 1) steps.push(t.householdWhyDiet(formatDecimal(factor, 2)));

  return (
    <View style={styles.block}>
      <Kicker>{t.householdWhyAmount}</Kicker>
      {steps.map((step) => (
        <Text key={step} style={styles.step}>
          {step}
        </Text>
      ))}
      <Text style={styles.total}>{t.householdWhyTotal(days, amountLabel(t, reckoning.amount, unit))}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.xxs },
  step: { ...sans(15), color: colors.inkSoft },
  total: sans(15, 'bold'),
});
