/*
 * Lays out a small icon button with optional text, shared by the language and theme switches. It
 * keeps no state: the caller passes what to show and saves the change in onPress.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon, type IconName } from '../icon/Icon';
import { Text } from '../text/Text';
import { colors, sans, space } from '../theme/tokens';

interface QuickSwitchProps {
  icon: IconName;
  /**
   * Left out or empty, only the icon is drawn.
   */
  text?: string;
  /**
   * Read by screen readers in place of the content, so it must make sense without the icon.
   */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** A quiet control at the edge of a page that flips one setting. */
export function QuickSwitch({ icon, text, label, onPress, style, testID }: QuickSwitchProps) {
  // The slop adds 6 above and below the minimum height of 32, which makes a target 44 high.
  return (
    <Touchable aria-label={label} onPress={onPress} hitSlop={6} style={[styles.control, style]} testID={testID}>
      <Icon name={icon} size={15} color={colors.muted} />
      {text ? <Text style={styles.text}>{text}</Text> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 32, paddingHorizontal: space.xs },
  text: { ...sans(13, 'semibold'), color: colors.muted },
});
