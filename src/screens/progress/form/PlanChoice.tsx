/*
 * Draws one selectable row of a set of options: a round icon, a label over a hint, an optional
 * figure, and a tick while it is chosen. The press, the disabled state and the radio role are left
 * to RadioBox, so the row keeps no state and the parent decides which option is `on`.
 */
import { StyleSheet, View } from 'react-native';
import { RoundMark } from '@/ui/figures/RoundMark';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, tabular } from '@/ui/theme/tokens';
import { RadioBox } from './RadioBox';

interface PlanChoiceProps {
  icon: IconName;
  label: string;
  hint: string;
  /**
   * An empty string draws nothing, just as leaving it out does.
   */
  figure?: string;
  on: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function PlanChoice({ icon, label, hint, figure, on, disabled = false, onPress }: PlanChoiceProps) {
  return (
    <RadioBox on={on} disabled={disabled} onPress={onPress} style={styles.row}>
      <RoundMark icon={icon} size={40} tone={on ? 'paper' : 'soft'} />
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.hint}>{hint}</Text>
      </View>
      {figure ? <Text style={styles.figure}>{figure}</Text> : null}
      {on ? <Icon name="checkmark-circle" size={22} color={colors.olive} /> : null}
    </RadioBox>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.sm, paddingHorizontal: 14, paddingVertical: space.sm },
  texts: { flex: 1 },
  label: sans(16, 'bold'),
  hint: { ...sans(14), lineHeight: 19, color: colors.muted },
  figure: { ...sans(15, 'bold'), ...tabular },
});
