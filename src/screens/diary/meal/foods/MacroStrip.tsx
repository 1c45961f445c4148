/*
 * Draws energy, protein, carbohydrate and fat as four equal columns, each a figure above its
 * lower-cased label. The 'item' size sits on a sunken band, while 'hero' has larger type and no
 * band. With placeholder set only the figures give way to dashes, so the layout stays the same.
 */
import { StyleSheet, View } from 'react-native';
import { formatGrams, formatKcal } from '@/i18n/amounts';
import { useT } from '@/i18n/useT';
import type { Macros } from '@/lib/catalog/macros';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, serif, space, tabular } from '@/ui/theme/tokens';

interface MacroStripProps {
  macros: Macros;
  size?: 'item' | 'hero';
  /** Dashes in place of values that are not known yet. */
  placeholder?: boolean;
}

export function MacroStrip({ macros, size = 'item', placeholder }: MacroStripProps) {
  const t = useT();
  const hero = size === 'hero';
  // The order here is the order on screen. Each label also serves as the React key, so the four
  // texts must differ in every language. The values are formatted even when dashes are shown, so
  // macros has to be an object in that case too.
  const columns = [
    { label: t.kcalUnit, value: formatKcal(macros.kcal) },
    { label: t.protein, value: formatGrams(macros.proteinG) },
    { label: t.carbsShort, value: formatGrams(macros.carbG) },
    { label: t.fat, value: formatGrams(macros.fatG) },
  ];

  return (
    <View style={[styles.strip, !hero && styles.band]}>
      {columns.map(({ label, value }) => (
        <View key={label} accessible style={styles.column}>
          <Text numberOfLines={1} style={[styles.value, hero && styles.heroValue]}>
            {placeholder ? '—' : value}
          </Text>
          <Text numberOfLines={1} style={[styles.label, hero && styles.heroLabel]}>
            {label.toLowerCase()}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row' },
  band: { paddingVertical: space.xs, borderRadius: radius.sm, backgroundColor: colors.paperSunken },
  column: { flex: 1, alignItems: 'center' },
  value: { ...serif(17), ...tabular },
  heroValue: { fontSize: 26, lineHeight: 32, letterSpacing: -0.5 },
  label: { ...sans(12, 'semibold'), color: colors.muted },
  heroLabel: { fontSize: 14 },
});
