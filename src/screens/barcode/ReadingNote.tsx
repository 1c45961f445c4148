import { ActivityIndicator, StyleSheet } from 'react-native';
import { Loading } from '@/ui/notices/Loading';
import { Body } from '@/ui/text/Body';
import { colors, space } from '@/ui/theme/tokens';

interface ReadingNoteProps {
  label: string;
}

/** Stands in for a page's buttons while its photos are being read. */
export function ReadingNote({ label }: ReadingNoteProps) {
  return (
    <Loading label={label} style={styles.note}>
      <ActivityIndicator aria-hidden color={colors.olive} />
      <Body>{label}</Body>
    </Loading>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
});
