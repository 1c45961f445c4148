/*
 * Lays out a card with a row of menus above whatever chart content it is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/page/Card';
import { space } from '@/ui/theme/tokens';

interface ChartCardProps {
  menus: ReactNode;
  children: ReactNode;
}

export function ChartCard({ menus, children }: ChartCardProps) {
  return (
    <Card style={styles.card}>
      <View style={styles.menus}>{menus}</View>
      {children}
    </Card>
  );
}

/**
 * The 44 matches the button height in ChartMenu, so the row stays as tall when its menus are plain
 * labels.
 */
const styles = StyleSheet.create({
  card: { gap: space.sm, paddingTop: space.sm },
  menus: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.sm, minHeight: 44 },
});
