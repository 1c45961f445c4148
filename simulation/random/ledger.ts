import { statusForCloud } from '@/lib/analysis/status';
import type { WireSettings } from '@/lib/cloud/syncedSettings';
import { currentCopy, sharedIdOf } from '@/lib/diary/movedMeals';
import { joinedMeals, liveMeals } from '@/lib/diary/store/rules';
import type { DiaryRows, Meal, MealFields } from '@/lib/meal/records';
import { instantOf } from '@/lib/time/instant';
import { isRecord, itemsOf } from '@/lib/values/json';
import { groupBy } from '@/lib/values/lists';
import { History } from './history';

/** Records by name, each as a text that is the same wherever the record is held. */
export type Records = Map<string, string>;

const NONE = 'none';

function textOf(value: unknown): string {
  return JSON.stringify(value, (_key, part) =>
    isRecord(part) ? Object.fromEntries(Object.entries(part).sort()) : part,
  );
}

function deletionText({ updatedAt }: Pick<MealFields, 'updatedAt'>): string {
  return `deleted at ${updatedAt}`;
}

/** The photo fields are left out, since they change without a stamp, and so are the ids, which a move changes. */
function mealText({ id: _id, photoLocalUri: _uri, photoRemotePath: _path, ...meal }: Meal): string {
  if (meal.deletedAt) return deletionText(meal);
  const items = meal.items.map(({ id: _itemId, mealId: _mealId, ...item }) => item);
  return textOf({ ...meal, items, status: statusForCloud(meal, items.length > 0) });
}

/** By shared id, the copy that stands for the meal: of several, the current one, or else the last that was deleted. */
export function standingMeals(diary: DiaryRows): Map<string, Meal> {
  const lastChangedLast = joinedMeals(diary).sort((a, b) => instantOf(a.updatedAt) - instantOf(b.updatedAt));
  const copiesOfMeals = groupBy(lastChangedLast, ({ id }) => sharedIdOf(id));
  const current = [...copiesOfMeals.values()].flatMap((copies) => currentCopy(copies) ?? []);
  return new Map([...lastChangedLast, ...current].map((meal) => [sharedIdOf(meal.id), meal]));
}

export function mealRecords(meals: Map<string, Meal>): Records {
  return new Map([...meals].map(([sharedId, meal]) => [sharedId, mealText(meal)]));
}

export function liveMealRecords(diary: DiaryRows): Records {
  return new Map(liveMeals(diary).map((meal) => [meal.id, mealText(meal)]));
}

export function settingRecords({ goalWeightKg, heightCm, snapshots, baskets }: WireSettings): Records {
  const listed = [...itemsOf(snapshots), ...itemsOf(baskets)].filter(isRecord).map((entry) => [entry.id, entry]);
  const all = [...Object.entries({ goalWeightKg, heightCm }), ...listed];
  return new Map(all.filter(([, value]) => value).map(([name, value]) => [String(name), textOf(value)]));
}

/** What was done to each meal, setting, weigh-in and basket, on whichever device. It knows nothing of the sync. */
export class Ledger {
  /** The copies of meals that were given a photo, and never deleted on a device. */
  readonly photos = new Set<string>();
  private readonly histories = new Map<string, History>();
  private readonly forgotten = new Set<string>();

  /** Takes note of one write, made by the person when their clock said that, or else by the app. */
  record(before: Records, after: Records, clock: number | null): void {
    for (const name of new Set([...before.keys(), ...after.keys()])) {
      const [was, is] = [before.get(name) ?? NONE, after.get(name) ?? NONE];
      if (was === is) continue;
      const history = this.histories.get(name) ?? new History();
      this.histories.set(name, history);
      if (clock === null) history.changedByApp(was, is);
      else history.changedByPerson(was, is, clock);
    }
  }

  /** False for a copy that a move has left behind: nobody is offered to restore it. */
  hasDeletion(meal: MealFields): boolean {
    return this.histories.get(sharedIdOf(meal.id))?.has(deletionText(meal)) ?? false;
  }

  forget(name: string): void {
    this.forgotten.add(name);
  }

  /** The records that have not ended as the person left them. */
  wrongIn(records: Records): string[] {
    return [...this.histories]
      .filter(([name, history]) => !this.forgotten.has(name) && !history.mayEndAs(records.get(name) ?? NONE))
      .map(([name]) => name);
  }
}
