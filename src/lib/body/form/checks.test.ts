/*
 * Checks that the bounds named in a field's message agree with what the field accepts, in both
 * unit systems.
 */
import { expect, test } from 'vitest';
import { EN } from '@/i18n/strings';
import { goalWeightRange } from '../targets/ranges';
import { bodyChecks, goalFatCheck, goalWeightCheck } from './checks';

const metric = bodyChecks(EN, 'metric');
const imperial = bodyChecks(EN, 'imperial');
const goalRange = goalWeightRange(170, 80, null);

// The least height of 120 cm is 47.2 in, so the message says 48, the first whole inch inside.
test.each([
  [120, 230, ' cm', metric.height],
  [48, 90, ' in', imperial.height],
  [30, 300, ' kg', metric.weight],
  [67, 661, ' lb', imperial.weight],
  [3, 70, '%', imperial.bodyFat],
  [44, 130, ' kg', goalWeightCheck(EN, 'metric', goalRange)],
  [98, 286, ' lb', goalWeightCheck(EN, 'imperial', goalRange)],
  [3, 60, '%', goalFatCheck(EN)],
])('the message names the widest whole bounds that are accepted: %d to %d%s', (min, max, unit, { fits, offText }) => {
  expect(offText).toContain(`from ${min} to ${max}${unit}.`);
  // One step outside either bound has to fail, so the message cannot be narrower than it needs to
  // be.
  expect([min - 1, min, max, max + 1].map(fits)).toEqual([false, true, true, false]);
});
