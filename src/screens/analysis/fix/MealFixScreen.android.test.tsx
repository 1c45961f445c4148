/*
 * Sends a note about a stored meal through the real screen, with the network replaced by a
 * prepared reply. The cases differ in the meal and the reply: an answer without changes, a meal
 * without foods, and a refusal because the readings are used up.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { useReadings } from '@/lib/analysis/allowance/readings';
import { getRepository } from '@/lib/diary/store/openRepository';
import type { Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { launchApp } from '@/shell/testing/app';
import { passTime } from '@/ui/testing/phone';

async function sendNote(meal: Meal, reply: Response) {
  await launchApp();
  // Stored before the route opens, so the screen finds the meal instead of reporting it missing.
  await getRepository().createMeal(meal, meal.items);
  act(() => router.push({ pathname: '/meal-fix', params: { id: meal.id } }));
  await passTime(100);
  // Requests to an address ending in `/analyze` get the reply; others get a network error
  // response.
  globalThis.fetch = async (address) => (String(address).endsWith('/analyze') ? reply : Response.error());
  fireEvent.changeText(screen.getByLabelText('What should change?'), 'with honey');
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  await passTime(2000);
}

/**
 * The item must carry the meal's own id: "same" gives an item "same-item" that belongs to "same".
 */
function aMealWithFood(id: string): Meal {
  return aMeal({ id, items: [anItem({ id: `${id}-item`, mealId: id })] });
}

const json = (body: object, status = 200) => new Response(JSON.stringify(body), { status });

test('a note that changes nothing says so and is kept', async () => {
  await sendNote(aMealWithFood('same'), json({ items: [], droppedNames: [] }));
  expect(screen.getByText('That note changes nothing on the meal.')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('with honey')).toBeEnabled();
  // The second look is offered for a meal that has both foods and a photo.
  expect(screen.queryByText('Look at the photo again')).toBeNull();
});

test('on a meal without foods, the note goes to a new reading of its photo', async () => {
  // No foods but a photo path, so the note can still be sent, and it goes out as `revise`. It ends
  // at the missing original, before the empty reply matters.
  await sendNote(aMeal({ id: 'unread', items: [], photoRemotePath: 'unread' }), json({}));
  expect(screen.getByText('The original photo is not on this device.')).toBeOnTheScreen();
});

test('readings that are used up are remembered, and their return is told', async () => {
  // Built from local time and then turned into ISO, so the message reads 18:00 in whatever time
  // zone the test runs.
  const resetsAt = new Date(2999, 0, 1, 18).toISOString();
  await sendNote(aMealWithFood('late'), json({ code: 'readings_used_up', reason: 'daily', resetsAt }, 429));
  expect(screen.getByText('Today’s AI readings are used up. They come back tomorrow at 18:00.')).toBeOnTheScreen();
  expect(useReadings.getState().usedUpUntil).toBe(resetsAt);
});
