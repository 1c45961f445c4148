import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { lightFormat } from 'date-fns/lightFormat';
import { startOfMonth } from 'date-fns/startOfMonth';

/** A calendar day in the device's time zone, as "yyyy-MM-dd". Such texts sort in calendar order. */
export type LocalDate = string;

/** Local noon: a clock change can skip or repeat a midnight, but never moves noon to another day. */
export function parseLocalDate(date: LocalDate): Date {
  return new Date(`${date}T12:00:00`);
}

export function localDateOf(instant: Date | number = Date.now()): LocalDate {
  return lightFormat(instant, 'yyyy-MM-dd');
}

export function shiftLocalDate(date: LocalDate, days: number): LocalDate {
  return localDateOf(addDays(parseLocalDate(date), days));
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
