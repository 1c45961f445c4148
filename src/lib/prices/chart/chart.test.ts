/*
 * Checks the chart's arithmetic on small round scales: ticks on both axes, positions to days, the
 * line's path and who holds which colour.
 */
import { expect, test } from 'vitest';
import { DAY_MS } from '@/lib/time/instant';
import { dayAt, dayStart } from '../history/pricePoint';
import { monthTicks, niceTicks } from './axes';
import { firstSlots, toggleSlot } from './colorSlots';
import { GUTTER, plotScale, stepPath } from './geometry';

// From 0.99 to 1.39 a step of 0.1 would need four gaps, so 0.2 is taken, from 0.8 to 1.4. Equal
// prices still get two ticks.
test.each([
  [0.99, 1.39, [0.8, 1, 1.2, 1.4]],
  [3.1, 4.9, [3, 4, 5]],
  [12.4, 19.8, [10, 15, 20]],
  [2, 2, [2, 2.1]],
  [0.3, 0.5, [0.3, 0.4, 0.5]],
  [95, 130, [80, 100, 120, 140]],
])('prices from %d to %d get round ticks', (lowest, highest, ticks) => {
  expect(niceTicks(lowest, highest)).toEqual(ticks);
});

// A month that begins exactly at either end gets no label. The second span is over 200 days, so
// every other month is left out.
test.each([
  ['2024-12-01', '2025-03-01', ['2025-01-01', '2025-02-01']],
  ['2024-07-20', '2025-03-02', ['2024-08-01', '2024-10-01', '2024-12-01', '2025-02-01']],
])('the months labelled from %s until %s', (from, until, months) => {
  expect(monthTicks({ start: dayStart(from), end: dayStart(until) }).map(dayAt)).toEqual(months);
});

/** Sixteen days of eight points each. */
const SCALE = plotScale({ start: 0, end: 16 * DAY_MS }, [1, 2, 3], GUTTER + 128);

test('a position finds its day, and stays within the window', () => {
  const days = [0, GUTTER + 7, GUTTER + 9, 900].map((x) => SCALE.dayUnder(x) / DAY_MS);
  expect(days).toEqual([0, 0, 1, 15]);
});

// The first rise has room for the widest corner, 6. The last step is only 8 wide, which halves to
// a corner of 4.
test('a line rounds its corners as far as the steps leave room, and not where the price stays', () => {
  const step = (from: number, to: number, price: number) => ({ from: from * DAY_MS, to: to * DAY_MS, price });
  const path = stepPath([step(0, 4, 1), step(4, 8, 3), step(8, 15, 3), step(15, 16, 2)], SCALE);

  expect(path.replace(/[\d.]+/g, (number) => String(Math.round(Number(number))))).toBe(
    'M44 132 H70 Q76 132 76 126 V6 Q76 0 82 0 H108 V0 H160 Q164 0 164 4 V62 Q164 66 168 66 H172',
  );
});

// The first three offers take the slots, sorted by id, and d starts off. Once b is off, d takes
// its gap, so a and c don't move. Tapping c when it is alone changes nothing.
test('chains keep their colours as others go on and off, and the last one stays on', () => {
  const slots = firstSlots(['c', 'a', 'b', 'd'].map((retailer) => ({ retailer, price: 1 })));
  const after = (taps: string) => [...taps].reduce(toggleSlot, slots);

  expect(after('d')).toEqual(['a', 'b', 'c', 'd']);
  expect(after('bd')).toEqual(['a', 'd', 'c']);
  expect(after('abc')).toEqual([null, null, 'c']);
});
