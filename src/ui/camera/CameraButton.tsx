/*
 * Draws an icon in a circle whose colours can be swapped to show that it is lit. Sizing follows
 * one number: the circle takes `size` and the icon half of it, so the default 44 gives an icon of
 * 22.
 */
import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '../controls/Touchable';
import { Icon, type IconName } from '../icon/Icon';
import { radius } from '../theme/tokens';
import { cameraColors } from './cameraColors';

export const CAMERA_BUTTON_SIZE = 44;

interface CameraButtonProps extends Omit<TouchableProps, 'children' | 'style'> {
  icon: IconName;
  label: string;
  size?: number;
  /**
   * Turns the ground light and the icon black; it says nothing to screen readers, so a switch must
   * pass `aria-checked` as well.
   */
  lit?: boolean;
}

/** A round button over the camera's picture. */
export function CameraButton({ icon, label, size = CAMERA_BUTTON_SIZE, lit, ...rest }: CameraButtonProps) {
  // The caller's props are spread before `style`, so the circle's own style cannot be replaced by
  // them.
  return (
    <Touchable
      aria-label={label}
      {...rest}
      style={[styles.button, { width: size, height: size }, lit && styles.lit, rest.disabled && styles.disabled]}
    >
      <Icon name={icon} size={size / 2} color={lit ? cameraColors.black : cameraColors.text} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: cameraColors.control,
  },
  lit: { backgroundColor: cameraColors.text },
  disabled: { opacity: 0.45 },
});
