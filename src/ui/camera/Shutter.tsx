/*
 * The round button that takes a picture: a ring with a disc inside that shrinks while pressed.
 * Busy and disabled both block presses but look different. Busy keeps the ring at full strength
 * with the disc held small, or puts a spinner in its place; disabled fades the whole button.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { radius } from '../theme/tokens';
import { cameraColors } from './cameraColors';

interface ShutterProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** Disables it too. */
  busy?: boolean;
  /** Shows a spinner while busy, for a screen that shows no other. */
  spins?: boolean;
}

export function Shutter({ label, onPress, disabled, busy, spins }: ShutterProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled || busy}
      onPress={onPress}
      style={[styles.ring, disabled && styles.disabled]}
      testID="camera-shutter"
    >
      {({ pressed }) =>
        busy && spins ? (
          <ActivityIndicator aria-hidden color={cameraColors.text} />
        ) : (
          <View style={[styles.disc, (pressed || busy) && styles.pressed]} />
        )
      }
    </Pressable>
  );
}

/**
 * The ring's 78 less its border of 4 on both sides leaves 70, so the disc of 62 has a gap of 4 all
 * round.
 */
const styles = StyleSheet.create({
  ring: {
    width: 78,
    height: 78,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: cameraColors.text,
    borderRadius: radius.pill,
  },
  disc: { width: 62, height: 62, borderRadius: radius.pill, backgroundColor: cameraColors.text },
  pressed: { transform: [{ scale: 0.86 }] },
  disabled: { opacity: 0.4 },
});
