/*
 * Shows the recent events of a report as a sortable table with time, person, action and details.
 * Rows get a key made of the instant and the position in the list, and the columns define
 * separately what is displayed and what is sorted on.
 */
import { useT } from '@/i18n/useT';
import { useDates } from '@/lib/admin/formats';
import type { TableColumn, TableSort } from '@/lib/admin/table';
import { eventLabel, propsLine } from '@/lib/admin/usage/labels';
import type { RecentEvent } from '@/lib/admin/usage/wire';
import { Text } from '@/ui/text/Text';
import { sans } from '@/ui/theme/tokens';
import { Section } from '../kit/Section';
import { DataTable } from '../kit/table/DataTable';

/**
 * The key has to match that of the first column below, which sorts on the raw instant and not on
 * the formatted time.
 */
const NEWEST_FIRST: TableSort = { key: 'when', dir: 'desc' };

interface LatestProps {
  events: RecentEvent[];
}

export function Latest({ events }: LatestProps) {
  const t = useT();
  const { time } = useDates();
  // Two events can share an instant.
  const rows = events.map((event, place) => ({ ...event, key: `${event.at} ${place}` }));

  const columns: TableColumn<RecentEvent>[] = [
    { key: 'when', label: t.admCol.when, width: 120, render: ({ at }) => time(at), sortValue: ({ at }) => at },
    {
      key: 'who',
      label: t.admCol.who,
      flex: 1.2,
      // An event without a person is shown as a guest.
      render: ({ person }) => person ?? t.admActGuest,
      sortValue: ({ person }) => person ?? '',
      first: 'asc',
    },
    {
      key: 'what',
      label: t.admCol.what,
      flex: 1.6,
      role: 'title',
      render: ({ name }) => <Text style={sans(14, 'bold')}>{eventLabel(name, t)}</Text>,
      // Sorts on the translated label rather than the stored event name, so the order agrees with
      // what is read on screen and can differ between languages.
      sortValue: ({ name }) => eventLabel(name, t),
      first: 'asc',
    },
    { key: 'details', label: t.admCol.details, flex: 2.2, render: ({ props }) => propsLine(props, t) },
  ];

  return (
    <Section title={t.admLatest}>
      <DataTable<(typeof rows)[number]>
        columns={columns}
        rows={rows}
        rowKey={({ key }) => key}
        defaultSort={NEWEST_FIRST}
      />
    </Section>
  );
}
