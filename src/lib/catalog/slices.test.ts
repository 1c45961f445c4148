/*
 * Checks where sliced loops pause, when a run hands over its turn at those pauses, and that
 * slicing changes neither the result nor the way a failure surfaces.
 */
import { expect, test, vi } from 'vitest';
import { runSliced } from './runSliced';
import { forEachSlices, mapSlices, runNow } from './slices';

const rows = (count: number) => Array.from({ length: count }, (_, index) => index);

test.each([
  [150, 0],
  [151, 1],
  [451, 3],
])('a walk over %i rows pauses %i times', (count, pauses) => {
  // Spreading a generator collects its yields and drops its return value, so the length is the
  // number of pauses. With 451 rows they fall before indexes 150, 300 and 450.
  expect([...mapSlices(rows(count), String)]).toHaveLength(pauses);
});

test('sliced work gives a turn at the first pause after its budget is spent', async () => {
  let visited = 0;
  // 150 rows take 5 ms, so every second pause is the first one past 8 ms.
  vi.spyOn(Date, 'now').mockImplementation(() => visited / 30);
  const turns: number[] = [];
  // Resuming at once keeps the fake clock still during a turn, as it moves only with visited rows.
  vi.stubGlobal('setTimeout', (resume: () => void) => {
    turns.push(visited);
    resume();
  });

  await runSliced(forEachSlices(rows(1000), () => visited++));
  expect(turns).toEqual([300, 600, 900]);
});

test('work gives the same result in slices as at once, and its failure rejects', async () => {
  const fail = () => {
    throw new Error('bad row');
  };

  expect(await runSliced(mapSlices(rows(400), String), 0)).toEqual(runNow(mapSlices(rows(400), String)));
  // The one row throws before any pause, and the error must still arrive as a rejected promise.
  await expect(runSliced(mapSlices(rows(1), fail))).rejects.toThrow('bad row');
});
