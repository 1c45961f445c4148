import { formatDecimal } from '@/i18n/numbers';
import { roundTo } from '@/lib/values/numbers';
import type { Units } from '@/state/stored/profile';
import type { Range } from './targets/ranges';

const LB_PER_KG = 2.20462;
const CM_PER_INCH = 2.54;

export function kgToDisplay(kg: number, units: Units): number {
  return units === 'imperial' ? kg * LB_PER_KG : kg;
}

export function displayToKg(value: number, units: Units): number {
  return units === 'imperial' ? value / LB_PER_KG : value;
}

export function cmToDisplay(cm: number, units: Units): number {
  return units === 'imperial' ? cm / CM_PER_INCH : cm;
}

export function displayToCm(value: number, units: Units): number {
  return units === 'imperial' ? value * CM_PER_INCH : value;
}

/** The same in both languages. */
export function weightUnit(units: Units): string {
  return units === 'imperial' ? 'lb' : 'kg';
}

export function heightUnit(units: Units): string {
  return units === 'imperial' ? 'in' : 'cm';
}

/** The number alone, for a text that places the unit itself. */
export function formatWeight(kg: number, units: Units): string {
  return formatDecimal(kgToDisplay(kg, units));
}

/** The number and its unit, for a text that takes them as two arguments. */
export function weightAndUnit(kg: number, units: Units): [string, string] {
  return [formatWeight(kg, units), weightUnit(units)];
}

/** "72.5 kg" */
export function formatWeightWithUnit(kg: number, units: Units): string {
  return `${formatWeight(kg, units)} ${weightUnit(units)}`;
}

/** A field holds one decimal. */
export function roundDisplay(value: number): number {
  return roundTo(value, 1);
}

/** A weight as a field holds it. */
export function fieldWeight(kg: number, units: Units): number {
  return roundDisplay(kgToDisplay(kg, units));
}

/** Whole bounds for a message, rounded inwards: a bound that is named must also be accepted. */
export function shownRange({ min, max }: Range, toDisplay: (value: number) => number): Range {
  return { min: Math.ceil(toDisplay(min)), max: Math.floor(toDisplay(max)) };
}
