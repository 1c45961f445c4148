/*
 * Tests the double-press guard of the shutter with a controlled clock.
 */
import { expect, test, vi } from 'vitest';
import { useCapture } from './capture';

test('the shutter lets one meal through every two seconds, and a refusal does not prolong the wait', () => {
  const now = vi.spyOn(Date, 'now');
  const pressAt = (ms: number) => {
    now.mockReturnValue(ms);
    return useCapture.getState().markShutter();
  };
  // 11,999 is 1,999 after the accepted press and is refused unrecorded, so 12,000 is measured from
  // 10,000 and passes.
  expect([10_000, 11_999, 12_000].map(pressAt)).toEqual([true, false, true]);
});

test('a clock that was set back does not lock the shutter', () => {
  useCapture.setState({ lastShutterAt: Date.now() + 3_600_000 });
  expect(useCapture.getState().markShutter()).toBe(true);
});
