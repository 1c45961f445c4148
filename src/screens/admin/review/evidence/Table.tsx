/*
 * Draws the nutrients of a proposed pack, beside those of an earlier one if there is one. The
 * comparison yields one row per nutrient, with both texts ready to draw and a flag for a change,
 * which is shown in bold and in colour.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { compareTables } from '@/lib/admin/review/evidence';
import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { Text } from '@/ui/text/Text';
import { colors, rule, sans, space, tabular, weights } from '@/ui/theme/tokens';

interface TableProps {
  now: OffPack;
  /**
   * Null leaves out the middle column, and `beforeTitle` is then not drawn.
   */
  before: OffPack | null;
  beforeTitle: string;
}

export function Table({ now, before, beforeTitle }: TableProps) {
  const t = useT();
  // The heading and the rows test `before` alike, so both have three columns with it and two
  // without. The row label is a key into the translations and also the React key, so it must not
  // repeat.
  return (
    <View style={styles.table}>
      <View style={styles.row}>
        <Text style={[styles.label, styles.heading]}>{`${t.admNutrients} ${now.liquid ? 'ml' : 'g'}`}</Text>
        {before && <Text style={[styles.value, styles.heading]}>{beforeTitle}</Text>}
        <Text style={[styles.value, styles.heading]}>{t.admPropProposed}</Text>
      </View>
      {compareTables(now, before).map((row) => (
        <View key={row.label} style={styles.row}>
          <Text style={styles.label}>{t[row.label]}</Text>
          {before && <Text style={[styles.value, styles.before]}>{row.before}</Text>}
          <Text style={[styles.value, row.changed && styles.changed]}>{row.now}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Each row is laid out on its own, so the columns line up only because the values have a fixed
 * width of 92 and the label takes what is left.
 */
const styles = StyleSheet.create({
  table: { maxWidth: 520 },
  row: { ...rule, flexDirection: 'row', alignItems: 'flex-end', paddingVertical: space.xxs + 2 },
  label: { ...sans(14), flex: 1 },
  value: { ...sans(14), ...tabular, width: 92, textAlign: 'right' },
  heading: { ...sans(12, 'bold'), color: colors.muted },
  before: { color: colors.muted },
  changed: { fontWeight: weights.bold, color: colors.clay },
});
