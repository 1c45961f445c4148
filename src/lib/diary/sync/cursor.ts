import { instantOf } from '@/lib/time/instant';
import { useAccount } from '@/state/account';
import type { MealFields } from '../records';
import { isDirty } from './dirty';

/**
 * After the clock is set back, new changes are stamped before the cursor. It is dropped, not merely ignored: once the
 * clock had caught up, it would look sound again and hide them.
 */
export function dropFutureCursor(): void {
  const { syncCursor, setAccount } = useAccount.getState();
  if (instantOf(syncCursor) > Date.now()) setAccount({ syncCursor: null });
}

export function readCursor(): string | null {
  dropFutureCursor();
  return useAccount.getState().syncCursor;
}

/** Has the meal sent again as it stands, by moving the cursor back to just before its stamp. */
export function markUnsent(meal: MealFields): void {
  if (isDirty(meal, readCursor())) return;
  useAccount.getState().setAccount({ syncCursor: new Date(instantOf(meal.updatedAt) - 1).toISOString() });
}
