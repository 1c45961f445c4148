/*
 * Tries swipeStep on both sides of its limits, including a flick that overrules the drag: 80
 * points right, released at -600, gives 1.
 */
import { expect, test } from 'vitest';
import { swipeStep } from './turning';

test.each([
  ['a slow drag that falls short', 59, 0, 0],
  ['a drag to the right', 70, 0, -1],
  ['a drag to the left', -70, 0, 1],
  ['a short flick to the left', -30, -800, 1],
  ['a drag to the right that is flicked back', 80, -600, 1],
])('%s (%d points at %d a second) turns the day by %d', (_case, dx, vx, step) => {
  expect(swipeStep(dx, vx)).toBe(step);
});
