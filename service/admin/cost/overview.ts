/*
 * Gathers the figures of the cost page for a period. Totals and days are asked for with the period
 * itself, while kinds, people and models share one condition on the time of the call, so they
 * cover the same calls. The building blocks come from the spending module; what is added here is
 * the grouping by person and by model, and the rates in force.
 */
import { eq, type SQL } from 'drizzle-orm';
import type { CostOverview, CostTotals, ModelSpending, PersonSpending } from '@/lib/admin/cost/wire';
import { startOfLocalMonth } from '@/lib/time/localDate';
import { today } from '../../clock';
import type { Db } from '../../db/database';
import { modelCalls } from '../../modelCalls/schema';
import { people } from '../../people/schema';
import type { Services } from '../../services';
import { habitsOf } from '../home/habits';
import { type Period, within } from '../period';
import { DEAREST_FIRST, SPENDING, spendingByDay, spendingByKind, spendingIn, sumOf } from './spending';

const TOP_PEOPLE = 10;

export async function costOverview(services: Services, period: Period): Promise<CostOverview> {
  const { db } = services;
  const calls = within(modelCalls.createdAt, period);
  return {
    totals: await totalsOf(db, period),
    days: await spendingByDay(db, period),
    kinds: await spendingByKind(db, calls),
    top: await dearestPeople(db, calls),
    models: await spendingByModel(db, calls),
    prices: ratesSet(services),
  };
}

async function totalsOf(db: Db, period: Period): Promise<CostTotals> {
  // Today and the month up to today are counted from the clock, whatever period was asked for,
  // which takes two queries more.
  const to = today();
  const ofToday = await spendingIn(db, { from: to, to });
  const ofMonth = await spendingIn(db, { from: startOfLocalMonth(to), to });
  return {
    ...(await spendingIn(db, period)),
    todayCost: ofToday.cost,
    monthCost: ofMonth.cost,
    people: (await habitsOf(db, period)).people,
  };
}

/** Deleted people count in every other figure, but have no page to open. */
function dearestPeople(db: Db, calls: SQL): Promise<PersonSpending[]> {
  // The inner join drops calls whose person is gone. The name breaks ties, so that equal spenders
  // keep their order from one request to the next.
  return db
    .select({ id: people.id, name: people.name, ...SPENDING })
    .from(modelCalls)
    .innerJoin(people, eq(people.id, modelCalls.personId))
    .where(calls)
    .groupBy(people.id)
    .orderBy(...DEAREST_FIRST, people.name)
    .limit(TOP_PEOPLE);
}

function spendingByModel(db: Db, calls: SQL): Promise<ModelSpending[]> {
  return db
    .select({
      model: modelCalls.model,
      ...SPENDING,
      input: sumOf(modelCalls.inputTokens),
      audio: sumOf(modelCalls.audioTokens),
      output: sumOf(modelCalls.outputTokens),
    })
    .from(modelCalls)
    .where(calls)
    .groupBy(modelCalls.model)
    .orderBy(...DEAREST_FIRST, modelCalls.model);
}

/** A model that was given no rates is left out, or it would seem to be free. */
function ratesSet({ model, transcriber }: Services): CostOverview['prices'] {
  // Either model may be null. One rate other than zero is enough to be listed, and if both have
  // the same name, the transcriber's rates are the ones kept.
  const priced = [model, transcriber]
    .filter((each) => each !== null)
    .filter(({ rates }) => Object.values(rates).some(Boolean));
  return Object.fromEntries(priced.map(({ name, rates }) => [name, rates]));
}
