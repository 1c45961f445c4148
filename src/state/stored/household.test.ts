/*
 * Checks that parsing a stored household yields either null or a complete one within its ranges.
 */
import { expect, test } from 'vitest';
import { FAMILY_OF_FOUR, parseHousehold } from './household';

test('only an object is a household', () => {
  expect([undefined, null, 4, 'couple'].map(parseHousehold)).toEqual([null, null, null, null]);
  expect([{}, []].map(parseHousehold)).toEqual([FAMILY_OF_FOUR, FAMILY_OF_FOUR]);
});

test('counts are rounded and held to their ranges, and sound choices are kept', () => {
  const choices = { diet: 'none', days: 30, house: false, glutenFree: true };
  // 0 adults rise to the minimum of 1, 2.5 children round to 3, and 9 dogs fall to 4.
  expect(parseHousehold({ ...choices, adults: 0, children: 2.5, dogs: 9 })).toEqual({
    ...FAMILY_OF_FOUR,
    ...choices,
    adults: 1,
    children: 3,
    dogs: 4,
  });
});

test('unusable fields take their defaults and unknown ones are dropped', () => {
  // Nothing is converted: '30' is not 30, and 0 is not false.
  const stored = { babies: '2', cats: Number.NaN, diet: 'vegan', days: '30', house: 0, horses: 1 };
  expect(parseHousehold(stored)).toEqual(FAMILY_OF_FOUR);
});
