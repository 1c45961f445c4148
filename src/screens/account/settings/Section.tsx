/*
 * Puts a heading over a group of settings. The label is marked as a level 2 heading, so screen
 * readers can jump from section to section.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { space } from '@/ui/theme/tokens';

interface SectionProps {
  title: string;
  children: ReactNode;
}

export function Section({ title, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <SectionLabel role="heading" aria-level={2} style={styles.title}>
        {title}
      </SectionLabel>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  title: { marginLeft: space.xxs },
});
