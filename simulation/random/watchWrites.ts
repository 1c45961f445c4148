import { sharedIdOf } from '@/lib/diary/movedMeals';
import type { DiaryRows, Meal } from '@/lib/meal/records';
import { isRecord, sameJson } from '@/lib/values/json';
import { unique } from '@/lib/values/lists';
import type { Device } from '../world/device';
import { type Ledger, mealRecords, standingMeals } from './ledger';

const WRITES: unknown[] = ['createMeal', 'updateMeal', 'editMeal', 'softDeleteMeal', 'restoreMeal', 'replaceMeal'];

/** A reading changes none of these, and everything that the person does changes one. */
function ownPart(meal?: Meal) {
  return meal && [meal.userEditedAt, meal.deletedAt];
}

/** The shared ids of the meals that a write is given, whole or by their ids. */
function mealIds(given: readonly unknown[]): string[] {
  const ids = given.map((value) => (isRecord(value) ? value.id : value));
  return unique(ids.filter((id) => typeof id === 'string').map(sharedIdOf));
}

/** Has every write to the diary that this launch opened entered in the ledger. */
export function watchWrites(device: Device, ledger: Ledger): void {
  const { diary } = device;

  async function watched(id: string, write: () => Promise<unknown>): Promise<unknown> {
    const clock = device.now();
    const mealIn = (rows: DiaryRows) => new Map([...standingMeals(rows)].filter(([sharedId]) => sharedId === id));
    // Operations take effect in the order of their calls, so no merge comes between these three.
    const [before, result, after] = await Promise.all([
      diary.exportDiary().then(mealIn),
      write(),
      diary.exportDiary().then(mealIn),
    ]);
    const byApp = sameJson(ownPart(before.get(id)), ownPart(after.get(id)));
    ledger.record(mealRecords(before), mealRecords(after), byApp ? null : clock);
    return result;
  }

  device.app.holdRepository(
    new Proxy(diary, {
      get(target, name) {
        const member = Reflect.get(target, name);
        if (!WRITES.includes(name)) return typeof member === 'function' ? member.bind(target) : member;
        return (...given: unknown[]) => {
          const write = () => member.call(target, ...given);
          return mealIds(given).reduce((inner, id) => () => watched(id, inner), write)();
        };
      },
    }),
  );
}
