/*
 * Draws rows as a table or, when layOutTable finds the measured width too small for that, as
 * stacked entries under a strip for sorting. The same call picks the columns to show, and both
 * forms take their sort and its handler from one object.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useT } from '@/i18n/useT';
import { layOutTable, sortRows, type TableColumn, type TableSort } from '@/lib/admin/table';
import { useMeasuredWidth } from '@/ui/page/useMeasuredWidth';
import { usePointer } from '@/ui/scroll/mouse';
import { Empty } from '../Empty';
import { CellContent, cellBox } from './Cell';
import { StackedRow } from './StackedRow';
import { SortStrip, TableHead } from './TableHead';
import { TableRow } from './TableRow';

interface DataTableProps<Row> {
  columns: readonly TableColumn<Row>[];
  rows: readonly Row[];
  /**
   * Must be unique among the rows and stay the same for a row, since React tells the rows apart by
   * it after a sort.
   */
  rowKey: (row: Row) => string;
  onRow?: (row: Row) => void;
  /** For rows that the caller has sorted. Without it the table sorts them, at first by `defaultSort`. */
  sort?: TableSort;
  /**
   * Belongs with `sort`: while that is given, the table's own sort state has no effect on the
   * rows.
   */
  onSort?: (sort: TableSort) => void;
  defaultSort?: TableSort;
  empty?: string;
}

export function DataTable<Row>(props: DataTableProps<Row>) {
  const { columns, rows, rowKey, onRow, sort, onSort, defaultSort, empty } = props;
  const t = useT();
  const canHover = usePointer();
  const [width, measure] = useMeasuredWidth();
  // `defaultSort` counts on the first render only; a later change of the prop does nothing.
  const [ownSort, setOwnSort] = useState(defaultSort);
  // Sorts by the full list of columns, not only those shown. A caller that builds `rows` or
  // `columns` anew on each render makes the table sort each time.
  const sorted = useMemo(() => (sort ? rows : sortRows(rows, columns, ownSort)), [rows, columns, sort, ownSort]);

  const { stacked, shown } = layOutTable(columns, width);
  const head = { columns: shown, sort: sort ?? ownSort, onSort: onSort ?? setOwnSort };

  function cellsOf(row: Row) {
    if (stacked) return <StackedRow columns={shown} row={row} />;
    return shown.map((column) => (
      <View key={column.key} role="cell" style={cellBox(column)}>
        <CellContent style={{ textAlign: column.align }}>{column.render(row)}</CellContent>
      </View>
    ));
  }

  // The empty table is measured too, so that the width is already known when rows arrive.
  if (rows.length === 0) {
    return (
      <View onLayout={measure}>
        <Empty>{empty ?? t.admNoData}</Empty>
      </View>
    );
  }
  return (
    <View onLayout={measure}>
      {stacked ? <SortStrip {...head} /> : null}
      <View role="table">
        {stacked ? null : <TableHead {...head} />}
        {sorted.map((row) => (
          <TableRow
            key={rowKey(row)}
            onPress={onRow && (() => onRow(row))}
            always={stacked || !canHover}
            stacked={stacked}
          >
            {cellsOf(row)}
          </TableRow>
        ))}
      </View>
    </View>
  );
}
