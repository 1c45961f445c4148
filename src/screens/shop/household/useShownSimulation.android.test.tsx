import { act, renderHook } from '@testing-library/react-native';
import { aShelf } from '@/lib/prices/testing/shelves';
import { useSettings } from '@/state/settings';
import { FAMILY_OF_FOUR } from '@/state/stored/household';
import { useShownSimulation } from './useShownSimulation';

let mockFocused = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockFocused }));

test('simulates nothing while hidden, and catches up when shown again', () => {
  const shelf = aShelf([]);
  const { result, rerender } = renderHook(() => useShownSimulation(shelf));
  const { sim } = result.current;

  mockFocused = false;
  act(() => void useSettings.setState({ household: { ...FAMILY_OF_FOUR, cats: 1 }, chains: ['a'] }));
  expect(result.current.sim).toBe(sim);

  mockFocused = true;
  rerender({});
  expect(result.current.sim?.unfilled).toContain('cat-dry');
});
