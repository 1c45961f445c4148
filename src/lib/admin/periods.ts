import { type LocalDate, localDateOf, shiftLocalDate } from '../time/localDate';

export const PERIOD_KEYS = ['d7', 'd30', 'd90', 'month', 'lastMonth', 'year', 'custom'] as const;
export type PeriodKey = (typeof PERIOD_KEYS)[number];

/** Both days are included. */
export interface PeriodRange {
  from: LocalDate;
  to: LocalDate;
}

/** A report has an entry for every day, so a period needs a limit. The longest preset is a year. */
export const MOST_PERIOD_DAYS = 2 * 366;

const NOON = 12;

export function periodFor(key: PeriodKey, now = new Date()): PeriodRange {
  const [year, month, day] = [now.getFullYear(), now.getMonth(), now.getDate()];
  // A month or a day that is out of range rolls over into its neighbour.
  const dayAt = (y: number, m: number, d: number) => localDateOf(new Date(y, m, d, NOON));
  const to = dayAt(year, month, day);
  const lastDays = (count: number) => ({ from: dayAt(year, month, day - count + 1), to });

  switch (key) {
    case 'd7':
      return lastDays(7);
    case 'd90':
      return lastDays(90);
    case 'month':
      return lastDays(day);
    case 'lastMonth':
      return { from: dayAt(year, month - 1, 1), to: dayAt(year, month, 0) };
    case 'year':
      return { from: dayAt(year - 1, month, day + 1), to };
    default:
      return lastDays(30);
  }
}

/** Sets one end of a period. Where that would turn it round or make it too long, it becomes that one day. */
export function moveEnd(period: PeriodRange, end: keyof PeriodRange, day: LocalDate): PeriodRange {
  const moved = { ...period, [end]: day };
  const holds = moved.from <= moved.to && moved.to < shiftLocalDate(moved.from, MOST_PERIOD_DAYS);
  return holds ? moved : { from: day, to: day };
}
