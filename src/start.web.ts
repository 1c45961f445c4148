import './platform/page/dropReservedParams.web';
import 'expo-router/entry';
// What a visitor needs in order to sign in comes with the first script. Every other route is fetched on its own.
// An `import()` in this code needs a target that no file imports statically, or Metro gives it no script to fetch.
import './routes/_layout';
import './routes/(tabs)/_layout';
import './routes/(tabs)/shop/_layout';
import './routes/sign-in';
import { addTexts } from './i18n/strings';
import { loadSharedCodeOnDemand } from './platform/launch/sharedCode';
import { afterIdle } from './shell/afterIdle';
import { useAccount } from './state/account';

/** Leaves the first screen its time. */
const MEAL_SCREEN_DELAY_MS = 2500;

loadSharedCodeOnDemand(async () => {
  addTexts((await import('./i18n/texts/families')).FAMILIES);
  // Every way of logging ends there, and it can't be drawn ahead of time as the search is.
  afterIdle(MEAL_SCREEN_DELAY_MS, () => import('./routes/meal/[id]').catch(() => undefined));
});

// Whoever is signed in goes on to a screen. Its code arrives while the diary opens.
void useAccount.loaded.then(() => {
  if (useAccount.getState().user) import('./routes/(tabs)').catch(() => undefined);
});
