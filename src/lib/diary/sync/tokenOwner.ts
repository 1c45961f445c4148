import { fetchAuthStatus } from '@/lib/cloud/account/auth';
import { SessionEndedError } from '@/lib/cloud/failure';
import { useAccount } from '@/state/account';

// The token and the account are stored apart, so a start may find one person's token beside another's diary. Nothing
// is synced until the cloud has said whose token it is.

let inDoubt = false;

export function doubtToken(): void {
  inDoubt = true;
}

export function trustToken(): void {
  inDoubt = false;
}

export function isTokenInDoubt(): boolean {
  return inDoubt;
}

/** To the person who is signed in, somebody else's token is as good as none. */
export async function requireOwnToken(): Promise<void> {
  const { user } = await fetchAuthStatus();
  if (!user || user.id !== useAccount.getState().user?.id) throw new SessionEndedError();
}
