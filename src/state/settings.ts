import { setScoreCare } from '@/lib/catalog/quality/preferences/care';
import { createId } from '@/lib/ids/createId';
import { nowIso } from '@/lib/time/instant';
import { photoStore } from '@/platform/photos/store/photoStore';
import { createPersistedStore } from './persisted';
import type { ProgressPhoto } from './stored/progressPhotos';
import { DEFAULT_PERSONAL_SETTINGS, DEFAULT_SETTINGS, parseSettings, type SettingsState } from './stored/settingsState';
import type { Tab } from './stored/tabBar';

interface SettingsActions {
  /** Makes the next analysis fail, to try out its error states. Never persisted. */
  forceNextAnalysisFail: boolean;
  consumeForceFail(): boolean;

  /** Stamps the change so that it syncs, unless the patch brings its own stamp. `setState` writes without one. */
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

    setSettings: (patch) => set({ ...patch, settingsUpdatedAt: patch.settingsUpdatedAt ?? nowIso() }),
    resetToDefaults() {
      deleteFilesOf(get().progressPhotos);
      set({ ...CLEARED, settingsUpdatedAt: nowIso() });
    },
    forgetPerson() {
      deleteFilesOf(get().progressPhotos);
      set({ ...CLEARED, settingsUpdatedAt: null });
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
