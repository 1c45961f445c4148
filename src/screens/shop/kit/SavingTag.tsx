/*
 * Draws a short text as a one-line coloured pill. With a `label`, the text gets an image role and
 * that label for screen readers; without one nothing is spread and the text itself is read.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';

interface SavingTagProps {
  children: string;
  /** Said in place of the text. */
  label?: string;
}

export function SavingTag({ children, label }: SavingTagProps) {
  return (
    <Text {...(label && { role: 'img', 'aria-label': label })} numberOfLines={1} style={styles.tag}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  tag: {
    ...sans(12, 'bold'),
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 6,
    lineHeight: 16,
    color: colors.clayDeep,
    backgroundColor: colors.claySoft,
  },
});
