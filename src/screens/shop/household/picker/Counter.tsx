/*
 * Shows a labelled number between a minus and a plus button. The value belongs to the caller: a
 * press proposes the next number through onChange, and the display changes when the new value
 * comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular } from '@/ui/theme/tokens';

interface CounterProps {
  label: string;
  value: number;
  min: number;
  max: number;
  onChange: (value: number) => void;
}

export function Counter({ label, value, min, max, onChange }: CounterProps) {
  const t = useT();
  // Builds either button from the value it would lead to, so both share one range check.
  const step = (icon: 'remove' | 'add', spoken: string, next: number) => {
    // Both bounds can be reached: with min 0 and max 6, a value of 6 still allows 5 but disables
    // the plus, since 7 is out of range.
    const disabled = next < min || next > max;
    return (
      <Touchable
        aria-label={spoken}
        disabled={disabled}
        onPress={() => onChange(next)}
        hitSlop={4}
        style={[styles.step, disabled && styles.dimmed]}
      >
        <Icon name={icon} size={18} color={colors.olive} />
      </Touchable>
    );
  };

  return (
    <View style={styles.counter}>
      <Text style={styles.label}>{label}</Text>
      {step('remove', t.householdFewer(label), value - 1)}
      <Text aria-live="polite" style={styles.value}>
        {value}
      </Text>
      {step('add', t.householdMore(label), value + 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  counter: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  label: { ...sans(15), flex: 1 },
  value: { ...sans(17, 'bold'), ...tabular, minWidth: 20, textAlign: 'center' },
  step: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.oliveSoft,
  },
  dimmed: { opacity: 0.35 },
});
