import { useProposals } from '@/lib/barcode/proposals/useProposals';
import { useHealth } from '@/lib/body/health/useHealth';
import { writeSessionToken } from '@/lib/cloud/session';
import { storeCapturedPhoto } from '@/lib/diary/photos/mealPhotos';
import { getRepository, initDatabase } from '@/lib/diary/store/openRepository';
import { pullAndMergeCloud } from '@/lib/diary/sync/pull';
import { unsentMeals } from '@/lib/diary/sync/push';
import { pushCloudNow, scheduleCloudPush } from '@/lib/diary/sync/scheduler';
import { afterDeleteAccount, resetEverything } from '@/lib/diary/sync/session/erase';
import { afterSignOut, pushBeforeSignOut } from '@/lib/diary/sync/session/signOut';
import { afterSignIn, bootCloudSession } from '@/lib/diary/sync/session/start';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { storedPhotos } from '@/platform/photos/photoStore.fake';
import { storedValues } from '@/platform/storage/keyValue.fake';
import { useAccount } from '@/state/account';
import { useSettings } from '@/state/settings';

/** What a simulation can reach of a running app. Elsewhere, import only its type: every launch has a copy of its own. */
export const app = {
  stores: { useAccount, useSettings, useBasket, useHealth, useProposals },
  storage: { storedValues, storedPhotos },
  ...{ initDatabase, getRepository, storeCapturedPhoto },
  ...{ pullAndMergeCloud, pushCloudNow, scheduleCloudPush, unsentMeals },
  ...{ writeSessionToken, bootCloudSession, afterSignIn, pushBeforeSignOut, afterSignOut },
  ...{ resetEverything, afterDeleteAccount },
};
