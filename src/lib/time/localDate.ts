import { addMonths } from 'date-fns/addMonths';
import { lightFormat } from 'date-fns/lightFormat';
import { startOfMonth } from 'date-fns/startOfMonth';
import { DAY_MS } from './instant';

/** A calendar day in the device's time zone, as "yyyy-MM-dd". Such texts sort in calendar order. */
export type LocalDate = string;

const DATE_FORM = /^\d{4}-\d{2}-\d{2}$/;

/** Local noon: a clock change can skip or repeat a midnight, but never moves noon to another day. */
export function parseLocalDate(date: LocalDate): Date {
  return new Date(`${date}T12:00:00`);
}

export function localDateOf(instant: Date | number = Date.now()): LocalDate {
  return lightFormat(instant, 'yyyy-MM-dd');
}

/**
 * Whole days since 1 January 1970. Counted in UTC, so that neither the time zone nor summer time moves it. A month or a
 * day that is out of range rolls over into the next.
 */
export function dayNumber(date: LocalDate): number {
  const [year = 0, month = 1, day = 1] = date.split('-').map(Number);
  return Date.UTC(year, month - 1, day) / DAY_MS;
}

export function dateOfDay(day: number): LocalDate {
  return new Date(day * DAY_MS).toISOString().slice(0, 'yyyy-MM-dd'.length);
}

/** Whether the value names a real calendar day: a 30 February does not. */
export function isLocalDate(value: unknown): value is LocalDate {
  return typeof value === 'string' && DATE_FORM.test(value) && dateOfDay(dayNumber(value)) === value;
}

/** NaN when a date is malformed, as a stored one may be. */
export function daysBetween(from: LocalDate, to: LocalDate): number {
  return dayNumber(to) - dayNumber(from);
}

export function shiftLocalDate(date: LocalDate, days: number): LocalDate {
  return dateOfDay(dayNumber(date) + days);
}

/** Keeps the day of the month, or takes the last day of a shorter month. */
export function shiftLocalMonth(date: LocalDate, months: number): LocalDate {
  return localDateOf(addMonths(parseLocalDate(date), months));
}

export function localDateDaysAgo(days: number): LocalDate {
  return shiftLocalDate(localDateOf(), -days);
}

/** Every day from `start` to `end`, both included. */
export function eachLocalDate(start: LocalDate, end: LocalDate): LocalDate[] {
  const dates: LocalDate[] = [];
  for (let date = start; date <= end; date = shiftLocalDate(date, 1)) dates.push(date);
  return dates;
}

export function startOfLocalMonth(date: LocalDate): LocalDate {
  return localDateOf(startOfMonth(parseLocalDate(date)));
}
