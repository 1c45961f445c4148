/*
 * Shows the fixed notice that one reading is left, in a colour that suits the ground it stands on.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { Text } from '@/ui/text/Text';
import { LIGHT } from '@/ui/theme/palettes';
import { colors, sans } from '@/ui/theme/tokens';

interface LastReadingNoteProps {
  /** On the camera's dark ground. */
  dark?: boolean;
}

export function LastReadingNote({ dark }: LastReadingNoteProps) {
  const t = useT();
  // The dark style comes last, so its colour wins; without `dark` the entry is ignored.
  return <Text style={[styles.note, dark && styles.onDark]}>{t.readingsLastOne}</Text>;
}

const styles = StyleSheet.create({
  note: { ...sans(14, 'semibold'), textAlign: 'center', color: colors.muted },
  onDark: { color: LIGHT.paper },
});
