/*
 * Sets its children side by side in equal columns once its own measured width, not that of the
 * screen, reaches 760, and stacks them below that.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMeasuredWidth } from '@/ui/page/useMeasuredWidth';
import { space } from '@/ui/theme/tokens';

const SIDE_BY_SIDE_FROM = 760;

interface ColumnsProps {
  children: ReactNode;
}

export function Columns({ children }: ColumnsProps) {
  const [width, measure] = useMeasuredWidth();
  const wide = width >= SIDE_BY_SIDE_FROM;
  // A falsy child gets no wrapper, or it would take up an empty column and a gap.
  return (
    <View onLayout={measure} style={wide ? styles.sideBySide : styles.stacked}>
      {Children.map(children, (child) => (child ? <View style={wide && styles.column}>{child}</View> : null))}
    </View>
  );
}

const styles = StyleSheet.create({
  stacked: { gap: space.lg },
  sideBySide: { flexDirection: 'row', gap: space.xl },
  column: { flex: 1, minWidth: 0 },
});
