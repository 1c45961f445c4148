import { parseDecimal } from '@/lib/values/numbers';

// A model or a stranger wrote these values. One that makes no sense counts as not given.

import { isBetween, isFiniteNumber } from '@/lib/values/numbers';

const NAME_LENGTH = 120;
const DECIMAL = /^\d+([.,]\d+)?$/;
const STANDS_FOR_NOTHING = /^(null|none|unknown|undefined|n\/a|-*)$/i;

/** One line that PostgreSQL can hold, which rules out a NUL and half a surrogate pair. */
export function oneLine(text: string, maxLength: number): string {
  return text
    .replace(/[\s\p{Cc}]+/gu, ' ')
    .trim()
    .slice(0, maxLength)
    .toWellFormed();
}

export function textOf(value: unknown, maxLength = NAME_LENGTH): string | null {
  const text = typeof value === 'string' ? oneLine(value, maxLength) : '';
  return STANDS_FOR_NOTHING.test(text) ? null : text;
}

/** From a number, or from a text such as "12,5". */
export function numberOf(value: unknown, min: number, max: number): number | null {
  const number = typeof value === 'string' && DECIMAL.test(value.trim()) ? parseDecimal(value) : value;
  return isFiniteNumber(number) && isBetween(number, min, max) ? number : null;
}
