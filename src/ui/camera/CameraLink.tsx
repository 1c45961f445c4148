/*
 * A pressable row of an icon and a bold label in one shared colour, drawn without a ground of its
 * own.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon, type IconName } from '../icon/Icon';
import { Text } from '../text/Text';
import { sans, space } from '../theme/tokens';
import { cameraColors } from './cameraColors';

interface CameraLinkProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  /** White, for a camera's dark ground, unless it is given. */
  color?: string;
  testID?: string;
}

/**
 * What is left in `touchable` is `onPress` and `testID`, passed on as they are.
 */
export function CameraLink({ icon, label, color = cameraColors.text, ...touchable }: CameraLinkProps) {
  return (
    <Touchable {...touchable} style={styles.link}>
      <Icon name={icon} size={20} color={color} />
      <Text style={[styles.label, { color }]}>{label}</Text>
    </Touchable>
  );
}

/**
 * The row is at least 44 high although the icon is only 20, and the label may shrink, so long
 * words wrap beside the icon instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.xs },
  label: { ...sans(16, 'bold'), flexShrink: 1 },
});
