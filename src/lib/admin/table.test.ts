/*
 * Checks the pure layout and sorting rules of the admin table at their exact boundaries, without
 * rendering anything. Rows are bare numbers or null, so a sort value can be the row itself.
 */
import { expect, test } from 'vitest';
import { layOutTable, nextSort, sortRows, stackedRole, type TableColumn } from './table';

type Column = TableColumn<number | null>;

function column(key: string, fields?: Partial<Column>): Column {
  return { key, label: key, render: String, ...fields };
}

// Width 0 means not measured, so it is not stacked and shows what fits the narrowest line: the
// first column, whatever its priority, and those of priority 1. At 419 the stacked layout ignores
// priority and drops "c", while "d" stays for its status role.
test.each([
  [0, false, 'ad'],
  [419, true, 'abd'],
  [420, false, 'ad'],
  [719, false, 'ad'],
  [720, false, 'abd'],
  [960, false, 'abcd'],
])('at a width of %i, stacked is %s and the columns are %s', (width, stacked, keys) => {
  const columns = [
    column('a', { priority: 3 }),
    column('b', { priority: 2 }),
    column('c', { priority: 3, wideOnly: true }),
    column('d', { wideOnly: true, role: 'status' }),
  ];
  const layout = layOutTable(columns, width);
  expect([layout.stacked, layout.shown.map(({ key }) => key).join('')]).toEqual([stacked, keys]);
});

// Each column adds a gap of 12 and counts 96 if it gives no size: 130 + 108 + 108 + 92 + 84 = 522.
test('a table whose columns do not fit is stacked', () => {
  const columns = [{ width: 118 }, {}, {}, { minWidth: 80 }, { width: 72 }].map((size) => column('', size));
  expect([521, 522].map((width) => layOutTable(columns, width).stacked)).toEqual([true, false]);
});

test('the first column is the title of a stacked row, unless another one is', () => {
  const rolesOf = (...columns: Column[]) => columns.map((each) => stackedRole(each, columns));
  expect(rolesOf(column('a'), column('b', { align: 'right' }), column('c'))).toEqual(['title', 'value', 'meta']);
  expect(rolesOf(column('a'), column('b', { role: 'title' }))).toEqual(['meta', 'title']);
});

// Zero is a value and sorts as one; null stays last because its comparison is made before the
// direction is applied.
test('a second press turns the sort round, and rows without a value stay last', () => {
  const amount = column('amount', { sortValue: (value) => value });
  const first = nextSort(amount, { key: 'other', dir: 'desc' });
  expect(sortRows([null, 9, 0, 10], [amount], first)).toEqual([10, 9, 0, null]);
  expect(sortRows([null, 9, 0, 10], [amount], nextSort(amount, first))).toEqual([0, 9, 10, null]);
});
