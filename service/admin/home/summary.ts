/*
 * Puts together the summary of the service for a period. The totals and the cost are worked out
 * twice with the same functions, for the period and for the one before it, so that the two can be
 * compared. What is waiting and the limits describe today, whichever period was asked for. The
 * queries run one after another and not in a transaction, so figures may differ slightly if
 * something is written in between.
 */
import { count } from 'drizzle-orm';
import type { PeriodTotals, ServiceSummary, TodaysLimits } from '@/lib/admin/home/wire';
import { countUsedUp } from '../../analyze/allowance';
import { today } from '../../clock';
import type { Db } from '../../db/database';
import { areSignUpsPaused } from '../../people/admission';
import { people } from '../../people/schema';
import type { Services } from '../../services';
import { meals } from '../../sync/schema';
import { spendingIn } from '../cost/spending';
import { countsByDay, dayOf, daysOf, type Period, periodBefore, within } from '../period';
import { proposalCounts } from '../review/lists';
import { freshnessOf } from './freshness';
import { activeDays, habitsOf, loggedWithin } from './habits';

export async function summaryOf(services: Services, period: Period): Promise<ServiceSummary> {
  const { db } = services;
  const earlier = periodBefore(period);
  return {
    totals: await totalsOf(db, period),
    before: await totalsOf(db, earlier),
    cost: { period: (await spendingIn(db, period)).cost, before: (await spendingIn(db, earlier)).cost },
    waiting: await waitingNow(db),
    limits: await limitsToday(services),
    days: await perDay(db, period),
    freshness: await freshnessOf(services),
  };
}

async function totalsOf(db: Db, period: Period): Promise<PeriodTotals> {
  const habits = await habitsOf(db, period);
  // `people` counts those who used the app within the period, `newPeople` those whose account was
  // created in it, whether or not they used it.
  return {
    people: habits.people,
    newPeople: await db.$count(people, within(people.createdAt, period)),
    meals: await db.$count(meals, loggedWithin(period)),
    returned: habits.returned,
  };
}

async function waitingNow(db: Db): Promise<ServiceSummary['waiting']> {
  const day = today();
  // Both ends of a period belong to it, so the same day twice means that one day.
  const { failures } = await spendingIn(db, { from: day, to: day });
  const { pending, auto } = await proposalCounts(db);
  return { proposals: pending, auto, failuresToday: failures };
}

async function limitsToday(services: Services): Promise<TodaysLimits> {
  return {
    readingsReached: await countUsedUp(services),
    signupsPaused: await areSignUpsPaused(services.db, services.settings),
  };
}

async function perDay(db: Db, period: Period): Promise<ServiceSummary['days']> {
  const active = activeDays(db, period);
  const mealDay = dayOf(meals.createdAt);
  // `activeDays` has one row per person and day, so counting rows counts people: someone who opens
  // the app twice and logs a meal on one day adds 1.
  const peopleOn = countsByDay(await db.select({ day: active.day, n: count() }).from(active).groupBy(active.day));
  // Deleted meals are left out here but still prove activity above, so a day can show one person
  // and no meals.
  const mealsOn = countsByDay(
    await db.select({ day: mealDay, n: count() }).from(meals).where(loggedWithin(period)).groupBy(mealDay),
  );
  // Goes by the days of the period and not by the rows found, so that days without any activity
  // are listed too.
  return daysOf(period).map((day) => ({ day, people: peopleOn(day), meals: mealsOn(day) }));
}
