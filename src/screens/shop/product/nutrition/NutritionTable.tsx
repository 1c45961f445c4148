/*
 * Lists a food's nutrition values as rows of label and value, in the order nutritionRows gives
 * them. The rank of a row decides its type style and whether it stands alone or under the row
 * before it. The roles make it a table for screen readers.
 */
import { StyleSheet, type TextStyle, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Food } from '@/lib/catalog/food';
import { type NutritionRow, nutritionRows } from '@/lib/prices/product/nutritionRows';
import { Text } from '@/ui/text/Text';
import { colors, ruleAbove, sans, serif, space, tabular } from '@/ui/theme/tokens';

/**
 * Typed by rank, so a rank added to NutritionRow won't compile until it has a style here.
 */
const TEXTS: Record<NutritionRow['rank'], TextStyle> = {
  energy: serif(20),
  main: sans(16, 'semibold'),
  part: { ...sans(14), color: colors.muted },
  plain: { ...sans(16), color: colors.inkSoft },
};

interface NutritionTableProps {
  food: Food;
}

export function NutritionTable({ food }: NutritionTableProps) {
  const t = useT();
  return (
    <View role="table" aria-label={t.productNutrition}>
      {nutritionRows(food).map(({ label, value, rank }) => (
        <View key={label} role="row" style={[styles.row, rank === 'part' ? styles.part : styles.ruled]}>
          <Text role="rowheader" style={[TEXTS[rank], styles.label]}>
            {t[label]}
          </Text>
          <Text role="cell" style={[TEXTS[rank], tabular]}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * A part row has no rule, is indented and is pulled up by a negative margin, which ties it to the
 * row above.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: space.sm, paddingBottom: space.xs },
  ruled: { ...ruleAbove, paddingTop: space.xs },
  part: { marginTop: -space.xxs, paddingLeft: space.sm },
  label: { flex: 1 },
});
