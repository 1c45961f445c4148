import { createContext, type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CELL_GAP } from '@/lib/admin/table';
import { colors, rule, space } from '@/ui/theme/tokens';

/** What a row tells the actions in its cells. */
export const RowContext = createContext({ hovered: false, always: true, stacked: false });

interface TableRowProps {
  onPress?: () => void;
  /** Its actions show without a pointer resting on it. */
  always: boolean;
  stacked: boolean;
  children: ReactNode;
}

/** Even when it can be pressed it is a row and no button, because it holds buttons. */
export function TableRow({ onPress, always, stacked, children }: TableRowProps) {
  const [hovered, setHovered] = useState(false);
  const hover = { onPointerEnter: () => setHovered(true), onPointerLeave: () => setHovered(false) };

  return (
    <RowContext value={{ hovered, always, stacked }}>
      {onPress ? (
        <Pressable
          role="row"
          {...hover}
          onPress={onPress}
          style={({ pressed }) => [styles.row, (pressed || hovered) && styles.lit]}
        >
          {children}
        </Pressable>
      ) : (
        <View role="row" {...hover} style={styles.row}>
          {children}
        </View>
      )}
    </RowContext>
  );
}

const styles = StyleSheet.create({
  row: {
    ...rule,
    flexDirection: 'row',
    alignItems: 'center',
    gap: CELL_GAP,
    minHeight: 48,
    paddingHorizontal: 6,
    paddingVertical: space.xs,
  },
  lit: { backgroundColor: colors.paperSunken },
});
