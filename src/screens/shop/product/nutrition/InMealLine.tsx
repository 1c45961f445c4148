/*
 * Reads the grams from the route's parameters and shows that amount with the macros it brings, or
 * nothing when the page was opened without a usable amount.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { formatMeasured } from '@/lib/amounts/convert';
import { measureOfFood } from '@/lib/amounts/measure';
import type { Food } from '@/lib/catalog/food';
import { foodMacrosPer100g, macrosFromGrams } from '@/lib/catalog/macros';
import { formatMacrosLine } from '@/lib/meal/macrosLine';
import { useParam } from '@/shell/navigation/useParam';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular } from '@/ui/theme/tokens';

interface InMealLineProps {
  food: Food;
}

/** What the food gives to the meal that it was opened from. */
export function InMealLine({ food }: InMealLineProps) {
  const t = useT();
  // Number('') is 0, so an empty parameter is swapped for NaN first and hides the line. The text
  // '0' is truthy and still counts as an amount, while 'abc' becomes NaN.
  const grams = Number(useParam('grams') || Number.NaN);
  if (!Number.isFinite(grams)) return null;

  // The macros are scaled from the values per 100 g, so this needs grams even when the amount is
  // displayed in another measure.
  const macros = macrosFromGrams(grams, foodMacrosPer100g(food));
  return (
    <View style={styles.box}>
      <Kicker>{t.productInMeal}</Kicker>
      <Text style={styles.line}>
        {formatMeasured(grams, measureOfFood(food))} · {formatMacrosLine(macros, t.macroLetters)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 2,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
    backgroundColor: colors.oliveSoft,
  },
  line: { ...sans(16, 'semibold'), ...tabular, color: colors.oliveDark },
});
