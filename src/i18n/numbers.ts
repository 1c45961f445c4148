import { roundTo } from '@/lib/values/numbers';
import type { UiLocale } from './locale';

const MARKS: Record<UiLocale, { decimal: string; thousands: string }> = {
  en: { decimal: '.', thousands: ',' },
  el: { decimal: ',', thousands: '.' },
};

let numberLocale: UiLocale = 'en';

/** `useT` calls this, so that numbers and words change language together. */
export function setNumberLocale(locale: UiLocale): void {
  numberLocale = locale;
}

/** At most `digits` decimals, without zeros at the end and without grouping. */
export function formatDecimal(value: number, digits = 1, locale = numberLocale): string {
  return String(roundTo(value, digits)).replace('.', MARKS[locale].decimal);
}

/** A half is written "½", as in "1½". */
export function formatServings(value: number, locale = numberLocale): string {
  const rounded = roundTo(value, 1);
  if (rounded % 1 !== 0.5) return formatDecimal(rounded, 1, locale);
  return `${Math.floor(rounded) || ''}½`;
}

/** A whole number with its thousands marked: "12,345", in Greek "12.345". */
export function groupDigits(count: number, locale = numberLocale): string {
  return String(count).replace(/\B(?=(\d{3})+$)/g, MARKS[locale].thousands);
}
