/*
 * Drives `useSlideIn` through changes of its key and watches `setValue` on the shift, which the
 * hook calls once for each announced change.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { useSlideIn } from './useSlideIn';

jest.useFakeTimers();

async function renderSlide(reducedMotion: boolean) {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(reducedMotion);
  const { result, rerender } = renderHook((key: string) => useSlideIn(key), { initialProps: 'March' });
  // Lets the mocked answer reach the hook's state before any key changes; until then it would act
  // as if motion were allowed.
  await act(async () => {});
  const jumps = jest.spyOn(result.current.shift, 'setValue');
  return { arriveFrom: result.current.arriveFrom, show: rerender, jumps };
}

test('an announced side waits for the next change of the key, and serves only that one', async () => {
  const { arriveFrom, show, jumps } = await renderSlide(false);
  arriveFrom(-1);
  show('March');
  expect(jumps).not.toHaveBeenCalled();
  show('February');
  show('June');
  // -1 times the default distance of 48. "June" adds no jump, since "February" used up the
  // announcement.
  expect(jumps.mock.calls).toEqual([[-48]]);
});

test('under reduced motion new content stands in its place at once', async () => {
  const { arriveFrom, show, jumps } = await renderSlide(true);
  arriveFrom(1);
  show('April');
  expect(jumps.mock.calls).toEqual([[0]]);
});
