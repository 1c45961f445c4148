import { eq } from 'drizzle-orm';
import * as v from 'valibot';
import {
  laterEntries,
  mergeEntries,
  type StampedEntries,
  type SyncedSetting,
  stamped,
  stampedAlike,
  writtenEntries,
} from '@/lib/cloud/syncedSettings';
import type { StampedSettings } from '@/lib/diary/sync/wire';
import { instantOf } from '@/lib/time/instant';
import { Finite } from '@/lib/values/parse';
import type { Db } from '../db/database';
import { Failure } from '../http/failure';
import { Day, notAList } from '../http/fields';
import { MEGABYTE } from '../http/input';
import { syncedSettings } from './schema';

/** Ten years of daily weigh-ins take about one. */
const SETTINGS_MEGABYTES = 4;
const LATEST_STAMP = Date.UTC(9999, 0);

const KEPT_BY_RESET = ['uiLocale', 'themePref'];

const Choice = v.string();
const Choices = v.array(Choice);
const Measure = v.nullable(Finite);
const Entry = notAList(v.record(v.string(), v.unknown()));

/** Only the kind of each value is checked. What it may hold is for the app, which parses all that it receives. */
const SETTING_VALUES = {
  cuisineRegion: Choice,
  units: Choice,
  activityLevel: Choice,
  sex: Choice,
  heightCm: Measure,
  birthYear: Measure,
  currentWeightKg: Measure,
  currentBodyFatPct: Measure,
  goalWeightKg: Measure,
  goalBodyFatPct: Measure,
  goalTargetDate: v.nullable(Day),
  goalDatedOn: v.nullable(Day),
  goalStartWeightKg: Measure,
  goalStartDate: v.nullable(Day),
  maintenanceKcal: Measure,
  uiLocale: Choice,
  themePref: Choice,
  snapshots: v.array(Entry),
  chains: Choices,
  household: v.nullable(Entry),
  baskets: v.array(Entry),
  scoreCare: Choices,
  avoid: Choices,
} satisfies Record<SyncedSetting, v.GenericSchema>;

/** An older app may lack a setting. Keys that are not synced are dropped. */
export const SentSettings = notAList(v.partial(v.object(SETTING_VALUES)));

export const SentStamps = notAList(
  v.record(v.string(), v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(LATEST_STAMP))),
);

export async function readSettings(db: Db, personId: string): Promise<StampedSettings> {
  const [row] = await db.select().from(syncedSettings).where(eq(syncedSettings.personId, personId));
  if (!row) return { settings: null, settingsUpdatedAt: null };
  const { settings, stamps, updatedAt } = row;
  const settingStamps = stamps ?? stampedAlike(settings, updatedAt.getTime());
  return { settings, settingStamps, settingsUpdatedAt: updatedAt.toISOString() };
}

/** Takes the entries that are later than the stored ones. Call it in the person's turn. */
export async function storeSettings(tx: Db, personId: string, sent: StampedSettings): Promise<void> {
  const stored = await readSettings(tx, personId);
  const settingStamps = sent.settingStamps ?? stampsOfWhole(stored, sent);
  await writeLater(tx, personId, stored, { settings: sent.settings ?? {}, settingStamps });
}

/** The entries are removed under stamps: were they simply gone, another device would send its copies again. */
export async function eraseSettings(tx: Db, personId: string): Promise<void> {
  const stored = await readSettings(tx, personId);
  const personal = Object.entries(stored.settingStamps ?? {}).filter(([name]) => !KEPT_BY_RESET.includes(name));
  const settingStamps = Object.fromEntries(personal.map(([name, stamp]) => [name, stamp + 1]));
  await writeLater(tx, personId, stored, { settings: {}, settingStamps });
}

/**
 * An older app sends all its settings under one stamp, and they are taken if that is the later. A weigh-in or basket
 * that they lack stays: the app may never have seen it, or have cut its list short.
 */
function stampsOfWhole(stored: StampedSettings, sent: StampedSettings): StampedEntries['settingStamps'] {
  const stamp = instantOf(sent.settingsUpdatedAt);
  if (stamp <= instantOf(stored.settingsUpdatedAt)) return {};
  return stamped(writtenEntries(entriesIn(stored), sent.settings ?? {}), () => stamp);
}

function entriesIn({ settings, settingStamps = {} }: StampedSettings): StampedEntries {
  return { settings: settings ?? {}, settingStamps };
}

async function writeLater(tx: Db, personId: string, stored: StampedSettings, offered: StampedEntries): Promise<void> {
  const before = entriesIn(stored);
  if (laterEntries(offered.settingStamps, before.settingStamps).length === 0) return;

  const merged = mergeEntries(before, offered);
  const size = JSON.stringify(merged).length;
  if (size > SETTINGS_MEGABYTES * MEGABYTE && size > JSON.stringify(before).length) {
    throw new Failure(413, `The settings are full: they may hold ${SETTINGS_MEGABYTES} MB`);
  }
  const { settings, settingStamps: stamps } = merged;
  const latest = Object.values(stamps).reduce((a, b) => Math.max(a, b), instantOf(stored.settingsUpdatedAt) + 1);
  const row = { settings, stamps, updatedAt: new Date(latest) };
  await tx
    .insert(syncedSettings)
    .values({ personId, ...row })
    .onConflictDoUpdate({ target: syncedSettings.personId, set: row });
}
