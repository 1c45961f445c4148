import type { ReactNode } from 'react';
import { sumBy } from '../values/lists';

export const CELL_GAP = 12;
const USUAL_CELL_WIDTH = 96;
const STACKED_BELOW = 420;
/** The table's width from which a column of each priority is shown. */
const SHOWN_FROM = { 1: 0, 2: 720, 3: 960 };

type SortValue = string | number | null | undefined;
type ColumnRole = 'title' | 'status' | 'meta' | 'value';

export interface TableSort {
  key: string;
  dir: 'asc' | 'desc';
}

export interface TableColumn<Row> {
  key: string;
  label: string;
  render: (row: Row) => ReactNode;
  /** One plain line that stands for `render` in a stacked row. */
  text?: (row: Row) => string;
  /** Makes the column sortable. */
  sortValue?: (row: Row) => SortValue;
  /** The direction of the first press on the heading; descending if not given. */
  first?: TableSort['dir'];
  width?: number;
  /** Counts only in deciding whether the columns fit. */
  minWidth?: number;
  flex?: number;
  align?: 'left' | 'right';
  priority?: keyof typeof SHOWN_FROM;
  /** Left out of stacked rows, unless it is their title or status. */
  wideOnly?: boolean;
  /** Its place in a stacked row. */
  role?: ColumnRole;
  /** The column holds the row's actions. */
  actions?: boolean;
}

/** The columns that a table of this width shows. A width of 0 is one that has not been measured yet. */
export function layOutTable<Row>(columns: readonly TableColumn<Row>[], width: number) {
  const inLine = columns.filter(({ priority = 1 }, index) => index === 0 || width >= SHOWN_FROM[priority]);
  const needed = sumBy(inLine, (column) => (column.width ?? column.minWidth ?? USUAL_CELL_WIDTH) + CELL_GAP);
  const stacked = width > 0 && width < Math.max(STACKED_BELOW, needed);
  if (!stacked) return { stacked, shown: inLine };
  return { stacked, shown: columns.filter(({ wideOnly, role }) => !wideOnly || role === 'title' || role === 'status') };
}

export function stackedRole<Row>(column: TableColumn<Row>, columns: readonly TableColumn<Row>[]) {
  if (column.actions) return 'actions';
  if (column.role) return column.role;
  if (column === columns[0] && !columns.some(({ role }) => role === 'title')) return 'title';
  return column.align === 'right' ? 'value' : 'meta';
}

/** The sort after a press on the column's heading. */
export function nextSort<Row>({ key, first = 'desc' }: TableColumn<Row>, sort: TableSort | undefined): TableSort {
  if (sort?.key !== key) return { key, dir: first };
  return { key, dir: sort.dir === 'asc' ? 'desc' : 'asc' };
}

/** Rows without a value come last in both directions. */
export function sortRows<Row>(
  rows: readonly Row[],
  columns: readonly TableColumn<Row>[],
  sort: TableSort | undefined,
): readonly Row[] {
  const sortValue = columns.find(({ key }) => key === sort?.key)?.sortValue;
  if (!sortValue) return rows;
  const sign = sort?.dir === 'asc' ? 1 : -1;
  return [...rows].sort((one, other) => {
    const [a, b] = [sortValue(one) ?? null, sortValue(other) ?? null];
    if (a === null || b === null) return Number(a === null) - Number(b === null);
    return sign * (typeof a === 'string' && typeof b === 'string' ? a.localeCompare(b) : Number(a) - Number(b));
  });
}
