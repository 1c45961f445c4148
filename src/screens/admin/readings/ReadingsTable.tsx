/*
 * Lists AI readings in a table that starts with the newest, and hands a pressed row to the caller.
 * A hook gathers the translated labels and the formatters and builds the columns from them. Drawn
 * content and sort value are separate in a column, so a formatted date or cost still sorts by its
 * raw value; the sent column alone has no sort value. That column has its own cell component,
 * because a clip and a text are drawn differently.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates, useFormat } from '@/lib/admin/formats';
import { kindName, listedKindName } from '@/lib/admin/readings/kinds';
import { answered, isClip, sent } from '@/lib/admin/readings/sides';
import type { AiReading } from '@/lib/admin/readings/wire';
import type { TableColumn, TableSort } from '@/lib/admin/table';
import { colors } from '@/ui/theme/tokens';
import { Pill } from '../kit/Pill';
import { CellContent } from '../kit/table/Cell';
import { DataTable } from '../kit/table/DataTable';
import { useSeconds } from './useSeconds';

const NEWEST_FIRST: TableSort = { key: 'when', dir: 'desc' };
/**
 * Spread first into a column, so that the column's own entries win: cost overrides the width of 72
 * with 76. `as const` keeps 'right' a literal instead of a plain string.
 */
const FIGURE = { width: 72, align: 'right', wideOnly: true } as const;

interface ReadingsTableProps {
  readings: AiReading[];
  onOpen: (reading: AiReading) => void;
}

export function ReadingsTable({ readings, onOpen }: ReadingsTableProps) {
  const t = useT();
  return (
    <DataTable
      columns={useColumns()}
      rows={readings}
      rowKey={({ id }) => id}
      onRow={onOpen}
      defaultSort={NEWEST_FIRST}
      empty={t.admNoReadings}
    />
  );
}

function useColumns(): TableColumn<AiReading>[] {
  const t = useT();
  const { time } = useDates();
  const { count, usd } = useFormat();
  const seconds = useSeconds();

  return [
    { key: 'when', label: t.admCol.when, width: 118, render: ({ at }) => time(at), sortValue: ({ at }) => at },
    {
      key: 'who',
      label: t.admCol.who,
      flex: 1.3,
      render: ({ name }) => name ?? t.admDeletedPerson,
      // A missing name sorts as an empty string, not by the translated label that is drawn for it.
      sortValue: ({ name }) => name ?? '',
      first: 'asc',
    },
    {
      key: 'kind',
      label: t.admCol.kind,
      flex: 1.5,
      priority: 2,
      wideOnly: true,
      render: ({ kind }) => kindName(t, kind),
      // A kind without a listed name sorts by its raw key.
      sortValue: ({ kind }) => listedKindName(t, kind) ?? kind,
      first: 'asc',
    },
    {
      key: 'sent',
      label: t.admSent,
      flex: 1.6,
      priority: 2,
      wideOnly: true,
      render: (row) => <SentCell reading={row} />,
    },
    {
      key: 'dish',
      label: t.admAnswered,
      flex: 1.8,
      role: 'title',
      render: (row) => (row.ok ? (answered(row).title ?? '—') : <Pill label={t.admFailed} tone="bad" />),
      // A failed reading and one without a title both sort as an empty string, though one is drawn
      // as a pill and the other as a dash.
      sortValue: (row) => (row.ok && answered(row).title) || '',
      first: 'asc',
    },
    {
      ...FIGURE,
      key: 'ai',
      label: t.admCol.kcal,
      // Zero draws a dash just as a missing figure does, while the sort value below keeps the
      // zero.
      render: (row) => (answered(row).kcal ? count(answered(row).kcal) : '—'),
      sortValue: (row) => answered(row).kcal,
    },
    {
      ...FIGURE,
      key: 'time',
      label: t.admCol.duration,
      priority: 3,
      render: ({ ms }) => seconds(ms) ?? '—',
      sortValue: ({ ms }) => ms,
    },
    {
      ...FIGURE,
      key: 'cost',
      label: t.admCol.cost,
      width: 76,
      priority: 2,
      render: ({ cost }) => usd(cost),
      sortValue: ({ cost }) => cost,
    },
    {
      key: 'model',
      label: t.admCol.model,
      flex: 1.2,
      priority: 3,
      wideOnly: true,
      // No models join to an empty string, which `||` turns into a dash and `??` would not.
      render: ({ models }) => models.join(', ') || '—',
      sortValue: ({ models }) => models.join(','),
      first: 'asc',
    },
  ];
}

function SentCell({ reading }: { reading: AiReading }) {
  const t = useT();
  // Clips are settled first, so their kind is shown and the quoted words below are only for the
  // other readings.
  if (isClip(reading)) return <CellContent style={styles.clip}>{kindName(t, reading.kind)}</CellContent>;
  const words = sent(reading);
  return words ? <CellContent style={styles.words}>{t.admQuoted(words)}</CellContent> : <CellContent>—</CellContent>;
}

const styles = StyleSheet.create({
  clip: { fontSize: 13, color: colors.muted },
  words: { fontStyle: 'italic' },
});
