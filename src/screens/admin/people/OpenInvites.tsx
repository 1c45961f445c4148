/*
 * Lists the open invites under a heading that unfolds, with actions to send each one again or
 * withdraw it. Both actions go through one `useAdminAction`, which makes the list load again after
 * a success and keeps the failure that `ErrorNote` shows. While there is nothing to list, the
 * whole block is absent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates } from '@/lib/admin/formats';
import { adminCancelInvite, adminInvite, INVITES_KEY, useOpenInvites } from '@/lib/admin/people/invites';
import type { OpenInvite } from '@/lib/admin/people/wire';
import type { TableColumn } from '@/lib/admin/table';
import { instantOf } from '@/lib/time/instant';
import { space } from '@/ui/theme/tokens';
import { Disclosure } from '../kit/Disclosure';
import { ErrorNote } from '../kit/ErrorNote';
import { Pill } from '../kit/Pill';
import { DataTable } from '../kit/table/DataTable';
import { type RowAction, RowActions } from '../kit/table/RowActions';
import { useAdminAction } from '../kit/useAdminAction';

export function OpenInvites() {
  const t = useT();
  const dates = useDates();
  const [open, setOpen] = useState(false);
  const { data, isError } = useOpenInvites();
  const { busy, error, run } = useAdminAction(INVITES_KEY);
  // Covers a failed load, one still under way and an empty list. It stands below the hooks, which
  // must run on every render.
  if (isError || !data?.invites.length) return null;

  // While one action runs, those of every invite are disabled, but only the resend button of the
  // invite concerned is marked busy. With invites A and B, resending A disables B's buttons
  // without marking them.
  function actionsFor({ email, lang }: OpenInvite): RowAction[] {
    const disabled = busy !== null;
    return [
      {
        key: 'resend',
        icon: 'paper-plane-outline',
        label: t.admInviteResend,
        busy: busy === email,
        disabled,
        // Both actions use the email as their key, so `run` refuses a second one for the same
        // invite even before the buttons are disabled. It catches failures itself, so its promise
        // can be left alone.
        onPress: () => run(email, () => adminInvite(email, lang)),
      },
      {
        key: 'withdraw',
        icon: 'close-circle-outline',
        label: t.admInviteWithdraw,
        danger: true,
        disabled,
        confirm: { title: t.admInviteWithdraw, body: t.admInviteWithdrawBody(email) },
        // Reached only after the question in `confirm` has been accepted.
        onPress: () => run(email, () => adminCancelInvite(email)),
      },
    ];
  }

  // Made anew on each render, so that the actions see the current `busy`.
  const columns: TableColumn<OpenInvite>[] = [
    {
      key: 'email',
      label: t.admCol.email,
      flex: 2.4,
      first: 'asc',
      sortValue: ({ email }) => email,
      render: ({ email }) => email,
    },
    {
      key: 'sent',
      label: t.admCol.sent,
      flex: 1.2,
      // Sorts by the moment itself; the text shown gives only the day and could not order two
      // invites of one day.
      sortValue: ({ createdAt }) => createdAt,
      render: ({ createdAt }) => dates.day(createdAt),
    },
    {
      key: 'expires',
      label: t.admCol.expires,
      flex: 1.2,
      // Stacked, it gets its label, or two bare dates would stand side by side.
      role: 'value',
      sortValue: ({ expiresAt }) => expiresAt,
      // An invite whose time is exactly now already counts as expired.
      render: ({ expiresAt }) =>
        instantOf(expiresAt) <= Date.now() ? <Pill label={t.admInviteExpired} tone="bad" /> : dates.day(expiresAt),
    },
    {
      key: 'actions',
      label: '',
      width: 80,
      align: 'right',
      actions: true,
      render: (invite) => <RowActions actions={actionsFor(invite)} />,
    },
  ];

  return (
    <View style={styles.block}>
      <Disclosure label={t.admInvitesOpenCount(data.invites.length)} open={open} onToggle={() => setOpen(!open)} />
      {open ? (
        <>
          <ErrorNote error={error} />
          <DataTable
            columns={columns}
            rows={data.invites}
            rowKey={({ email }) => email}
            defaultSort={{ key: 'sent', dir: 'desc' }}
          />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.xs },
});
