/*
 * Sets content under an optional head, with the title on the left and `aside` on the right,
 * wrapping when they do not fit. With neither of them the head is left out, or the section's gap
 * would show above the content.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/text/Text';
import { serif, space } from '@/ui/theme/tokens';

interface SectionProps {
  title?: string;
  aside?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Section({ title, aside, style, children }: SectionProps) {
  // An empty view stands in for a missing title, because `space-between` would move a lone `aside`
  // to the left.
  return (
    <View style={[styles.section, style]}>
      {title || aside ? (
        <View style={styles.head}>
          {title ? (
            <Text role="heading" aria-level={2} style={styles.title}>
              {title}
            </Text>
          ) : (
            <View />
          )}
          {aside}
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.sm },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
  },
  title: { ...serif(19), flexShrink: 1 },
});
