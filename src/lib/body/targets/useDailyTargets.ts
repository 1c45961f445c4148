/*
 * Connects the settings store to the target calculation: it selects the fields that matter,
 * computes from them and writes back a patch when some are implausible.
 */
import { useEffect, useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';
import type { LocalDate } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import { implausibleCleared, type ProfileTargets, profileTargets, type TargetProfile } from './profileTargets';

/**
 * Fields left out here, such as the goal's start date, don't trigger a new calculation. A field
 * that the calculation starts to use must be added.
 */
function targetProfileOf(settings: TargetProfile): TargetProfile {
  return {
    currentWeightKg: settings.currentWeightKg,
    heightCm: settings.heightCm,
    birthYear: settings.birthYear,
    sex: settings.sex,
    activityLevel: settings.activityLevel,
    currentBodyFatPct: settings.currentBodyFatPct,
    goalWeightKg: settings.goalWeightKg,
    goalBodyFatPct: settings.goalBodyFatPct,
    goalTargetDate: settings.goalTargetDate,
    goalStartWeightKg: settings.goalStartWeightKg,
    maintenanceKcal: settings.maintenanceKcal,
  };
}

/** The targets of the current day. Also clears implausible values from the settings, which can arrive by sync. */
export function useDailyTargets(today: LocalDate): ProfileTargets {
  const profile = useSettings(useShallow(targetProfileOf));

  useEffect(() => {
    // The patch changes the profile and so runs this effect again; the cleared values are null by
    // then, which yields no patch and ends the loop.
    const patch = implausibleCleared(profile);
    if (patch) useSettings.getState().setSettings(patch);
  }, [profile]);

  return useMemo(() => profileTargets(profile, today), [profile, today]);
}
