/*
 * Builds the checks for the body and goal fields: a test of the typed number and the message for
 * one that fails. The limits are kept in metric units, so the test converts the typed value back,
 * while the message shows the limits in the user's own units.
 */
import type { StringTable } from '@/i18n/strings';
import type { Units } from '@/state/stored/profile';
import {
  BODY_FAT_PCT,
  bodyFatFits,
  GOAL_FAT_RANGE,
  type GoalWeightRange,
  goalFatFits,
  goalWeightFits,
  HEIGHT_CM,
  heightFits,
  WEIGHT_KG,
  weightFits,
} from '../targets/ranges';
import { cmToDisplay, displayToCm, displayToKg, heightUnit, kgToDisplay, shownRange, weightUnit } from '../units';

/** What a field allows, in the units that the user types. */
export interface Check {
  /**
   * Takes the number as typed, not yet converted to metric.
   */
  fits(value: number): boolean;
  /** Stands under a field whose number does not fit. */
  offText: string;
}

export type BodyChecks = Record<'height' | 'weight' | 'bodyFat', Check>;

export function bodyChecks(t: StringTable, units: Units): BodyChecks {
  // The shown bounds are whole numbers that lie inside the real ones: 30 to 300 kg becomes 67 to
  // 661 lb.
  const heights = shownRange(HEIGHT_CM, (cm) => cmToDisplay(cm, units));
  const weights = shownRange(WEIGHT_KG, (kg) => kgToDisplay(kg, units));
  return {
    height: {
      // Tests against the metric bound, not the rounded one in the message, so 47.3 in passes
      // although the message starts at 48.
      fits: (value) => heightFits(displayToCm(value, units)),
      offText: t.heightOff(heights.min, heights.max, heightUnit(units)),
    },
    weight: {
      fits: (value) => weightFits(displayToKg(value, units)),
      offText: t.weightOff(weights.min, weights.max, weightUnit(units)),
    },
    bodyFat: { fits: bodyFatFits, offText: t.bodyFatOff(BODY_FAT_PCT.min, BODY_FAT_PCT.max) },
  };
}

export function goalWeightCheck(t: StringTable, units: Units, range: GoalWeightRange): Check {
  const { min, max } = shownRange({ min: range.minKg, max: range.maxKg }, (kg) => kgToDisplay(kg, units));
  return {
    // The same range feeds the test and the message, so they cannot drift apart.
    fits: (value) => goalWeightFits(displayToKg(value, units), range),
    offText: t.goalWeightOff(min, max, weightUnit(units)),
  };
}

export function goalFatCheck(t: StringTable): Check {
  // Percentages are the same in both unit systems, so nothing is converted.
  return { fits: goalFatFits, offText: t.goalFatOff(GOAL_FAT_RANGE.min, GOAL_FAT_RANGE.max) };
}
