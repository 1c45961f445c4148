import { isRecord, parseJson } from '@/lib/values/json';
import { keyValue } from '@/platform/storage/keyValue';
import { saveSettings } from '@/state/saveSettings';
import { useSettings } from '@/state/settings';
import { type Household, parseHousehold } from '@/state/stored/household';

const OLDER_KEY = 'velmaris.household';

function householdIn(stored: unknown): Household | null {
  return isRecord(stored) && isRecord(stored.state) ? parseHousehold(stored.state.household) : null;
}

/** Moves a household that the device holds under its own key into the settings, unless they have one. */
export async function adoptOlderHousehold(): Promise<void> {
  await useSettings.loaded;
  // Settings that could not be read may hold a household, and would not save this one.
  if (useSettings.isUnread()) return;
  const text = await keyValue.get(OLDER_KEY);
  if (!text) return;

  const household = householdIn(parseJson(text));
  if (household && !useSettings.getState().household) saveSettings({ household });
  await keyValue.remove(OLDER_KEY);
}
