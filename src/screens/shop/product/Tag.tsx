/*
 * Draws a short remark about a food as a coloured pill, green for and clay against. Leaving `good`
 * out counts as against, so a favourable tag has to pass it. Long text wraps within the full
 * width.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans } from '@/ui/theme/tokens';

interface TagProps {
  /** Speaks for the food; otherwise against it. */
  good?: boolean;
  children: string;
}

export function Tag({ good, children }: TagProps) {
  return <Text style={[styles.tag, good ? styles.good : styles.bad]}>{children}</Text>;
}

const styles = StyleSheet.create({
  tag: {
    ...sans(13, 'semibold'),
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: radius.sm,
  },
  good: { backgroundColor: colors.oliveSoft, color: colors.olive },
  bad: { backgroundColor: colors.claySoft, color: colors.clayDeep },
});
