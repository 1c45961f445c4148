import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useEffect, useRef } from 'react';
import type { User } from '@/lib/cloud/user';
import { afterSignIn } from '@/lib/diary/sync/session/start';
import { useDeletedNotice } from './useDeletedNotice';

/** Takes a person who has just got their session to their diary. */
export function useEnterApp(): (user: User) => Promise<void> {
  const queryClient = useQueryClient();
  const mounted = useRef(false);

  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);

  return async (user) => {
    await afterSignIn(user, queryClient);
    useDeletedNotice.setState(false);
    // The gate may have let them in during the first sync, and they may have gone on from Today since.
    if (mounted.current) router.replace('/');
  };
}
