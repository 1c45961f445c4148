/*
 * Draws one task as a row with a mark, a title and a hint, plus a spinner while it is busy. The
 * row can be pressed only while the task is open and has a handler; otherwise the same content
 * sits in a plain view.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

export interface Task {
  title: string;
  hint: string;
  done?: boolean;
  busy?: boolean;
  onPress?: () => void;
}

interface TaskRowProps {
  task: Task;
  mark: ReactNode;
}

export function TaskRow({ task: { title, hint, done, busy = false, onPress }, mark }: TaskRowProps) {
  const content = (
    <>
      {mark}
      <View style={styles.texts}>
        <Text style={done ? styles.doneTitle : styles.title}>{title}</Text>
        {done ? null : <Text style={styles.hint}>{hint}</Text>}
      </View>
      {busy ? <ActivityIndicator color={colors.olive} /> : null}
    </>
  );

  // A finished task can't be pressed even if it still carries a handler, so callers needn't drop
  // theirs. While a task is busy the Touchable stays in place but is disabled, and the spinner
  // stands in for the chevron.
  if (done || !onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable aria-label={title} aria-busy={busy} disabled={busy} onPress={onPress} style={styles.row}>
      {content}
      {busy ? null : <Icon name="chevron-forward" size={18} color={colors.muted} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, minHeight: 48, paddingVertical: 6 },
  texts: { flex: 1, gap: 1 },
  title: sans(16, 'bold'),
  doneTitle: { ...sans(16), color: colors.muted },
  hint: { ...sans(14), lineHeight: 19, color: colors.inkSoft },
});
