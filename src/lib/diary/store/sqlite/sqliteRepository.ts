/*
 * Keeps the diary in SQLite by joining the connection's queue with the functions that read and
 * write. Reads go through `connection.read`, and changes to meals or items through `allAtOnce`,
 * which wraps them in a transaction and drops the cached ranking of logged foods. Photos, foods
 * and compaction use `connection.write` directly, as they leave that ranking valid. The food list
 * itself is inherited from `FoodList`, which gets the stored foods at opening and calls back here
 * to store, delete and rank.
 */
import type { Food } from '@/lib/catalog/food';
import type { LoggedFoods } from '@/lib/catalog/search/ranking/loggedRanks';
import type { DiaryRows, Meal, MealFields, MealItem, PhotoFields } from '@/lib/meal/records';
import { type LocalDate, localDateDaysAgo } from '@/lib/time/localDate';
import type { SqlDatabase } from '@/platform/database/database.port';
import { type ItemLabel, labelOf, type NutritionTable } from '../../items/nutritionTable';
import type { MonthKey } from '../../monthKeys';
import { personStamp } from '../../stamps';
import { FoodList } from '../foodList';
import {
  type EditOptions,
  LOGGED_HISTORY_DAYS,
  type MealEdit,
  type MealPatch,
  type MealRepository,
  type MergedMonth,
  type PhotoRow,
  type PushCandidates,
  RECENT_DAYS_LIMIT,
  type RecentDay,
} from '../repository';
import { queuedIds } from '../rules';
import { type Connection, connectionTo, type Task } from './connection';
import * as reads from './reads';
import { foodValues, itemValues } from './rows';
import { foods, mealItems, meals, QUEUED } from './schema';
import { loadStoredFoods, setUpFile, vacuumIfSparse } from './upkeep';
import * as writes from './writes';

export class SqliteMealRepository extends FoodList implements MealRepository {
  readonly backend = 'sqlite';
  /**
   * Null means "to be read again". Writes of meals or items clear it, and the next search fills
   * it.
   */
  private loggedCache: LoggedFoods | null = null;

  private constructor(
    private readonly connection: Connection,
    storedFoods: Food[],
  ) {
    super(storedFoods);
  }

  static async open(db: SqlDatabase): Promise<SqliteMealRepository> {
    // The file has to be set up before the foods are read, since an older one may lack columns
    // that they need. Both steps use the database directly, which is fine while no connection has
    // been handed out.
    await setUpFile(db);
    return new SqliteMealRepository(connectionTo(db), await loadStoredFoods(db));
  }

  getMeal(id: string): Promise<Meal | null> {
    return this.connection.read((db) => reads.readMeal(db, id));
  }

  listMealsByDate(date: LocalDate): Promise<Meal[]> {
    return this.listMealsInRange(date, date);
  }

  listMealsInRange(start: LocalDate, end: LocalDate): Promise<Meal[]> {
    return this.connection.read((db) => reads.readLiveMeals(db, 'local_date BETWEEN ? AND ?', [start, end]));
  }

  listLoggedMeals(days = LOGGED_HISTORY_DAYS): Promise<Meal[]> {
    return this.connection.read((db) =>
      reads.readLiveMeals(db, "local_date >= ? AND status = 'logged'", [localDateDaysAgo(days)]),
    );
  }

  listRecentDays(limit = RECENT_DAYS_LIMIT): Promise<RecentDay[]> {
    return this.connection.read((db) => reads.readRecentDays(db, limit));
  }

  async listQueuedMealIds(): Promise<string[]> {
    // SQLite only selects by status here. `queuedIds` then drops the deleted meals and puts the
    // rest in order.
    return queuedIds(await this.connection.read((db) => reads.selectMeals(db, QUEUED)));
  }

  createMeal(meal: MealFields, items: readonly MealItem[] = []): Promise<void> {
    return this.allAtOnce((db) => writes.insertMeals(db, [meal], items));
  }

  replaceMeal(id: string, other: MealFields, items: readonly MealItem[]): Promise<void> {
    return this.allAtOnce(async (db) => {
      await writes.insertMeals(db, [other], items);
      // The old meal gets its deletion in the same transaction, so a failure can't leave both
      // meals or neither.
      await writes.writeEdit(db, id, { deletedAt: other.updatedAt });
    });
  }

  async updateMeal(id: string, patch: MealPatch): Promise<void> {
    // Overrides any `items` that a wider object might carry along, so that a patch never touches
    // the meal's items.
    await this.allAtOnce((db) => writes.writeEdit(db, id, { ...patch, items: undefined }));
  }

  editMeal(
    id: string,
    edit: (meal: Meal) => MealEdit | null,
    { evenDeleted, stamp }: EditOptions = {},
  ): Promise<Meal | null> {
    return this.allAtOnce(async (db) => {
      // The read is inside the transaction, so `edit` works on the meal as it is at that moment,
      // and no other write can change it before the result is stored.
      const meal = await reads.readMeal(db, id, evenDeleted);
      const change = meal && edit(meal);
      // Covers a meal that wasn't found as well as an `edit` that wants no change. Nothing is
      // written, so the stamp stays.
      if (!change) return meal;
      await writes.writeEdit(db, id, change, stamp);
      // Read again, so that the answer holds the new stamp and the items as stored. If the edit
      // deleted the meal, the answer is null unless `evenDeleted` is set.
      return reads.readMeal(db, id, evenDeleted);
    });
  }

  async softDeleteMeal(id: string): Promise<void> {
    // A meal that is already deleted isn't found, so deleting it twice keeps the first deletion's
    // stamp.
    await this.editMeal(id, ({ updatedAt }) => ({ deletedAt: personStamp(updatedAt) }));
  }

  async restoreMeal(id: string): Promise<void> {
    // Without `evenDeleted` the deleted meal wouldn't be found. A meal that isn't deleted gives
    // null, which leaves it unstamped.
    await this.editMeal(id, (meal) => (meal.deletedAt ? { deletedAt: null } : null), { evenDeleted: true });
  }

  async replaceItems(mealId: string, items: readonly MealItem[]): Promise<void> {
    await this.allAtOnce((db) => writes.writeEdit(db, mealId, { items }));
  }

  upsertItem(item: MealItem): Promise<void> {
    return this.allAtOnce(async (db) => {
      // The empty edit moves the meal's stamp on and tells whether the meal is stored. If it
      // isn't, the item is left out, as it would belong to no meal.
      if (await writes.writeEdit(db, item.mealId, {})) await mealItems.upsert(db, itemValues(item), 'id');
    });
  }

  relabelItem(mealId: string, foodId: string, oldTable: NutritionTable, newTable: ItemLabel): Promise<boolean> {
    return this.allAtOnce((db) => writes.writeLabel(db, mealId, foodId, oldTable, labelOf(newTable)));
  }

  exportDiary(): Promise<DiaryRows> {
    return this.connection.read(reads.readDiary);
  }

  exportMonth(month: MonthKey): Promise<DiaryRows> {
    return this.connection.read((db) => reads.readMonth(db, month));
  }

  exportForPush(): Promise<PushCandidates> {
    return this.connection.read(reads.readPushCandidates);
  }

  listMovedMeals(): Promise<MealFields[]> {
    return this.connection.read(reads.readMovedMeals);
  }

  replaceDiary(newMeals: readonly MealFields[], items: readonly MealItem[]): Promise<void> {
    return this.allAtOnce(async (db) => {
      // The items have to be deleted explicitly, as no foreign key does it. If an insert fails
      // later, the transaction brings both tables back.
      await mealItems.delete(db);
      await meals.delete(db);
      await writes.insertMeals(db, newMeals, items);
    });
  }

  replaceMonth(month: MonthKey, newMeals: readonly MealFields[], items: readonly MealItem[]): Promise<void> {
    return this.allAtOnce((db) => writes.writeMonth(db, month, newMeals, items));
  }

  mergeMonth(month: MonthKey, merge: (stored: DiaryRows) => MergedMonth): Promise<DiaryRows> {
    return this.allAtOnce(async (db) => {
      // `merge` runs before the first write and has to answer at once, not with a promise.
      // `sentIds` is split off because the caller gets only the rows.
      const { sentIds, ...merged } = merge(await reads.readMonth(db, month));
      await writes.writeMonth(db, month, merged.meals, merged.items);
      // Comes after the month is written, because marking concerns the stamps of the merged meals,
      // which have to be in place by then.
      await writes.markSent(db, sentIds);
      return merged;
    });
  }

  purgeMeals(ids: readonly string[]): Promise<void> {
    return this.allAtOnce((db) => writes.deleteMealsById(db, ids));
  }

  async setMealPhoto(id: string, { photoLocalUri, photoRemotePath }: Partial<PhotoFields>): Promise<void> {
    // Picks the two photo fields by name, so that nothing else in the patch can reach the row.
    await this.connection.write((db) => writes.writePhoto(db, id, { photoLocalUri, photoRemotePath }));
  }

  listPhotoRows(): Promise<PhotoRow[]> {
    return this.connection.read(reads.readPhotoRows);
  }

  async listInlinePhotoIds(): Promise<string[]> {
    const rows = await this.connection.read((db) =>
      db.all<{ id: string }>(`SELECT id FROM meals WHERE ${reads.INLINE_PHOTO}`),
    );
    return rows.map((row) => row.id);
  }

  async inlinePhotoOf(id: string): Promise<string | null> {
    const [meal] = await this.connection.read((db) => meals.select(db, `id = ? AND ${reads.INLINE_PHOTO}`, [id]));
    // The condition also demands an inline photo, so a meal with a stored photo gives null, just
    // like a missing one.
    return meal?.photoLocalUri ?? null;
  }

  async isEmpty(): Promise<boolean> {
    // Deleted meals count too: a diary that holds nothing else is not empty.
    return (await this.connection.read((db) => db.all('SELECT 1 FROM meals LIMIT 1'))).length === 0;
  }

  compact(): Promise<void> {
    // Not through `allAtOnce`, because SQLite refuses `VACUUM` inside a transaction.
    return this.connection.write(vacuumIfSparse);
  }

  protected async diaryLogged(): Promise<LoggedFoods> {
    // A search that knows the answer need not wait for a write that is under way.
    if (this.loggedCache) return this.loggedCache;
    return this.connection.read(async (db) => {
      // Searches that start together may each run the query, with the same result. None can put
      // back an outdated ranking, because a write starts only after the earlier reads are done and
      // clears the cache then.
      this.loggedCache ??= await reads.readLoggedFoods(db);
      return this.loggedCache;
    });
  }

  protected storeFood(food: Food): Promise<void> {
    // A food with the same `external_id` is updated instead of added a second time.
    return this.connection.write((db) => foods.upsert(db, foodValues(food), 'external_id'));
  }

  protected deleteFood(externalId: string): Promise<void> {
    return this.connection.write((db) => foods.delete(db, 'external_id = ?', [externalId]));
  }

  /** A write of meals or items, as one transaction. */
  private allAtOnce<Result>(task: Task<Result>): Promise<Result> {
    return this.connection.write((db) => {
      // Cleared when the write's turn comes and not when it is asked for, since a read ahead of it
      // in the queue could otherwise fill the cache again with the old ranking. If the transaction
      // fails, the only cost is another read.
      this.loggedCache = null;
      return writes.inTransaction(db, () => task(db));
    });
  }
}
