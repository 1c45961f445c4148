/*
 * Turns the usage events of a period into the activity report: visitors, platforms, screens,
 * searches and the latest events. activityOf builds the conditions once and passes them to one
 * small query per list, so the lists agree on what belongs to the period. Visitors are counted by
 * device and people by account, since guests send events too.
 */
import { and, count, countDistinct, desc, eq, ne, type SQL, sql } from 'drizzle-orm';
import type { ActivityReport, RecentEvent } from '@/lib/admin/usage/wire';
import type { EventName } from '@/lib/usage/events';
import type { Db } from '../../db/database';
import { people } from '../../people/schema';
import { notHidden } from '../../sync/deleted';
import { events } from '../../usage/schema';
import { countsByDay, dayOf, daysOf, type Period, within } from '../period';
import { habitsOf } from './habits';

/** Anyone may send events, under any name, so every list has an end. */
const MOST = { platforms: 8, actions: 30, screens: 100, searches: 15, recent: 50 };

/**
 * Typed as EventName, so that a renamed event fails to compile here instead of quietly counting
 * nothing.
 */
const SCREEN: EventName = 'screen';
const SEARCH: EventName = 'search';

const PATH = sql<string>`${events.props} ->> 'path'`;
const QUERY = sql<string>`lower(${events.props} ->> 'query')`;
/** Capitals and accents make it no other search. */
const FOLDED_QUERY = sql`translate(${QUERY}, 'άέήίόύώϊϋΐΰς', 'αεηιουωιυιυσ')`;
/**
 * The spelling shown for a group of searches. It is in small letters but keeps its accents: "ΦΈΤΑ"
 * and "φέτα" both fold to "φετα" and are shown as "φέτα".
 */
const COMMONEST_SPELLING = sql<string>`mode() within group (order by ${QUERY})`;
/**
 * `->>` gives text, so the comparison is with '0'. An event without `results` gives null and is no
 * miss.
 */
const FOUND_NOTHING = sql`${events.props} ->> 'results' = '0'`;

const DEVICES = countDistinct(events.device);
/**
 * Guests have no person id and count in `n` but not in `people`, as a distinct count skips nulls.
 */
const TALLY = { n: count(), people: countDistinct(events.personId) };

export async function activityOf(db: Db, period: Period): Promise<ActivityReport> {
  const inPeriod = within(events.at, period);
  const actions = and(inPeriod, ne(events.name, SCREEN));
  // This also drops searches without a query: null compared with '' is null, which a where clause
  // does not let through.
  const searches = and(inPeriod, eq(events.name, SEARCH), ne(QUERY, ''));
  const [{ visitors } = { visitors: 0 }] = await db.select({ visitors: DEVICES }).from(events).where(inPeriod);

  return {
    funnel: { visitors, ...(await habitsOf(db, period)) },
    platforms: await platformsOf(db, inPeriod),
    days: await visitorsPerDay(db, period),
    totals: { visitors },
    actions: await actionsOf(db, actions),
    screens: await screensOf(db, and(inPeriod, eq(events.name, SCREEN), ne(PATH, ''))),
    searches: await searchesOf(db, searches),
    misses: await searchesOf(db, and(searches, FOUND_NOTHING)),
    recent: await latestOf(db, and(actions, notHidden('events'))),
  };
}

function platformsOf(db: Db, which: SQL) {
  // A device seen on two platforms counts under both, so these numbers can add up to more than the
  // visitors.
  return db
    .select({ platform: events.platform, devices: DEVICES })
    .from(events)
    .where(which)
    .groupBy(events.platform)
    .orderBy(desc(DEVICES), events.platform)
    .limit(MOST.platforms);
}

async function visitorsPerDay(db: Db, period: Period): Promise<ActivityReport['days']> {
  const eventDay = dayOf(events.at);
  const visitorsOn = countsByDay(
    await db.select({ day: eventDay, n: DEVICES }).from(events).where(within(events.at, period)).groupBy(eventDay),
  );
  // A device that comes on two days counts on both, so the days can add up to more than the total.
  return daysOf(period).map((day) => ({ day, visitors: visitorsOn(day) }));
}

function actionsOf(db: Db, which: SQL | undefined) {
  return db
    .select({ name: events.name, ...TALLY })
    .from(events)
    .where(which)
    .groupBy(events.name)
    .orderBy(desc(TALLY.n), events.name)
    .limit(MOST.actions);
}

function screensOf(db: Db, which: SQL | undefined) {
  // `guests` is true as soon as one view of the screen came without a person.
  return db
    .select({ path: PATH, ...TALLY, guests: sql<boolean>`bool_or(${events.personId} is null)` })
    .from(events)
    .where(which)
    .groupBy(PATH)
    .orderBy(desc(TALLY.n), PATH)
    .limit(MOST.screens);
}

function searchesOf(db: Db, which: SQL | undefined) {
  return db
    .select({ query: COMMONEST_SPELLING, ...TALLY })
    .from(events)
    .where(which)
    .groupBy(FOLDED_QUERY)
    .orderBy(desc(TALLY.n), desc(TALLY.people), FOLDED_QUERY)
    .limit(MOST.searches);
}

async function latestOf(db: Db, which: SQL | undefined): Promise<RecentEvent[]> {
  // The left join keeps the events of guests, with a null person. The id decides between events of
  // the same moment, the later one first.
  const latest = await db
    .select({ at: events.at, person: people.name, name: events.name, props: events.props })
    .from(events)
    .leftJoin(people, eq(people.id, events.personId))
    .where(which)
    .orderBy(desc(events.at), desc(events.id))
    .limit(MOST.recent);
  return latest.map((event) => ({ ...event, at: event.at.toISOString() }));
}
