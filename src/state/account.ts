import * as v from 'valibot';
import { userSchema } from '@/lib/cloud/account/userReply';
import type { User } from '@/lib/cloud/user';
import { validFields } from '@/lib/values/parse';
import { waitAtMost } from '@/lib/values/promises';
import { createPersistedStore } from './persisted';

const HYDRATION_LIMIT_MS = 1500;

const FIRST_PULL = ['due', 'failed', 'done'] as const;

interface SyncState {
  /** Until it is done, an empty diary says nothing about the account. */
  firstPull: (typeof FIRST_PULL)[number];
  /** When something was last sent to the cloud or taken from it. */
  lastSyncAt: string | null;
  /** The cloud's version of each diary month, as last seen. */
  monthVersions: Record<string, string>;
}

interface StoredAccount extends SyncState {
  user: User | null;
  /** Outlives the session, so that a sign-in can tell whose diary the device holds. */
  lastUserId: string | null;
  lastEmail: string | null;
}

export interface AccountState extends StoredAccount {
  signInRequired: boolean;
}

interface AccountActions extends Pick<AccountState, 'signInRequired'> {
  setAccount(patch: Partial<AccountState>): void;
  resetSyncState(): void;
  endSession(): void;
  clearAccount(): void;
}

const NEVER_SYNCED: SyncState = { firstPull: 'due', lastSyncAt: null, monthVersions: {} };
const NOBODY: StoredAccount = { user: null, lastUserId: null, lastEmail: null, ...NEVER_SYNCED };

function lastSeenAs(user?: User | null): Partial<StoredAccount> {
  return user ? { lastUserId: user.id, lastEmail: user.email ?? null } : {};
}

function parseAccount(stored: Record<string, unknown>): Partial<StoredAccount> {
  const fields = validFields<StoredAccount>(
    {
      user: v.nullable(userSchema),
      lastUserId: v.string(),
      lastEmail: v.string(),
      firstPull: v.picklist(FIRST_PULL),
      lastSyncAt: v.nullable(v.string()),
      monthVersions: v.fallback(v.record(v.string(), v.string()), {}),
    },
    stored,
  );
  // A version that kept a cursor marked no meal as sent. Pulling every month again does.
  return { ...lastSeenAs(fields.user), ...fields, ...('syncCursor' in stored && NEVER_SYNCED) };
}

export const useAccount = createPersistedStore<StoredAccount, AccountActions>(
  { key: 'velmaris.account', defaults: NOBODY, parse: parseAccount },
  (set) => ({
    signInRequired: true,
    setAccount: (patch) => set({ ...patch, ...lastSeenAs(patch.user) }),
    resetSyncState: () => set(NEVER_SYNCED),
    endSession: () => set({ user: null }),
    clearAccount: () => set(NOBODY),
  }),
);

/** Resolves when the account has loaded or the limit has passed: slow storage must not hold up the start. */
export async function waitForAccountHydration(limitMs = HYDRATION_LIMIT_MS): Promise<void> {
  await waitAtMost(limitMs, useAccount.loaded);
}
