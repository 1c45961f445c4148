/*
 * Draws a value between a minus and a plus button and holds no number itself. The text, the
 * presses and the limits come from the caller, so it has to pass a new `value` after each press.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space, tabular } from '@/ui/theme/tokens';

interface Step {
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

interface StepperProps {
  value: string;
  less: Step;
  more: Step;
}

/**
 * `hitSlop` widens the button of 34 to 34 + 8 + 8 = 50 for the finger.
 */
function StepButton({ icon, label, onPress, disabled }: Step & { icon: IconName }) {
  return (
    <Touchable
      aria-label={label}
      hitSlop={8}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.atEnd]}
    >
      <Icon name={icon} size={18} color={colors.olive} />
    </Touchable>
  );
}

/**
 * The focus stays on the button that was pressed, so the live region is what speaks the new value.
 */
export function Stepper({ value, less, more }: StepperProps) {
  return (
    <View style={styles.stepper}>
      <StepButton icon="remove" {...less} />
      <Text aria-live="polite" style={styles.value}>
        {value}
      </Text>
      <StepButton icon="add" {...more} />
    </View>
  );
}

/**
 * The least width and the even digits keep the buttons in place while the value changes, as long
 * as it fits in 76.
 */
const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  button: {
    ...raised,
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  atEnd: { opacity: 0.45 },
  value: { ...sans(15, 'semibold'), ...tabular, minWidth: 76, textAlign: 'center' },
});
