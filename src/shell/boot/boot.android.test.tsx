/*
 * Launches the whole app and checks what boot, the background work and CloudSession do: the
 * failure notice and its retry, the first drawing, the end of a session, pushes of settings and
 * recorded screens. The queue, the push scheduler and the tracker are mocked, so the tests count
 * calls to them instead of running them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { watchAnalysisQueue } from '@/lib/diary/actions/analysisQueue';
import { useMeals } from '@/lib/diary/queries/hooks';
import { scheduleCloudPush } from '@/lib/diary/sync/scheduler';
import { mergeCloudSettings } from '@/lib/diary/sync/settings';
import { localDateOf } from '@/lib/time/localDate';
import { track } from '@/lib/usage/track';
import { splash } from '@/platform/launch/splash';
import { keyValue } from '@/platform/storage/keyValue';
import { useAccount } from '@/state/account';
import { useSettings } from '@/state/settings';
import { passTime } from '@/ui/testing/phone';
import { launchApp } from '../testing/app';

jest.mock('@/lib/diary/actions/analysisQueue');
jest.mock('@/lib/diary/sync/scheduler');
jest.mock('@/lib/usage/track');

const stopQueue = jest.fn();

// clearAllMocks forgets calls but keeps implementations. The queue's mock has to return a
// function, because startDiaryWork collects it and calls it when the work stops.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(watchAnalysisQueue).mockReturnValue(stopQueue);
});

// First in the file: a diary that has opened stays open.
test('a diary that fails to open shows the failure, and Retry starts everything once', async () => {
  const failing = [
    jest.spyOn(console, 'warn').mockReturnValue(),
    jest.spyOn(jest.requireMock('expo-sqlite'), 'openDatabaseAsync').mockRejectedValue(new Error('No SQLite')),
    jest.spyOn(keyValue, 'get').mockImplementation(async (key) => {
      // Only this key throws; the others read as null, as if nothing had been stored.
      if (key === 'velmaris.diary') throw new Error('The disk is full');
      return null;
    }),
  ];
  const hideSplash = jest.spyOn(splash, 'hide');
  const { requests } = await launchApp();
  // Ten seconds stays under boot's limit of 15, so this notice comes from the failed phase and not
  // from the stalled one, which shows the same texts.
  await passTime(10_000);

  expect(screen.getByText('Diary failed to open')).toBeOnTheScreen();
  expect(screen.queryByText('The disk is full')).toBeNull();
  expect(hideSplash).toHaveBeenCalled();
  expect(requests).toEqual([]);
  expect(watchAnalysisQueue).not.toHaveBeenCalled();

  // The spies have to go before Retry, or the second boot would fail as well.
  for (const spy of failing) spy.mockRestore();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await passTime(0);
  await passTime(4000);

  expect(screen.getByRole('button', { name: 'Today', selected: true })).toBeOnTheScreen();
  expect(requests.filter((path) => path === '/api/auth')).toHaveLength(1);
  expect(requests.filter((path) => path === '/api/activity')).toHaveLength(1);
  expect(watchAnalysisQueue).toHaveBeenCalledTimes(1);
});

const drawnMeals: unknown[] = [];

/**
 * Notes what useMeals holds at each drawing. Entry 0 is the first, where undefined would mean that
 * the meals were still loading.
 */
function Today() {
  drawnMeals.push(useMeals(localDateOf()).data);
  return null;
}

test('today’s meals are there when the first screen is drawn', async () => {
  await launchApp({ routes: { '(tabs)/index': Today } });
  expect(drawnMeals[0]).toEqual([]);
});

test('the end of the session stops the queue', async () => {
  await launchApp();
  stopQueue.mockClear();
  act(() => useAccount.getState().endSession());
  // The stop function comes out of a promise, so it runs a moment after the effect is cleaned up.
  await passTime(100);
  expect(stopQueue).toHaveBeenCalledTimes(1);
});

test('only the user’s own stamped change of a setting starts a push', async () => {
  await launchApp();
  const { setTabBar, setSettings } = useSettings.getState();

  // Neither a new tab bar nor settings merged from the cloud may cause a push, or merging would
  // send back what had just arrived.
  act(() => setTabBar(['settings', 'index']));
  act(() => mergeCloudSettings({ settings: { uiLocale: 'el' }, settingStamps: { uiLocale: 1 } }));
  expect(useSettings.getState().uiLocale).toBe('el');
  expect(scheduleCloudPush).not.toHaveBeenCalled();

  act(() => setSettings({ uiLocale: 'en' }));
  expect(scheduleCloudPush).toHaveBeenCalledTimes(1);
});

// The group "(tabs)" drops out of the pattern, which leaves "/", and "/stats" is among the
// untracked paths.
test.each([
  ['/', [['screen', { path: '/' }]]],
  ['/meal/abc', [['screen', { path: '/meal/[id]' }]]],
  ['/stats', []],
])('opening %s records the screen by its pattern, if at all', async (path, events) => {
  await launchApp({ path, routes: { 'meal/[id]': () => null, stats: () => null } });
  expect(jest.mocked(track).mock.calls).toEqual(events);
});
