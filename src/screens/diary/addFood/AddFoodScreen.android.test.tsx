/*
 * Tests the food search from typing to logging, in the launched app. The repository's search is
 * replaced by a fixed answer, so the cases turn on timing: which queries are sent, which answers
 * are shown and which are recorded as usage. The others cover the keyboard, the scanner and the
 * relinking of a barcode.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler, TextInput } from 'react-native';
import type { Food } from '@/lib/catalog/food';
import { aFood } from '@/lib/catalog/testing/foods';
import { getRepository } from '@/lib/diary/store/openRepository';
import { track } from '@/lib/usage/track';
import { launchApp } from '@/shell/testing/app';
import { useProductView } from '@/state/productView';
import { passTime } from '@/ui/testing/phone';

jest.mock('@/lib/usage/track', () => ({ ...jest.requireActual('@/lib/usage/track'), track: jest.fn() }));

const FETA = aFood({ id: 'feta', externalId: 'feta', nameEn: 'Feta', nameEl: null });
const FIG = aFood({ id: 'fig', externalId: 'fig', nameEn: 'Fig', nameEl: null });

async function openSearch() {
  const app = await launchApp({ path: '/add-food' });
  await passTime(2000);
  // Replaced after the page has settled, so the calls counted are those of the test's own typing.
  // Feta comes second, which the recorded rank relies on.
  const searchFoods = jest.spyOn(getRepository(), 'searchFoods').mockResolvedValue([FIG, FETA]);
  return { ...app, searchFoods };
}

async function type(query: string, thenWaitMs: number) {
  fireEvent.changeText(screen.getByLabelText('Search'), query);
  await passTime(thenWaitMs);
}

async function addFeta() {
  fireEvent.press(screen.getByRole('button', { name: 'Add Feta' }));
  await passTime(100);
}

const tracked = (name: string) =>
  jest.mocked(track).mock.calls.flatMap(([event, props]) => (event === name ? [props] : []));

afterEach(() => {
  // Puts the spied methods back. The calls of `track` are cleared as well, so that a test counts
  // just its own events.
  jest.restoreAllMocks();
  jest.mocked(track).mockClear();
});

test('the field asks for the keyboard once its screen has appeared, and only the first time', async () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockClear();
  await openSearch();
  expect(focus).not.toHaveBeenCalled();

  for (const _ of ['opened', 'returned to']) fireEvent(screen.getByLabelText('Search'), 'appear');
  expect(focus).toHaveBeenCalledTimes(1);
});

test('quick typing searches once, and only a result that stays is recorded', async () => {
  const { searchFoods } = await openSearch();
  await type('fi', 1000);
  for (const query of ['f', 'fe', 'feta ']) await type(query, 50);
  await passTime(100);
  await passTime(2000);
  // "f" and "fe" give way after 50 ms and are never sent. "fi" is sent, but replaced after 1000
  // ms, too soon to be recorded. "feta " stays for over two seconds and is recorded without its
  // space.
  expect(searchFoods.mock.calls).toEqual([['fi'], ['feta ']]);
  expect(tracked('search')).toEqual([{ query: 'feta', results: 2 }]);
});

test('neither a late answer nor a failed search replaces what is shown', async () => {
  const { searchFoods } = await openSearch();
  // This answer is due 1000 ms after it was asked for, well after "feta" has replaced "fig".
  searchFoods.mockImplementationOnce(() => new Promise<Food[]>((resolve) => setTimeout(resolve, 1000, [FIG])));
  await type('fig', 200);
  await type('feta', 2000);
  searchFoods.mockRejectedValueOnce(new Error('The diary is closed'));
  await type('fetas', 200);
  expect(screen.getByRole('button', { name: 'Add Feta' })).toBeOnTheScreen();
});

test('Back closes the scanner and leaves the search open', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { currentPath } = await openSearch();
  fireEvent.press(screen.getByTestId('scan-barcode'));
  await passTime(100);

  const latestFirst = listen.mock.calls.map(([, onBack]) => onBack).reverse();
  // Android asks the latest listener first and stops at the first that returns true; `some` over
  // the reversed list does the same.
  act(() => void latestFirst.some((onBack) => onBack({ type: 'hardwareBackPress', timeStamp: 0 })));
  await passTime(100);
  expect(screen.queryByTestId('barcode-scanner')).toBeNull();
  expect(currentPath()).toBe('/add-food');
});

test('a failed logging says so, and the food can be added again', async () => {
  const { currentPath } = await openSearch();
  jest.spyOn(getRepository(), 'createMeal').mockRejectedValueOnce(new Error('The disk is full'));
  await type('feta', 200);

  await addFeta();
  expect(screen.getByText('Could not log that food. Try again.')).toBeOnTheScreen();
  await addFeta();
  expect(currentPath()).toMatch(/^\/meal\//);
  // Ranks count from 0, so Feta, second in the list, has rank 1.
  expect(tracked('search_pick')[0]).toEqual({ query: 'feta', food: 'Feta', foodId: 'feta', rank: 1, how: 'add' });
});

test('a code that a product page hands over for relinking is checked first', async () => {
  await openSearch();
  // The last digit fails the check: the first twelve weigh 25 + 3 × 27 = 106, which calls for a 4,
  // not a 0. The twelve-digit code below passes and is shown with a leading zero, as thirteen.
  act(() => useProductView.getState().askTeach('5201234567890'));
  expect(screen.queryByTestId('relink-banner')).toBeNull();

  act(() => useProductView.getState().askTeach('036000291452'));
  expect(screen.getByText('Which is the right product for barcode 0036000291452?')).toBeOnTheScreen();
});
