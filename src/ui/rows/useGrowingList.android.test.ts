/*
 * Checks the hook through one instance whose props change from step to step.
 */
import { renderHook } from '@testing-library/react-native';
import { useGrowingList } from './useGrowingList';

test('a list grows to its end, but not while another is on its way', () => {
  const list = { key: 'mil', total: 50, screenful: 12, paused: true };
  const { result, rerender } = renderHook(useGrowingList, { initialProps: list });
  expect(result.current).toBe(12);

  // The count goes 12, 24, 36, 48, 60: it grows by whole steps and may pass the total.
  rerender({ ...list, paused: false });
  expect(result.current).toBeGreaterThanOrEqual(50);
  rerender(list);
  expect(result.current).toBeGreaterThanOrEqual(50);

  rerender({ ...list, key: 'milk' });
  expect(result.current).toBe(12);
});
