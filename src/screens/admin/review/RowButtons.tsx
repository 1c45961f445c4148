/*
 * Lines up the buttons of a row at its right end, centred vertically, with a gap of two more than
 * `space.xxs`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/ui/theme/tokens';

interface RowButtonsProps {
  children: ReactNode;
}

export function RowButtons({ children }: RowButtonsProps) {
  return <View style={styles.buttons}>{children}</View>;
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: space.xxs + 2 },
});
