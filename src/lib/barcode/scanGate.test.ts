/*
 * Checks when a repeated read counts again, with the time passed in as plain numbers.
 */
import { expect, test } from 'vitest';
import { createScanGate } from './scanGate';

test('a code that stays in view counts once a hold, however often it is read', () => {
  const gate = createScanGate();
  // Refused reads do not extend the hold: it runs from 0 to 2500, then starts again there.
  expect([0, 1000, 2499, 2500, 2600].map((now) => gate.accept('A', now))).toEqual([true, false, false, true, false]);
});

test('another code, or a reset, ends the hold', () => {
  const gate = createScanGate();
  expect([gate.accept('A', 0), gate.accept('B', 100), gate.accept('A', 200)]).toEqual([true, true, true]);
  gate.reset();
  expect(gate.accept('A', 300)).toBe(true);
});
