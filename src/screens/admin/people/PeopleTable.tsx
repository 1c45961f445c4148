/*
 * Describes the columns of the people table and hands them to `DataTable` together with the rows.
 * The rows are shown as they come: pressing a heading only reports the wanted sort, and the parent
 * supplies people in the new order. Pressing a row opens that person by id.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates, useFormat } from '@/lib/admin/formats';
import type { PeopleSort, PersonRow } from '@/lib/admin/people/wire';
import type { TableColumn, TableSort } from '@/lib/admin/table';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, tabular } from '@/ui/theme/tokens';
import { DataTable } from '../kit/table/DataTable';
import { PersonPills } from './PersonPills';

interface PeopleTableProps {
  /** In the order of `sort` already. */
  people: PersonRow[];
  sort: TableSort;
  onSort: (sort: TableSort) => void;
  onOpen: (id: string) => void;
}

export function PeopleTable({ people, sort, onSort, onOpen }: PeopleTableProps) {
  const t = useT();
  const dates = useDates();
  const { count, usd } = useFormat();

  // The type limits each key to a `PeopleSort`, so no heading can offer an order that the list of
  // people does not know.
  const columns: (TableColumn<PersonRow> & { key: PeopleSort })[] = [
    {
      key: 'name',
      label: t.admColName,
      flex: 3,
      first: 'asc',
      // Although the rows arrive sorted, each column needs a `sortValue`, because a heading
      // without one is plain text and cannot be pressed.
      sortValue: ({ name }) => name,
      render: (person) => <NameCell person={person} />,
    },
    {
      key: 'lastSeen',
      label: t.admColLastSeen,
      flex: 1.6,
      sortValue: ({ lastSeen }) => lastSeen,
      // Someone without a last visit gets the word for never instead of a date.
      render: ({ lastSeen }) => (lastSeen ? dates.ago(lastSeen) : t.admNever),
    },
    {
      key: 'created',
      label: t.admColCreated,
      flex: 1.6,
      wideOnly: true,
      priority: 2,
      sortValue: ({ createdAt }) => createdAt,
      render: ({ createdAt }) => dates.day(createdAt),
    },
    {
      key: 'activeDays',
      label: t.admColActiveDays,
      align: 'right',
      priority: 3,
      sortValue: ({ activeDays }) => activeDays,
      render: ({ activeDays }) => count(activeDays),
    },
    {
      key: 'calls',
      label: t.admColCalls,
      align: 'right',
      sortValue: ({ calls }) => calls,
      render: ({ calls }) => count(calls),
    },
    {
      key: 'cost',
      label: t.admColCost,
      align: 'right',
      sortValue: ({ cost }) => cost,
      // A stacked row prefers `text` to `render` for its details, so there the cost is a plain
      // string in the small muted style and not in bold.
      text: ({ cost }) => usd(cost),
      render: ({ cost }) => <Text style={styles.cost}>{usd(cost)}</Text>,
    },
  ];

  return (
    <DataTable
      columns={columns}
      rows={people}
      rowKey={({ id }) => id}
      onRow={({ id }) => onOpen(id)}
      sort={sort}
      onSort={onSort}
      empty={t.adminNoPeople}
    />
  );
}

/**
 * The name is cut to one line, while the pills beside it may wrap below when the column is narrow.
 */
function NameCell({ person }: { person: PersonRow }) {
  return (
    <View>
      <View style={styles.nameLine}>
        <Text numberOfLines={1} style={styles.name}>
          {person.name}
        </Text>
        <PersonPills person={person} />
      </View>
      <Text numberOfLines={1} style={styles.email}>
        {person.email}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  nameLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.xs, rowGap: 2 },
  name: { ...sans(15, 'semibold'), flexShrink: 1 },
  email: { ...sans(13), color: colors.muted },
  cost: { ...sans(14, 'bold'), ...tabular },
});
