/*
 * Centred text in the muted camera colour; callers cannot restyle it, since `style` is left out of
 * the props and set after the spread.
 */
import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '../text/Text';
import { sans } from '../theme/tokens';
import { cameraColors } from './cameraColors';

/** Running text on a camera's dark ground. */
export function CameraNote(props: Omit<TextProps, 'style'>) {
  return <Text {...props} style={styles.note} />;
}

const styles = StyleSheet.create({
  note: { ...sans(16), lineHeight: 23, textAlign: 'center', color: cameraColors.muted },
});
