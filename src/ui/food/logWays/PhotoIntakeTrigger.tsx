/*
 * Wraps a touchable so that a press opens the capture screen.
 */
import { router } from 'expo-router';
import { Touchable, type TouchableProps } from '../../controls/Touchable';

interface PhotoIntakeTriggerProps extends Pick<TouchableProps, 'children' | 'style' | 'pressedOpacity' | 'testID'> {
  accessibilityLabel: string;
}

/** The base of every button that opens the camera. */
export function PhotoIntakeTrigger({ accessibilityLabel, ...touchable }: PhotoIntakeTriggerProps) {
  // `onPress` comes after the spread, so passed props cannot replace it.
  return <Touchable {...touchable} aria-label={accessibilityLabel} onPress={() => router.push('/capture')} />;
}
