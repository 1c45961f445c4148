/*
 * Answers a device that asks what has changed, and takes in what it has changed itself. A GET
 * without months gives the version of each written month together with the settings, while one
 * with months reads those on demand. A PUT is checked whole, then merged in the person's turn, and
 * its reply holds the touched months as they are stored afterwards, so the device needs no second
 * request.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import type { MonthKey } from '@/lib/diary/monthKeys';
import {
  MONTHS_PER_GET,
  type MonthSnapshots,
  type MonthsPut,
  type MonthsPutReply,
  type SyncIndex,
} from '@/lib/diary/sync/wire';
import { LOCAL_USER_ID } from '@/lib/meal/records';
import { requireCaller } from '../auth/caller';
import { type Db, inSnapshot } from '../db/database';
import { Failure } from '../http/failure';
import { Instant } from '../http/fields';
import { MEGABYTE, readBody, readQuery } from '../http/input';
import { streamedJson } from '../http/streamedJson';
import { withPersonLocked } from '../people/people';
import type { Person } from '../people/schema';
import type { Services } from '../services';
import { changedMeals } from './merge';
import { type Month, readMonth, readVersions, snapshotOf, withItems, writeMeals } from './months';
import { deleteOutdatedCopies } from './movedMeals';
import { MonthKeyField, SentMonths } from './records';
import { requireRoom } from './room';
import { readSettings, SentSettings, SentStamps, storeSettings } from './settings';

/** Six busy months come to about three. */
const PUSH_BYTES = 8 * MEGABYTE;

/**
 * The split comes first, so that the checks see keys: "2025-02,2025-03" is tested as two months
 * and counted as two.
 */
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

/**
 * Settings need a stamp of either kind, or there would be nothing to compare with the stored ones.
 * An empty settingStamps passes.
 */
const Push = v.pipe(
  v.object({
    months: SentMonths,
    settings: v.nullish(SentSettings),
    settingStamps: v.optional(SentStamps),
    settingsUpdatedAt: v.nullish(Instant),
  }),
  v.check(({ settings, settingStamps, settingsUpdatedAt }) => !settings || Boolean(settingStamps ?? settingsUpdatedAt)),
);

export function syncRoutes({ db }: Services): Hono {
  return new Hono()
    .get('/sync', async (c) => {
      const person = await requireCaller(c, db);
      const { months } = readQuery(c, Pull);
      return months ? streamedJson(c, pull(db, person, months)) : c.json(await readIndex(db, person));
    })
    .put('/sync', async (c) => {
      const person = await requireCaller(c, db);
      const body = await readBody(c, Push, PUSH_BYTES);
      // The turn has ended by the time streaming starts, so a slow reader does not hold up the
      // person's other pushes.
      return streamedJson(c, { ...(await withPersonLocked(db, person, (tx) => push(tx, person, body))) });
    });
}

async function readIndex(db: Db, person: Person): Promise<SyncIndex> {
  const versions = await readVersions(db, person.id);
  const months = Object.fromEntries(versions.map(({ key, version }) => [key, { updatedAt: String(version) }]));
  return { months, ...(await readSettings(db, person.id)) };
}

function pull(db: Db, person: Person, keys: MonthKey[]) {
  async function read(key: MonthKey) {
    const month = await inSnapshot(db, (tx) => readMonth(tx, person.id, key));
    // Version 0 means that the month has no row, and it is left out of the answer.
    return month.version > 0 ? snapshotOf(db, person.id, month) : undefined;
  }
  // Hands over functions, not months: nothing is read until one is called.
  return { months: Object.fromEntries(keys.map((key) => [key, () => read(key)])) };
}

async function push(tx: Db, person: Person, body: MonthsPut): Promise<MonthsPutReply> {
  const months = new Map<MonthKey, Month>();
  for (const [key, { meals, items = [] }] of Object.entries(body.months)) {
    if (meals.some(({ userId }) => userId !== person.id && userId !== LOCAL_USER_ID)) {
      throw new Failure(403, 'A meal belongs to another account');
    }
    const month = await readMonth(tx, person.id, key);
    const changed = changedMeals(month.meals, withItems(meals, items));
    requireRoom(month, changed);
    months.set(key, await writeMeals(tx, person.id, month, changed));
  }
  // Runs after all months are written, since a moved meal may have arrived in one month while its
  // old copy lies in another.
  const sentIds = Object.values(body.months).flatMap(({ meals }) => meals.map(({ id }) => id));
  for (const key of await deleteOutdatedCopies(tx, person.id, sentIds)) {
    // The deletion changed a record and the version, so what writeMeals gave is outdated. The
    // month may also be one that was not sent.
    months.set(key, await readMonth(tx, person.id, key));
  }

  const snapshots: MonthSnapshots = {};
  for (const [key, month] of months) snapshots[key] = await snapshotOf(tx, person.id, month);
  if (body.settings) await storeSettings(tx, person.id, body);
  return { months: snapshots, ...(await readSettings(tx, person.id)) };
}
