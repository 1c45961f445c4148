import { useQueryClient } from '@tanstack/react-query';
import { useT } from '@/i18n/useT';
import { useAccount } from '@/state/account';
import { RetryBanner } from '@/ui/notices/RetryBanner';
import { refreshEverything } from './refreshEverything';

/** For a screen that would otherwise pass an account that has not arrived for a new one. */
export function FirstPullNotice() {
  const t = useT();
  const queryClient = useQueryClient();
  const failed = useAccount((account) => account.firstPull === 'failed');
  return failed ? (
    <RetryBanner message={t.firstPullFailed} onRetry={() => void refreshEverything(queryClient)} />
  ) : null;
}
