import type { MealFields } from './records';

/** A diary month, as "yyyy-MM". */
export type MonthKey = string;

/** Files the meals that have neither a usable day nor a usable logging time. */
const UNKNOWN_MONTH = '0000-00';

export function isMonthKey(value: unknown): value is MonthKey {
  return typeof value === 'string' && /^\d{4}-\d{2}$/.test(value);
}

export function monthKeyOf({ localDate, loggedAt }: Partial<Pick<MealFields, 'localDate' | 'loggedAt'>>): MonthKey {
  return [localDate, loggedAt].map((date) => date?.slice(0, 7)).find(isMonthKey) ?? UNKNOWN_MONTH;
}
