import { basketsFromCloud } from '@/lib/prices/basket/savedBasket';
import { instantOf } from '@/lib/time/instant';
import { sameJson } from '@/lib/values/json';
import { uniqueBy } from '@/lib/values/lists';
import { pick } from '@/lib/values/records';
import { useSettings } from '@/state/settings';
import { DEFAULT_SETTINGS, parseSettings, type SettingsState } from '@/state/stored/settingsState';
import { newestFirst, parseSnapshots } from '@/state/stored/snapshots';
import { type StampedSettings, SYNCED_SETTINGS, type SyncedSetting, type WireSettings } from './wire';

export type SettingsSlice = Pick<SettingsState, SyncedSetting>;

let applying = false;

export function settingsSlice(): SettingsSlice {
  return pick(useSettings.getState(), SYNCED_SETTINGS);
}

/** For a watcher of the settings' stamp: what came from the cloud needs no push. */
export function isApplyingCloudSettings(): boolean {
  return applying;
}

/** Takes the cloud's settings, with their stamp, if they are later than the device's. */
export function applyCloudSettings({ settings, settingsUpdatedAt }: StampedSettings): void {
  const device = useSettings.getState();
  if (!settings || instantOf(settingsUpdatedAt) <= instantOf(device.settingsUpdatedAt)) return;

  const received = parseSlice({
    snapshots: device.snapshots,
    ...settings,
    baskets: basketsFromCloud(settings.baskets, device.baskets, Boolean(device.settingsUpdatedAt)),
  });
  applying = true;
  try {
    device.setSettings({ ...received, settingsUpdatedAt });
  } finally {
    applying = false;
  }
}

/**
 * Settings that were changed before the device first saw the cloud's are later than those, yet mostly defaults. So
 * they don't replace the cloud's: only what was changed is laid over them, and the result is stamped to be pushed.
 */
export function joinCloudSettings({ settings, settingsUpdatedAt }: StampedSettings): void {
  const device = useSettings.getState();
  if (instantOf(device.settingsUpdatedAt) <= instantOf(settingsUpdatedAt)) return;

  const changed = SYNCED_SETTINGS.filter((key) => !sameJson(device[key], DEFAULT_SETTINGS[key]));
  const snapshots = [...device.snapshots, ...parseSnapshots(settings?.snapshots)];
  device.setSettings(
    parseSlice({
      ...settings,
      ...pick(device, changed),
      snapshots: uniqueBy(snapshots, ({ id }) => id).sort(newestFirst),
      baskets: basketsFromCloud(settings?.baskets, device.baskets, false),
    }),
  );
}

function parseSlice(settings: WireSettings): Partial<SettingsSlice> {
  return pick(parseSettings(settings), SYNCED_SETTINGS);
}
