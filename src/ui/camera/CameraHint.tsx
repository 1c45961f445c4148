/*
 * Sets short bold text on a half-transparent dark plate, which is what keeps it legible over a
 * bright picture.
 */
import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '../text/Text';
import { radius, sans, space } from '../theme/tokens';
import { cameraColors } from './cameraColors';

/** A few words that stay readable over any picture. */
export function CameraHint({ style, ...rest }: TextProps) {
  // The caller's style comes last, so it can override the plate's look or place it.
  return <Text {...rest} style={[styles.hint, style]} />;
}

const styles = StyleSheet.create({
  hint: {
    ...sans(15, 'bold'),
    paddingHorizontal: 14,
    paddingVertical: space.xs,
    borderRadius: radius.md,
    textAlign: 'center',
    color: cameraColors.text,
    backgroundColor: cameraColors.shade,
  },
});
