import type { DiaryRows, MealFields, MealItem } from '@/lib/meal/records';
import { instantOf } from '@/lib/time/instant';
import { groupBy } from '@/lib/values/lists';
import type { MergedMonth } from '../../store/repository';
import type { MonthSnapshot } from '../wire';

/** The later copy of every meal, in the order in which the ids first appear. A tie goes to the cloud, so that all devices settle on the same. */
export function mergeByUpdatedAt(local: MealFields[], cloud: MealFields[]): MealFields[] {
  const taken = new Map<string, MealFields>();
  for (const meal of [...cloud, ...local]) {
    const rival = taken.get(meal.id);
    if (!rival || instantOf(meal.updatedAt) > instantOf(rival.updatedAt)) taken.set(meal.id, meal);
  }
  return [...taken.values()];
}

/** A month as the device is to hold it after seeing the cloud's copy. */
export function mergeSnapshots(local: DiaryRows, snapshot: Partial<MonthSnapshot>): MergedMonth {
  const cloud = { meals: identified(snapshot.meals), items: identified(snapshot.items) };
  const winners = mergeByUpdatedAt(local.meals, cloud.meals);
  const [localById, cloudById] = [byId(local.meals), byId(cloud.meals)];
  const missingPhotos = new Set(snapshot.missingPhotos);
  const meals = winners.map((winner) => {
    const own = localById.get(winner.id);
    const meal = withPhoto(withReading(winner, own), own, cloudById.get(winner.id));
    // Without its path, the photo is uploaded again.
    return meal.photoLocalUri && missingPhotos.has(meal.id) ? { ...meal, photoRemotePath: null } : meal;
  });
  return {
    meals,
    items: mergeItemsByMeal(winners, local, cloud),
    sentIds: meals.filter((meal) => isHeldAs(meal, cloudById.get(meal.id))).map(({ id }) => id),
  };
}

function isSameVersion(meal: MealFields, other?: MealFields): boolean {
  return other !== undefined && instantOf(meal.updatedAt) === instantOf(other.updatedAt);
}

/** Of a deleted meal, the cloud need not keep the photo's path. */
function isHeldAs(meal: MealFields, cloud?: MealFields): boolean {
  return isSameVersion(meal, cloud) && Boolean(meal.deletedAt || !meal.photoRemotePath || cloud?.photoRemotePath);
}

/** The cloud is never told that a reading runs, so its copy of the same version must not end one. */
function withReading(winner: MealFields, local?: MealFields): MealFields {
  return local?.status === 'analyzing' && isSameVersion(winner, local) ? { ...winner, status: 'analyzing' } : winner;
}

/** Items are never merged one by one: a meal keeps those of the side that it came from, be they none. */
function mergeItemsByMeal(winners: MealFields[], local: DiaryRows, cloud: DiaryRows): MealItem[] {
  const localMeals = new Set(local.meals);
  const [localItems, cloudItems] = [groupByMeal(local.items), groupByMeal(cloud.items)];
  return winners.flatMap((meal) => (localMeals.has(meal) ? localItems : cloudItems).get(meal.id) ?? []);
}

/**
 * The photo fields change without a stamp, so they are merged apart from it. A received uri is never taken: it would
 * name a file on this device, to be uploaded or deleted.
 */
function withPhoto(winner: MealFields, local?: MealFields, cloud?: MealFields): MealFields {
  return {
    ...winner,
    photoLocalUri: local?.photoLocalUri ?? '',
    photoRemotePath: winner.photoRemotePath || local?.photoRemotePath || cloud?.photoRemotePath || null,
  };
}

function identified<Row extends { id: string }>(rows: Row[] | undefined): Row[] {
  return (rows ?? []).filter((row) => row?.id);
}

function byId(meals: MealFields[]): Map<string, MealFields> {
  return new Map(meals.map((meal) => [meal.id, meal]));
}

function groupByMeal(items: MealItem[]): Map<string, MealItem[]> {
  return groupBy(items, (item) => item.mealId);
}
