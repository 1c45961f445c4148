/*
 * Stacks the notices above a day: the first pull, a failed load, being offline, and meals that
 * still need their foods. Each has its own condition, so several can show at once.
 */
import { useSyncExternalStore } from 'react';
import { useT } from '@/i18n/useT';
import { isQueued, isUnidentified } from '@/lib/analysis/status';
import type { Meal } from '@/lib/meal/records';
import { network } from '@/platform/app/network';
import { FirstPullNotice } from '@/shell/refresh/FirstPullNotice';
import { Banner } from '@/ui/notices/Banner';
import { RetryBanner } from '@/ui/notices/RetryBanner';

function useOnline(): boolean {
  // Subscribes to the network store, so the notice comes and goes with the connection without any
  // other cause to render.
  return useSyncExternalStore(network.watch, network.isOnline);
}

interface DayNoticesProps {
  meals: readonly Meal[];
  loadFailed: boolean;
  onRetry: () => void;
}

export function DayNotices({ meals, loadFailed, onRetry }: DayNoticesProps) {
  const t = useT();
  // A queued meal's card already says that it is waiting.
  const noteOffline = !useOnline() && !meals.some(isQueued);
  // One unidentified meal is enough for the warning, and more of them still give a single banner.
  return (
    <>
      <FirstPullNotice />
      {loadFailed ? <RetryBanner message={t.diaryLoadError} onRetry={onRetry} /> : null}
      {noteOffline ? <Banner>{t.offlineNote}</Banner> : null}
      {meals.some(isUnidentified) ? <Banner tone="warning">{t.mealNeedsFoods}</Banner> : null}
    </>
  );
}
