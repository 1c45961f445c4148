/*
 * Runs the whole app at a given path against a fake health store and checks what the progress and
 * about-you pages say. The cases cover refused and granted access, a phone without a health store,
 * a weight taken over on request, and empty messages withheld while meals may still arrive. The
 * fake's data and the app's stores are shared between tests, so each test sets the state it needs
 * before launching.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useHealth } from '@/lib/body/health/useHealth';
import { localDateOf } from '@/lib/time/localDate';
import { VelmarisHealth } from '@/platform/health/health';
import { phoneHealth } from '@/platform/health/health.fake';
import { launchApp } from '@/shell/testing/app';
import { useAccount } from '@/state/account';
import { passTime } from '@/ui/testing/phone';

// The fake's real exports replace the platform module, so the spies below act on the fake as the
// app sees it.
jest.mock('@/platform/health/health', () => jest.requireActual('@/platform/health/health.fake'));

const CONNECT = 'Connect to Health Connect';

/**
 * The wait after the press gives the handler's promises and the renders they cause time to finish
 * before the next assertion.
 */
async function press(name: string): Promise<void> {
  fireEvent.press(screen.getByRole('button', { name }));
  await passTime(100);
}

// The health store outlives a test; without this, a connection made in one would leak into the
// next.
beforeEach(() => useHealth.getState().clear());
afterEach(() => jest.restoreAllMocks());

test('the welcome reports a refusal, and gives way to the chart once the health store is connected', async () => {
  phoneHealth.days = { steps: [{ date: localDateOf(), value: 8200 }] };
  // Only the first request is refused; the second press falls through to the fake's own answer.
  jest.spyOn(VelmarisHealth, 'requestAccess').mockResolvedValueOnce(false);
  await launchApp({ path: '/progress' });
  await passTime(100);

  await press(CONNECT);
  expect(screen.getByText('Could not read Health Connect. Try again in a moment.')).toBeOnTheScreen();

  await press(CONNECT);
  expect(screen.getByText('1 of 4')).toBeOnTheScreen();
  // There is a single day of data, so the lowest and highest values are both 8,200.
  expect(screen.getByRole('img', { name: 'Steps over the period, from 8,200 to 8,200.' })).toBeOnTheScreen();
  expect(screen.getByText(/^From Health Connect · updated /)).toBeOnTheScreen();
});

test('a phone without a health store is not asked to connect one', async () => {
  jest.spyOn(VelmarisHealth, 'isAvailable').mockResolvedValue(false);
  await launchApp({ path: '/progress', settings: { goalWeightKg: 70 } });
  await passTime(100);

  // Three steps here against four in the test above: without a health store, connecting is not
  // counted.
  expect(screen.getByText('1 of 3')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: CONNECT })).toBeNull();
});

test('about you takes a new weight from the health store when asked', async () => {
  // Empty at launch, so the 79.4 set later can reach the field only through the refresh press.
  phoneHealth.days = {};
  useHealth.getState().setConnected(true);
  await launchApp({ path: '/about-you' });
  await passTime(100);

  phoneHealth.days = { weightKg: [{ date: localDateOf(), value: 79.4 }] };
  await press('Refresh from Health Connect');
  expect(screen.getByText('Updated from Health.')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('79.4')).toBeOnTheScreen();
});

// The first two columns only complete the test's title; the settings bring up a particular empty
// message, and the last column is its text.
test.each([
  ['a person', 'new', {}, 'Your journey starts here'],
  ['a period', 'empty', { currentWeightKg: 70 }, 'No meals in this period'],
  ['a first meal', 'missing', { goalWeightKg: 70 }, 'Your first meal'],
])('%s whose meals may still arrive is not said to be %s', async (_whose, _claim, settings, text) => {
  await launchApp({ path: '/progress?view=food', settings });
  await passTime(1000);
  // Seeing the text first is what gives the later absence a meaning.
  expect(screen.getByText(text)).toBeOnTheScreen();
  act(() => useAccount.getState().setAccount({ firstPull: 'due' }));
  expect(screen.queryByText(text)).toBeNull();
});
