import { useSettings } from '@/state/settings';
import { DEFAULT_PROFILE } from '@/state/stored/profile';
import { useHealth } from '../health/useHealth';

/** Forgets the body, the goal and every measurement. Units and cuisine are preferences, and stay. */
export function resetPlan(): void {
  const { units, cuisineRegion, setSettings } = useSettings.getState();
  setSettings({ ...DEFAULT_PROFILE, units, cuisineRegion, snapshots: [] });
  useHealth.getState().clear();
}
