import type { QueryClient } from '@tanstack/react-query';
import { pullAndMergeCloud } from '@/lib/diary/sync/pull';
import { scheduleCloudPush } from '@/lib/diary/sync/scheduler';
import { MINUTE_MS } from '@/lib/time/instant';
import { useAccount } from '@/state/account';

const PULL_GAP_MS = MINUTE_MS;

let lastPullAt = 0;

/** Catches up with the person's other devices. A pull that fails counts towards the gap as well. */
export async function pullOnReturn(queryClient: QueryClient): Promise<void> {
  const now = Date.now();
  if (!useAccount.getState().user || Math.abs(now - lastPullAt) < PULL_GAP_MS) return;
  lastPullAt = now;

  await pullAndMergeCloud(queryClient);
  scheduleCloudPush(0);
}
