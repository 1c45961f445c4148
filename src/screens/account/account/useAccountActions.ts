import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { downloadJson } from '@/lib/account/downloadJson';
import { exportAccount, renameAccount } from '@/lib/cloud/account/account';
import type { User } from '@/lib/cloud/user';
import { afterDeleteAccount } from '@/lib/diary/sync/session/erase';
import { afterSignOut, pushBeforeSignOut } from '@/lib/diary/sync/session/signOut';
import { useAccount } from '@/state/account';
import { useAttempt } from '@/ui/controls/useAttempt';
import { useDeletedNotice } from '../signIn/useDeletedNotice';

type AccountAction = 'rename' | 'signOut' | 'export' | 'delete';

export type AccountActions = ReturnType<typeof useAccountActions>;

/** Neither a sign-out nor a deletion navigates: without a user, the gate leads to the sign-in screen. */
export function useAccountActions(user: User) {
  const t = useT();
  const queryClient = useQueryClient();
  const { busy, error, run } = useAttempt<AccountAction>();
  const [nameDraft, setNameDraft] = useState<string | null>(null);
  const [confirming, setConfirming] = useState<'signOut' | 'delete' | null>(null);
  const [unsent, setUnsent] = useState(0);

  function start(name: AccountAction, action: () => Promise<void>) {
    setConfirming(null);
    void run(name, action, () => t.accountActionFailed);
  }

  function saveName() {
    const name = nameDraft?.trim();
    if (!name) return;
    if (name === user.name) return setNameDraft(null);
    start('rename', async () => {
      useAccount.getState().setAccount({ user: await renameAccount(name) });
      setNameDraft(null);
    });
  }

  function signOut() {
    start('signOut', async () => {
      const count = await pushBeforeSignOut();
      if (count === 0) return afterSignOut(queryClient);
      setUnsent(count);
      setConfirming('signOut');
    });
  }

  function signOutAnyway() {
    start('signOut', () => afterSignOut(queryClient));
  }

  function exportData() {
    start('export', async () => downloadJson(`velmaris-${user.id.slice(0, 8)}.json`, await exportAccount()));
  }

  function deleteData() {
    start('delete', async () => {
      await afterDeleteAccount(queryClient);
      useDeletedNotice.setState(true);
    });
  }

  const state = { busy, error, nameDraft, confirming, unsent };
  return { ...state, setNameDraft, setConfirming, saveName, signOut, signOutAnyway, exportData, deleteData };
}
