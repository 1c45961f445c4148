/*
 * Checks the step, the bar and the slow mark at chosen moments, and the turn of the facts.
 */
import { expect, test } from 'vitest';
import { analysisView, factIndex } from './analysisView';

const PREPARING = { phase: 'preparing', startedAt: 0, readingSince: null } as const;
const READING = { phase: 'reading', startedAt: 0, readingSince: 2000 } as const;

test.each([
  ['photo', PREPARING, 1500, 'prepare', 0.076, false],
  ['photo', READING, 2000, 'look', 0.12, false],
  ['photo', READING, 8000, 'portion', 0.524, false],
  ['describe', READING, 1900, 'read', 0, false],
  ['describe', READING, 19_999, 'add', 0.821, false],
  ['describe', READING, 20_000, 'add', 0.821, true],
  ['photo', READING, 600_000, 'add', 0.95, true],
] as const)('%s in %o is after %d ms at "%s"', (kind, progress, now, step, fraction, slow) => {
  // At 8000 ms the photo has been read for 6000: three steps have begun, so index 3 is "portion",
  // and the bar stands at 0.12 + 0.83 * (1 - e^(-6000 / 9000)), about 0.524.
  const view = analysisView(kind, progress, now);
  expect(view.steps[view.active]).toBe(step);
  expect(view).toMatchObject({ fraction: expect.closeTo(fraction, 3), slow });
});

test("the facts go round from the meal's own first one", () => {
  // "ab" hashes to 97 * 31 + 98 = 3105, which leaves 4 when divided by 7.
  expect([0, 5499, 5500, 11_000, 16_500].map((ms) => factIndex('ab', ms, 7))).toEqual([4, 4, 5, 6, 0]);
});
