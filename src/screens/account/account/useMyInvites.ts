/*
 * Loads the person's invites and sends, resends or withdraws them. Each call answers with the
 * whole summary, which replaces the cached one, so the list changes without another fetch. The
 * draft, the error and the notice of the last sent invite are kept beside it.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useT, useUiLocale } from '@/i18n/useT';
import { inviteFailureText, myInvitesQuery } from '@/lib/account/myInvites';
import { cancelMyInvite, type MyInvites, sendMyInvite } from '@/lib/cloud/account/invites';
import { looksLikeEmail } from '@/lib/values/text/email';
import { useAttempt } from '@/ui/controls/useAttempt';

type InviteAction = 'send' | `again:${string}` | `cancel:${string}`;

export function useMyInvites() {
  const t = useT();
  const locale = useUiLocale();
  const queryClient = useQueryClient();
  const { data, isError } = useQuery(myInvitesQuery);
  const { busy, error, setError, run } = useAttempt<InviteAction>();
  const [draft, setDraft] = useState('');
  const [sentTo, setSentTo] = useState<string | null>(null);

  function start(name: InviteAction, call: () => Promise<MyInvites>) {
    async function update() {
      // Clears the old notice before the call; send sets a new one after its reply. A resend or a
      // withdrawal thus leaves none.
      setSentTo(null);
      // The reply is awaited first, so a failed call leaves the cached list as it was.
      queryClient.setQueryData(myInvitesQuery.queryKey, await call());
    }
    void run(name, update, (failure) => inviteFailureText(t, failure));
  }

  function type(text: string) {
    setDraft(text);
    setError(null);
  }

  function send() {
    const email = draft.trim();
    // Needed besides the disabled button, because submitting from the keyboard comes here too.
    if (!looksLikeEmail(email)) return;
    start('send', async () => {
      const reply = await sendMyInvite(email, locale);
      // After the reply, so that a failed send shows no notice and keeps the draft.
      setSentTo(email.toLowerCase());
      setDraft('');
      return reply;
    });
  }

  function resend(email: string) {
    start(`again:${email}`, () => sendMyInvite(email, locale));
  }

  function withdraw(email: string) {
    start(`cancel:${email}`, () => cancelMyInvite(email));
  }

  // After a failed load the summary is dropped even if older data is cached, and MyInvites then
  // shows nothing.
  return { summary: isError ? undefined : data, busy, error, draft, sentTo, type, send, resend, withdraw };
}
