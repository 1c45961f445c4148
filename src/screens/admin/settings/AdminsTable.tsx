/*
 * Shows the admin accounts in a table that starts out sorted by name, with pills beside the name
 * for the state of each account. It keeps no state: the parent supplies the list and, through
 * actionsOf, the actions for a row. The row of the signed-in admin is marked and gets no actions.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { AdminAccount, AdminList } from '@/lib/admin/accounts/wire';
import { useDates } from '@/lib/admin/formats';
import type { TableColumn } from '@/lib/admin/table';
import { Text } from '@/ui/text/Text';
import { sans, space } from '@/ui/theme/tokens';
import { Pill } from '../kit/Pill';
import { DataTable } from '../kit/table/DataTable';
import { type RowAction, RowActions } from '../kit/table/RowActions';

interface AdminsTableProps {
  list: AdminList;
  actionsOf: (admin: AdminAccount) => RowAction[];
}

/**
 * Here me is an id that arrives with the list, and it is compared with the id of each row.
 */
export function AdminsTable({ list: { me, admins }, actionsOf }: AdminsTableProps) {
  const t = useT();
  const { ago } = useDates();

  const columns: TableColumn<AdminAccount>[] = [
    {
      key: 'name',
      label: t.admCol.name,
      flex: 1.5,
      first: 'asc',
      sortValue: ({ name }) => name,
      // The pills do not exclude one another. An account can be disabled and still be on a
      // temporary password, and then shows both; the row wraps when they do not fit.
      render: ({ id, name, disabled, mustChange }) => (
        <View style={styles.name}>
          <Text style={styles.nameText}>{name}</Text>
          {id === me ? <Pill label={t.admYou} tone="good" /> : null}
          {disabled ? <Pill label={t.admDisabled} tone="bad" /> : null}
          {mustChange ? <Pill label={t.admOnTempPassword} tone="warn" /> : null}
        </View>
      ),
    },
    {
      key: 'email',
      label: t.admCol.email,
      flex: 1.4,
      priority: 2,
      first: 'asc',
      sortValue: ({ email }) => email,
      render: ({ email }) => email,
    },
    {
      key: 'login',
      label: t.admCol.lastSignIn,
      // Sorts by the stored time, because relative wording such as "2 days ago" would not fall
      // into time order.
      sortValue: ({ lastLoginAt }) => lastLoginAt,
      render: ({ lastLoginAt }) => (lastLoginAt ? ago(lastLoginAt) : t.admNeverSignedIn),
    },
    {
      key: 'actions',
      label: '',
      width: 112,
      align: 'right',
      actions: true,
      // Nobody can reset, disable or remove their own account from this table, as actionsOf is not
      // even called for that row.
      render: (admin) => (admin.id === me ? null : <RowActions actions={actionsOf(admin)} />),
    },
  ];

  return (
    <DataTable columns={columns} rows={admins} rowKey={({ id }) => id} defaultSort={{ key: 'name', dir: 'asc' }} />
  );
}

const styles = StyleSheet.create({
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.xs, rowGap: 2 },
  nameText: { ...sans(14, 'semibold'), flexShrink: 1 },
});
