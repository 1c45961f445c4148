/*
 * Decides which step of the console's entrance applies and holds the signed-in admin. On mount it
 * looks for a current admin and, failing that, asks whether setup is needed; from then on the
 * callers move the gate.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { adminStatus, currentAdmin } from '@/lib/admin/accounts/session';
import type { AdminUser } from '@/lib/admin/accounts/wire';
import { endAdminSession } from '@/lib/cloud/admin';
import { offlineMessage } from '@/lib/cloud/failure';

const CONSOLE_QUERIES = { queryKey: ['admin'] };

export type Gate = { step: 'loading' | 'setup' | 'signIn' } | { step: 'in'; admin: AdminUser };

async function firstGate(): Promise<Gate> {
  const admin = await currentAdmin();
  if (admin) return { step: 'in', admin };
  return { step: (await adminStatus()).setupNeeded ? 'setup' : 'signIn' };
}

export function useGate() {
  const queryClient = useQueryClient();
  const [gate, setGate] = useState<Gate>({ step: 'loading' });
  const [pageError, setPageError] = useState<string | null>(null);

  // A failed check ends at the sign-in step with a page error, so the page doesn't stay on its
  // placeholder.
  useEffect(() => {
    firstGate().then(setGate, (failure) => {
      setPageError(offlineMessage(failure));
      setGate({ step: 'signIn' });
    });
  }, []);

  function keep(admin: AdminUser) {
    setGate({ step: 'in', admin });
  }

  // Unlike `keep`, which only swaps the admin record, this marks cached console queries as stale
  // after a sign-in.
  function enter(admin: AdminUser) {
    void queryClient.invalidateQueries(CONSOLE_QUERIES);
    keep(admin);
  }

  async function leave() {
    await endAdminSession();
    // Removed rather than invalidated, so the next admin doesn't start from data cached for this
    // one.
    queryClient.removeQueries(CONSOLE_QUERIES);
    setGate({ step: 'signIn' });
  }

  return { gate, pageError, enter, keep, leave };
}
