/*
 * Works out, for components, how much effort the stored goal takes and which other goals could be
 * offered. Both hooks pick the same few body fields out of the settings, give null until the
 * figures they need are known, and compute again only when an input changes.
 */
import { useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useSettings } from '@/state/settings';
import type { Profile } from '@/state/stored/profile';
import { ageFromBirthYear, type DailyTargets } from '../targets/dailyTargets';
import type { GoalMath } from '../targets/goalMath';
import type { GoalEffort } from './effort';
import { goalEffort } from './goalEffort';
import { type GoalOption, goalOptions } from './goalOptions';

/**
 * Builds a new object on each call, so both hooks wrap it in useShallow, which hands back the
 * earlier object while its fields are equal. Without that, the memo keyed on body would never
 * hold.
 */
function bodyOf(profile: Profile) {
  return {
    currentKg: profile.currentWeightKg,
    goalKg: profile.goalWeightKg,
    startKg: profile.goalStartWeightKg,
    heightCm: profile.heightCm,
    sex: profile.sex,
    birthYear: profile.birthYear,
    currentFatPct: profile.currentBodyFatPct,
    goalFatPct: profile.goalBodyFatPct,
  };
}

export function useGoalEffort(math: GoalMath | null, targets: DailyTargets | null): GoalEffort | null {
  const body = useSettings(useShallow(bodyOf));
  return useMemo(() => {
    const { currentKg, goalKg, birthYear } = body;
    if (!math || !targets || currentKg === null || goalKg === null || birthYear === null) return null;
    const { kcal, proteinG } = targets;
    // The checked values come after the spread, so that they replace the nullable ones in body.
    return goalEffort({ ...body, currentKg, goalKg, age: ageFromBirthYear(birthYear), math, kcal, proteinG });
  }, [body, math, targets]);
}

export function useGoalOptions(): GoalOption[] | null {
  const { currentKg, goalKg, goalFatPct, currentFatPct, heightCm } = useSettings(useShallow(bodyOf));
  return useMemo(() => {
    if (currentKg === null || goalKg === null) return null;
    return goalOptions(currentKg, goalKg, goalFatPct, currentFatPct, heightCm);
  }, [currentKg, goalKg, goalFatPct, currentFatPct, heightCm]);
}
