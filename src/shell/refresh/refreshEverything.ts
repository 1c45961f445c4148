import type { QueryClient } from '@tanstack/react-query';
import { drainAnalysisQueue } from '@/lib/diary/actions/analysisQueue';
import { invalidateEverything } from '@/lib/diary/queries/cache';
import { pullAndMergeCloud } from '@/lib/diary/sync/pull';
import { pushCloudNow } from '@/lib/diary/sync/scheduler';
import { refreshShelf, warnNotRefreshed } from '@/lib/prices/shelf/useShelf';
import { webUpdates } from '@/platform/updates/webUpdates';

/** Renews whatever can be stale. No failure stops the rest, or reaches the caller. */
export async function refreshEverything(queryClient: QueryClient): Promise<void> {
  // Not waited for: a whole catalog can take a minute to come.
  refreshShelf(queryClient).catch(warnNotRefreshed);
  await Promise.allSettled([
    pullAndMergeCloud(queryClient).then(pushCloudNow),
    drainAnalysisQueue(queryClient),
    webUpdates.lookForUpdate(),
  ]);
  await invalidateEverything(queryClient);
}
