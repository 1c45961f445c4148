import { eq, lt } from 'drizzle-orm';
import * as v from 'valibot';
import type { StampedSettings, SyncedSetting, WireSettings } from '@/lib/diary/sync/wire';
import { Finite } from '@/lib/values/parse';
import type { Db } from '../db/database';
import { Day, notAList } from '../http/fields';
import { syncedSettings } from './schema';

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

export async function readSettings(db: Db, personId: string): Promise<StampedSettings> {
  const [stored] = await db.select().from(syncedSettings).where(eq(syncedSettings.personId, personId));
  return { settings: stored?.settings ?? null, settingsUpdatedAt: stored?.updatedAt.toISOString() ?? null };
}

export async function storeSettingsIfLater(db: Db, personId: string, settings: WireSettings, stamp: string) {
  const updatedAt = new Date(stamp);
  await db
    .insert(syncedSettings)
    .values({ personId, settings, updatedAt })
    .onConflictDoUpdate({
      target: syncedSettings.personId,
      set: { settings, updatedAt },
      setWhere: lt(syncedSettings.updatedAt, updatedAt),
    });
}
