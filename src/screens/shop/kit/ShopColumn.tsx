/*
 * Fills the screen's height below the top safe area. The `onLayout` a caller passes measures this
 * outer view, so on a wide layout the width includes both side paddings, which `useRoomBeside`
 * subtracts again.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { columnStyle } from '@/ui/page/columns';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { WIDE_INSET } from './measures';

/** Holds a shop screen's header and what scrolls under it. */
export function ShopColumn(props: Pick<ViewProps, 'onLayout' | 'children'>) {
  const { top } = useSafeAreaInsets();
  const wide = useWideLayout();
  return <View {...props} style={[styles.column, wide ? styles.wide : columnStyle, { paddingTop: top }]} />;
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  wide: { paddingHorizontal: WIDE_INSET },
});
