/*
 * Draws an on/off switch as a thumb inside a track. The owner holds the value; a press only calls
 * `onToggle`. The thumb has no position of its own: the track's alignment puts it at the start or
 * the end.
 */
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '../theme/tokens';
import { Touchable } from './Touchable';

export const SWITCH_WIDTH = 48;

interface SwitchProps {
  label: string;
  on: boolean;
  disabled?: boolean;
  onToggle: () => void;
}

/** Drawn here, because React Native's own takes its colours differently in a browser. */
export function Switch({ label, on, disabled, onToggle }: SwitchProps) {
  return (
    <Touchable
      role="switch"
      aria-label={label}
      aria-checked={on}
      disabled={disabled}
      hitSlop={8}
      pressedOpacity={0.8}
      onPress={onToggle}
      style={[styles.track, on && styles.on, disabled && styles.disabled]}
    >
      <View style={styles.thumb} />
    </Touchable>
  );
}

/**
 * The track's height comes from the thumb: 22 plus 3 of padding twice is 28, and the touch room of
 * 8 on each side brings it to 44. The thumb moves by 48 − 6 − 22 = 20.
 */
const styles = StyleSheet.create({
  track: {
    width: SWITCH_WIDTH,
    alignItems: 'flex-start',
    padding: 3,
    borderRadius: radius.pill,
    backgroundColor: colors.lineStrong,
  },
  on: { alignItems: 'flex-end', backgroundColor: colors.oliveFill },
  disabled: { opacity: 0.5 },
  thumb: { width: 22, height: 22, borderRadius: radius.pill, backgroundColor: colors.white },
});
