/*
 * Turns a Touchable into a radio option whose look follows the same `on` value that is announced.
 * The caller's style comes last in the list and wins over the frame's own.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '@/ui/controls/Touchable';
import { colors, radius, raised } from '@/ui/theme/tokens';

interface RadioBoxProps extends TouchableProps {
  on: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The frame of one option among several. */
export function RadioBox({ on, style, ...rest }: RadioBoxProps) {
  // The spread comes first, so a caller cannot replace the role or the checked state. `disabled`
  // stays in `rest` and so reaches Touchable as well as the style.
  return (
    <Touchable
      {...rest}
      role="radio"
      aria-checked={on}
      pressedOpacity={0.7}
      style={[styles.box, on && styles.on, rest.disabled && styles.disabled, style]}
    />
  );
}

const styles = StyleSheet.create({
  box: { ...raised, flexDirection: 'row', alignItems: 'center', borderRadius: radius.md },
  on: { borderColor: colors.olive, backgroundColor: colors.oliveSoft },
  disabled: { opacity: 0.6 },
});
