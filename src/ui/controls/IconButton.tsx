/*
 * A round button that shows an icon and no text, so its accessibility label is the one name it
 * has.
 */
import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '../icon/Icon';
import { colors, radius, raised } from '../theme/tokens';
import { Touchable } from './Touchable';

interface IconButtonProps {
  name: IconName;
  accessibilityLabel: string;
  onPress: () => void;
  color?: string;
  background?: string;
  /**
   * The icon's size only; the circle stays at 44, so an icon much larger would fill or overrun it.
   */
  size?: number;
  testID?: string;
}

export function IconButton({
  name,
  accessibilityLabel,
  onPress,
  color = colors.olive,
  background = colors.paperElevated,
  size = 20,
  testID,
}: IconButtonProps) {
  // With 10 of touch room on every side, the circle of 44 answers to presses across 64, so close
  // neighbours can overlap in reach.
  return (
    <Touchable
      aria-label={accessibilityLabel}
      onPress={onPress}
      hitSlop={10}
      pressedOpacity={0.7}
      style={[styles.button, { backgroundColor: background }]}
      testID={testID}
    >
      <Icon name={name} size={size} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    ...raised,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
});
