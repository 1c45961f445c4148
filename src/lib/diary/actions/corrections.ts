/*
 * Corrects a meal that is already stored, either by having its photo read again or by applying a
 * note, and can undo both. Each correction resolves to the earlier meal, and the caller passes
 * that to `restoreMealVersion` to go back. The service is asked outside the store's edit, and its
 * answer is then applied to the meal as it stands at that later moment, so changes made while
 * waiting are kept. A new reading puts the meal through the "analyzing" status and has to bring it
 * out again on failure; an amendment leaves the status alone until its one edit.
 */
import type { QueryClient } from '@tanstack/react-query';
import { amendmentRenames, applyAmendment, droppedItems } from '@/lib/analysis/amendment/applyAmendment';
import { isCorrectionHint, isUsableHint, normalizeHint } from '@/lib/analysis/amendment/hint';
import { analyzeMealAmendment, analyzeMealPhoto, NOTHING_CHANGED } from '@/lib/analysis/client/analyzeMeal';
import type { MealAnalysis } from '@/lib/analysis/mealAnalysis';
import { settledStatus } from '@/lib/analysis/status';
import type { Meal, MealStatus } from '@/lib/meal/records';
import { nowIso } from '@/lib/time/instant';
import { track } from '@/lib/usage/track';
import { unique } from '@/lib/values/lists';
import { itemsFromAnalysis } from '../items/buildItems';
import { dishNamesWith } from '../items/title';
import { invalidateDiary } from '../queries/cache';
import { getRepository } from '../store/openRepository';
import type { MealEdit } from '../store/repository';
import { syncMealToCloud } from '../sync/scheduler';
import { endUnread, filledFrom, originalPhoto, whileAnalyzing, writeOutcome } from './analysisOutcome';
import { announceChange } from './announce';
import { MEAL_GONE, ReviseError } from './errors';

/** The status to go back to. The reading that a meal was waiting for is over by then. */
function restingStatus({ status, items }: Meal): MealStatus {
  // An "analyzing" meal with items becomes logged and one without becomes `needs_manual`. Other
  // statuses, such as "queued", are returned unchanged.
  return status === 'analyzing' ? settledStatus(items.length > 0) : status;
}

/** Has the photo read again, with or without a hint. Answers the meal as it was, for `restoreMealVersion`. */
export async function reviseMealFromHint(
  mealId: string,
  text: string | null | undefined,
  queryClient: QueryClient,
): Promise<Meal> {
  // No hint at all is fine and asks for a plain second reading. Only a hint that was given but is
  // too short is refused, before anything is tracked or read.
  const hint = normalizeHint(text);
  if (isCorrectionHint(hint) && !isUsableHint(hint)) throw new ReviseError('tooShort');
  track('meal_revise', { mealId, hint });

  // Taken before the status is set to "analyzing". Read any later, it would give both the undo and
  // the failure path the wrong status to return to.
  const prior = await getRepository().getMeal(mealId);
  if (!prior) throw new ReviseError('mealGone');
  // Checked before the meal is touched, so a refusal leaves it exactly as it was.
  const photo = await originalPhoto(prior);
  if (!photo) throw new ReviseError('noPhoto');

  // The stored status changes inside this wrapper, because a read that finds a meal "analyzing"
  // with no mark for it takes the reading for lost.
  await whileAnalyzing(mealId, queryClient, async () => {
    try {
      await getRepository().updateMeal(mealId, { status: 'analyzing' });
      await invalidateDiary(queryClient, mealId);
      const analysis = await analyzeMealPhoto(mealId, photo, { hint });
      // `meal` is the stored meal now, `prior.items` what it held at the start. The two together
      // let a food added in between stay while the old items are replaced. A hint counts as an
      // edit by the user; a plain reading keeps the earlier edit time.
      await writeOutcome(mealId, (meal) => ({
        ...filledFrom(analysis, meal, prior.items),
        userEditedAt: isCorrectionHint(hint) ? nowIso() : meal.userEditedAt,
      }));
      syncMealToCloud(mealId);
    } catch (error) {
      // Takes the meal out of "analyzing" before the error goes on to the caller. The cloud sync
      // above is skipped on this path.
      await endUnread(mealId, restingStatus(prior));
      throw error;
    }
  });
  return prior;
}

/**
 * Runs inside the repository's edit on the current meal. Throwing here abandons the edit, so a
 * note without effect writes nothing.
 */
function amended(meal: Meal, analysis: MealAnalysis, droppedNames: readonly string[]): MealEdit {
  const someDropped = droppedItems(meal.items, droppedNames).size > 0;
  // The answer may name foods to drop that the meal doesn't hold.
  if (!someDropped && analysis.items.length === 0) throw new Error(NOTHING_CHANGED);

  // Names come from the answer or are worked out from the meal and its new items, and whether
  // anything was dropped helps decide which. Dropping pork from "Pork and bread" takes the new
  // name; asking to drop a beer that isn't there, while adding wine, keeps the old one.
  const { items, userPortion } = applyAmendment(meal, itemsFromAnalysis(meal.id, analysis), droppedNames);
  const { dishNameEl, dishNameEn } = amendmentRenames(analysis, someDropped) ? analysis : dishNamesWith(meal, items);
  return {
    items,
    userPortion,
    status: settledStatus(items.length > 0),
    dishNameEl,
    dishNameEn,
    hiddenCalorieWarnings: unique([...meal.hiddenCalorieWarnings, ...analysis.hiddenCalorieWarnings]),
    userEditedAt: nowIso(),
  };
}

/** Adds and drops items as the note says. Answers the meal as it was, for `restoreMealVersion`. */
export async function amendMealFromNote(mealId: string, text: string, queryClient: QueryClient): Promise<Meal> {
  const note = normalizeHint(text);
  const asked = await getRepository().getMeal(mealId);
  if (!asked) throw new Error(MEAL_GONE);
  track('meal_amend', { mealId, note });

  try {
    const { analysis, droppedNames } = await analyzeMealAmendment(asked, note);
    // Starts as the meal the service was asked about, and is replaced inside the edit by the
    // version being overwritten. An undo therefore keeps foods that were added while the service
    // was answering.
    let prior = asked;
    const edited = await getRepository().editMeal(mealId, (meal) => {
      prior = meal;
      return amended(meal, analysis, droppedNames);
    });
    // No result means the meal went away between the question and the edit.
    if (!edited) throw new Error(MEAL_GONE);
    syncMealToCloud(mealId);
    return prior;
  } finally {
    // Runs on failure too, so the screens read the meal afresh whether or not the note was
    // applied.
    await invalidateDiary(queryClient, mealId);
  }
}

/** Undoes a revision or an amendment. It writes only what those change, so a move in between stays. */
export async function restoreMealVersion(prior: Meal, queryClient: QueryClient): Promise<void> {
  // The day, slot and time are left out on purpose. The status goes through `restingStatus`, since
  // bringing back "analyzing" would show a reading that is no longer running.
  await writeOutcome(prior.id, () => ({
    items: prior.items,
    status: restingStatus(prior),
    userPortion: prior.userPortion,
    portionSource: prior.portionSource,
    confidenceOverall: prior.confidenceOverall,
    dishNameEl: prior.dishNameEl,
    dishNameEn: prior.dishNameEn,
    servingContext: prior.servingContext,
    portionRationale: prior.portionRationale,
    hiddenCalorieWarnings: prior.hiddenCalorieWarnings,
    userEditedAt: prior.userEditedAt,
    analysisVersion: prior.analysisVersion,
  }));
  await announceChange(prior.id, queryClient);
}
