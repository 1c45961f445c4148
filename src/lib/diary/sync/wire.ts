import type { SettingStamps, WireSettings } from '@/lib/cloud/syncedSettings';
import type { MealFields, MealItem } from '@/lib/meal/records';
import type { MonthKey } from '../monthKeys';

export const MONTHS_PER_PUT = 6;
export const MONTHS_PER_GET = 12;

/** In a request, the entries that `settingStamps` names; without it, all the settings, as an older app sends them. */
export interface StampedSettings {
  settings?: WireSettings | null;
  settingStamps?: SettingStamps;
  /** Moves on with every change. An older app goes by this alone. */
  settingsUpdatedAt?: string | null;
}

/** In a request, the meals of a month that changed; in a reply, the cloud's whole month. */
export interface MonthSnapshot {
  meals: MealFields[];
  items?: MealItem[];
  /** In a reply only. Not an instant: an opaque version that changes whenever the cloud's month does. */
  updatedAt?: string;
  /** In a reply only. The meals whose photo the cloud lacks, though they name it. */
  missingPhotos?: string[];
}

export type MonthSnapshots = Record<MonthKey, MonthSnapshot>;

export interface SyncIndex extends StampedSettings {
  months?: Record<MonthKey, { updatedAt?: string }>;
}

export interface MonthsPut extends StampedSettings {
  months: MonthSnapshots;
}

export interface MonthsPutReply extends StampedSettings {
  months?: MonthSnapshots;
}
