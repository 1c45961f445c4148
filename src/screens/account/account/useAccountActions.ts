/*
 * Runs the account actions, namely renaming, signing out, exporting and deleting, and keeps the
 * state that their editor and dialogs show. They share one attempt, so there is one busy name and
 * one error. Signing out and exporting go through onceSent, which may stop to ask, and anyway then
 * takes the step after a yes.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { downloadJson } from '@/lib/account/downloadJson';
import { afterDeleteAccount } from '@/lib/account/session/erase';
import { afterSignOut, pushEverything } from '@/lib/account/session/signOut';
import { exportAccount, renameAccount } from '@/lib/cloud/account/account';
import type { User } from '@/lib/cloud/user';
import type { UnsentWork } from '@/lib/diary/sync/unsent';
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
  // A rename has no dialog, so it can't be named here.
  const [confirming, setConfirming] = useState<Exclude<AccountAction, 'rename'> | null>(null);
  const [unsent, setUnsent] = useState<UnsentWork>({ meals: 0, settings: false });

  function start(name: AccountAction, action: () => Promise<void>) {
    // Closes the dialog that led here before the work begins.
    setConfirming(null);
    void run(name, action, () => t.accountActionFailed);
  }

  function saveName() {
    const name = nameDraft?.trim();
    // Ends here without an open editor too, as a null draft gives undefined.
    if (!name) return;
    // Nothing to save, so the editor closes without a request. The draft is trimmed, so added
    // spaces alone don't count as a change.
    if (name === user.name) return setNameDraft(null);
    start('rename', async () => {
      // Stores the user from the reply, not the draft. The editor closes after that, so a failed
      // rename keeps the typed name.
      useAccount.getState().setAccount({ user: await renameAccount(name) });
      setNameDraft(null);
    });
  }

  const steps = {
    signOut: () => afterSignOut(queryClient),
    export: async () => downloadJson(`velmaris-${user.id.slice(0, 8)}.json`, await exportAccount()),
  };

  /** Takes the step if the cloud has everything, and otherwise asks. */
  function onceSent(step: keyof typeof steps) {
    // The push and the step form one attempt, so the button stays busy through both. If the push
    // throws, neither the step nor the question follows.
    start(step, async () => {
      const left = await pushEverything();
      if (!left) return steps[step]();
      // The dialog words its body from these counts, so they are set along with the step.
      setUnsent(left);
      setConfirming(step);
    });
  }

  function anyway(step: keyof typeof steps) {
    // Goes straight to the step without another push.
    start(step, steps[step]);
  }

  function deleteData() {
    start('delete', async () => {
      await afterDeleteAccount(queryClient);
      // Reached only if the deletion didn't throw. The sign-in screen reads this to say that the
      // account is gone.
      useDeletedNotice.setState(true);
    });
  }

  const state = { busy, error, nameDraft, confirming, unsent };
  return { ...state, setNameDraft, setConfirming, saveName, onceSent, anyway, deleteData };
}
