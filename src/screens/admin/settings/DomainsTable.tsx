/*
 * Shows the sign-up domains with the people and invites of each, sorted by domain at first. It
 * keeps no state and asks the parent for the actions of each row, so whatever disables them is
 * decided there.
 */
import { useT } from '@/i18n/useT';
import type { SignUpDomain } from '@/lib/admin/accounts/wire';
import { useFormat } from '@/lib/admin/formats';
import type { TableColumn } from '@/lib/admin/table';
import { Text } from '@/ui/text/Text';
import { sans } from '@/ui/theme/tokens';
import { DataTable } from '../kit/table/DataTable';
import { type RowAction, RowActions } from '../kit/table/RowActions';

interface DomainsTableProps {
  domains: SignUpDomain[];
  actionsOf: (domain: SignUpDomain) => RowAction[];
}

/**
 * The domain itself is the row key, so the list must not hold the same one twice.
 */
export function DomainsTable({ domains, actionsOf }: DomainsTableProps) {
  const t = useT();
  const { count } = useFormat();

  const columns: TableColumn<SignUpDomain>[] = [
    {
      key: 'domain',
      label: t.admCol.domain,
      flex: 2.4,
      first: 'asc',
      sortValue: ({ domain }) => domain,
      render: ({ domain }) => <Text style={sans(14, 'bold')}>{domain}</Text>,
    },
    {
      key: 'people',
      label: t.admCol.people,
      align: 'right',
      // Sorts by the plain value, while the cell shows it formatted.
      sortValue: ({ people }) => people,
      render: ({ people }) => count(people),
    },
    {
      key: 'invites',
      label: t.admCol.invitesEach,
      flex: 1.4,
      align: 'right',
      // Comparing formatted text would put "10" before "9"; the number keeps them in the right
      // order.
      sortValue: ({ invitesPerPerson }) => invitesPerPerson,
      render: ({ invitesPerPerson }) => count(invitesPerPerson),
    },
    {
      key: 'actions',
      label: '',
      width: 80,
      align: 'right',
      actions: true,
      // The actions are worked out during rendering, so the buttons follow the parent's current
      // busy state.
      render: (domain) => <RowActions actions={actionsOf(domain)} />,
    },
  ];

  return (
    <DataTable
      columns={columns}
      rows={domains}
      rowKey={({ domain }) => domain}
      defaultSort={{ key: 'domain', dir: 'asc' }}
      empty={t.admDomainsEmpty}
    />
  );
}
