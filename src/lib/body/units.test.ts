/*
 * Covers unit conversion, the bounds named in messages and the cleaning of typed numbers, using
 * the real height and weight limits.
 */
import { expect, test } from 'vitest';
import { HEIGHT_CM, WEIGHT_KG } from './targets/ranges';
import { parseBirthYear, parsePositiveNumber, sanitizeDecimalInput, sanitizeYearInput } from './typedNumbers';
import { cmToDisplay, displayToCm, displayToKg, fieldWeight, kgToDisplay, shownRange } from './units';

test('imperial values convert both ways, and metric ones stay', () => {
  expect(kgToDisplay(100, 'imperial')).toBeCloseTo(220.462);
  expect(cmToDisplay(180, 'imperial')).toBeCloseTo(70.87);
  expect(displayToCm(70, 'imperial')).toBeCloseTo(177.8);
  // 170 lb is stored as about 77.11 kg; rounding to one decimal on the way back must return
  // exactly what was typed.
  expect(fieldWeight(displayToKg(170, 'imperial'), 'imperial')).toBe(170);
  const conversions = [kgToDisplay, displayToKg, cmToDisplay, displayToCm];
  expect(conversions.map((convert) => convert(80, 'metric'))).toEqual([80, 80, 80, 80]);
});

test('a message names only bounds that are accepted', () => {
  // 120 cm is 47.2 in and 230 cm is 90.6 in, so 48 and 90 are the outermost whole inches that are
  // accepted.
  expect(shownRange(HEIGHT_CM, (cm) => cmToDisplay(cm, 'imperial'))).toEqual({ min: 48, max: 90 });
  expect(shownRange(WEIGHT_KG, (kg) => kgToDisplay(kg, 'imperial'))).toEqual({ min: 67, max: 661 });
});

// The minus sign is dropped like any other character that is not a digit, so "-3 kg" reads as 3.
test.each([
  ['72,5.3', '72,53', 72.53],
  ['1.2.3', '1.23', 1.23],
  ['5.', '5.', 5],
  ['.5', '.5', 0.5],
  ['-3 kg', '3', 3],
  ['0', '0', null],
  [',', ',', null],
  ['abc', '', null],
])('"%s" is shown as "%s" and read as %s', (typed, shown, value) => {
  expect([sanitizeDecimalInput(typed), parsePositiveNumber(typed)]).toEqual([shown, value]);
});

test('a birth year is four digits that give a possible age', () => {
  expect(sanitizeYearInput('19a85x7')).toBe('1985');
  // In 2025 the years 2013 and 1914 lie just outside the range of 1915 to 2012.
  const years = ['1990', '85', '', '2013', '1914'].map((text) => parseBirthYear(text, new Date(2025, 5, 1)));
  expect(years).toEqual([1990, null, null, null, null]);
});
