/*
 * Lists a person's recent calls in a sortable table, with the latest first to begin with. Each
 * column pairs a value to sort by with a separate way to show it, so times and costs are ordered
 * by their raw values and not by formatted text.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates, useFormat } from '@/lib/admin/formats';
import type { RecentCall } from '@/lib/admin/people/wire';
import { kindName, listedKindName } from '@/lib/admin/readings/kinds';
import type { TableColumn } from '@/lib/admin/table';
import { space } from '@/ui/theme/tokens';
import { Pill } from '../../kit/Pill';
import { CellContent } from '../../kit/table/Cell';
import { DataTable } from '../../kit/table/DataTable';

interface RecentCallsProps {
  calls: RecentCall[];
}

export function RecentCalls({ calls }: RecentCallsProps) {
  const t = useT();
  const dates = useDates();
  const { usd } = useFormat();

  const columns: TableColumn<RecentCall>[] = [
    { key: 'when', label: t.admCol.when, flex: 1.3, sortValue: ({ at }) => at, render: ({ at }) => dates.time(at) },
    {
      key: 'use',
      label: t.admCol.use,
      flex: 1.6,
      role: 'title',
      first: 'asc',
      // A kind without a listed name is sorted by its raw key.
      sortValue: ({ kind }) => listedKindName(t, kind) ?? kind,
      // Just a failed call gets a pill; a successful one stays unmarked.
      render: ({ kind, ok }) => (
        <View style={styles.use}>
          <CellContent>{kindName(t, kind)}</CellContent>
          {ok ? null : <Pill label={t.admFailed} tone="bad" />}
        </View>
      ),
    },
    {
      key: 'cost',
      label: t.admCol.cost,
      align: 'right',
      sortValue: ({ cost }) => cost,
      render: ({ cost }) => usd(cost),
    },
  ];

  // Calls can share a time, so the key adds the position in the incoming list. That position does
  // not change when the table is sorted.
  return (
    <DataTable
      columns={columns}
      rows={calls}
      rowKey={(call) => `${call.at}-${calls.indexOf(call)}`}
      defaultSort={{ key: 'when', dir: 'desc' }}
    />
  );
}

const styles = StyleSheet.create({
  use: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.xs },
});
