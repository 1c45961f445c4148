import type { QueryClient } from '@tanstack/react-query';
import type { StringTable } from '@/i18n/strings';
import { useUndo } from '@/state/undo';
import { removeMealFromDiary, restoreMealToDiary } from '../queries/removal';

/** Offers the undo at once, ahead of the write. If the write fails, the offer makes way for one to try again. */
export function deleteWithUndo(mealId: string, queryClient: QueryClient, t: StringTable): void {
  const { show } = useUndo.getState();
  const offerRetry = (step: () => void) => show(t.accountActionFailed, step, t.retry);

  const removed = removeMealFromDiary(mealId, queryClient).catch(() =>
    offerRetry(() => deleteWithUndo(mealId, queryClient, t)),
  );
  function restore() {
    removed.then(() => restoreMealToDiary(mealId, queryClient)).catch(() => offerRetry(restore));
  }
  show(t.mealDeleted, restore);
}
