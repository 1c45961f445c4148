import type { QueryClient } from '@tanstack/react-query';
import type { StringTable } from '@/i18n/strings';
import { useUndo } from '@/state/undo';
import { removeMealFromDiary, restoreMealToDiary } from '../queries/removal';

/** Offers to bring a deleted meal back. If that fails, the offer makes way for one to try again. */
export function offerRestore(t: StringTable, restore: () => Promise<void>): void {
  const { show } = useUndo.getState();
  function tryRestore() {
    restore().catch(() => show(t.accountActionFailed, tryRestore, t.retry));
  }
  show(t.mealDeleted, tryRestore);
}

/**
 * Offers the undo at once, ahead of the write. If the write fails, the offer makes way for one to try again, unless the
 * person has asked for the meal back by then.
 */
export function deleteWithUndo(mealId: string, queryClient: QueryClient, t: StringTable): void {
  let undone = false;
  const removed = removeMealFromDiary(mealId, queryClient).catch(() => {
    if (undone) return;
    useUndo.getState().show(t.accountActionFailed, () => deleteWithUndo(mealId, queryClient, t), t.retry);
  });
  offerRestore(t, async () => {
    undone = true;
    await removed;
    await restoreMealToDiary(mealId, queryClient);
  });
}
