/*
 * Lists the admins and runs the changes to them: adding, resetting a password, enabling or
 * disabling, and removing. All of them share one useAdminAction, so there is a single busy key and
 * a single error for the whole tab. Adding and resetting both end with a temporary password, which
 * is held in state until its dialog closes. The error shows inside the add dialog while that is
 * open, and above the table otherwise.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import {
  ADMINS_KEY,
  addAdmin,
  listAdmins,
  removeAdmin,
  resetAdminPassword,
  setAdminDisabled,
} from '@/lib/admin/accounts/admins';
import type { AdminAccount, AdminUser } from '@/lib/admin/accounts/wire';
import { Button } from '@/ui/controls/Button';
import { Skeleton } from '@/ui/notices/Skeleton';
import { Muted } from '@/ui/text/Muted';
import { ErrorNote } from '../kit/ErrorNote';
import { Section } from '../kit/Section';
import type { RowAction } from '../kit/table/RowActions';
import { useAdminAction } from '../kit/useAdminAction';
import { AddAdminDialog } from './AddAdminDialog';
import { AdminsTable } from './AdminsTable';
import { type OneTimePassword, OneTimePasswordDialog } from './OneTimePasswordDialog';

interface AdminsTabProps {
  me: AdminUser;
}

export function AdminsTab({ me }: AdminsTabProps) {
  const t = useT();
  const list = useQuery({ queryKey: ADMINS_KEY, queryFn: listAdmins });
  const { busy, error, clearError, run } = useAdminAction(ADMINS_KEY);
  const [adding, setAdding] = useState(false);
  const [oneTime, setOneTime] = useState<OneTimePassword | null>(null);

  // Clears the shared error both ways. Otherwise a failed reset would turn up in the freshly
  // opened add dialog, and a failed addition would stay above the table after closing.
  function showAdding(shown: boolean) {
    clearError();
    setAdding(shown);
  }

  // The form closes and the password appears only after addAdmin has succeeded. If it throws,
  // neither step runs, and the dialog stays open with what was typed. The resulting boolean tells
  // AddAdminDialog whether to empty its fields.
  function add(name: string, email: string): Promise<boolean> {
    return run('add', async () => {
      const { admin, temporaryPassword } = await addAdmin(name, email);
      setAdding(false);
      setOneTime({ email: admin.email, password: temporaryPassword });
    });
  }

  function actionsOf({ id, name, email, disabled }: AdminAccount): RowAction[] {
    // Joins the action with the account id, so a reset of account "a1" runs as "reset:a1" and only
    // that button in that row shows as busy.
    const running = (key: string, request: () => Promise<unknown>) => ({
      key,
      busy: busy === `${key}:${id}`,
      // The key given to run must be built just like the one compared for busy above, or the
      // button would never show its progress.
      onPress: () => run(`${key}:${id}`, request),
    });
    // The label of the action doubles as the title of its confirmation.
    const asking = (label: string, body: string) => ({ label, confirm: { title: label, body } });
    // Reads the new password from the reply and puts it straight into state, which opens the
    // password dialog.
    const reset = async () => setOneTime({ email, password: (await resetAdminPassword(id)).temporaryPassword });
    // Sends the opposite of the present state, so one request serves both directions. Only
    // disabling asks for confirmation; enabling runs at once.
    const toggle = running('toggle', () => setAdminDisabled(id, !disabled));

    return [
      { ...running('reset', reset), ...asking(t.admResetPassword, t.admResetBody(name)), icon: 'key-outline' },
      disabled
        ? { ...toggle, label: t.admEnable, icon: 'play-circle-outline' }
        : { ...toggle, ...asking(t.admDisable, t.admDisableBody(name)), icon: 'pause-circle-outline', danger: true },
      {
        ...running('remove', () => removeAdmin(id)),
        ...asking(t.admRemoveAdmin, t.admRemoveAdminBody(name)),
        icon: 'trash-outline',
        danger: true,
      },
    ];
  }

  return (
    <Section title={t.admTabAdmins} aside={<Button size="sm" label={t.admAddAdmin} onPress={() => showAdding(true)} />}>
      {me.owner ? <Muted>{t.admOwnerNote}</Muted> : null}
      {adding ? null : <ErrorNote error={error ?? list.error} />}
      {list.data ? <AdminsTable list={list.data} actionsOf={actionsOf} /> : <Skeleton height={120} />}
      <AddAdminDialog
        visible={adding}
        busy={busy === 'add'}
        error={error}
        onAdd={add}
        onClose={() => showAdding(false)}
      />
      <OneTimePasswordDialog shown={oneTime} onClose={() => setOneTime(null)} />
    </Section>
  );
}
