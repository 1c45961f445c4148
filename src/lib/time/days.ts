import { DAY_MS } from './instant';
import type { LocalDate } from './localDate';

// Day arithmetic for dates that may be malformed, such as a stored one. It counts in UTC, where every day is as long.

const DATE_FORM = /^(\d{4})-(\d{2})-(\d{2})$/;
const NOON = 12;

/** A month or a day that is out of range rolls over into the next. */
function noonOf(date: string): number | null {
  const [, year, month, day] = DATE_FORM.exec(date.trim()) ?? [];
  return year ? Date.UTC(Number(year), Number(month) - 1, Number(day), NOON) : null;
}

export function daysBetween(from: LocalDate, to: LocalDate): number | null {
  const start = noonOf(from);
  const end = noonOf(to);
  return start === null || end === null ? null : Math.round((end - start) / DAY_MS);
}

export function addDays(date: LocalDate, days: number): LocalDate | null {
  const noon = noonOf(date);
  if (noon === null) return null;
  const moved = new Date(noon + days * DAY_MS);
  const padded = (value: number) => String(value).padStart(2, '0');
  return `${moved.getUTCFullYear()}-${padded(moved.getUTCMonth() + 1)}-${padded(moved.getUTCDate())}`;
}

/** Whether the value names a real calendar day: a 30 February does not. */
export function isLocalDate(value: unknown): value is LocalDate {
  return typeof value === 'string' && addDays(value, 0) === value;
}
