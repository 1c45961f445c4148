import type { MonthKey } from '../monthKeys';
import type { MealFields, MealItem } from '../records';

export const MONTHS_PER_PUT = 6;
export const MONTHS_PER_GET = 12;

/** The settings that travel with the diary. The others belong to one device. */
export const SYNCED_SETTINGS = [
  'cuisineRegion',
  'units',
  'activityLevel',
  'sex',
  'heightCm',
  'birthYear',
  'currentWeightKg',
  'currentBodyFatPct',
  'goalWeightKg',
  'goalBodyFatPct',
  'goalTargetDate',
  'goalDatedOn',
  'goalStartWeightKg',
  'goalStartDate',
  'maintenanceKcal',
  'uiLocale',
  'themePref',
  'snapshots',
  'chains',
  'household',
  'baskets',
  'scoreCare',
  'avoid',
] as const;
export type SyncedSetting = (typeof SYNCED_SETTINGS)[number];

/** Written by another device, perhaps by another version of the app: parse a value before using it. */
export type WireSettings = Partial<Record<SyncedSetting, unknown>>;

export interface StampedSettings {
  settings?: WireSettings | null;
  settingsUpdatedAt?: string | null;
}

/** In a request, the meals of a month that changed; in a reply, the cloud's whole month. */
export interface MonthSnapshot {
  meals: MealFields[];
  items?: MealItem[];
  /** In a reply only. Not an instant: an opaque version that changes whenever the cloud's month does. */
  updatedAt?: string;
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
