/*
 * Runs the joining by invitation: it looks up the invite for a token, then creates the account
 * under the chosen name and enters the app. `phase` tells the screen what to show, and `attempt`
 * carries the error text for both requests.
 */
import { router } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useT } from '@/i18n/useT';
import { reasonOf, signInFailureText } from '@/lib/account/signInRules';
import { fetchInvite, joinWithInvite } from '@/lib/cloud/account/auth';
import { useAttempt } from '@/ui/controls/useAttempt';
import { useEnterApp } from './useEnterApp';

/**
 * An empty token starts as 'missing' and is never looked up. Any other starts as 'checking'.
 */
type Phase = 'checking' | 'ready' | 'gone' | 'missing' | 'failed';

/** For one token only: mount it anew for another. */
export function useJoin(token: string) {
  const t = useT();
  const attempt = useAttempt<'join'>();
  const { enterApp, wipeQuestion } = useEnterApp(() => router.replace('/sign-in'));
  const [phase, setPhase] = useState<Phase>(token ? 'checking' : 'missing');
  const [email, setEmail] = useState('');

  // As an effect event it reads the current texts without being a dependency, so a change of
  // language does not fetch the invite again.
  const refuse = useEffectEvent((failure: unknown) => {
    const reason = reasonOf(failure);
    setPhase(reason === 'gone' || reason === 'wrong' ? 'gone' : 'failed');
    attempt.setError(signInFailureText(t, 'join', failure));
  });

  useEffect(() => {
    if (!token) return;
    fetchInvite(token).then((invitation) => {
      setEmail(invitation.email);
      setPhase('ready');
    }, refuse);
  }, [token]);

  function join(name: string) {
    const accept = async () => enterApp(await joinWithInvite(token, name));
    // Only an invite that is gone changes the phase here. After other failures the form stays, so
    // the person can try again.
    void attempt.run('join', accept, (failure) => {
      if (reasonOf(failure) === 'gone') setPhase('gone');
      return signInFailureText(t, 'join', failure);
    });
  }

  return { phase, email, attempt, wipeQuestion, join };
}
