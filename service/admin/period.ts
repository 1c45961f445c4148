import { type SQL, type SQLWrapper, sql } from 'drizzle-orm';
import * as v from 'valibot';
import { MOST_PERIOD_DAYS } from '@/lib/admin/periods';
import { daysBetween, isLocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { TIME_ZONE } from '../clock';

const EARLIEST_DAY = '2000-01-01';

const GREEK_TIME = sql.raw(`at time zone '${TIME_ZONE}'`);

/** Greek calendar days, as "yyyy-MM-dd", both included. */
export interface Period {
  from: string;
  to: string;
}

const PeriodDay = v.pipe(v.string(), v.check<string>(isLocalDate), v.minValue(EARLIEST_DAY));

/** The query of a report. To take more parameters, intersect it with their schema. */
export const PeriodQuery = v.pipe(
  v.object({ from: PeriodDay, to: PeriodDay }),
  v.check((period) => period.from <= period.to && lengthOf(period) <= MOST_PERIOD_DAYS),
);

function lengthOf({ from, to }: Period): number {
  return daysBetween(from, to) + 1;
}

export function daysOf(period: Period): string[] {
  return Array.from({ length: lengthOf(period) }, (_, index) => shiftLocalDate(period.from, index));
}

/** As many days, ending the day before the period begins. */
export function periodBefore(period: Period): Period {
  return { from: shiftLocalDate(period.from, -lengthOf(period)), to: shiftLocalDate(period.from, -1) };
}

/** It compares the column as it stands, so that an index on it serves. */
export function within(instant: SQLWrapper, { from, to }: Period): SQL {
  const start = sql`${from}::timestamp ${GREEK_TIME}`;
  const end = sql`(${to}::date + 1)::timestamp ${GREEK_TIME}`;
  return sql`(${instant} >= ${start} and ${instant} < ${end})`;
}

export function dayOf(instant: SQLWrapper): SQL<string> {
  return sql<string>`to_char(${instant} ${GREEK_TIME}, 'YYYY-MM-DD')`;
}

/** Looks up what a query counted by day. A day on which nothing happened has no row, and counts 0. */
export function countsByDay(rows: readonly { day: string; n: number }[]): (day: string) => number {
  const counts = new Map(rows.map(({ day, n }) => [day, n]));
  return (day) => counts.get(day) ?? 0;
}
