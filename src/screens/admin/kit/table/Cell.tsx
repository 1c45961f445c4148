import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { TableColumn } from '@/lib/admin/table';
import { Text } from '@/ui/text/Text';
import { sans, tabular } from '@/ui/theme/tokens';

/** The width and alignment that a column's heading and its cells share. */
export function cellBox<Row>({ width, flex = 1, align }: TableColumn<Row>): ViewStyle {
  return { ...(width ? { width } : { flex, minWidth: 0 }), ...(align === 'right' && { alignItems: 'flex-end' }) };
}

interface CellContentProps {
  children: ReactNode;
  lines?: number;
  style?: StyleProp<TextStyle>;
}

/** A text or a number gets the table's type; a view stands as it is. */
export function CellContent({ children, lines = 2, style }: CellContentProps) {
  if (typeof children !== 'string' && typeof children !== 'number') return children;
  return (
    <Text numberOfLines={lines} style={[styles.text, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...sans(14), ...tabular },
});
