import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface GridProps {
  columns: number;
  gap: number;
  /** They fill their cell's height with `flexGrow`. */
  children: ReactNode;
}

/** Cells of one width, in lines of one height. A child stays mounted when it moves to another line. */
export function Grid({ columns, gap, children }: GridProps) {
  // Rounded down, or three thirds could come to more than a line.
  const cell = { width: `${Math.floor(10_000 / columns) / 100}%`, paddingHorizontal: gap / 2 } as const;
  return (
    <View style={[styles.grid, { marginHorizontal: -gap / 2, rowGap: gap }]}>
      {Children.map(children, (child) => (
        <View style={cell}>{child}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
