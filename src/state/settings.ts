import { setScoreCare } from '@/lib/catalog/quality/care';
import { changedEntries, stamped } from '@/lib/cloud/syncedSettings';
import { createId } from '@/lib/ids/createId';
import { instantAfter, nowIso } from '@/lib/time/instant';
import { unique } from '@/lib/values/lists';
import { photoStore } from '@/platform/photos/store/photoStore';
import { createPersistedStore } from './persisted';
import type { ProgressPhoto } from './stored/progressPhotos';
import {
  DEFAULT_PERSONAL_SETTINGS,
  DEFAULT_SETTINGS,
  NEVER_CHANGED,
  parseSettings,
  type SettingsState,
} from './stored/settingsState';
import type { Tab } from './stored/tabBar';

interface SettingsActions {
  /** Makes the next analysis fail, to try out its error states. Never persisted. */
  forceNextAnalysisFail: boolean;
  consumeForceFail(): boolean;

  /** Stamps the entries that it changes, so that they sync. `setState` writes without a stamp. */
  setSettings(patch: Partial<SettingsState>): void;
  /** Stamped, so that the reset reaches the person's other devices. */
  resetToDefaults(): void;
  /** Leaves no stamp, so that the next person's cloud settings win. */
  forgetPerson(): void;

  // The bar and the photos stay on the device, so these leave the stamp alone.
  setTabBar(tabBar: readonly Tab[]): void;
  addProgressPhoto(photo: Omit<ProgressPhoto, 'id'>): void;
  removeProgressPhoto(id: string): void;
}

const CLEARED = { ...DEFAULT_PERSONAL_SETTINGS, forceNextAnalysisFail: false };

/** A progress photo's file goes with its entry: nothing else knows of it. */
function deleteFilesOf(photos: readonly ProgressPhoto[]): void {
  for (const { uri } of photos) photoStore.remove(uri).catch((error) => console.warn('photo not deleted', error));
}

export const useSettings = createPersistedStore<SettingsState, SettingsActions>(
  // The default language comes from a cookie that the browser forgets.
  { key: 'velmaris.settings', defaults: DEFAULT_SETTINGS, savesDefaults: true, parse: parseSettings },
  (set, get) => ({
    forceNextAnalysisFail: false,
    consumeForceFail() {
      const forced = get().forceNextAnalysisFail;
      if (forced) set({ forceNextAnalysisFail: false });
      return forced;
    },

    setSettings(patch) {
      const { settingStamps, unsentSettings } = get();
      const changed = changedEntries(get(), patch);
      set({
        ...patch,
        settingsUpdatedAt: nowIso(),
        settingStamps: { ...settingStamps, ...stamped(changed, (name) => instantAfter(settingStamps[name] ?? 0)) },
        unsentSettings: unique([...unsentSettings, ...changed]),
      });
    },
    resetToDefaults() {
      deleteFilesOf(get().progressPhotos);
      get().setSettings(CLEARED);
    },
    forgetPerson() {
      deleteFilesOf(get().progressPhotos);
      set({ ...CLEARED, ...NEVER_CHANGED });
    },

    setTabBar: (tabBar) => set({ tabBar }),
    addProgressPhoto: (photo) => set({ progressPhotos: [{ id: createId(), ...photo }, ...get().progressPhotos] }),
    removeProgressPhoto(id) {
      const { progressPhotos } = get();
      deleteFilesOf(progressPhotos.filter((photo) => photo.id === id));
      set({ progressPhotos: progressPhotos.filter((photo) => photo.id !== id) });
    },
  }),
);

// The first listener of all, so that whatever redraws for a change already scores with the new set.
useSettings.subscribe(() => setScoreCare(useSettings.getState().scoreCare));
