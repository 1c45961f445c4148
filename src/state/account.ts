import * as v from 'valibot';
import { userSchema } from '@/lib/cloud/account/userReply';
import type { User } from '@/lib/cloud/user';
import { orNull, validFields } from '@/lib/values/parse';
import { waitAtMost } from '@/lib/values/promises';
import { createPersistedStore } from './persisted';

const HYDRATION_LIMIT_MS = 1500;

interface SyncState {
  /** When the last push that had something to send finished. */
  lastSyncAt: string | null;
  /** When that push began: what changed later is not yet pushed. */
  syncCursor: string | null;
  /** The cloud's version of each diary month, as last seen. */
  monthVersions: Record<string, string>;
}

interface StoredAccount extends SyncState {
  user: User | null;
  /** Outlives the session, so that a sign-in can tell whose diary the device holds. */
  lastUserId: string | null;
  /** Whether this device has seen that person's cloud settings. Until it has, it must not send its own over them. */
  hasPulled: boolean;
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

const NEVER_SYNCED: SyncState = { lastSyncAt: null, syncCursor: null, monthVersions: {} };
const NOBODY: StoredAccount = { user: null, lastUserId: null, hasPulled: false, ...NEVER_SYNCED };

function parseAccount(stored: Record<string, unknown>): Partial<StoredAccount> {
  const fields = validFields<StoredAccount>(
    {
      user: v.nullable(userSchema),
      lastUserId: v.string(),
      hasPulled: v.boolean(),
      lastSyncAt: v.nullable(v.string()),
      syncCursor: orNull(v.string()),
      monthVersions: v.fallback(v.record(v.string(), v.string()), {}),
    },
    stored,
  );
  return { lastUserId: fields.user?.id ?? null, ...fields };
}

export const useAccount = createPersistedStore<StoredAccount, AccountActions>(
  { key: 'velmaris.account', defaults: NOBODY, parse: parseAccount },
  (set) => ({
    signInRequired: true,
    setAccount: (patch) => set(patch.user ? { ...patch, lastUserId: patch.user.id } : patch),
    resetSyncState: () => set(NEVER_SYNCED),
    endSession: () => set({ user: null }),
    clearAccount: () => set(NOBODY),
  }),
);

/** Resolves when the account has loaded or the limit has passed: slow storage must not hold up the start. */
export async function waitForAccountHydration(limitMs = HYDRATION_LIMIT_MS): Promise<void> {
  await waitAtMost(limitMs, useAccount.loaded);
}
