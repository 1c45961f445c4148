/*
 * Turns a map of macros by day into week bars, heat by day and the months of a year. Bars and day
 * heat are scaled to the biggest day in the map they are given, so a wider map can make them
 * smaller or paler; months are scaled to the highest monthly average of their year. A missing day
 * means no meals, and that stays distinct from 0 kcal throughout.
 */
import type { Macros } from '@/lib/catalog/macros';
import { eachLocalDate, type LocalDate, shiftLocalMonth } from '@/lib/time/localDate';
import { periodBounds, YEAR_MONTHS } from '@/lib/time/period';
import { sumBy } from '@/lib/values/lists';
import { type HeatLevel, heatLevel } from '../summary';

/** Holds every day that has a meal, also one whose meals count for nothing yet. */
export type MacrosByDate = ReadonlyMap<LocalDate, Macros>;

export interface WeekBar {
  date: LocalDate;
  /** Null for a day without meals. */
  kcal: number | null;
  /** Of the bar's track. */
  percent: number;
}

export interface YearMonth {
  /** The month's first day. */
  start: LocalDate;
  daysLogged: number;
  /**
   * Over the days with meals, not the length of the month; 0 when there are none.
   */
  averageKcal: number;
  heat: HeatLevel;
}

/** Any shorter, and a bar would be a dot. */
const SHORTEST_BAR_PERCENT = 8;

function mostKcal(byDate: MacrosByDate): number {
  // The leading 0 keeps an empty map from answering -Infinity.
  return Math.max(0, ...Array.from(byDate.values(), ({ kcal }) => kcal));
}

export function weekBars(anchor: LocalDate, byDate: MacrosByDate): WeekBar[] {
  const { start, end } = periodBounds(anchor, 'week');
  const most = mostKcal(byDate);
  return eachLocalDate(start, end).map((date) => {
    const kcal = byDate.get(date)?.kcal ?? null;
    // A kcal above 0 comes from the same map as the biggest day, so the division is never by zero.
    // Of a biggest day of 2000, 500 gives 25, and 20 gives 1, raised to 8.
    const percent = kcal !== null && kcal > 0 ? Math.max(SHORTEST_BAR_PERCENT, Math.round((kcal / most) * 100)) : 0;
    return { date, kcal, percent };
  });
}

export function dayHeat(byDate: MacrosByDate): Map<LocalDate, HeatLevel> {
  const most = mostKcal(byDate);
  // A day in the map has meals by definition, hence the fixed true, which gives even 0 kcal a
  // heat.
  return new Map(Array.from(byDate, ([date, { kcal }]) => [date, heatLevel(kcal, most, true)]));
}

function monthAverage(start: LocalDate, byDate: MacrosByDate): Omit<YearMonth, 'heat'> {
  const { end } = periodBounds(start, 'month');
  // Dates compare as text, which is also their order in time, and both ends of the month count.
  const days = [...byDate].filter(([date]) => date >= start && date <= end);
  const kcal = sumBy(days, ([, macros]) => macros.kcal);
  return { start, daysLogged: days.length, averageKcal: days.length > 0 ? kcal / days.length : 0 };
}

export function yearMonths(anchor: LocalDate, byDate: MacrosByDate): YearMonth[] {
  const january = periodBounds(anchor, 'year').start;
  const months = Array.from({ length: YEAR_MONTHS }, (_, index) =>
    monthAverage(shiftLocalMonth(january, index), byDate),
  );
  const most = Math.max(...months.map(({ averageKcal }) => averageKcal));
  // A month with meals but no energy must still differ from an empty one, so the count of days
  // decides, not the average.
  return months.map((month) => ({ ...month, heat: heatLevel(month.averageKcal, most, month.daysLogged > 0) }));
}
