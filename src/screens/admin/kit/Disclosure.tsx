/*
 * Draws the button that folds and unfolds a block, but holds neither the block nor its state: the
 * caller keeps `open`, flips it in `onToggle` and draws the content. A long label shrinks to leave
 * room for the chevron, since the button never outgrows its parent.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';

interface DisclosureProps {
  label: string;
  open: boolean;
  onToggle: () => void;
  strong?: boolean;
}

export function Disclosure({ label, open, onToggle, strong }: DisclosureProps) {
  return (
    <Touchable aria-expanded={open} onPress={() => onToggle()} style={styles.button}>
      <Text style={[styles.label, strong && styles.strong]}>{label}</Text>
      <FoldChevron open={open} size={16} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    maxWidth: '100%',
    minHeight: 36,
  },
  label: { ...sans(14, 'semibold'), flexShrink: 1, color: colors.muted },
  strong: sans(16, 'bold'),
});
