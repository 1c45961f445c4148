/*
 * Small building blocks shared by the evidence views: a note, a product name, a titled block and a
 * layout with two sides. They hold no state and set only type and spacing, so a change here shows
 * in each view that uses them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CapsText } from '@/ui/text/CapsText';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

interface PartProps {
  children: ReactNode;
}

interface TitledProps extends PartProps {
  title: string;
}

/**
 * Selectable, so a barcode or a name shown in a note can be copied.
 */
export function Note({ children }: PartProps) {
  return (
    <Text selectable style={styles.note}>
      {children}
    </Text>
  );
}

export function ProductName({ children }: PartProps) {
  return <Text style={styles.name}>{children}</Text>;
}

export function Titled({ title, children }: TitledProps) {
  return (
    <View style={styles.titled}>
      <CapsText style={styles.title}>{title}</CapsText>
      {children}
    </View>
  );
}

interface SideBySideProps {
  first: ReactNode;
  second: ReactNode;
}

/** One under the other where there is no room. */
export function SideBySide({ first, second }: SideBySideProps) {
  // Each side asks for 260, so both fit in one line from 520 plus the gap. Below that the second
  // wraps, and each grows to the full width.
  return (
    <View style={styles.sides}>
      <View style={styles.side}>{first}</View>
      <View style={styles.side}>{second}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { ...sans(14), lineHeight: 20, color: colors.inkSoft },
  name: { ...sans(15, 'bold'), lineHeight: 21 },
  titled: { gap: space.xs },
  title: { ...sans(12, 'bold'), letterSpacing: 0.8, color: colors.muted },
  sides: { flexDirection: 'row', flexWrap: 'wrap', gap: space.md },
  side: { flexGrow: 1, flexShrink: 1, flexBasis: 260, gap: space.md },
});
