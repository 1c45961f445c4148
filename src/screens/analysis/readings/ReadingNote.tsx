/*
 * Shows a caller's text as a small centred note, on paper or on the camera's dark ground.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { LIGHT } from '@/ui/theme/palettes';
import { colors, sans } from '@/ui/theme/tokens';

interface ReadingNoteProps {
  text: string;
  /** On the camera's dark ground. */
  dark?: boolean;
}

export function ReadingNote({ text, dark }: ReadingNoteProps) {
  // Later styles win, so `onDark` replaces the muted colour and keeps the font and alignment.
  return <Text style={[styles.note, dark && styles.onDark]}>{text}</Text>;
}

const styles = StyleSheet.create({
  note: { ...sans(14, 'semibold'), textAlign: 'center', color: colors.muted },
  onDark: { color: LIGHT.paper },
});
