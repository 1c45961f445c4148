/*
 * Draws one table row as a small card for a stacked table, placing each column by the role that
 * `stackedRole` gives it. Statuses come first on the lower line, followed by the meta and value
 * columns, and the line wraps when it is full. The whole card is a single cell to assistive
 * technology.
 */
import { StyleSheet, View } from 'react-native';
import { stackedRole, type TableColumn } from '@/lib/admin/table';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { CellContent } from './Cell';

interface StackedRowProps<Row> {
  columns: readonly TableColumn<Row>[];
  row: Row;
}

/** A row as two lines: its title and actions, and under them everything else. */
export function StackedRow<Row>({ columns, row }: StackedRowProps<Row>) {
  // Filtering keeps the order of the columns, so meta and value columns stay mixed as the table
  // has them.
  const withRole = (...roles: string[]) => columns.filter((column) => roles.includes(stackedRole(column, columns)));
  const drawn = (role: string) =>
    withRole(role).map((column) => <CellContent key={column.key}>{column.render(row)}</CellContent>);
  // Statuses are drawn already, but details stay columns, as each still needs its label and its
  // `text`. A 'value' column labelled "Expires" shows that word before its content, while a 'meta'
  // column shows the content alone. With neither statuses nor details the lower line is left out.
  const [statuses, details] = [drawn('status'), withRole('meta', 'value')];

  return (
    <View role="cell" style={styles.card}>
      <View style={styles.lead}>
        <View style={styles.titles}>{drawn('title')}</View>
        {drawn('actions')}
      </View>
      {statuses.length + details.length > 0 ? (
        <View style={styles.details}>
          {statuses}
          {details.map((column) => (
            <View key={column.key} style={styles.detail}>
              {column.label && stackedRole(column, columns) === 'value' ? (
                <Text style={styles.label}>{column.label}</Text>
              ) : null}
              <CellContent lines={1} style={styles.small}>
                {(column.text ?? column.render)(row)}
              </CellContent>
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, gap: space.xxs },
  lead: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  titles: { flex: 1, minWidth: 0 },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.sm, rowGap: space.xxs },
  detail: { flexDirection: 'row', alignItems: 'center', gap: space.xxs, maxWidth: '100%' },
  label: { ...sans(12), color: colors.muted },
  small: { ...sans(13), flexShrink: 1, color: colors.muted },
});
