/*
 * Pins its children to the bottom edge, in the same column as the product page. It is positioned
 * absolutely and takes no room in the layout, so the scrolling page must pad its own end, as
 * `ProductPage` does with `BOTTOM_SPACE`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, shadows, space } from '@/ui/theme/tokens';
import { productColumn } from './layout';

interface DockProps {
  children: ReactNode;
}

export function Dock({ children }: DockProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.dock, { paddingBottom: bottom + space.sm }]}>
      <View style={productColumn}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  dock: {
    ...shadows.dock,
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: space.sm,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.paperElevated,
  },
});
