/*
 * Connects the goal weight and goal body fat inputs to the settings store. Numbers are stored
 * while they are typed, so each edit begins with a checkpoint that can put the earlier settings
 * back. The weight also carries a journey, its start date and start weight, and two refs track
 * whether a new goal is awaited and which settings the edit began from. Asking for a new goal
 * changes no setting until a number that fits is typed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useT } from '@/i18n/useT';
import { goalFatCheck, goalWeightCheck } from '@/lib/body/form/checks';
import { goalWeightPatch } from '@/lib/body/goal/goalEntry';
import { GOAL_FAT_RANGE, goalWeightRange } from '@/lib/body/targets/ranges';
import { displayToKg, fieldWeight, kgToDisplay } from '@/lib/body/units';
import { localDateOf } from '@/lib/time/localDate';
import { useParam } from '@/shell/navigation/useParam';
import { useSettings } from '@/state/settings';
import type { Profile } from '@/state/stored/profile';
import { useGoalField } from './useGoalField';

/**
 * These settings go back together, as a goal weight without its own start would measure progress
 * from the wrong point.
 */
const JOURNEY = ['goalWeightKg', 'goalStartDate', 'goalStartWeightKg'] as const;

/** Returns what puts these settings back as they are now. It writes, and so stamps, only when one has changed. */
function checkpointOf(fields: readonly (keyof Profile)[]): () => void {
  // The store replaces its state rather than changing it, so this reference keeps the old values
  // without a copy.
  const before = useSettings.getState();
  return () => {
    const now = useSettings.getState();
    const changed = fields.filter((field) => now[field] !== before[field]);
    if (changed.length > 0) now.setSettings(Object.fromEntries(changed.map((field) => [field, before[field]])));
  };
}

function useGoalWeight() {
  const t = useT();
  const units = useSettings((settings) => settings.units);
  const goalWeightKg = useSettings((settings) => settings.goalWeightKg);
  const setSettings = useSettings((settings) => settings.setSettings);
  // The shallow comparison keeps the same range as long as its limits are equal, even if it is
  // built anew on each settings update.
  const range = useSettings(
    useShallow((settings) => goalWeightRange(settings.heightCm, settings.currentWeightKg, settings.goalStartWeightKg)),
  );
  // Until a weight for the new goal is typed, the old goal stands.
  const newGoalPending = useRef(false);
  // The settings that each stored number of one edit is worked out from, so that numbers passed on
  // the way don't become the base for the next.
  const beforeEdit = useRef<Profile>(useSettings.getState());
  // A weight that is passed on the way while typing must not be celebrated as reached.
  const [quiet, setQuiet] = useState(false);

  function setGoalWeight(value: number | null) {
    setQuiet(true);
    // An emptied field normally clears the goal, but while a new one is awaited it must leave the
    // old goal alone.
    if (value === null && newGoalPending.current) return;
    const kg = value === null ? null : displayToKg(value, units);
    setSettings(goalWeightPatch(beforeEdit.current, kg, newGoalPending.current, localDateOf()));
    // The first number starts the new goal. Later digits of the same edit must correct that goal
    // and not start another, so the base moves to the settings just stored and the flag is
    // dropped.
    if (newGoalPending.current) beforeEdit.current = useSettings.getState();
    newGoalPending.current = false;
  }

  // Runs when an edit begins. Undoing restores the pending flag along with the settings, so after
  // a refused number the next one still starts a new goal. The target date is only included when a
  // new goal was awaited.
  function checkpoint() {
    beforeEdit.current = useSettings.getState();
    const wasPending = newGoalPending.current;
    const putBack = checkpointOf(wasPending ? [...JOURNEY, 'goalTargetDate'] : JOURNEY);
    return () => {
      putBack();
      newGoalPending.current = wasPending;
    };
  }

  const weight = useGoalField({
    ...goalWeightCheck(t, units, range),
    stored: goalWeightKg === null ? null : fieldWeight(goalWeightKg, units),
    max: kgToDisplay(range.maxKg, units),
    store: setGoalWeight,
    checkpoint,
  });

  // The flag must be set before restart, which takes a checkpoint that reads it.
  function newGoal() {
    newGoalPending.current = true;
    weight.restart();
  }

  // Converts to the units of the field, since setGoalWeight turns its value back into kilograms.
  function pickWeight(kg: number) {
    weight.pick(fieldWeight(kg, units));
  }

  return { weight, quiet, newGoal, pickWeight };
}

function useGoalFat() {
  const t = useT();
  const setSettings = useSettings((settings) => settings.setSettings);
  return useGoalField({
    ...goalFatCheck(t),
    stored: useSettings((settings) => settings.goalBodyFatPct),
    max: GOAL_FAT_RANGE.max,
    // Body fat has no journey of its own, so the number, or null for an emptied field, is stored
    // as it is.
    store: (goalBodyFatPct) => setSettings({ goalBodyFatPct }),
    checkpoint: () => checkpointOf(['goalBodyFatPct']),
  });
}

/** The two goal fields. Opened with `new=1`, the screen asks for a new goal once the old one shows as reached. */
export function useGoalEntry(reached: boolean) {
  const entry = useGoalWeight();
  const fat = useGoalFat();
  // Goes false again as soon as the new goal makes the old one no longer count as reached.
  const wantsNewGoal = useParam('new') === '1' && reached;
  // Survives that change, so reaching a goal later on the same screen doesn't empty the field
  // again.
  const asked = useRef(false);

  // An effect event sees the latest entry without making it a dependency, which would rerun the
  // effect on each render.
  const askOnce = useEffectEvent(() => {
    if (!asked.current) entry.newGoal();
    asked.current = true;
  });
  useEffect(() => {
    if (wantsNewGoal) askOnce();
  }, [wantsNewGoal]);

  return { ...entry, fat };
}
