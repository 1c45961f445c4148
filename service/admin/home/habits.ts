import { and, count, eq, gt, isNull, max, min, type SQLWrapper, sql } from 'drizzle-orm';
import { union } from 'drizzle-orm/pg-core';
import type { Db } from '../../db/database';
import { meals } from '../../sync/schema';
import { appOpens, events } from '../../usage/schema';
import { dayOf, type Period, within } from '../period';

/** A meal counts on the day on which it was entered, whichever day it was eaten, and only while it is kept. */
export function loggedWithin(period: Period) {
  return and(within(meals.createdAt, period), isNull(meals.deletedAt));
}

/** A row for each person and each day on which they used the app. Events can be lost, so a meal is proof too. */
export function activeDays(db: Db, period: Period) {
  const seenIn = (table: typeof events | typeof appOpens | typeof meals, at: SQLWrapper) =>
    db
      .select({ personId: sql<string>`${table.personId}`.as('person'), day: dayOf(at).as('day') })
      .from(table)
      .where(and(within(at, period), sql`${table.personId} is not null`));
  return union(seenIn(events, events.at), seenIn(appOpens, appOpens.at), seenIn(meals, meals.createdAt)).as('active');
}

/** How many people used the app, how many of those logged a meal, and how many of those were back on a later day. */
export async function habitsOf(db: Db, period: Period): Promise<{ people: number; logged: number; returned: number }> {
  const active = activeDays(db, period);
  const users = db
    .select({ personId: active.personId, lastDay: max(active.day).as('last_day') })
    .from(active)
    .groupBy(active.personId)
    .as('users');
  const loggers = db
    .select({ personId: meals.personId, firstDay: dayOf(min(meals.createdAt)).as('first_day') })
    .from(meals)
    .where(loggedWithin(period))
    .groupBy(meals.personId)
    .as('loggers');

  const [habits = { people: 0, logged: 0, returned: 0 }] = await db
    .select({
      people: count(),
      logged: count(loggers.personId),
      returned: sql`count(*) filter (where ${gt(users.lastDay, loggers.firstDay)})`.mapWith(Number),
    })
    .from(users)
    .leftJoin(loggers, eq(loggers.personId, users.personId));
  return habits;
}
