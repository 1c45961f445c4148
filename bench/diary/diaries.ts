/*
 * Builds the diaries that the benchmarks time. Generated meals are spread over past days and
 * written in one go to a database file in a temporary folder, and single meals can be made the
 * same way to log later.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { MealRepository } from '@/lib/diary/store/repository';
import { openTestRepository } from '@/lib/diary/testing/repository';
import { createId } from '@/lib/ids/createId';
import type { Meal } from '@/lib/meal/records';
import { aMeal, anItem } from '@/lib/meal/testing/meals';
import { HOUR_MS } from '@/lib/time/instant';
import { type LocalDate, localDateDaysAgo, parseLocalDate } from '@/lib/time/localDate';

const MEAL_HOURS = [8, 13, 17, 21];
const ITEMS_PER_MEAL = 3;

export function plateOn(localDate: LocalDate, hour: number): Meal {
  const id = createId();
  // `setHours(0)` returns local midnight in milliseconds, so hour 13 becomes the instant 13 hours
  // after it.
  const at = new Date(parseLocalDate(localDate).setHours(0) + hour * HOUR_MS).toISOString();
  const items = Array.from({ length: ITEMS_PER_MEAL }, (_, sortOrder) =>
    anItem({ id: createId(), mealId: id, sortOrder }),
  );
  return aMeal({ id, localDate, loggedAt: at, createdAt: at, updatedAt: at, items });
}

/** A diary on a real file, with four photographed meals on each of that many days up to yesterday. */
export async function diaryOfDays(days: number): Promise<MealRepository> {
  const folder = mkdtempSync(join(tmpdir(), 'velmaris-'));
  // The folder must outlive this call, because the returned diary still uses the file in it.
  process.once('exit', () => rmSync(folder, { recursive: true }));

  // With 30 days, index 0 is 30 days ago and index 29 is yesterday, so today stays empty.
  const meals = Array.from({ length: days }, (_, index) => localDateDaysAgo(days - index))
    .flatMap((date) => MEAL_HOURS.map((hour) => plateOn(date, hour)))
    .map((meal) => ({ ...meal, photoLocalUri: `file:///thumbs/${meal.id}.jpg`, photoRemotePath: meal.id }));
  const items = meals.flatMap((meal) => meal.items);
  const diary = await openTestRepository([], join(folder, 'velmaris.db'));
  await diary.replaceDiary(meals, items);
  return diary;
}
