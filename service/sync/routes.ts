import { Hono } from 'hono';
import * as v from 'valibot';
import type { MonthKey } from '@/lib/diary/monthKeys';
import { LOCAL_USER_ID } from '@/lib/diary/records';
import { MONTHS_PER_GET, type MonthsPut, type MonthsPutReply, type SyncIndex } from '@/lib/diary/sync/wire';
import { requireCaller } from '../auth/caller';
import { type Db, inSnapshot } from '../db/database';
import { Failure } from '../http/failure';
import { Instant } from '../http/fields';
import { MEGABYTE, readBody, readQuery } from '../http/input';
import { inTurn } from '../people/people';
import type { Person } from '../people/schema';
import type { Services } from '../services';
import { changedMeals } from './merge';
import { type Month, readMonth, readMonths, readVersions, snapshotsOf, withItems, writeMeals } from './months';
import { MonthKeyField, SentMonths } from './records';
import { readSettings, SentSettings, storeSettingsIfLater } from './settings';

/** Six busy months come to about three. */
const PUSH_BYTES = 16 * MEGABYTE;

const Pull = v.object({
  months: v.optional(
    v.pipe(
      v.string(),
      v.transform((keys) => keys.split(',')),
      v.array(MonthKeyField),
      v.maxLength(MONTHS_PER_GET),
    ),
  ),
});

const Push = v.pipe(
  v.object({ months: SentMonths, settings: v.nullish(SentSettings), settingsUpdatedAt: v.nullish(Instant) }),
  v.check(({ settings, settingsUpdatedAt }) => !settings || Boolean(settingsUpdatedAt)),
);

export function syncRoutes({ db }: Services): Hono {
  return new Hono()
    .get('/sync', async (c) => {
      const person = await requireCaller(c, db);
      const { months } = readQuery(c, Pull);
      return c.json(months ? await pull(db, person, months) : await readIndex(db, person));
    })
    .put('/sync', async (c) => {
      const person = await requireCaller(c, db);
      const body = await readBody(c, Push, PUSH_BYTES);
      return c.json(await inTurn(db, person, (tx) => push(tx, person, body)));
    });
}

async function readIndex(db: Db, person: Person): Promise<SyncIndex> {
  const versions = await readVersions(db, person.id);
  const months = Object.fromEntries(versions.map(({ key, version }) => [key, { updatedAt: String(version) }]));
  return { months, ...(await readSettings(db, person.id)) };
}

async function pull(db: Db, person: Person, keys: MonthKey[]) {
  const months = await inSnapshot(db, (tx) => readMonths(tx, person.id, keys));
  return { months: snapshotsOf(months.filter((month) => month.version > 0)) };
}

async function push(tx: Db, person: Person, body: MonthsPut): Promise<MonthsPutReply> {
  const merged: Month[] = [];
  for (const [key, { meals, items = [] }] of Object.entries(body.months)) {
    if (meals.some(({ userId }) => userId !== person.id && userId !== LOCAL_USER_ID)) {
      throw new Failure(403, 'A meal belongs to another account');
    }
    const month = await readMonth(tx, person.id, key);
    merged.push(await writeMeals(tx, person.id, month, changedMeals(month.meals, withItems(meals, items))));
  }
  if (body.settings && body.settingsUpdatedAt) {
    await storeSettingsIfLater(tx, person.id, body.settings, body.settingsUpdatedAt);
  }
  return { months: snapshotsOf(merged), ...(await readSettings(tx, person.id)) };
}
