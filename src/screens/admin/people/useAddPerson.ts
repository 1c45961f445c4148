/*
 * Holds the form for bringing in a person, either by invitation or by adding them directly. Both
 * ways share the e-mail, the busy flag, the error and the result, which is a ready sentence to
 * show after success. Submitting picks the request by the chosen way, and a reset empties the form
 * for another round.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useT, useUiLocale } from '@/i18n/useT';
import { adminCreatePerson } from '@/lib/admin/people/actions';
import { adminInvite, INVITES_KEY } from '@/lib/admin/people/invites';
import { looksLikeEmail } from '@/lib/values/text/email';
import { useAdminAction } from '../kit/useAdminAction';

export const ADD_WAYS = ['invite', 'add'] as const;
type AddWay = (typeof ADD_WAYS)[number];

export function useAddPerson() {
  const t = useT();
  const queryClient = useQueryClient();
  const { busy, error, clearError, run } = useAdminAction();
  const [way, setWay] = useState<AddWay>('invite');
  // The interface language is just the starting value; a later change of it does not touch the
  // choice made here.
  const [lang, setLang] = useState(useUiLocale());
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  const [result, setResult] = useState<string | null>(null);

  // An invitation needs something shaped like an e-mail address, while adding asks for a name and
  // an e-mail that are not blank. A name of two spaces is trimmed to nothing and does not pass.
  const ready = way === 'invite' ? looksLikeEmail(email) : Boolean(name.trim() && email.trim());

  async function invite(): Promise<void> {
    const reply = await adminInvite(email.trim(), lang);
    setResult(t.admInviteSent(reply.invite.email));
    void queryClient.invalidateQueries({ queryKey: INVITES_KEY });
  }

  async function add(): Promise<void> {
    const reply = await adminCreatePerson({ name, email });
    setResult(t.adminAdded(reply.person.name));
    // A key of just 'admin' matches the queries whose keys begin with it. The refresh is not
    // awaited, so the form does not stay busy for it.
    void queryClient.invalidateQueries({ queryKey: ['admin'] });
  }

  function submit(): void {
    if (ready) void run('submit', way === 'invite' ? invite : add);
  }

  function chooseWay(chosen: AddWay): void {
    setWay(chosen);
    clearError();
  }

  /** The way and the language stay, for the next person. */
  function reset(): void {
    setName('');
    setEmail('');
    setResult(null);
    clearError();
  }

  return {
    way,
    chooseWay,
    lang,
    setLang,
    name,
    setName,
    email,
    setEmail,
    ready,
    busy: busy !== null,
    error,
    result,
    submit,
    reset,
  };
}
