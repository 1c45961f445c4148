import type { LocalDate } from '@/lib/time/localDate';

/** One point of a series that has at most one value a day. */
export interface DayValue {
  date: LocalDate;
  value: number;
}
