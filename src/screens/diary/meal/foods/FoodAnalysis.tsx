import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { gramsUserOf, itemMacrosUser } from '@/lib/catalog/macros';
import { formatMicroChip } from '@/lib/catalog/microFormat';
import { knownMicroEntries, microsOf, scaleMicros } from '@/lib/catalog/micros';
import { proteinQualityForItem } from '@/lib/diary/items/proteinQuality';
import type { MealItem } from '@/lib/diary/records';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular } from '@/ui/theme/tokens';
import { MacroStrip } from './MacroStrip';
import { UsableProteinNote } from './UsableProteinNote';

interface FoodAnalysisProps {
  item: MealItem;
  portion: number;
  /** Off for a meal's only food, whose macros are the meal's own. */
  macros: boolean;
}

/** What the eaten amount of one food gives. */
export function FoodAnalysis({ item, portion, macros }: FoodAnalysisProps) {
  const t = useT();
  const micros = knownMicroEntries(scaleMicros(microsOf(item), gramsUserOf(item, portion)));

  return (
    <>
      {macros ? <MacroStrip macros={itemMacrosUser(item, portion)} /> : null}
      {macros ? <UsableProteinNote note={proteinQualityForItem(item, portion)} /> : null}
      {micros.length > 0 ? (
        <View style={styles.chips}>
          {micros.map((micro) => (
            <Text key={micro.key} style={styles.chip}>
              {formatMicroChip(micro, micro.value, t.microLabel[micro.key])}
            </Text>
          ))}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  chip: {
    ...sans(12),
    ...tabular,
    paddingHorizontal: space.xs,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.pill,
    color: colors.inkSoft,
  },
});
