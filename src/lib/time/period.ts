/*
 * Finds the week, month or year around a day, steps from one to another and lays a month out in
 * weeks. Days come in and go out as `LocalDate` texts, and both ends of a period belong to it. The
 * month grid builds on the month's bounds and pads them with the same count from Monday that finds
 * the start of a week.
 */
import { endOfMonth } from 'date-fns/endOfMonth';
import {
  eachLocalDate,
  type LocalDate,
  localDateOf,
  parseLocalDate,
  shiftLocalDate,
  shiftLocalMonth,
  startOfLocalMonth,
} from './localDate';

export type Period = 'week' | 'month' | 'year';

export interface PeriodBounds {
  start: LocalDate;
  end: LocalDate;
}

export interface MonthCell {
  /** `null` for a blank that fills the first or the last week. */
  date: LocalDate | null;
  inMonth: boolean;
}

const WEEK_DAYS = 7;
export const YEAR_MONTHS = 12;

/**
 * `getDay` counts from Sunday as 0, so six is added before the remainder: Monday gives (1 + 6) % 7
 * = 0 and Sunday (0 + 6) % 7 = 6.
 */
function daysSinceMonday(date: LocalDate): number {
  return (parseLocalDate(date).getDay() + WEEK_DAYS - 1) % WEEK_DAYS;
}

/** Weeks run from Monday to Sunday in both languages. */
export function periodBounds(date: LocalDate, period: Period): PeriodBounds {
  if (period === 'week') {
    const monday = shiftLocalDate(date, -daysSinceMonday(date));
    return { start: monday, end: shiftLocalDate(monday, WEEK_DAYS - 1) };
  }
  if (period === 'month') {
    return { start: startOfLocalMonth(date), end: localDateOf(endOfMonth(parseLocalDate(date))) };
  }
  const year = date.slice(0, 4);
  return { start: `${year}-01-01`, end: `${year}-12-31` };
}

/**
 * A week is a fixed number of days. Months and years go by the calendar: 2024-02-29 moved by one
 * year is 2025-02-28.
 */
export function shiftPeriod(date: LocalDate, period: Period, count: number): LocalDate {
  if (period === 'week') return shiftLocalDate(date, count * WEEK_DAYS);
  return shiftLocalMonth(date, period === 'month' ? count : count * YEAR_MONTHS);
}

/** The month of `date` in whole weeks. */
export function monthGrid(date: LocalDate): MonthCell[] {
  const { start, end } = periodBounds(date, 'month');
  return [
    ...blankCells(daysSinceMonday(start)),
    ...eachLocalDate(start, end).map((day) => ({ date: day, inMonth: true })),
    ...blankCells(WEEK_DAYS - 1 - daysSinceMonday(end)),
  ];
}

function blankCells(count: number): MonthCell[] {
  return Array.from({ length: count }, () => ({ date: null, inMonth: false }));
}
