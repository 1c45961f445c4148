/*
 * Runs the meal page inside the launched app, from a stored meal to what is on the screen and, for
 * one edit, back to what was saved. Each test that needs a meal writes it through openMeal and
 * then looks at the page, while changes from outside are imitated by setting the account or
 * readings store or by patching the cached meal. Time is moved on with passTime, so the waits
 * stand for animations, progress and delayed saves.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { foodServingGrams } from '@/lib/amounts/serving';
import { useReadings } from '@/lib/analysis/allowance/readings';
import { markAnalyzing } from '@/lib/analysis/progress/analyzing';
import { PACK_SIZED_TAG } from '@/lib/catalog/packs/packFoodMarks';
import { aFood } from '@/lib/catalog/testing/foods';
import { patchMealInCache } from '@/lib/diary/queries/cache';
import { getRepository } from '@/lib/diary/store/openRepository';
import { createId } from '@/lib/ids/createId';
import type { Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { queryClient } from '@/shell/queryClient';
import { launchApp } from '@/shell/testing/app';
import { useAccount } from '@/state/account';
import { PortionSlider } from '@/ui/food/amount/PortionSlider';
import { passTime } from '@/ui/testing/phone';

/**
 * Stores the meal before the launch, so the page finds it on its first read. The items get new ids
 * and this meal's id, whatever the caller built them with, so that rows and parent agree. Waiting
 * for the totals works for every status, because the page draws them during a reading too.
 */
async function openMeal({ id = createId(), items = [], ...fields }: Partial<Meal>): Promise<string> {
  const own = items.map((item) => ({ ...item, id: createId(), mealId: id }));
  await getRepository().createMeal(aMeal({ id, ...fields }), own);
  await launchApp({ path: `/meal/${id}` });
  await screen.findByTestId('meal-totals');
  return id;
}

// Booting opens the diary.
beforeAll(async () => {
  // openMeal writes to the repository before its own launch, so one launch has to come first. The
  // tree is then unmounted to leave each test its own.
  await launchApp();
  screen.unmount();
});

test('a meal that may still arrive is not said to be gone', async () => {
  await launchApp({ path: '/meal/elsewhere' });
  await passTime(1000);
  expect(screen.getByText('Meal not found')).toBeOnTheScreen();
  // With the first pull still due the meal could yet come in, so the same page must take its
  // message back without being opened again.
  act(() => useAccount.getState().setAccount({ firstPull: 'due' }));
  expect(screen.queryByText('Meal not found')).toBeNull();
});

test('a meal that is being read shows the steps in place of its controls', async () => {
  // The id is fixed by hand, because the reading is marked under it before the meal is created.
  markAnalyzing('reading');
  await openMeal({ id: 'reading', status: 'analyzing', notes: 'two eggs' });
  await passTime(6000);

  expect(screen.getByRole('progressbar', { name: 'Estimating portions' })).toBeOnTheScreen();
  expect(screen.getByTestId('meal-when-open')).toBeDisabled();
  expect(screen.queryByRole('slider')).toBeNull();
});

test('an unread meal offers another try, unless the readings are used up', async () => {
  const id = await openMeal({ status: 'needs_manual', notes: 'two eggs' });
  expect(screen.getByRole('button', { name: 'Try again' })).toBeOnTheScreen();

  // Puts the end of the wait a minute ahead and names this meal as refused. The banner needs both:
  // a time already past, or another meal's id, would leave the button in place.
  act(() => useReadings.getState().usedUp(new Date(Date.now() + 60_000).toISOString(), id));
  expect(screen.getByText(/so this one was not read.* They come back/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

test('a food that could not be removed comes back, with a word of the failure in place of the undo', async () => {
  await openMeal({ items: [anItem({ label: 'Rusk' })] });
  // Fails one edit only, so the removal is shown at once and then has to be taken back when the
  // write is rejected.
  jest.spyOn(getRepository(), 'editMeal').mockRejectedValueOnce(new Error('disk full'));
  jest.spyOn(console, 'warn').mockReturnValueOnce();
  await userEvent.press(screen.getByRole('button', { name: 'Delete food' }));
  await passTime(100);

  expect(screen.getByRole('alert')).toHaveTextContent('That did not save. Try again.');
  expect(screen.getByText('Rusk')).toBeOnTheScreen();
});

test('a part of a larger pack is counted in servings', async () => {
  // The tag, together with a plated weight of 1000 g, makes this a pack from which a part is
  // eaten, so its amount is counted in servings and not in tubs.
  const tub = aFood({ nameEn: 'Yogurt', source: 'off', typicalPlatedGrams: 1000, cuisineTags: [PACK_SIZED_TAG] });
  jest.spyOn(getRepository(), 'listFoods').mockResolvedValue([tub]);
  const grams = foodServingGrams(tub);
  const id = await openMeal({ items: [anItem({ foodId: tub.id, estimatedGramsFull: grams })] });

  const slider = await screen.findByRole('slider', { value: { text: '1 serving' } });
  // One step up adds half a serving, from 1 to 1.5. The saved override is in grams, hence 1.5
  // times the grams of one serving.
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await passTime(500);
  expect(await getRepository().getMeal(id)).toMatchObject({ items: [{ userGramsOverride: 1.5 * grams }] });
});

test('the calendar forgets a month that was chosen and cancelled', async () => {
  await openMeal({ localDate: '2026-03-10', loggedAt: '2026-03-10T12:00:00.000Z' });
  const press = (name: RegExp) => fireEvent.press(screen.getByRole('button', { name }));
  async function openCalendar() {
    fireEvent.press(screen.getByTestId('meal-when-open'));
    await passTime(1000);
    press(/^Pick a day/);
  }

  // The meal lies in March. Stepping back shows February and the 15th is picked there, then
  // cancelled, so the second opening must start from the meal's own month again.
  await openCalendar();
  press(/^Previous/);
  press(/\b15\b/);
  press(/^Cancel/);
  await passTime(1000);
  await openCalendar();
  expect(screen.getByText(/March 2026/i)).toBeOnTheScreen();
});

test('a drag that a reading cuts short leaves no portion behind', async () => {
  const id = await openMeal({ status: 'needs_manual' });
  // Sends the change without the end of the drag, so the half is a preview that was never saved.
  fireEvent(screen.UNSAFE_getByType(PortionSlider), 'change', 0.5);
  await passTime(100);
  expect(screen.getByText('Half')).toBeOnTheScreen();

  // The reading removes the portion block in mid-drag and its end brings the block back. A preview
  // that outlived this would still say Half over a meal that is stored whole.
  for (const status of ['analyzing', 'logged'] as const) {
    act(() => patchMealInCache(queryClient, id, { status }));
    await passTime(100);
  }
  expect(screen.getByText('All of it')).toBeOnTheScreen();
});
