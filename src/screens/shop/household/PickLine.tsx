/*
 * Lays out one row of a basket: an optional picture, a title over a detail, and the cost at the
 * right with an optional unit price below it. The words take the spare width, so the costs line up
 * at the right edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, tabular, weights } from '@/ui/theme/tokens';

interface PickLineProps {
  picture?: ReactNode;
  title: ReactNode;
  detail: string;
  /**
   * The most lines the detail may take before it is cut; one unless the caller allows more.
   */
  detailLines?: number;
  cost: string;
  /** Under the cost. */
  unitPrice?: ReactNode;
  /**
   * 'stressed' makes both title and cost bold and olive, while 'quiet' mutes the cost and leaves
   * the title alone.
   */
  tone?: 'stressed' | 'quiet';
}

/** Two lines of words with what they cost at the right. */
export function PickLine({ picture, title, detail, detailLines = 1, cost, unitPrice, tone }: PickLineProps) {
  return (
    <View style={styles.line}>
      {picture}
      <View style={styles.words}>
        <Text style={[styles.title, tone === 'stressed' && styles.stressed]}>{title}</Text>
        <Text numberOfLines={detailLines} style={styles.detail}>
          {detail}
        </Text>
      </View>
      <View style={styles.figures}>
        <Text style={[styles.title, tabular, tone && styles[tone]]}>{cost}</Text>
        {unitPrice ? <Text style={styles.detail}>{unitPrice}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingVertical: space.xxs },
  words: { flex: 1 },
  figures: { alignItems: 'flex-end' },
  title: sans(15, 'semibold'),
  detail: { ...sans(13), color: colors.muted },
  stressed: { fontWeight: weights.bold, color: colors.olive },
  quiet: { color: colors.muted },
});
