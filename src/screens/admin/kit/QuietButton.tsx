/*
 * Draws an outlined button with its label on one line. It is at least 34 high and takes touches 4
 * beyond each edge, which makes 42 in all.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space } from '@/ui/theme/tokens';

interface QuietButtonProps {
  label: string;
  onPress: () => void;
  /**
   * Colours the label only; the border stays as it is.
   */
  danger?: boolean;
  busy?: boolean;
  disabled?: boolean;
}

export function QuietButton({ label, onPress, danger, busy, disabled }: QuietButtonProps) {
  // A busy button refuses presses just like a disabled one, so a running action cannot be started
  // again from it. Both look equally faded, and `aria-busy` tells them apart.
  const inactive = busy || disabled;
  return (
    <Touchable
      aria-busy={busy}
      disabled={inactive}
      hitSlop={4}
      onPress={() => onPress()}
      style={[styles.button, inactive && styles.inactive]}
    >
      <Text numberOfLines={1} style={[styles.label, danger && styles.danger]}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 34,
    paddingHorizontal: space.sm,
    borderWidth: 1,
    borderColor: colors.lineStrong,
    borderRadius: radius.pill,
  },
  inactive: { opacity: 0.4 },
  label: { ...sans(14, 'semibold'), color: colors.inkSoft },
  danger: { color: colors.danger },
});
