import type { Food } from '@/lib/catalog/food';
import type { DiaryRows, Meal, MealFields, MealItem, PhotoFields } from '@/lib/meal/records';
import type { LocalDate } from '@/lib/time/localDate';
import type { ItemLabel, NutritionTable } from '../items/nutritionTable';
import type { MonthKey } from '../monthKeys';
import type { Stamper } from '../stamps';

export const LOGGED_HISTORY_DAYS = 28;
export const RECENT_DAYS_LIMIT = 31;

export type DbBackend = 'sqlite' | 'json';

export type MealPatch = Partial<Omit<MealFields, 'id' | 'updatedAt'>>;

/** With `items`, the meal's items become exactly those. */
export type MealEdit = MealPatch & { items?: readonly MealItem[] };

export interface EditOptions {
  /** For a change that must be there when a deletion is undone. */
  evenDeleted?: boolean;
  /** For a change that is not the person's own. */
  stamp?: Stamper;
}

export interface MergedMonth extends DiaryRows {
  /** The meals that the cloud holds as they now are. Each counts as sent until it is next changed. */
  sentIds: string[];
}

export interface PushCandidates extends DiaryRows {
  unsentIds: Set<string>;
}

export interface PhotoRow extends PhotoFields, Pick<MealFields, 'id' | 'localDate'> {
  deleted: boolean;
}

export interface RecentDay {
  localDate: LocalDate;
  mealCount: number;
}

/** Deleted meals are left out, and a list comes latest logged first. */
interface MealReads {
  getMeal(id: string): Promise<Meal | null>;
  listMealsByDate(date: LocalDate): Promise<Meal[]>;
  /** Both ends are included. */
  listMealsInRange(start: LocalDate, end: LocalDate): Promise<Meal[]>;
  /** The meals in "logged" from that many days ago onwards. */
  listLoggedMeals(days?: number): Promise<Meal[]>;
  /** The days that have meals, newest first. */
  listRecentDays(limit?: number): Promise<RecentDay[]>;
  /** Oldest first. */
  listQueuedMealIds(): Promise<string[]>;
}

/** Every change moves the meal's `updatedAt` on. Changing a meal that isn't stored does nothing. */
interface MealWrites {
  /** Stores the meal as it is, stamps included. */
  createMeal(meal: MealFields, items?: readonly MealItem[]): Promise<void>;
  /** Stores the other meal and deletes this one as of the other's stamp, or does neither. */
  replaceMeal(id: string, other: MealFields, items: readonly MealItem[]): Promise<void>;
  updateMeal(id: string, patch: MealPatch): Promise<void>;
  /**
   * Reads the meal and writes what `edit` makes of it (null: nothing), as one step that no other write can enter.
   * Answers the meal as it then is, or null without calling `edit` when it is missing or deleted.
   */
  editMeal(id: string, edit: (meal: Meal) => MealEdit | null, options?: EditOptions): Promise<Meal | null>;
  /** These two stamp nothing when a sync has already brought the same change. */
  softDeleteMeal(id: string): Promise<void>;
  restoreMeal(id: string): Promise<void>;
  replaceItems(mealId: string, items: readonly MealItem[]): Promise<void>;
  upsertItem(item: MealItem): Promise<void>;
  /** Gives the new table to the meal's items of that food that still carry the old one. False when there are none. */
  relabelItem(mealId: string, foodId: string, oldTable: NutritionTable, newTable: ItemLabel): Promise<boolean>;
}

/** Deleted meals are included, and nothing is stamped. */
interface SyncAccess {
  exportDiary(): Promise<DiaryRows>;
  exportMonth(month: MonthKey): Promise<DiaryRows>;
  /** The meals that are unsent, deleted or have a photo to upload. What it costs depends on their number alone. */
  exportForPush(): Promise<PushCandidates>;
  /** Every copy of each meal that has moved to another month. */
  listMovedMeals(): Promise<MealFields[]>;
  /** Foods stay. */
  replaceDiary(meals: readonly MealFields[], items: readonly MealItem[]): Promise<void>;
  /** A stored meal of another month goes too, when one of the given meals has its id. */
  replaceMonth(month: MonthKey, meals: readonly MealFields[], items: readonly MealItem[]): Promise<void>;
  /**
   * Exports the month and replaces it with what `merge` makes of it, as one step that no other write can enter.
   * Answers the merged rows. When `merge` throws, nothing is written.
   */
  mergeMonth(month: MonthKey, merge: (stored: DiaryRows) => MergedMonth): Promise<DiaryRows>;
  purgeMeals(ids: readonly string[]): Promise<void>;
}

/** Deleted meals are included. An inline photo is a data URL in place of a stored photo's uri. */
interface PhotoAccess {
  /** Never stamps: that would let this copy undo another device's edit. A new remote path makes the meal unsent. */
  setMealPhoto(id: string, patch: Partial<PhotoFields>): Promise<void>;
  listPhotoRows(): Promise<PhotoRow[]>;
  listInlinePhotoIds(): Promise<string[]>;
  inlinePhotoOf(id: string): Promise<string | null>;
}

/** The foods stored on the device, merged once with the catalog. */
export interface FoodAccess {
  ensureCatalog(): Promise<void>;
  listFoods(): Promise<Food[]>;
  searchFoods(query: string): Promise<Food[]>;
  /** Leaves a food alone whose values the user supplied. */
  upsertFood(food: Food): Promise<void>;
  replaceFood(food: Food): Promise<void>;
  removeFood(externalId: string): Promise<void>;
}

/** Operations on meals take effect in the order of their calls, each one wholly or not at all. */
export interface MealRepository extends MealReads, MealWrites, SyncAccess, PhotoAccess, FoodAccess {
  readonly backend: DbBackend;
  isEmpty(): Promise<boolean>;
  /** Gives unused storage back, where the store can. */
  compact(): Promise<void>;
}
