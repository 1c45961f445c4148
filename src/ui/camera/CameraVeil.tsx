/*
 * Covers its parent with a shade and a spinner while something is under way, with or without
 * words. The cover is absolutely filled, so what comes after it among its siblings is drawn above
 * it and stays clear.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Loading } from '../notices/Loading';
import { Text } from '../text/Text';
import { colors, radius, sans, space } from '../theme/tokens';
import { cameraColors } from './cameraColors';

interface CameraVeilProps {
  label?: string;
}

/** Dims, and keeps touches from, all that is drawn before it. */
export function CameraVeil({ label }: CameraVeilProps) {
  // The plate and the text appear together or not at all: an empty label counts as none, and
  // leaves the bare spinner on the shade.
  return (
    <Loading label={label} style={[StyleSheet.absoluteFill, styles.veil]}>
      <View style={label ? styles.plate : null}>
        <ActivityIndicator aria-hidden size="large" color={cameraColors.text} />
        {label ? <Text style={styles.label}>{label}</Text> : null}
      </View>
    </Loading>
  );
}

const styles = StyleSheet.create({
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: cameraColors.shade },
  plate: { gap: space.sm, padding: space.md, borderRadius: radius.md, backgroundColor: colors.captureBg },
  label: { ...sans(17, 'semibold'), textAlign: 'center', color: cameraColors.text },
});
