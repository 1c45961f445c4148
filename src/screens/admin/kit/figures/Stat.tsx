/*
 * Shows a figure under its label, with a pill for its change from an earlier number, and lays such
 * figures out in a row that wraps. The caller formats `value` itself; `now` and `before` affect
 * only the pill.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { change } from '@/lib/admin/change';
import { CapsText } from '@/ui/text/CapsText';
import { Text } from '@/ui/text/Text';
import { colors, sans, serif, space, tabular } from '@/ui/theme/tokens';
import { Pill } from '../Pill';

interface StatProps {
  label: string;
  value: string;
  /** The two numbers whose change the pill shows. */
  now?: number | null;
  before?: number | null;
  /**
   * Swaps the pill's two tones, for a figure whose rise is bad news.
   */
  moreIsWorse?: boolean;
  note?: string;
}

export function Stat({ label, value, now, before, moreIsWorse = false, note }: StatProps) {
  // Without a number in `now`, or when `change` gives nothing or zero, this ends as 0 and no pill
  // is drawn. A missing `before` counts as 0.
  const percent = (typeof now === 'number' && change(now, before ?? 0)) || 0;
  const rose = percent > 0;
  // The tone is bad when the direction matches `moreIsWorse`: a fall of 5% is bad if that is false
  // and good if it is true. The sign is written separately, so the number itself goes in without
  // one.
  return (
    <View role="group" aria-label={label} style={styles.stat}>
      <CapsText numberOfLines={2} style={styles.label}>
        {label}
      </CapsText>
      <View style={styles.figure}>
        <Text style={styles.value}>{value}</Text>
        {percent === 0 ? null : (
          <Pill label={`${rose ? '+' : '−'}${Math.abs(percent)}%`} tone={rose === moreIsWorse ? 'bad' : 'good'} />
        )}
      </View>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </View>
  );
}

interface StatRowProps {
  children: ReactNode;
  caption?: string;
}

export function StatRow({ children, caption }: StatRowProps) {
  return (
    <View style={styles.block}>
      <View style={styles.row}>{children}</View>
      {caption ? <Text style={styles.note}>{caption}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  stat: { flexGrow: 1, flexBasis: 150, gap: 2 },
  label: { ...sans(12, 'bold'), letterSpacing: 0.6, color: colors.muted },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.xs },
  value: { ...serif(30), ...tabular, letterSpacing: -0.6 },
  note: { ...sans(13), color: colors.muted },
  block: { gap: space.sm },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.md },
});
