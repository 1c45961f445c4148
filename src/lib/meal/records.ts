import type { FoodSource } from '@/lib/catalog/food';
import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import type { Micros } from '@/lib/catalog/micros';
import type { LocalDate } from '@/lib/time/localDate';

export const MEAL_SLOTS = ['breakfast', 'lunch', 'dinner', 'snack'] as const;
export type MealSlot = (typeof MEAL_SLOTS)[number];

/** Only a "logged" meal counts towards its day. Nothing writes "failed"; it reads like "needs_manual". */
export const MEAL_STATUSES = ['analyzing', 'logged', 'needs_manual', 'queued', 'failed'] as const;
export type MealStatus = (typeof MEAL_STATUSES)[number];

export const PORTION_SOURCES = ['assumed_full', 'user', 'model_guess', 'history', 'greek_prior'] as const;
export type PortionSource = (typeof PORTION_SOURCES)[number];

export const SERVING_CONTEXTS = ['personal_plate', 'handheld', 'packaged', 'shared_platter', 'meze_table'] as const;
export type ServingContext = (typeof SERVING_CONTEXTS)[number];

/** "model_direct" marks the reader's own values, for an item that matched no food. */
export type ItemSource = FoodSource | 'model_direct';

/** The `userId` of a meal that was made while nobody was signed in. */
export const LOCAL_USER_ID = 'local';

export interface MealItem {
  id: string;
  mealId: string;
  sortOrder: number;
  /** Never empty: the Greek name, else the English one. */
  label: string;
  labelEl: string | null;
  labelEn: string | null;
  /** What the reader called it; null for a food that the user chose. */
  rawModelLabel: string | null;
  foodId: string | null;
  /** Grams on the whole plate or in the whole pack, before any portion. */
  estimatedGramsFull: number;
  /** Replaces the estimate, also when it is 0. */
  userGramsOverride: number | null;
  /** Replaces the meal's portion for this item, also when it is 0. */
  itemPortion: number | null;
  kcalPer100g: number;
  proteinGPer100g: number;
  carbGPer100g: number;
  fatGPer100g: number;
  fiberGPer100g: number | null;
  micros: Micros;
  source: ItemSource;
  confidence: number | null;
  /** A hidden item stays stored but counts for nothing. */
  visible: boolean;
  kind: PictureKind | null;
  /** The shelf product that this item is, which gives it prices and a pack size. */
  packId: string | null;
}

/** A meal as it is written: its items are written apart, as a whole list. */
export interface MealFields {
  id: string;
  /** The signed-in user when the meal was made, else `LOCAL_USER_ID`. */
  userId: string;
  /** May lie on another day than `localDate`: a meal logged onto a past day keeps the instant of logging. */
  loggedAt: string;
  localDate: LocalDate;
  timezone: string;
  mealSlot: MealSlot;
  status: MealStatus;
  /** Empty when the meal has no photo. */
  photoLocalUri: string;
  photoRemotePath: string | null;
  /** The share of the plate or pack that was eaten, 0 to 1. */
  userPortion: number;
  portionSource: PortionSource;
  /** The description of a described meal. */
  notes: string | null;
  modelId: string | null;
  analysisVersion: number;
  confidenceOverall: number | null;
  /** True for a meal that a reading fills, false for one logged from foods. */
  autoSaved: boolean;
  userEditedAt: string | null;
  deletedAt: string | null;
  createdAt: string;
  /** Decides which copy wins when two devices have changed the meal. */
  updatedAt: string;
  dishNameEl: string | null;
  dishNameEn: string | null;
  servingContext: ServingContext | null;
  portionRationale: string | null;
  hiddenCalorieWarnings: string[];
}

export type PhotoFields = Pick<MealFields, 'photoLocalUri' | 'photoRemotePath'>;

export interface Meal extends MealFields {
  items: MealItem[];
}

/** Meals beside one flat list of their items, as they are stored and synced. */
export interface DiaryRows {
  meals: MealFields[];
  items: MealItem[];
}
