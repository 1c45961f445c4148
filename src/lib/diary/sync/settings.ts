import {
  changedEntries,
  laterEntries,
  mergeEntries,
  onlyEntries,
  type StampedEntries,
  SYNCED_SETTINGS,
  stamped,
} from '@/lib/cloud/syncedSettings';
import { sameJson } from '@/lib/values/json';
import { pick } from '@/lib/values/records';
import { useSettings } from '@/state/settings';
import { DEFAULT_PERSONAL_SETTINGS, parseSettings } from '@/state/stored/settingsState';
import type { StampedSettings } from './wire';

export function outgoingSettings(names: string[]): StampedEntries {
  const device = useSettings.getState();
  return onlyEntries({ settings: device, settingStamps: device.settingStamps }, names);
}

/** Takes what is later in the cloud, and notes what is later here as unsent. */
export function mergeCloudSettings({ settings, settingStamps = {} }: StampedSettings): void {
  const device = useSettings.getState();
  // What a visitor set has no stamp. It is kept where the account holds nothing in its place.
  const visitors = stamped(changedEntries(device, DEFAULT_PERSONAL_SETTINGS), () => 0);
  const merged = mergeEntries(
    { settings: settings ?? {}, settingStamps },
    { settings: device, settingStamps: { ...visitors, ...device.settingStamps } },
  );

  const received = parseSettings({ ...DEFAULT_PERSONAL_SETTINGS, ...merged.settings });
  const next = {
    ...pick(received, SYNCED_SETTINGS),
    settingStamps: merged.settingStamps,
    unsentSettings: laterEntries(merged.settingStamps, settingStamps),
  };
  // A value that is only a copy of the one in place would redraw, and rescore, all that depends on it.
  const keys = [...SYNCED_SETTINGS, 'settingStamps', 'unsentSettings'] as const;
  useSettings.setState(
    pick(
      next,
      keys.filter((key) => !sameJson<unknown>(next[key], device[key])),
    ),
  );
}
