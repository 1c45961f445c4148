/*
 * Checks that useShownSimulation holds its result while the screen is unfocused and takes in the
 * changed settings once it is focused again.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { aShelf } from '@/lib/prices/testing/shelves';
import { useSettings } from '@/state/settings';
import { FAMILY_OF_FOUR } from '@/state/stored/household';
import { useShownSimulation } from './useShownSimulation';

/**
 * The prefix matters: Jest lifts the mock factory above the declarations and accepts outer
 * variables there only if their names start with mock. The value is read on each call, so
 * reassigning it is enough.
 */
let mockFocused = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockFocused }));

const client = new QueryClient();

function WithQueries({ children }: PropsWithChildren) {
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}

test('simulates nothing while hidden, and catches up when shown again', () => {
  const shelf = aShelf([]);
  const { result, rerender } = renderHook(() => useShownSimulation(shelf), { wrapper: WithQueries });
  const { sim } = result.current;

  mockFocused = false;
  act(() => void useSettings.setState({ household: { ...FAMILY_OF_FOUR, cats: 1 }, chains: ['a'] }));
  expect(result.current.sim).toBe(sim);

  // Changing the variable notifies no component, hence the explicit rerender.
  mockFocused = true;
  rerender({});
  expect(result.current.sim?.unfilled).toContain('cat-dry');
});
