/*
 * Shows an error, or the hint while there is none, in one fixed place under a field. The
 * surrounding view stays mounted when the text changes, so that its live region can announce a new
 * error.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';

/**
 * Used both for the text and for the reserved height, 2 × 20 = 40, so the two must change
 * together.
 */
const LINE_HEIGHT = 20;

interface MessageLineProps {
  error: string | null;
  hint?: string;
}

export function MessageLine({ error, hint }: MessageLineProps) {
  return (
    <View aria-live="polite" style={styles.line}>
      {error ? <Icon name="alert-circle" size={18} color={colors.danger} style={styles.icon} /> : null}
      <Text style={[styles.text, error ? styles.error : styles.hint]}>{error ?? hint}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Room for two lines, so that the button below stays put when an error replaces the hint.
  line: { flexDirection: 'row', justifyContent: 'center', gap: 6, minHeight: 2 * LINE_HEIGHT },
  icon: { marginTop: 1 },
  text: { flexShrink: 1, lineHeight: LINE_HEIGHT },
  hint: { ...sans(14), color: colors.muted, textAlign: 'center' },
  error: { ...sans(14, 'semibold'), color: colors.danger },
});
