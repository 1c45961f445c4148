/*
 * Answers reads from the diary in memory and rewrites the whole stored document when something
 * changes. An edit builds a new `DiaryRows` and passes it to `save`, which calls `persist` if it
 * is not the object that was last saved. `persist` lets one write run at a time and at most one
 * wait, and takes the diary back when a write fails with none waiting. Foods, which the base class
 * holds, go through the same `persist`. `sentStamps` is written along with them and decides what a
 * push still has to send.
 */
import { foodsForDisk } from '@/lib/catalog/load/seeds';
import type { LoggedFoods } from '@/lib/catalog/search/ranking/loggedRanks';
import type { DiaryRows, Meal, MealFields, MealItem, PhotoFields } from '@/lib/meal/records';
import { type LocalDate, localDateDaysAgo } from '@/lib/time/localDate';
import { compareText, groupBy } from '@/lib/values/lists';
import { isDataUrl } from '@/lib/values/text/dataUrl';
import { createSerialChain } from '@/platform/storage/serialChain';
import { hasTable, type ItemLabel, labelOf, type NutritionTable } from '../../items/nutritionTable';
import { type MonthKey, monthKeyOf } from '../../monthKeys';
import { copiesOfMeals } from '../../movedMeals';
import { personStamp } from '../../stamps';
import { FoodList } from '../foodList';
import { loggedFoodRanks } from '../loggedFoodRanks';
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
import { joinedMeals, liveMeals, photoRowOf, queuedIds } from '../rules';
import { type DiaryDocument, readDocument, writeDocument } from './document';
import { added, edited, selected, without } from './edits';

/**
 * The diary in memory, saved as one document, for where SQLite can't be opened.
 * Every operation does its work before its first `await`, which is what keeps two of them apart.
 */
export class JsonMealRepository extends FoodList implements MealRepository {
  readonly backend = 'json';
  /**
   * Replaced and never changed in place: `save` tells by identity whether there is anything to
   * write, and a failed save goes back to the earlier object.
   */
  private diary: DiaryRows;
  /** Differs from the diary while a change waits to be saved, and after a save that failed. */
  private savedDiary: DiaryRows;
  /**
   * An edit gives its meal a new `updatedAt`, which no longer equals the stamp here. That alone
   * makes the meal unsent; removing the stamp does the same without an edit.
   */
  private readonly sentStamps: Map<string, string>;
  private readonly inTurn = createSerialChain();
  /**
   * Set only while a save waits for its turn, not while it writes.
   */
  private queuedSave: Promise<void> | null = null;

  private constructor({ meals, items, foods, sentStamps }: DiaryDocument) {
    super(foodsForDisk(foods));
    this.diary = { meals, items };
    // The same object, so that a diary just opened counts as saved.
    this.savedDiary = this.diary;
    this.sentStamps = new Map(Object.entries(sentStamps));
  }

  static async open(): Promise<JsonMealRepository> {
    const stored = (await readDocument()) ?? { meals: [], items: [], foods: [], sentStamps: {} };
    const repository = new JsonMealRepository(stored);
    // Fewer foods than were stored means that the constructor dropped some, so the document is
    // rewritten without them. The diary has been read by then, so a failure here is no reason not
    // to open it.
    if (repository.foods.length < stored.foods.length) {
      await repository.persist().catch((error) => console.warn('diary compact skipped; meals kept in memory', error));
    }
    return repository;
  }

  async getMeal(id: string): Promise<Meal | null> {
    return this.findMeal(id);
  }

  listMealsByDate(date: LocalDate): Promise<Meal[]> {
    return this.listMealsInRange(date, date);
  }

  async listMealsInRange(start: LocalDate, end: LocalDate): Promise<Meal[]> {
    // Dates such as '2025-03-14' sort as text in the order of time. Both ends are included, so a
    // single day is a range from itself to itself.
    return liveMeals(selected(this.diary, ({ localDate }) => localDate >= start && localDate <= end));
  }

  async listLoggedMeals(days = LOGGED_HISTORY_DAYS): Promise<Meal[]> {
    const since = localDateDaysAgo(days);
    return liveMeals(selected(this.diary, (meal) => meal.status === 'logged' && meal.localDate >= since));
  }

  /**
   * The limit counts days, not meals, and a day whose meals are all deleted doesn't appear. With
   * three live meals on 14 March, one on 12 March and a limit of 1, the result is 14 March with a
   * `mealCount` of 3.
   */
  async listRecentDays(limit = RECENT_DAYS_LIMIT): Promise<RecentDay[]> {
    const live = this.diary.meals.filter((meal) => !meal.deletedAt);
    return [...groupBy(live, (meal) => meal.localDate)]
      .sort(([a], [b]) => compareText(b, a))
      .slice(0, limit)
      .map(([localDate, meals]) => ({ localDate, mealCount: meals.length }));
  }

  async listQueuedMealIds(): Promise<string[]> {
    return queuedIds(this.diary.meals);
  }

  createMeal(meal: MealFields, items: readonly MealItem[] = []): Promise<void> {
    return this.save(added(this.diary, [meal], items));
  }

  replaceMeal(id: string, other: MealFields, items: readonly MealItem[]): Promise<void> {
    // Set without a save of its own, so that the new meal and the deletion of the old one go out
    // in one write. They are also taken back together if it fails.
    this.diary = added(this.diary, [other], items);
    return this.saveEdit(id, { deletedAt: other.updatedAt });
  }

  updateMeal(id: string, patch: MealPatch): Promise<void> {
    // A patch may be a whole meal with its items inside. Undefined makes `edited` leave the stored
    // items alone.
    return this.saveEdit(id, { ...patch, items: undefined });
  }

  /**
   * Gives `edit` the meal with its items, and returns the meal as it stands after the change. Null
   * from `edit` means no change, and the meal comes back as it was. A meal that isn't found gives
   * null, as does a deleted one unless `evenDeleted` is set.
   */
  async editMeal(
    id: string,
    edit: (meal: Meal) => MealEdit | null,
    { evenDeleted, stamp }: EditOptions = {},
  ): Promise<Meal | null> {
    const meal = this.findMeal(id, evenDeleted);
    const change = meal && edit(meal);
    const saved = change ? this.saveEdit(id, change, stamp) : this.save(this.diary);
    // Read before the wait, since other operations may change the diary while the save runs.
    const result = this.findMeal(id, evenDeleted);
    await saved;
    return result;
  }

  /**
   * The meal and its items stay in the diary, where the deletion can be pushed and undone. A meal
   * already deleted isn't found, so it keeps its first `deletedAt`.
   */
  async softDeleteMeal(id: string): Promise<void> {
    await this.editMeal(id, ({ updatedAt }) => ({ deletedAt: personStamp(updatedAt) }));
  }

  async restoreMeal(id: string): Promise<void> {
    // The date is cleared with null because `edited` skips undefined values. A meal that isn't
    // deleted keeps its `updatedAt`.
    await this.editMeal(id, (meal) => (meal.deletedAt ? { deletedAt: null } : null), { evenDeleted: true });
  }

  replaceItems(mealId: string, items: readonly MealItem[]): Promise<void> {
    return this.saveEdit(mealId, { items });
  }

  /**
   * The new version of an item goes to the end of its meal's list. An item whose meal isn't in the
   * diary is not stored.
   */
  upsertItem(item: MealItem): Promise<void> {
    const others = this.itemsOf(item.mealId).filter(({ id }) => id !== item.id);
    return this.replaceItems(item.mealId, [...others, item]);
  }

  /**
   * Relabels just the items of that food that still carry the old table, and tells whether there
   * were any. Without one, the meal gets no new `updatedAt`.
   */
  async relabelItem(mealId: string, foodId: string, oldTable: NutritionTable, newTable: ItemLabel): Promise<boolean> {
    const items = this.itemsOf(mealId);
    const isOutdated = (item: MealItem) => item.foodId === foodId && hasTable(item, oldTable);
    const found = items.some(isOutdated);
    const relabelled = items.map((item) => (isOutdated(item) ? { ...item, ...labelOf(newTable) } : item));
    await (found ? this.replaceItems(mealId, relabelled) : this.save(this.diary));
    return found;
  }

  async exportDiary(): Promise<DiaryRows> {
    return { meals: [...this.diary.meals], items: [...this.diary.items] };
  }

  async exportMonth(month: MonthKey): Promise<DiaryRows> {
    return this.month(month);
  }

  /**
   * Picks the meals that a push may have work for: unsent ones, deleted ones, and those with a
   * local photo but no remote path. `unsentIds` names the first kind apart. A meal stamped 12:00
   * here and in `sentStamps`, whose photo has no remote path yet, is thus a candidate but not in
   * `unsentIds`.
   */
  async exportForPush(): Promise<PushCandidates> {
    const unsent = this.diary.meals.filter(({ id, updatedAt }) => this.sentStamps.get(id) !== updatedAt);
    const unsentIds = new Set(unsent.map((meal) => meal.id));
    const isCandidate = (meal: MealFields) =>
      unsentIds.has(meal.id) || Boolean(meal.deletedAt || (meal.photoLocalUri && !meal.photoRemotePath));
    return { ...selected(this.diary, isCandidate), unsentIds };
  }

  async listMovedMeals(): Promise<MealFields[]> {
    return copiesOfMeals(this.diary.meals)
      .filter((copies) => copies.length > 1)
      .flat();
  }

  replaceDiary(meals: readonly MealFields[], items: readonly MealItem[]): Promise<void> {
    // Without stamps, every meal of the new diary counts as unsent.
    this.sentStamps.clear();
    return this.save(added({ meals: [], items: [] }, meals, items));
  }

  async replaceMonth(month: MonthKey, meals: readonly MealFields[], items: readonly MealItem[]): Promise<void> {
    // No sent ids, so the month's new meals count as unsent.
    await this.mergeMonth(month, () => ({ meals: [...meals], items: [...items], sentIds: [] }));
  }

  /**
   * Swaps a month's meals for what `merge` makes of them. `merge` is synchronous, so nothing can
   * change the diary between reading the month and replacing it.
   */
  async mergeMonth(month: MonthKey, merge: (stored: DiaryRows) => MergedMonth): Promise<DiaryRows> {
    const stored = this.month(month);
    const { meals, items, sentIds } = merge(stored);
    // Incoming ids count too, since such a meal may be held under another month. If March holds a
    // and b, and the merge returns b and c with c held under April, then a, b and c are removed
    // and b and c added. Without this c would be there twice.
    const replacedIds = [...stored.meals, ...meals].map((meal) => meal.id);
    for (const id of replacedIds) this.sentStamps.delete(id);
    for (const { id, updatedAt } of meals) if (sentIds.includes(id)) this.sentStamps.set(id, updatedAt);
    await this.save(added(without(this.diary, replacedIds), meals, items));
    return { meals, items };
  }

  /**
   * Removes the meals for good, items and stamps included, unlike `softDeleteMeal`.
   */
  purgeMeals(ids: readonly string[]): Promise<void> {
    for (const id of ids) this.sentStamps.delete(id);
    return this.save(without(this.diary, ids));
  }

  /**
   * Goes past `saveEdit`, so `updatedAt` stays: storing a photo's place doesn't make a newer
   * version of the meal. A new remote path still has to reach the cloud, so the stamp is removed
   * to make the meal unsent.
   */
  setMealPhoto(id: string, { photoLocalUri, photoRemotePath }: Partial<PhotoFields>): Promise<void> {
    if (photoRemotePath) this.sentStamps.delete(id);
    return this.save(edited(this.diary, id, { photoLocalUri, photoRemotePath }));
  }

  async listPhotoRows(): Promise<PhotoRow[]> {
    return this.diary.meals.filter((meal) => meal.photoLocalUri || meal.photoRemotePath).map(photoRowOf);
  }

  async listInlinePhotoIds(): Promise<string[]> {
    return this.diary.meals.filter((meal) => isDataUrl(meal.photoLocalUri)).map((meal) => meal.id);
  }

  async inlinePhotoOf(id: string): Promise<string | null> {
    return this.diary.meals.find((meal) => meal.id === id && isDataUrl(meal.photoLocalUri))?.photoLocalUri ?? null;
  }

  async isEmpty(): Promise<boolean> {
    return this.diary.meals.length === 0;
  }

  /** Each save rewrites the document, so there is nothing to give back. */
  async compact(): Promise<void> {}

  protected async diaryLogged(): Promise<LoggedFoods> {
    return loggedFoodRanks(this.diary.meals, this.diary.items);
  }

  /**
   * The base class has already put the changed list in `foods`, which `persist` reads, so the food
   * itself isn't needed here.
   */
  protected storeFood(): Promise<void> {
    return this.persist();
  }

  protected deleteFood(): Promise<void> {
    return this.persist();
  }

  private findMeal(id: string, evenDeleted = false): Meal | null {
    return joinedMeals(selected(this.diary, (meal) => meal.id === id && (evenDeleted || !meal.deletedAt)))[0] ?? null;
  }

  private itemsOf(mealId: string): MealItem[] {
    return this.diary.items.filter((item) => item.mealId === mealId);
  }

  private month(month: MonthKey): DiaryRows {
    return selected(this.diary, (meal) => monthKeyOf(meal) === month);
  }

  private saveEdit(id: string, edit: MealEdit, stamp = personStamp): Promise<void> {
    const meal = this.diary.meals.find((stored) => stored.id === id);
    // `updatedAt` comes after the edit's own fields, so the stamp wins over one that a patch
    // brings along. For an unknown id it is undefined, and `edited` then returns the diary
    // unchanged.
    return this.save(edited(this.diary, id, { ...edit, updatedAt: meal && stamp(meal.updatedAt) }));
  }

  /** Waits for the save also when there was nothing left to change, since it may fail. */
  private async save(diary: DiaryRows): Promise<void> {
    this.diary = diary;
    if (diary !== this.savedDiary) await this.persist();
  }

  /**
   * A save reads the diary when it starts, so one that is still waiting covers every change made meanwhile, and those
   * of a save that has just failed. When none is waiting, these are taken back, or another try would double a meal.
   */
  private persist(): Promise<void> {
    // Callers that come while a save waits share its promise. If b and c are created while a is
    // being written, both go out in the second write.
    this.queuedSave ??= this.inTurn(async () => {
      // Cleared before the diary is read, with no `await` between: a change made from here on is
      // not in this write and needs another.
      this.queuedSave = null;
      const { diary } = this;
      const sentStamps = Object.fromEntries(this.sentStamps);
      await writeDocument({ ...diary, foods: foodsForDisk(this.foods), sentStamps });
      // The diary that was written, not `this.diary`, which may have moved on during the write.
      // Full storage ends here as well, so a change that found no room stays in memory.
      this.savedDiary = diary;
    }).catch((failure) => {
      if (this.queuedSave) return this.queuedSave;
      this.diary = this.savedDiary;
      // Passed on so that the caller learns of it, and so that `FoodList` can take back its change
      // to the foods.
      throw failure;
    });
    return this.queuedSave;
  }
}
