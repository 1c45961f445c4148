/*
 * Builds the headings of a table, as a head row above the columns or as a strip that scrolls
 * sideways when the rows are stacked. Both get their headings from `headingOf`, so sorting works
 * alike in them. A press hands the next sort to `onSort`, and the parent passes the current one
 * back as `sort`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { CELL_GAP, nextSort, type TableColumn, type TableSort } from '@/lib/admin/table';
import { useMouseScroll, useScrollNode } from '@/ui/scroll/mouse';
import { Text } from '@/ui/text/Text';
import { colors, rule, sans, space } from '@/ui/theme/tokens';
import { cellBox } from './Cell';
import { Heading, SortHeader } from './SortHeader';

interface TableHeadProps<Row> {
  columns: readonly TableColumn<Row>[];
  sort: TableSort | undefined;
  onSort: (sort: TableSort) => void;
}

/**
 * A column can be sorted when it has a `sortValue`; without one it gets plain text, or nothing if
 * it has no label either. When no sort is set, the 'desc' passed on has no effect, because no
 * heading is active then.
 */
function headingOf<Row>(column: TableColumn<Row>, { sort, onSort }: TableHeadProps<Row>) {
  const { key, label, align, sortValue } = column;
  if (!sortValue) return label ? <Heading label={label} align={align} /> : null;
  const press = () => onSort(nextSort(column, sort));
  return (
    <SortHeader label={label} align={align} active={sort?.key === key} dir={sort?.dir ?? 'desc'} onPress={press} />
  );
}

/**
 * A column without a label keeps its box, so the others stay above their cells, but it is not
 * announced as a column header.
 */
export function TableHead<Row>(props: TableHeadProps<Row>) {
  return (
    <View role="row" style={styles.head}>
      {props.columns.map((column) => (
        <View key={column.key} role={column.label ? 'columnheader' : 'cell'} style={cellBox(column)}>
          {headingOf(column, props)}
        </View>
      ))}
    </View>
  );
}

/** What a stacked table has in place of its head. */
export function SortStrip<Row>(props: TableHeadProps<Row>) {
  const t = useT();
  const [node, attach] = useScrollNode();
  useMouseScroll(node, false);

  // This return must stay below the hooks, which have to run on every render.
  const sortable = props.columns.filter((column) => column.sortValue);
  if (sortable.length === 0) return null;
  return (
    <ScrollView
      ref={attach}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={rule}
      contentContainerStyle={styles.strip}
    >
      <Text style={styles.lead}>{t.admSortLabel}</Text>
      {sortable.map((column) => (
        <View key={column.key}>{headingOf({ ...column, align: 'left' }, props)}</View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  head: { ...rule, flexDirection: 'row', alignItems: 'center', gap: CELL_GAP, minHeight: 36, paddingHorizontal: 6 },
  strip: { alignItems: 'center', gap: space.sm, paddingHorizontal: 6, paddingVertical: space.xxs },
  lead: { ...sans(13), color: colors.muted },
});
