/*
 * Gathers the actions that change a person's access: e-mail, trust, inactivity and deletion. They
 * go through one shared runner, so the caller sees a single busy flag and a single error for them.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { adminDeletePerson, adminSetEmail, adminSetInactive, adminSetTrusted } from '@/lib/admin/people/actions';
import { forgetPerson } from '@/lib/admin/people/queries';
import { useAdminAction } from '../../kit/useAdminAction';

export type AccessActions = ReturnType<typeof useAccessActions>;

export function useAccessActions(id: string, onDeleted: () => void) {
  const queryClient = useQueryClient();
  const { busy, error, clearError, run } = useAdminAction(['admin']);
  const [editingEmail, setEditingEmail] = useState(false);

  /** The dialog shows the error in place of the page, so one that came before it must not stay. */
  function showEmailDialog(shown: boolean): void {
    setEditingEmail(shown);
    clearError();
  }

  async function saveEmail(email: string): Promise<void> {
    // The dialog closes only if run reports success, so after a failure the typed address and the
    // error stay in view.
    if (await run('email', () => adminSetEmail(id, email))) setEditingEmail(false);
  }

  // The order matters: if the deletion fails, the person is neither dropped from the cache nor
  // left.
  async function deleteAndLeave(): Promise<void> {
    await adminDeletePerson(id);
    forgetPerson(queryClient, id);
    onDeleted();
  }

  return {
    busy: busy !== null,
    error,
    editingEmail,
    showEmailDialog,
    saveEmail,
    setTrusted: (trusted: boolean) => run('trust', () => adminSetTrusted(id, trusted)),
    setInactive: (inactive: boolean) => run('inactive', () => adminSetInactive(id, inactive)),
    remove: () => run('delete', deleteAndLeave),
  };
}
