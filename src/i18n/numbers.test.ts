/*
 * Checks how numbers are rounded and marked in both languages, from the plain formatters up to
 * whole lines of macros and amounts. The formatters fall back on a locale held in module state, so
 * the reset after each test keeps a switch to Greek from reaching the next one.
 */
import { afterEach, expect, test } from 'vitest';
import { formatMeasured } from '@/lib/amounts/convert';
import { formatAmount } from '@/lib/amounts/format';
import { GRAMS } from '@/lib/amounts/measure';
import { formatMacrosLine } from '@/lib/meal/macrosLine';
import { formatGrams, formatKcal } from './amounts';
import { formatDecimal, formatServings, groupDigits, setNumberLocale } from './numbers';
import { EL } from './strings';

afterEach(() => setNumberLocale('en'));

// A value that rounds to zero loses its minus sign, and 1234.56 gets no thousands mark.
test.each([
  [75.25, 1, '75.3'],
  [2.04, 1, '2'],
  [1.2, 2, '1.2'],
  [-0.04, 1, '0'],
  [-2.36, 1, '-2.4'],
  [1234.56, 1, '1234.6'],
])('%d with at most %d decimals is written %s', (value, digits, text) => {
  expect(formatDecimal(value, digits)).toBe(text);
});

test('servings write a half as a fraction', () => {
  expect([0, 0.45, 1.25, 1.5, 2].map((value) => formatServings(value))).toEqual(['0', '½', '1.3', '1½', '2']);
});

test('digits are grouped in thousands', () => {
  expect([999, 1000, 1234567].map((count) => groupDigits(count))).toEqual(['999', '1,000', '1,234,567']);
});

// The unrounded value decides: 9.96 is below ten, so it gets one decimal, rounds to 10.0 and drops
// the zero.
test('amounts keep a decimal only below ten grams', () => {
  expect([0, 4.25, 9.96, 12.5].map(formatGrams)).toEqual(['0 g', '4.3 g', '10 g', '13 g']);
  expect(formatKcal(99.5)).toBe('100');
});

test('numbers follow the number locale unless they are given a language', () => {
  setNumberLocale('el');
  const macros = { kcal: 512.4, proteinG: 23.46, carbG: 8.25, fatG: 30 };
  expect(formatMacrosLine(macros, EL.macroLetters)).toBe('512 kcal · Π 23 · Υ 8,3 · Λ 30');
  expect([formatAmount(2.5, GRAMS, EL), formatMeasured(2.5, GRAMS)]).toEqual(['2,5 g', '2,5 g']);
  expect(formatDecimal(2.5, 1, 'en')).toBe('2.5');
});
