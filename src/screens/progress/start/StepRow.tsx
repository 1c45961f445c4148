import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans } from '@/ui/theme/tokens';
import { RoundMark } from '../form/RoundMark';
import { MARK_SIZE, type Task, TaskRow } from './TaskRow';

interface StepRowProps {
  step: Task;
  number: number;
  next?: boolean;
}

export function StepRow({ step, number, next }: StepRowProps) {
  const mark = step.done ? (
    <RoundMark icon="checkmark" size={MARK_SIZE} tone="filled" />
  ) : (
    <View style={[styles.badge, next && styles.next]}>
      <Text style={styles.number}>{number}</Text>
    </View>
  );
  return <TaskRow task={step} mark={mark} />;
}

const styles = StyleSheet.create({
  badge: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.oliveSoft,
  },
  next: { borderWidth: 2, borderColor: colors.olive },
  number: { ...sans(15, 'bold'), color: colors.oliveDark },
});
