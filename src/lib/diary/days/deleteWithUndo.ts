import type { QueryClient } from '@tanstack/react-query';
import type { StringTable } from '@/i18n/strings';
import { useUndo } from '@/state/undo';
import { removeMealFromDiary, restoreMealToDiary } from '../queries/removal';

/** Offers to bring a meal back, once `removed` has settled. If that fails, the offer makes way for one to try again. */
export function offerRestore(
  mealId: string,
  queryClient: QueryClient,
  t: StringTable,
  removed: Promise<void> = Promise.resolve(),
): void {
  const { show } = useUndo.getState();
  function restore() {
    removed
      .then(() => restoreMealToDiary(mealId, queryClient))
      .catch(() => show(t.accountActionFailed, restore, t.retry));
  }
  show(t.mealDeleted, restore);
}

/** Offers the undo at once, ahead of the write. If the write fails, the offer makes way for one to try again. */
export function deleteWithUndo(mealId: string, queryClient: QueryClient, t: StringTable): void {
  const removed = removeMealFromDiary(mealId, queryClient).catch(() =>
    useUndo.getState().show(t.accountActionFailed, () => deleteWithUndo(mealId, queryClient, t), t.retry),
  );
  offerRestore(mealId, queryClient, t, removed);
}
