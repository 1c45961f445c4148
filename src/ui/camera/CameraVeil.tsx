import { ActivityIndicator, StyleSheet } from 'react-native';
import { Loading } from '../notices/Loading';
import { Text } from '../text/Text';
import { sans, space } from '../theme/tokens';
import { cameraColors } from './cameraColors';

interface CameraVeilProps {
  label?: string;
}

/** Dims, and keeps touches from, all that is drawn before it. */
export function CameraVeil({ label }: CameraVeilProps) {
  return (
    <Loading label={label} style={[StyleSheet.absoluteFill, styles.veil]}>
      <ActivityIndicator aria-hidden size="large" color={cameraColors.text} />
      {label ? <Text style={styles.label}>{label}</Text> : null}
    </Loading>
  );
}

const styles = StyleSheet.create({
  veil: { alignItems: 'center', justifyContent: 'center', gap: space.sm, backgroundColor: cameraColors.shade },
  label: { ...sans(17, 'semibold'), textAlign: 'center', color: cameraColors.text },
});
