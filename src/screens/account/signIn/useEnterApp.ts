import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { adoptDiary, afterSignIn, isMadeAnew, lostBySignIn } from '@/lib/account/session/start';
import { signOutRemote } from '@/lib/cloud/account/auth';
import type { User } from '@/lib/cloud/user';
import type { UnsentWork } from '@/lib/diary/sync/unsent';
import { useDeletedNotice } from './useDeletedNotice';

/** Open while a sign-in waits to hear whether it may wipe what the previous account has not sent. */
export interface WipeQuestion {
  step: 'signIn' | 'startAnew';
  unsent: UnsentWork;
  answer(wipe: boolean): void;
}

/** Takes a person who has just got their session to their diary. `onDeclined` is for one who turns back. */
export function useEnterApp(onDeclined: () => void) {
  const queryClient = useQueryClient();
  const [wipeQuestion, setWipeQuestion] = useState<WipeQuestion | null>(null);
  const mounted = useRef(false);

  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);

  async function mayWipe(step: WipeQuestion['step'], unsent: UnsentWork): Promise<boolean> {
    const wipe = await new Promise<boolean>((answer) => setWipeQuestion({ step, unsent, answer }));
    setWipeQuestion(null);
    return wipe;
  }

  async function enterApp(user: User): Promise<void> {
    const unsent = await lostBySignIn(user);
    const step = isMadeAnew(user) ? 'startAnew' : 'signIn';
    if (unsent && !(await mayWipe(step, unsent))) {
      if (step === 'signIn') return signOutRemote().then(onDeclined);
      await adoptDiary(user);
    }

    await afterSignIn(user, queryClient);
    useDeletedNotice.setState(false);
    // The gate may have let them in during the first sync, and they may have gone on from Today since.
    if (mounted.current) router.replace('/');
  }

  return { enterApp, wipeQuestion };
}
