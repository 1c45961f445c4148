/*
 * Checks how stored heights and weights are rounded for their fields.
 */
import { expect, test } from 'vitest';
import { shownHeight, shownWeight } from './shownValues';

test('a value on its bound is rounded inwards, so that its field accepts it', () => {
  // 230 cm is 90.55 in; rounded to 90.6 it would exceed the bound, so 90.5 is shown.
  expect([120, 180, 230].map((cm) => shownHeight(cm, 'imperial'))).toEqual([47.3, 70.9, 90.5]);
  expect([30, 80, 300].map((kg) => shownWeight(kg, 'imperial'))).toEqual([66.2, 176.4, 661.3]);
});

test('a value beyond its bound is shown as it is', () => {
  expect([shownHeight(230.1, 'metric'), shownWeight(29.9, 'metric')]).toEqual([230.1, 29.9]);
});
