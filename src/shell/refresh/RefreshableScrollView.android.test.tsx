/*
 * Fires the refresh control by hand under fake timers, and checks that the spinner lasts as long
 * as the work, but at least 600 ms.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { passTime, renderOnPhone } from '@/ui/testing/phone';
import { RefreshableScrollView } from './RefreshableScrollView';

const control = () => screen.UNSAFE_getByType(RefreshControl);

test.each([
  [100, 600],
  [3000, 3000],
])('work of %i ms keeps the spinner for %i ms', async (workMs, spinMs) => {
  jest.useFakeTimers();
  await renderOnPhone(
    <QueryClientProvider client={new QueryClient()}>
      <RefreshableScrollView onRefresh={() => new Promise((resolve) => setTimeout(resolve, workMs))} />
    </QueryClientProvider>,
  );
  fireEvent(control(), 'refresh');
  // Looking one millisecond before the end and again at the end pins down the exact moment the
  // spinner stops.
  await passTime(spinMs - 1);
  expect(control().props.refreshing).toBe(true);
  await passTime(1);
  expect(control().props.refreshing).toBe(false);
});
