import type { Units } from '@/state/stored/profile';
import { heightFits, weightFits } from '../targets/ranges';
import { cmToDisplay, displayToCm, displayToKg, fieldWeight, roundDisplay } from '../units';

const LAST_DIGIT = 0.1;

/** Rounding can carry a value over its bound (230 cm is 90.55 in), and its field would then refuse and clear it. */
function keptInside(shown: number, fits: (value: number) => boolean): number {
  return [shown, roundDisplay(shown - LAST_DIGIT), roundDisplay(shown + LAST_DIGIT)].find(fits) ?? shown;
}

export function shownHeight(cm: number, units: Units): number {
  const shown = roundDisplay(cmToDisplay(cm, units));
  return heightFits(cm) ? keptInside(shown, (value) => heightFits(displayToCm(value, units))) : shown;
}

export function shownWeight(kg: number, units: Units): number {
  const shown = fieldWeight(kg, units);
  return weightFits(kg) ? keptInside(shown, (value) => weightFits(displayToKg(value, units))) : shown;
}
