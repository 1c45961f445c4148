/*
 * Logs foods from the catalog as new meals and adds them to existing ones, then checks what the
 * repository holds. Time is fixed where the day or slot depends on it, and real timers come back
 * after each test. The foods differ in the traits that steer the result: a missing Greek name, a
 * crepe tag, a branded pack. The last tests cover additions that overlap and additions to a
 * deleted meal.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { aFood } from '@/lib/catalog/testing/foods';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { useCapture } from '@/state/capture';
import { dayQuery } from '../queries/reads';
import { addFoodsToMeal, logFoodAsMeal, logFoodsAsMeal } from './logFoods';
import { labelsOf, openDiary } from './testing/diary';

const lentils = aFood({ externalId: 'lentils', nameEn: 'Lentils', nameEl: 'Φακές' });
/**
 * The empty Greek name makes titles and labels fall back to the English one, hence "Φακές και
 * Wine" below.
 */
const wine = aFood({ externalId: 'wine', nameEn: 'Wine', nameEl: '' });
const crepe = aFood({ externalId: 'crepe', cuisineTags: ['crepe'], dataType: 'branded' });

afterEach(() => void vi.useRealTimers());

test('foods become a logged meal on the day that is shown, and the screens and the cloud hear of it', async () => {
  const { repository, queryClient, tracked, pushed } = await openDiary();
  // It is 11:00 UTC on the 14th while the 13th is on screen. The meal takes the day from the
  // screen and the time from the clock: 11:00 on the 13th.
  vi.setSystemTime('2025-03-14T11:00:00.000Z');
  useCapture.getState().setViewedDate('2025-03-13');
  const day = dayQuery('2025-03-13');
  // The day has to be in the cache beforehand, or there would be no query state to find
  // invalidated.
  await queryClient.fetchQuery(day);

  const { mealId } = await logFoodsAsMeal(
    [
      { food: lentils, grams: 300 },
      { food: wine, grams: 150 },
    ],
    queryClient,
  );

  expect(await repository.getMeal(mealId)).toMatchObject({
    status: 'logged',
    localDate: '2025-03-13',
    loggedAt: '2025-03-13T11:00:00.000Z',
    mealSlot: 'lunch',
    dishNameEl: 'Φακές και Wine',
    servingContext: 'personal_plate',
    modelId: null,
    items: [
      { label: 'Φακές', foodId: lentils.id, estimatedGramsFull: 300 },
      { label: 'Wine', sortOrder: 1 },
    ],
  });
  expect(tracked).toHaveBeenCalledWith('meal_foods', { mealId, count: 2, foods: 'Lentils | Wine' });
  expect(pushed).toHaveBeenCalledOnce();
  expect(queryClient.getQueryState(day.queryKey)?.isInvalidated).toBe(true);
  await expect(logFoodsAsMeal([], queryClient)).rejects.toThrow('No foods to log');
});

test('a serving from a pack is the whole pack with a portion, and its slot goes by what was eaten', async () => {
  const { repository, queryClient } = await openDiary();
  vi.setSystemTime('2025-03-14T11:00:00.000Z');
  // One serving of this 500 g pack is a portion of 0.2, so 100 g are eaten. The energy of those
  // 100 g makes it a snack, at an hour when the bigger meal above counted as lunch.
  const pack = aFood({ source: 'off', dataType: 'branded', cuisineTags: ['pack-sized'], typicalPlatedGrams: 500 });

  const serving = await logFoodAsMeal(pack, queryClient);
  // Given grams are taken as the whole amount: 250 g at a portion of 1, with no pack behind them.
  const weighed = await logFoodAsMeal(pack, queryClient, 250);

  expect(await repository.getMeal(serving.mealId)).toMatchObject({
    userPortion: 0.2,
    mealSlot: 'snack',
    servingContext: 'packaged',
    items: [{ estimatedGramsFull: 500 }],
  });
  expect(await repository.getMeal(weighed.mealId)).toMatchObject({
    userPortion: 1,
    items: [{ estimatedGramsFull: 250 }],
  });
});

// The crepe is branded, but a second food rules out "packaged". The crepe tag then decides,
// whichever place it has in the list.
test('a crepe with anything in it is held in the hand', async () => {
  const { repository, queryClient } = await openDiary();
  const { mealId } = await logFoodsAsMeal(
    [crepe, wine].map((food) => ({ food, grams: 80 })),
    queryClient,
  );
  expect(await repository.getMeal(mealId)).toMatchObject({ servingContext: 'handheld' });
});

// The meal starts as `needs_manual`. Lentils are on it already, so their 50 g raise the existing
// item to 150 g, while Wine becomes a second item.
test('additions that overlap all arrive, merge by food, title the meal and make it count', async () => {
  const items = [anItem({ label: 'Lentils', labelEn: 'Lentils', foodId: lentils.id })];
  const { repository, queryClient } = await openDiary(aMeal({ status: 'needs_manual', items }));

  // Both calls start before either has finished. If each wrote back a copy it had read earlier,
  // the later write would lose the other's food.
  await Promise.all([lentils, wine].map((food) => addFoodsToMeal('meal-1', [{ food, grams: 50 }], queryClient)));

  expect(await repository.getMeal('meal-1')).toMatchObject({
    status: 'logged',
    dishNameEn: 'Lentils and Wine',
    userEditedAt: expect.any(String),
    items: [
      { id: 'item-1', userGramsOverride: 150 },
      { label: 'Wine', sortOrder: 1 },
    ],
  });
});

// The caller gets no error. The wine lands in a new meal, and the deleted one stays deleted.
test('foods added to a deleted meal become a meal of their own', async () => {
  const { repository, queryClient } = await openDiary(aMeal({ deletedAt: '2025-03-14T12:00:00.000Z' }));

  await addFoodsToMeal('meal-1', [{ food: wine, grams: 150 }], queryClient);

  expect((await repository.listLoggedMeals()).map(labelsOf)).toEqual([['Wine']]);
  expect(await repository.getMeal('meal-1')).toBeNull();
});
