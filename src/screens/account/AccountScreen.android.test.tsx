/*
 * Tests the account screen of a signed-in user on a simulated phone, with the cloud and the
 * sign-out replaced by mocks. Each test sets the mocked answers first, then renders, presses
 * buttons by their names and checks both the text on screen and the calls that went out. The user
 * is put straight into the account store before each test.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { screen, userEvent } from '@testing-library/react-native';
import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { afterSignOut, pushEverything } from '@/lib/account/session/signOut';
import { exportAccount, renameAccount } from '@/lib/cloud/account/account';
import { fetchMyInvites, type MyInvites } from '@/lib/cloud/account/invites';
import { useAccount } from '@/state/account';
import { passTime, renderOnPhone } from '@/ui/testing/phone';
import { AccountScreen } from './AccountScreen';

jest.mock('@/lib/cloud/account/account');
jest.mock('@/lib/cloud/account/invites');
// An empty module, so that the real one is not loaded with all it imports.
jest.mock('@/lib/account/session/erase', () => ({}));
jest.mock('@/lib/account/session/signOut', () => ({ afterSignOut: jest.fn(), pushEverything: jest.fn() }));
jest.useFakeTimers();

/**
 * The default is an account that may not invite. The new query client keeps answers cached in one
 * test out of the next.
 */
async function showAccount(invites: MyInvites = { allowed: 0, left: 0, invites: [] }): Promise<void> {
  // Set before rendering, since the screen may ask as soon as it is mounted.
  jest.mocked(fetchMyInvites).mockResolvedValue(invites);
  await renderOnPhone(
    <QueryClientProvider client={new QueryClient()}>
      <AccountScreen />
    </QueryClientProvider>,
  );
  // Gives the mocked answer a turn to arrive and be drawn.
  await passTime(0);
}

async function press(name: string): Promise<void> {
  await userEvent.press(screen.getByRole('button', { name }));
  await passTime(1000);
}

/**
 * The two meals here are the number in the warning that the first test looks for.
 */
const UNSENT = { meals: 2, settings: false };

beforeEach(() => {
  // Clears the recorded calls but not the answers. One set with `mockResolvedValue` or
  // `mockRejectedValue` stays for later tests.
  jest.clearAllMocks();
  useAccount.setState({ user: { id: 'eleni-1', name: 'Eleni' } });
});

test('meals that are only on this device are not signed away without asking', async () => {
  // One answer for each press of 'Sign out': the first is cancelled, the second confirmed.
  jest.mocked(pushEverything).mockResolvedValueOnce(UNSENT).mockResolvedValueOnce(UNSENT);
  await showAccount();

  await press('Sign out');
  expect(screen.getByText(/^2 meals exist only on this device/)).toBeOnTheScreen();
  await press('Cancel');
  expect(afterSignOut).not.toHaveBeenCalled();

  await press('Sign out');
  await press('Sign out anyway');
  expect(afterSignOut).toHaveBeenCalledTimes(1);
});

test('the export goes to the share sheet as a file, and a failure of the sheet is shown', async () => {
  jest.mocked(exportAccount).mockResolvedValue({ meals: [] });
  // A mock that rejects still records its arguments, so the file can be read after the failure.
  const share = jest.mocked(shareAsync).mockRejectedValue(new Error('No sheet'));
  await showAccount();

  await press('Export my data');
  const file = new File(share.mock.calls[0]?.[0] ?? '');
  // The name ends in the user's id, and the exported object is written as JSON indented by two
  // spaces.
  expect([file.name, await file.text()]).toEqual(['velmaris-eleni-1.json', '{\n  "meals": []\n}']);
  expect(screen.getByText(/^That did not work/)).toBeOnTheScreen();
});

test('a name that only gained spaces is not sent', async () => {
  await showAccount();
  await press('Change name');
  // Typing adds to the text already in the field, so the name differs only by two spaces at its
  // end.
  await userEvent.type(screen.getByLabelText('Your name'), '  ');
  await press('Save');

  // The field closes as after a real change, though nothing was sent.
  expect(screen.queryByLabelText('Your name')).toBeNull();
  expect(renameAccount).not.toHaveBeenCalled();
});

test('an account that may not invite has no invitations card', async () => {
  await showAccount();
  expect(screen.queryByText(/invitation/)).toBeNull();
});

test('with no invitation left the list stays and the field goes', async () => {
  // One invitation allowed, none left and this one still unused: the list has to show it as sent.
  // Its hour is far from midnight, so time zones near UTC give the same day.
  const invites = [{ email: 'nikos@example.com', createdAt: '2025-03-03T10:00:00.000Z', usedAt: null }];
  await showAccount({ allowed: 1, left: 0, invites });

  expect(screen.getByText('You have used your invitation.')).toBeOnTheScreen();
  expect(screen.getByText('Sent 3 Mar')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Their email')).toBeNull();
});
