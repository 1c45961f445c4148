/*
 * Sets the usable protein against the listed protein in one centred line, or draws nothing when
 * there is no note.
 */
import { StyleSheet } from 'react-native';
import { formatMacroG } from '@/i18n/amounts';
import { useT } from '@/i18n/useT';
import type { ProteinQuality } from '@/lib/diary/items/proteinQuality';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';

interface UsableProteinNoteProps {
  note: ProteinQuality | null;
}

/** Speaks only when the body uses noticeably less protein than is listed. */
export function UsableProteinNote({ note }: UsableProteinNoteProps) {
  const t = useT();
  if (!note) return null;

  const usable = formatMacroG(note.usableG);
  const listed = formatMacroG(note.listedG);
  // The formatted texts are compared, not the numbers: amounts that differ by less than the format
  // shows would otherwise give a sentence with the same figure twice.
  return usable === listed ? null : <Text style={styles.note}>{t.usableProteinIncomplete(usable, listed)}</Text>;
}

const styles = StyleSheet.create({
  note: { ...sans(13), lineHeight: 18, color: colors.muted, textAlign: 'center' },
});
