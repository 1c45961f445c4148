import { expect, test } from 'vitest';
import { dayOnReturn, swipeStep } from './turning';

test.each([
  ['a slow drag that falls short', 59, 0, 0],
  ['a drag to the right', 70, 0, -1],
  ['a drag to the left', -70, 0, 1],
  ['a short flick to the left', -30, -800, 1],
  ['a drag to the right that is flicked back', 80, -600, 1],
])('%s (%d points at %d a second) turns the day by %d', (_case, dx, vx, step) => {
  expect(swipeStep(dx, vx)).toBe(step);
});

const TODAY = '2025-03-04';
const YESTERDAY = '2025-03-03';

test.each([
  ['the first look of a new day', {}, TODAY],
  ['a day that was chosen yesterday', { chosenOn: YESTERDAY }, TODAY],
  ['a day that was chosen today', { chosenOn: TODAY }, null],
  ['a second look on the same day', { seenDay: TODAY }, null],
  ['today in view', { viewed: TODAY }, null],
  ['no viewed day', { viewed: '' }, null],
])('on return, with %s', (_case, check, day) => {
  expect(dayOnReturn({ viewed: YESTERDAY, seenDay: YESTERDAY, chosenOn: null, today: TODAY, ...check })).toBe(day);
});
