/*
 * Shows one pill for each known micronutrient of a food, worked out for the amount the user had.
 * The food's micros are scaled to the grams that gramsUserOf gives for the portion, then narrowed
 * to the known entries; with none left, nothing is drawn.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { formatMicroChip } from '@/lib/catalog/microFormat';
import { knownMicroEntries, microsOf, scaleMicros } from '@/lib/catalog/micros';
import { gramsUserOf } from '@/lib/meal/macros';
import type { MealItem } from '@/lib/meal/records';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular } from '@/ui/theme/tokens';

interface MicroChipsProps {
  item: MealItem;
  portion: number;
}

/**
 * memo compares item and portion by identity, so an edit must hand over a new item object; one
 * changed in place would leave the old chips standing.
 */
export const MicroChips = memo(function MicroChips({ item, portion }: MicroChipsProps) {
  const t = useT();
  const micros = knownMicroEntries(scaleMicros(microsOf(item), gramsUserOf(item, portion)));
  if (micros.length === 0) return null;

  return (
    <View style={styles.chips}>
      {micros.map((micro) => (
        <Text key={micro.key} style={styles.chip}>
          {formatMicroChip(micro, micro.value, t.microLabel[micro.key])}
        </Text>
      ))}
    </View>
  );
});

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
