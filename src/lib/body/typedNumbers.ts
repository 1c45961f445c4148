/*
 * Cleans what is typed into number fields and reads it as a value, or as null when it is not
 * usable. Parsing runs the same cleaning as display, so the number read matches the text shown.
 */
import { parseDecimal, positiveOrZero } from '@/lib/values/numbers';
import { birthYearFits } from './targets/ranges';

export const YEAR_DIGITS = 4;

export function digitsOf(text: string): string {
  return text.replace(/\D/g, '');
}

/** The digits and the first decimal mark, which may be a point or a comma in either language. */
export function sanitizeDecimalInput(text: string): string {
  const markAt = text.search(/[.,]/);
  if (markAt < 0) return digitsOf(text);
  // For "1.2.3" this joins "1", "." and "23" into "1.23".
  return digitsOf(text.slice(0, markAt)) + text.charAt(markAt) + digitsOf(text.slice(markAt));
}

export function parsePositiveNumber(text: string): number | null {
  // Zero is falsy and so becomes null.
  return positiveOrZero(parseDecimal(sanitizeDecimalInput(text))) || null;
}

export function sanitizeYearInput(text: string): string {
  return digitsOf(text).slice(0, YEAR_DIGITS);
}

export function parseBirthYear(text: string, now = new Date()): number | null {
  const year = Number(sanitizeYearInput(text));
  return birthYearFits(year, now) ? year : null;
}
