import { useAccount } from './account';
import { useSettings } from './settings';
import type { SettingsState } from './stored/settingsState';

/** Stamped only while somebody is signed in: what a visitor sets must not outrank the account that they sign in to. */
export function saveSettings(patch: Partial<SettingsState>): void {
  if (useAccount.getState().user) useSettings.getState().setSettings(patch);
  else useSettings.setState(patch);
}
