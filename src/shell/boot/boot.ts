import { bootCloudSession } from '@/lib/account/session/start';
import { tidyPhotoFiles } from '@/lib/diary/photos/tidy';
import { invalidateEverything } from '@/lib/diary/queries/cache';
import { dayQuery } from '@/lib/diary/queries/reads';
import { initDatabase } from '@/lib/diary/store/openRepository';
import { watchSavedBaskets } from '@/lib/prices/basket/useBasket';
import { SECOND_MS } from '@/lib/time/instant';
import { localDateOf } from '@/lib/time/localDate';
import { backButton } from '@/platform/app/backButton';
import { splash } from '@/platform/launch/splash';
import { otherTabs } from '@/platform/page/otherTabs';
import { requestPersistentStorage } from '@/platform/storage/browser/persistence';
import { useAccount, waitForAccountHydration } from '@/state/account';
import { injectWebStyles } from '@/ui/web/injectWebStyles';
import { watchInstallPrompt } from '../install/useInstall';
import { queryClient } from '../queryClient';
import { isAtRest } from '../updates/atRest';
import { startWebUpdates } from '../updates/autoUpdate';
import { giveWayWhileSignedOut, takeGaveWay } from './givingWay';

/** Keeps the tidying off the path of the first screen. */
const TIDY_DELAY_MS = 5 * SECOND_MS;

/** Storage can leave a request unanswered for good. */
const OPENING_LIMIT_MS = 15 * SECOND_MS;

export type BootState = { phase: 'opening' | 'openElsewhere' | 'gaveWay' | 'stalled' | 'failed' } | { phase: 'booted' };

/** What can't wait for the first render. */
export function prepareLaunch(): void {
  injectWebStyles();
  backButton.setUp();
  watchInstallPrompt();
  void watchSavedBaskets();
  splash.hold();
}

/** Opens the diary and starts the work behind the screens. After a failure, and only then, it may be run again. */
export async function boot(report: (state: BootState) => void): Promise<void> {
  if (takeGaveWay()) return report({ phase: 'gaveWay' });
  report({ phase: 'opening' });
  otherTabs.ask();
  const limit = setTimeout(() => interrupt({ phase: 'stalled' }), OPENING_LIMIT_MS);

  function interrupt(state: BootState): void {
    clearTimeout(limit);
    report(state);
    splash.hide();
  }

  try {
    await initDatabase(() => interrupt({ phase: 'openElsewhere' }));
  } catch (failure) {
    console.warn('diary not opened', failure);
    return interrupt({ phase: 'failed' });
  }
  await waitForAccountHydration();
  // Read now, today's meals are in the first drawing. During it, every answer from the database would have to wait.
  if (useAccount.getState().user) await queryClient.prefetchQuery(dayQuery(localDateOf()));
  clearTimeout(limit);
  report({ phase: 'booted' });

  void bootCloudSession(queryClient);
  requestPersistentStorage().catch(() => false);
  setTimeout(tidyPhotos, TIDY_DELAY_MS);
  startWebUpdates(isAtRest);
  giveWayWhileSignedOut();
}

async function tidyPhotos(): Promise<void> {
  try {
    const { moved } = await tidyPhotoFiles();
    if (moved === 0) return;
    console.info(`moved ${moved} photo(s) out of the diary cache`);
    await invalidateEverything(queryClient);
  } catch (failure) {
    console.warn('photo migration deferred', failure);
  }
}
