import * as erase from '@/lib/account/session/erase';
import * as signOut from '@/lib/account/session/signOut';
import * as start from '@/lib/account/session/start';
import { useReadings } from '@/lib/analysis/allowance/readings';
import { useProposals } from '@/lib/barcode/proposals/useProposals';
import { useHealth } from '@/lib/body/health/useHealth';
import * as session from '@/lib/cloud/session';
import * as queue from '@/lib/diary/actions/analysisQueue';
import * as moving from '@/lib/diary/actions/changeMealWhen';
import * as capture from '@/lib/diary/actions/logCapture';
import * as logging from '@/lib/diary/actions/logFoods';
import * as photos from '@/lib/diary/photos/mealPhotos';
import * as tidy from '@/lib/diary/photos/tidy';
import * as removal from '@/lib/diary/queries/removal';
import * as repository from '@/lib/diary/store/openRepository';
import * as pull from '@/lib/diary/sync/pull';
import * as scheduler from '@/lib/diary/sync/scheduler';
import * as unsent from '@/lib/diary/sync/unsent';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { storedPhotos } from '@/platform/photos/store/photoStore.fake';
import { storedValues } from '@/platform/storage/keyValue.fake';
import { useAccount } from '@/state/account';
import { useCapture } from '@/state/capture';
import { useSettings } from '@/state/settings';
import { useUndo } from '@/state/undo';

/** What a simulation can reach of a running app. Elsewhere, import only its type: every launch has a copy of its own. */
export const app = {
  stores: { useAccount, useCapture, useSettings, useBasket, useHealth, useProposals, useReadings, useUndo },
  storage: { storedValues, storedPhotos },
  ...repository,
  ...photos,
  ...tidy,
  ...logging,
  ...capture,
  ...queue,
  ...moving,
  ...removal,
  ...pull,
  ...unsent,
  ...scheduler,
  ...session,
  ...start,
  ...signOut,
  ...erase,
};
