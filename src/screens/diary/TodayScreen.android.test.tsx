/*
 * Checks the diary's day pages through the launched app: the Today tab, a day opened by address,
 * and the day's score. Meals are seeded into the repository before launch, then the tests turn
 * days, move between screens and let faked time pass. Two things are watched together: the heading
 * that the user sees and the viewed date in the capture store, where an empty text goes with
 * today.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { router } from 'expo-router';
import { getRepository, initDatabase } from '@/lib/diary/store/openRepository';
import type { Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { DAY_MS } from '@/lib/time/instant';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { lightPressFeedback } from '@/platform/device/haptics';
import { launchApp } from '@/shell/testing/app';
import { useAccount } from '@/state/account';
import { useCapture } from '@/state/capture';
import { dragThrough } from '@/ui/testing/drag';
import { passTime } from '@/ui/testing/phone';

// The watcher is replaced by one that does nothing, so a meal seeded as queued is still queued
// when its card is checked.
jest.mock('@/lib/diary/actions/analysisQueue', () => ({ watchAnalysisQueue: () => () => {} }));
jest.mock('@/platform/device/haptics');

const viewedDate = () => useCapture.getState().viewedDate;
const heading = () => within(screen.getByTestId('pick-day-open')).getByRole('heading');

/**
 * The step runs inside act, and the second that follows gives navigation, animation and reads time
 * to finish before anything is checked.
 */
async function settle(step: () => void): Promise<void> {
  act(step);
  await passTime(1000);
}

async function seed(...meals: Meal[]): Promise<void> {
  // Seeding comes before launchApp, so the database has to be opened here first.
  await initDatabase();
  for (const meal of meals) await getRepository().createMeal(meal, meal.items);
}

function mealWith(id: string, fields: Partial<Meal>): Meal {
  // The item carries the meal's id, which ties the two together in the store. The given fields are
  // spread last, so a case can replace even the items, as `items: []` does.
  return aMeal({ id, userId: 'eleni', items: [anItem({ id: `${id}-item`, mealId: id })], ...fields });
}

beforeEach(() => {
  // The store outlives a single test, so a day turned to in one would otherwise still be open in
  // the next.
  useCapture.setState({ viewedDate: '', turned: null });
});

// Each pair is the distance from where the finger went down. 59 is too short to turn the day and
// 70 is enough, so going on from 70 to 90 adds no second tick. Going back from 70 to 40 cancels
// the turn, though the tick of the way out has been given. A path that starts downwards, as 2
// across and 20 down, stays a scroll however far it goes sideways later.
test.each<[string, [number, number][], string, number]>([
  ['a drag that falls short', [[59, 0]], 'Today', 0],
  [
    'a drag to the right',
    [
      [30, 0],
      [70, 0],
      [90, 0],
    ],
    'Yesterday',
    1,
  ],
  ['a drag to the left', [[-70, 0]], 'Tomorrow', 1],
  [
    'a drag that is taken back',
    [
      [70, 0],
      [40, 0],
    ],
    'Today',
    1,
  ],
  [
    'a scroll that turns sideways',
    [
      [2, 20],
      [90, 20],
    ],
    'Today',
    0,
  ],
])('%s ends on the right day, with a tick for each crossing', async (_case, path, day, ticks) => {
  await launchApp();
  // Drops any feedback given during launch, so that the count belongs to the drag alone.
  jest.mocked(lightPressFeedback).mockClear();
  dragThrough(screen.getByTestId('day-swipe').props, ...path);
  await passTime(1000);
  expect(heading()).toHaveTextContent(day);
  expect(lightPressFeedback).toHaveBeenCalledTimes(ticks);
});

test('the day that was chosen stays for the rest of the day, and makes way for the next', async () => {
  async function leaveAndReturn() {
    await settle(() => router.push('/day-score'));
    await settle(() => router.back());
  }
  await launchApp();
  await settle(() => fireEvent.press(screen.getByLabelText('Previous day')));
  await leaveAndReturn();
  expect(heading()).toHaveTextContent('Yesterday');

  // The chosen day holds only for the date on which it was chosen: a day later the same way out
  // and back must land on the new today.
  jest.setSystemTime(Date.now() + DAY_MS);
  await leaveAndReturn();
  expect(heading()).toHaveTextContent('Today');
});

test('a day stays whole until the meals of the next have been read', async () => {
  const yesterday = localDateDaysAgo(1);
  await seed(mealWith('eaten', { localDate: yesterday }));
  // Bound before the spy takes the method's place; calling it through the repository inside the
  // mock would call the mock again without end.
  const listMeals = getRepository().listMealsByDate.bind(getRepository());
  jest.spyOn(getRepository(), 'listMealsByDate').mockImplementation(async (date) => {
    if (date === yesterday) await new Promise((resolve) => setTimeout(resolve, 5000));
    return listMeals(date);
  });

  await launchApp();
  await settle(() => fireEvent.press(screen.getByLabelText('Previous day')));
  expect(heading()).toHaveTextContent('Yesterday');
  // One second into a read of five, the heading has already turned, while the body still shows
  // today's empty page.
  expect(screen.getByText('Log what you ate')).toBeOnTheScreen();

  await passTime(5000);
  expect(screen.getByTestId('meal-card-eaten')).toBeOnTheScreen();
});

test('an opened day takes new meals, and hands the viewed day back', async () => {
  await launchApp();
  await settle(() => fireEvent.press(screen.getByLabelText('Previous day')));
  await settle(() => router.push('/day?date=2025-01-10'));
  expect(viewedDate()).toBe('2025-01-10');

  await settle(() => fireEvent.press(screen.getByLabelText('Next day')));
  expect(viewedDate()).toBe('2025-01-11');
  await settle(() => fireEvent.press(screen.getByTestId('day-back')));
  // The opened day had moved on to 11 January, yet closing it restores the day that the Today tab
  // was on, not the real today.
  expect(viewedDate()).toBe(localDateDaysAgo(1));
});

test('another tab logs on today, while Today stays on the day that it was turned to', async () => {
  await launchApp();
  await settle(() => fireEvent.press(screen.getByLabelText('Previous day')));
  await settle(() => router.navigate('/log'));
  // The tab keeps its own day apart from the shared viewed date, which is cleared on leaving and
  // filled again on return.
  expect(viewedDate()).toBe('');

  await settle(() => router.navigate('/'));
  expect(viewedDate()).toBe(localDateDaysAgo(1));
});

test('an address that names no day opens today', async () => {
  // February has no 30th, so the date has the right form but cannot be used.
  await launchApp({ path: '/day?date=2025-02-30' });
  expect(heading()).toHaveTextContent('Today');
  expect(viewedDate()).toBe('');
});

test('Today counts nothing while its meals may still arrive, and can be logged on', async () => {
  await launchApp();
  await passTime(1000);
  expect(screen.getByTestId('day-summary')).toBeOnTheScreen();
  // The account changes with the page already open, so the summary has to go without a new visit.
  act(() => useAccount.getState().setAccount({ firstPull: 'due' }));
  expect(screen.queryByTestId('day-summary')).toBeNull();
  expect(screen.getByTestId('log-way-search')).toBeOnTheScreen();
});

test.each(['day', 'day-score'])(
  'a past %s whose meals may still arrive is not said to be empty',
  async (screenName) => {
    await launchApp({ path: `/${screenName}?date=2025-01-10` });
    await passTime(1000);
    expect(screen.getByText('Nothing logged this day')).toBeOnTheScreen();
    act(() => useAccount.getState().setAccount({ firstPull: 'due' }));
    expect(screen.queryByText('Nothing logged this day')).toBeNull();
  },
);

test('each card says where its meal stands', async () => {
  // No date is given, so the meals fall on the one that aMeal sets, which must be the day opened
  // below. Notes decide whether "Try again" is offered on a meal left for manual entry, and a
  // modelId turns "Couldn’t identify this" into "No foods on this plate". The two confidences,
  // 0.44 and 0.45, sit on either side of the limit for the check mark.
  await seed(
    mealWith('half', { userPortion: 0.5, confidenceOverall: 0.44, dishNameEn: 'Lentils' }),
    mealWith('sure', { confidenceOverall: 0.45, dishNameEn: 'Lentils', dishNameEl: 'Φακές' }),
    mealWith('queued', { status: 'queued', items: [], notes: 'two eggs' }),
    mealWith('unread', { status: 'needs_manual', items: [], notes: 'two eggs' }),
    mealWith('failed', { status: 'failed' }),
    mealWith('emptied', { status: 'needs_manual', items: [] }),
    mealWith('read', { status: 'needs_manual', items: [], notes: 'two eggs', modelId: 'reader' }),
  );
  await launchApp({ path: '/day?date=2025-03-14' });
  await passTime(1000);

  const card = (id: string) => screen.getByTestId(`meal-card-${id}`);
  const buttonsOn = (id: string) =>
    within(card(id))
      .getAllByRole('button')
      .map(({ props }) => props.accessibilityLabel);
  const score = expect.stringMatching(/^Quality score \d+$/);
  expect(['half', 'sure', 'queued', 'unread', 'failed', 'emptied', 'read'].map(buttonsOn)).toEqual([
    ['Lentils, Half · 60 kcal · P 4', score],
    ['Φακές, 120 kcal · P 8', score],
    ['Lunch, Waiting to be read. It will try again on its own.', 'Try again'],
    ['Lunch, Couldn’t identify this.', 'Try again'],
    ['Lunch, Couldn’t identify this. Tap to add foods.'],
    ['Lunch, No foods on this plate'],
    ['Lunch, No foods on this plate', 'Try again'],
  ]);
  // getByText throws on a second match, so this also proves that no other card bears the mark.
  expect(screen.getByText('CHECK THIS')).toBe(within(card('half')).getByText('CHECK THIS'));
  expect(screen.getByText('One meal still needs foods added. Tap the card.')).toBeOnTheScreen();
  // 60 for the half portion and 120 for the whole one. The failed meal still has its default item,
  // but adds nothing.
  expect(screen.getByTestId('day-summary')).toHaveTextContent(/^180kcal/);
});

test('a long press offers to delete the meal', async () => {
  await seed(mealWith('held', { localDate: '2025-03-20' }));
  await launchApp({ path: '/day?date=2025-03-20' });
  await settle(() => fireEvent(screen.getByLabelText(/^Lunch/), 'longPress'));
  await settle(() => fireEvent.press(screen.getByTestId('meal-actions-delete')));
  expect(screen.getByText('Nothing logged this day')).toBeOnTheScreen();

  // Undo has to bring back the same meal, which its id in the card's testID proves.
  await settle(() => fireEvent.press(screen.getByText('Undo')));
  expect(screen.getByTestId('meal-card-held')).toBeOnTheScreen();
});
