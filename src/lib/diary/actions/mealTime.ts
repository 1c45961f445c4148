import { createId } from '@/lib/ids/createId';
import type { Meal, MealFields } from '@/lib/meal/records';
import type { LocalDate } from '@/lib/time/localDate';
import { monthKeyOf } from '../monthKeys';
import { personStamp } from '../stamps';

export interface TimeChoice extends Pick<MealFields, 'mealSlot' | 'localDate'> {
  /** As "HH:mm". */
  clock: string;
}

type WhenPatch = Pick<MealFields, 'mealSlot' | 'localDate' | 'loggedAt'>;

const TYPED_CLOCK = /^(\d{1,2})(?:[:.]?(\d{2}))?$/;

/** "7", "730", "7.30" and "07:30" are all times of day. Answers "HH:mm", or null. */
export function parseClock(text: string): string | null {
  const [, hours, minutes = '00'] = TYPED_CLOCK.exec(text.trim()) ?? [];
  if (!hours || Number(hours) > 23 || Number(minutes) > 59) return null;
  return `${hours.padStart(2, '0')}:${minutes}`;
}

export function whenPatch({ mealSlot, localDate, clock }: TimeChoice): WhenPatch {
  return { mealSlot, localDate, loggedAt: new Date(`${localDate}T${clock}:00`).toISOString() };
}

export function crossesMonth(meal: MealFields, localDate: LocalDate): boolean {
  return monthKeyOf(meal) !== monthKeyOf({ localDate });
}

/** The same meal at another time and under new ids, of which the cloud has no photo yet. */
export function movedCopy(meal: Meal, patch: WhenPatch, id: string): Meal {
  const stamp = personStamp(meal.updatedAt);
  const items = meal.items.map((item) => ({ ...item, id: createId(), mealId: id }));
  return { ...meal, ...patch, id, items, photoRemotePath: null, updatedAt: stamp, userEditedAt: stamp };
}
