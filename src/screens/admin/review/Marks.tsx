/*
 * Draws the marks of a proposal as pills in a row that wraps, or nothing when it has none, so that
 * no empty row adds a gap in the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { marksOf } from '@/lib/admin/review/marks';
import type { AdminProposal } from '@/lib/admin/review/wire';
import { space } from '@/ui/theme/tokens';
import { Pill } from '../kit/Pill';

interface MarksProps {
  proposal: AdminProposal;
}

export function Marks({ proposal }: MarksProps) {
  const marks = marksOf(proposal, useT());
  if (marks.length === 0) return null;
  // The label is the key, so the marks of one proposal need different labels.
  return (
    <View style={styles.marks}>
      {marks.map((mark) => (
        <Pill key={mark.label} {...mark} wraps />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: space.xxs },
});
