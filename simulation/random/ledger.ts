import { statusForCloud } from '@/lib/analysis/status';
import type { WireSettings } from '@/lib/cloud/syncedSettings';
import { joinedMeals } from '@/lib/diary/store/rules';
import type { DiaryRows, Meal } from '@/lib/meal/records';
import { isRecord, itemsOf } from '@/lib/values/json';
import { History } from './history';

/** Records by name, each as a text that is the same wherever the record is held. */
export type Records = Map<string, string>;

const NONE = 'none';

function textOf(value: unknown): string {
  return JSON.stringify(value, (_key, part) =>
    isRecord(part) ? Object.fromEntries(Object.entries(part).sort()) : part,
  );
}

/** The photo fields are left out: they change without a stamp. */
function mealText({ photoLocalUri: _uri, photoRemotePath: _path, ...meal }: Meal): string {
  if (meal.deletedAt) return `deleted at ${meal.updatedAt}`;
  return textOf({ ...meal, status: statusForCloud(meal, meal.items.length > 0) });
}

export function mealRecords(meals: Meal[]): Records {
  return new Map(meals.map((meal) => [meal.id, mealText(meal)]));
}

export function liveMealRecords(diary: DiaryRows): Records {
  return mealRecords(joinedMeals(diary).filter((meal) => !meal.deletedAt));
}

export function settingRecords({ goalWeightKg, heightCm, snapshots, baskets }: WireSettings): Records {
  const listed = [...itemsOf(snapshots), ...itemsOf(baskets)].filter(isRecord).map((entry) => [entry.id, entry]);
  const all = [...Object.entries({ goalWeightKg, heightCm }), ...listed];
  return new Map(all.filter(([, value]) => value).map(([name, value]) => [String(name), textOf(value)]));
}

/** What was done to each meal, setting, weigh-in and basket, on whichever device. It knows nothing of the sync. */
export class Ledger {
  /** The meals that were given a photo, and never deleted. */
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
