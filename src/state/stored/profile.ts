import * as v from 'valibot';
import type { LocalDate } from '@/lib/time/localDate';
import { validFields } from '@/lib/values/parse';

export const CUISINE_REGIONS = ['greece', 'mediterranean', 'global'] as const;
export const UNITS = ['metric', 'imperial'] as const;
export const ACTIVITY_LEVELS = ['sedentary', 'light', 'moderate', 'active'] as const;
export const SEXES = ['unspecified', 'female', 'male'] as const;

export type CuisineRegion = (typeof CUISINE_REGIONS)[number];
export type Units = (typeof UNITS)[number];
export type ActivityLevel = (typeof ACTIVITY_LEVELS)[number];
export type Sex = (typeof SEXES)[number];

/** The person and their goal. */
export interface Profile {
  cuisineRegion: CuisineRegion;
  /** How measures are shown and typed. They are always kept in kilograms and centimetres. */
  units: Units;
  activityLevel: ActivityLevel;
  sex: Sex;
  heightCm: number | null;
  birthYear: number | null;
  currentWeightKg: number | null;
  currentBodyFatPct: number | null;
  goalWeightKg: number | null;
  goalBodyFatPct: number | null;
  goalTargetDate: LocalDate | null;
  /** The day on which that date was chosen. */
  goalDatedOn: LocalDate | null;
  goalStartWeightKg: number | null;
  goalStartDate: LocalDate | null;
  /** The user's own figure; without one it is estimated. */
  maintenanceKcal: number | null;
}

export const DEFAULT_PROFILE: Profile = {
  cuisineRegion: 'greece',
  units: 'metric',
  activityLevel: 'light',
  sex: 'unspecified',
  heightCm: null,
  birthYear: null,
  currentWeightKg: null,
  currentBodyFatPct: null,
  goalWeightKg: null,
  goalBodyFatPct: null,
  goalTargetDate: null,
  goalDatedOn: null,
  goalStartWeightKg: null,
  goalStartDate: null,
  maintenanceKcal: null,
};

const figure = v.nullable(v.number());
const day = v.nullable(v.string());

/** The profile's fields that the record holds. Only their types are checked: limits are the forms' business. */
export function parseProfile(stored: Record<string, unknown>): Partial<Profile> {
  return validFields<Profile>(
    {
      cuisineRegion: v.picklist(CUISINE_REGIONS),
      units: v.picklist(UNITS),
      activityLevel: v.picklist(ACTIVITY_LEVELS),
      sex: v.picklist(SEXES),
      heightCm: figure,
      birthYear: figure,
      currentWeightKg: figure,
      currentBodyFatPct: figure,
      goalWeightKg: figure,
      goalBodyFatPct: figure,
      goalTargetDate: day,
      goalDatedOn: day,
      goalStartWeightKg: figure,
      goalStartDate: day,
      maintenanceKcal: figure,
    },
    stored,
  );
}
