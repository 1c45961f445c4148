/*
 * Renders the native row over a mocked expo-updates and checks the label and button for each
 * update state. It then follows a pending update through a restart that fails.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import * as Updates from 'expo-updates';
import { passTime, renderOnPhone } from '@/ui/testing/phone';
import { NativeUpdateRow } from './NativeUpdateRow';

// The reload rejects after a second, which leaves time to see the restarting label first. The
// check reports an update, so a fetch follows it.
jest.mock('expo-updates', () => ({
  isEnabled: true,
  useUpdates: jest.fn(),
  checkForUpdateAsync: jest.fn(async () => ({ isAvailable: true })),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(() => new Promise((_, reject) => setTimeout(reject, 1000))),
}));

async function showRow(state: Partial<Updates.UseUpdatesReturnType>): Promise<void> {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the mocks' implementations, so the fetch count below
  // belongs to this render alone.
  jest.clearAllMocks();
  jest.requireMock('expo-updates').useUpdates.mockReturnValue(state);
  await renderOnPhone(<NativeUpdateRow />);
}

// Some rows set two fields at once to pin the precedence: downloading wins over checking, and a
// running check hides an earlier error.
test.each([
  [{ isDownloading: true, isChecking: true }, 'Loading the new version', false],
  [{ isChecking: true, checkError: new Error() }, 'Checking for a new version…', false],
  [{ downloadError: new Error() }, 'Could not check — are you online?', true],
  [{}, 'You have the latest version', true],
])('the state %j reads "%s"', async (state, label, pressable) => {
  await showRow(state);
  expect(screen.getByText(label)).toBeOnTheScreen();
  expect(screen.queryByRole('button') !== null).toBe(pressable);
});

test('the row fetches an update as it appears, and offers it again after a restart that failed', async () => {
  await showRow({ isUpdatePending: true });
  // The check on appearing runs even though an update is already pending.
  expect(Updates.fetchUpdateAsync).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByText('A new version is available'));
  expect(screen.getByText('Restarting…')).toBeOnTheScreen();
  await passTime(1000);
  expect(screen.getByText('A new version is available')).toBeOnTheScreen();
});
