/*
 * Turns calendar days, instants and durations into the text a person reads, in English or Greek. A
 * bare day usually passes through `formatDay`, which takes it at local noon, while an ISO stamp
 * passes through `parseISO`; both are then written by date-fns in the device's time zone. Headings
 * and the forms that may omit the year read the clock on each call, so a text that is kept can be
 * out of date after midnight.
 */
import { format } from 'date-fns/format';
import { el } from 'date-fns/locale/el';
import { enUS } from 'date-fns/locale/en-US';
import { parseISO } from 'date-fns/parseISO';
import type { UiLocale } from '@/i18n/locale';
import { stringsFor } from '@/i18n/strings';
import { MINUTE_MS, SECOND_MS } from './instant';
import { type LocalDate, localDateOf, parseLocalDate, shiftLocalDate } from './localDate';
import { type Period, periodBounds } from './period';

function formatInstant(instant: Date, pattern: string, locale: UiLocale): string {
  return format(instant, pattern, { locale: locale === 'el' ? el : enUS });
}

export function formatDay(date: LocalDate, pattern: string, locale: UiLocale): string {
  return formatInstant(parseLocalDate(date), pattern, locale);
}

/** "3 Mar – 9 Mar 2025", "March 2025" or "2025". */
export function formatPeriodLabel(date: LocalDate, period: Period, locale: UiLocale = 'en'): string {
  // LLLL is a month that stands alone and MMMM one beside a day, which differ in Greek: Μάρτιος,
  // but 3 Μαρτίου.
  if (period !== 'week') return formatDay(date, period === 'month' ? 'LLLL yyyy' : 'yyyy', locale);
  const { start, end } = periodBounds(date, 'week');
  // The first four characters are the year. The week of 2025-12-31 runs from 2025-12-29 to
  // 2026-01-04, so both of its ends name theirs.
  const sameYear = start.slice(0, 4) === end.slice(0, 4);
  return `${formatDay(start, sameYear ? 'd MMM' : 'd MMM yyyy', locale)} – ${formatDay(end, 'd MMM yyyy', locale)}`;
}

/** "Today", "Yesterday", "Tomorrow" or "Mon 3 Mar". */
export function formatLocalDateHeading(date: LocalDate, locale: UiLocale = 'en'): string {
  const t = stringsFor(locale);
  // Read once, so that the three comparisons share one today even if midnight passes between them.
  const today = localDateOf();
  if (date === today) return t.today;
  if (date === shiftLocalDate(today, -1)) return t.yesterday;
  if (date === shiftLocalDate(today, 1)) return t.tomorrow;
  return formatDay(date, 'EEE d MMM', locale);
}

/**
 * Gives the tail of a date-fns pattern, with its own leading space: during 2025, a day of 2024
 * turns "d MMMM" into "d MMMM yyyy".
 */
function yearUnlessThis(date: LocalDate): string {
  return date.slice(0, 4) === localDateOf().slice(0, 4) ? '' : ' yyyy';
}

/** "Monday 3 March", with the year when that is another. */
export function formatLocalDateLong(date: LocalDate, locale: UiLocale = 'en'): string {
  return formatDay(date, `EEEE d MMMM${yearUnlessThis(date)}`, locale);
}

/** "3 March", with the year when that is another. */
export function formatLocalDateDayMonth(date: LocalDate, locale: UiLocale = 'en'): string {
  return formatDay(date, `d MMMM${yearUnlessThis(date)}`, locale);
}

/** The long form, for a Greek sentence too: there a date follows «στις», which cannot stand before a weekday. */
export function formatLocalDateInSentence(date: LocalDate, locale: UiLocale): string {
  return locale === 'el' ? formatLocalDateDayMonth(date, locale) : formatLocalDateLong(date, locale);
}

/** "3 March 2025", of an instant or a bare date. */
export function formatDateWithYear(iso: string, locale: UiLocale = 'en'): string {
  // `parseISO` takes a bare date as local midnight. Read as midnight in UTC, it would show the day
  // before in zones west of Greenwich.
  return formatInstant(parseISO(iso), 'd MMMM yyyy', locale);
}

/** "3 Mar", of an instant or a bare date. */
export function formatDateShort(iso: string, locale: UiLocale = 'en'): string {
  return formatInstant(parseISO(iso), 'd MMM', locale);
}

/** "11:05" */
export function formatTime(iso: string): string {
  return format(parseISO(iso), 'HH:mm');
}

/** "3 Mar, 11:05" */
export function formatDateAndTime(iso: string, locale: UiLocale): string {
  return `${formatDateShort(iso, locale)}, ${formatTime(iso)}`;
}

/** "1:05" */
export function formatElapsed(ms: number): string {
  // Of 65,000 ms, 5000 are left after the whole minute, which gives 1:05. Minutes never carry into
  // hours: a full hour reads 60:00.
  const seconds = Math.floor((ms % MINUTE_MS) / SECOND_MS);
  return `${Math.floor(ms / MINUTE_MS)}:${String(seconds).padStart(2, '0')}`;
}

/** "Mar" */
export function formatMonthShort(date: LocalDate, locale: UiLocale = 'en'): string {
  return formatDay(date, 'LLL', locale);
}
