import { type DiaryRows, LOCAL_USER_ID } from '@/lib/meal/records';
import { instantOf } from '@/lib/time/instant';
import { useAccount } from '@/state/account';
import type { MealRepository } from '../repository';
import { readDocument, removeDocument } from './document';
import { added, selected, without } from './edits';

/** Either copy of a meal may be the only one that knows where its photo is. */
function withLaterMeals(stored: DiaryRows, offered: DiaryRows): DiaryRows {
  const storedMeals = new Map(stored.meals.map((meal) => [meal.id, meal]));
  const later = selected(offered, ({ id, updatedAt }) => {
    const rival = storedMeals.get(id);
    return !rival || instantOf(updatedAt) > instantOf(rival.updatedAt);
  });
  const meals = later.meals.map((meal) => ({
    ...meal,
    photoLocalUri: meal.photoLocalUri || (storedMeals.get(meal.id)?.photoLocalUri ?? ''),
  }));
  const ids = meals.map((meal) => meal.id);
  return added(without(stored, ids), meals, later.items);
}

/** Moves into SQLite what the person saved during launches without it. Anybody else's meals go with the document. */
export async function takeOverDocument(repository: MealRepository): Promise<void> {
  const document = await readDocument();
  await useAccount.loaded;
  if (!document || useAccount.isUnread()) return;

  const { lastUserId, resetSyncState } = useAccount.getState();
  const own = selected(document, ({ userId }) => userId === lastUserId || userId === LOCAL_USER_ID);
  if (own.meals.length > 0) {
    // All meals then count as unsent, until their months have been pulled again.
    resetSyncState();
    const { meals, items } = withLaterMeals(await repository.exportDiary(), own);
    await repository.replaceDiary(meals, items);
  }
  for (const food of document.foods) await repository.upsertFood(food);
  await removeDocument();
}
