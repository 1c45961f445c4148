/*
 * Makes up the next thing a person might do on a device: an edit to the diary or a patch to the
 * settings. `randomEdit` builds a list of edits that suit the meals it is given and picks one
 * without running it. The caller runs it, perhaps after the device has merged a reply, so the
 * chosen meal may have changed by then. Photos are noted in the ledger as the edits run.
 */
import { aFood } from '@/lib/catalog/testing/foods';
import { isExpiredTombstone } from '@/lib/diary/tombstones';
import { mealHasPhoto } from '@/lib/meal/mealHasPhoto';
import type { MealFields } from '@/lib/meal/records';
import { localDateOf, shiftLocalDate } from '@/lib/time/localDate';
import type { SettingsState } from '@/state/stored/settingsState';
import type { Random } from '../../bench/support/random';
import type { Device } from '../world/device';
import type { Ledger } from './ledger';

const FOODS = ['Feta', 'Bread', 'Olives', 'Lentils'].map((nameEn) => aFood({ id: nameEn, externalId: nameEn, nameEn }));
/** Far enough to leave the month about every other time. */
const MOVE_DAYS = 20;

interface Edit {
  name: string;
  run(): Promise<unknown>;
}

/** Something that the person could do now, given the meals that the device holds. `ledger` follows their photos. */
export function randomEdit(device: Device, meals: MealFields[], ledger: Ledger, random: Random): Edit {
  const now = device.now();
  const { app, queryClient } = device;
  const picks = [{ food: random.pick(FOODS), grams: 10 + random.below(300) }];
  const log = () => app.logFoodsAsMeal(picks, queryClient);
  async function logWithPhoto() {
    const { mealId } = await log();
    await device.attachPhoto(mealId);
    ledger.photos.add(mealId);
  }
  const edits: Edit[] = [
    { name: 'logs', run: log },
    { name: 'logs with a photo', run: logWithPhoto },
    { name: 'describes', run: () => app.logDescriptionAsMeal('a bowl of soup', queryClient) },
  ];

  const live = meals.filter((meal) => !meal.deletedAt);
  if (live.length > 0) {
    const waiting = live.filter(({ status }) => status === 'queued');
    // When meals are queued, half the picks come from those alone, so that edits often meet
    // unfinished analysis.
    const meal = random.pick(waiting.length > 0 && random.below(2) === 0 ? waiting : live);
    const { id } = meal;
    // Counts from today by the device's clock, not from the meal's date: a draw of 0 gives 20 days
    // back, 39 gives 19 days ahead.
    const localDate = shiftLocalDate(localDateOf(now), random.below(2 * MOVE_DAYS) - MOVE_DAYS);
    const when = { localDate, mealSlot: 'dinner', clock: '21:00' } as const;
    const add = { name: 'adds to', run: () => app.addFoodsToMeal(id, picks, queryClient) };
    async function moveWithPhoto() {
      // Looked up before the move, while the ledger still has the photo under the old id.
      const hadPhoto = ledger.photos.has(id) && mealHasPhoto(meal);
      const movedId = await app.changeMealWhen(id, when, queryClient);
      // The copy kept its id, so the ledger's entry still holds.
      if (movedId === id) return;
      ledger.photos.delete(id);
      if (hadPhoto) ledger.photos.add(movedId);
    }
    function remove() {
      ledger.photos.delete(id);
      return app.removeMealFromDiary(id, queryClient);
    }
    const move = { name: 'moves', run: moveWithPhoto };
    // Repeats act as weights: with nothing to restore there are eight entries, two of them adding,
    // two moving and one deleting.
    edits.push(add, add, move, move, { name: 'deletes', run: remove });
  }

  const restorable = meals.filter((meal) => ledger.hasDeletion(meal) && !isExpiredTombstone(meal, now));
  if (restorable.length > 0) {
    const { id } = random.pick(restorable);
    edits.push({ name: 'restores', run: () => app.restoreMealToDiary(id, queryClient) });
  }
  return random.pick(edits);
}

/** `serial` is new each time, and so is every value made from it. */
export function randomSettings({ settings }: Device, serial: number, random: Random): Partial<SettingsState> {
  const { snapshots, baskets } = settings;
  // Read as milliseconds since 1970, so serial 7 becomes `1970-01-01T00:00:00.007Z`.
  const asOf = new Date(serial).toISOString();
  const weighIn = { id: `weigh-in-${serial}`, asOf, weightKg: serial, bodyFatPct: null, heightCm: null };
  // An empty list gives undefined here, which matches no entry, so the patches below then replace,
  // rename or remove nothing.
  const [someWeighIn, someBasket] = [snapshots[random.below(snapshots.length)], baskets[random.below(baskets.length)]];
  return random.pick<Partial<SettingsState>>([
    { goalWeightKg: serial },
    { heightCm: serial },
    { snapshots: [{ ...weighIn, source: 'manual' }, ...snapshots] },
    { snapshots: [{ ...weighIn, source: 'manual' }, ...snapshots.filter((one) => one !== someWeighIn)] },
    { baskets: [...baskets, { id: `basket-${serial}`, name: 'Weekly', lines: [] }] },
    { baskets: baskets.map((one) => (one === someBasket ? { ...one, name: `List ${serial}` } : one)) },
    { baskets: baskets.filter((one) => one !== someBasket) },
  ]);
}
