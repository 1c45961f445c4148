/*
 * Logs a meal from a photo or a description by storing it unread and having it analysed in the
 * background. The caller gets the meal id as soon as the meal is stored, so later failures can't
 * reach it and have to end up in the meal's status or in the console. Both ways share one guard
 * against double presses and one way of storing, which marks the meal as being read before it
 * exists. A photo has two more steps: it is prepared first, and it is then read and kept side by
 * side.
 */
import type { QueryClient } from '@tanstack/react-query';
import { DESCRIPTION_MIN, normalizeMealDescription } from '@/lib/analysis/description';
import { type AnalysisPhase, clearAnalyzing, markAnalyzing } from '@/lib/analysis/progress/analyzing';
import type { MealFields } from '@/lib/meal/records';
import { localDateOf } from '@/lib/time/localDate';
import { lightPressFeedback } from '@/platform/device/haptics';
import { useCapture } from '@/state/capture';
import { provisionalPhotoUri, storeCapturedPhoto } from '../photos/mealPhotos';
import { type PreparedPhoto, prepareCapturedPhoto, rejectIfTooSmall } from '../photos/prepare';
import { invalidateDiary } from '../queries/cache';
import { getRepository } from '../store/openRepository';
import { syncMealToCloud } from '../sync/scheduler';
import { endUnread, whileAnalyzing } from './analysisOutcome';
import { announceChange } from './announce';
import { LogRefusedError } from './errors';
import { type LoggedMeal, unreadMeal } from './newMeal';
import { runAnalysis } from './runAnalysis';

interface PhotoInput {
  uri: string;
  /** In pixels; 0 or absent when the camera doesn't say. */
  width?: number;
  height?: number;
  queryClient: QueryClient;
}

/**
 * Asking also records the press, so where this call stands among the other checks decides which
 * refusals use one up.
 */
function refuseDoublePress(): void {
  if (!useCapture.getState().markShutter()) throw new LogRefusedError('tooSoon');
}

/** The mark comes first: a read that finds the meal "analyzing" without it takes the reading for lost. */
async function storeForReading(meal: MealFields, phase: AnalysisPhase): Promise<void> {
  markAnalyzing(meal.id, phase);
  try {
    await getRepository().createMeal(meal);
  } catch (error) {
    // No reading will follow, so the mark must not stay behind.
    clearAnalyzing(meal.id);
    throw error;
  }
}

/**
 * Nobody awaits this promise. Without the catch a failure would surface as an unhandled rejection.
 */
function inBackground(reading: Promise<unknown>): void {
  reading.catch((error) => console.warn('outcome of a reading not stored', error));
}

/** Resolves as soon as the meal is stored, on today whichever day is shown. The reading goes on behind it. */
export async function logPhotoAsMeal(photo: PhotoInput): Promise<LoggedMeal> {
  refuseDoublePress();
  // A size of 0 or none skips the check, as there is nothing to measure yet.
  if (photo.width && photo.height) rejectIfTooSmall(photo.width, photo.height);

  const now = new Date();
  // The date is passed explicitly to keep the photo on today. The photo's address is provisional
  // until `keepPhoto` replaces it with the thumbnail's.
  const meal = { ...unreadMeal(now, localDateOf(now)), photoLocalUri: provisionalPhotoUri(photo.uri) };
  await storeForReading(meal, 'preparing');
  await invalidateDiary(photo.queryClient);
  inBackground(finishPhotoMeal(meal.id, photo));
  return { mealId: meal.id };
}

async function finishPhotoMeal(mealId: string, { uri, width, height, queryClient }: PhotoInput): Promise<void> {
  try {
    const photo = await prepareCapturedPhoto(uri, width, height);
    // Reading and keeping don't wait for each other. `keepPhoto` catches its own errors, so a full
    // disk can't reject this pair and turn a good reading into `needs_manual`.
    await Promise.all([runAnalysis(mealId, { photo: photo.uri }, queryClient), keepPhoto(mealId, photo, queryClient)]);
  } catch (error) {
    console.warn('photo meal could not be read', error);
    // Reached when preparation fails, for example because the file is gone. The meal would
    // otherwise stay "analyzing".
    await whileAnalyzing(mealId, queryClient, () => endUnread(mealId, 'needs_manual'));
  }
  // Comes after both branches, so a meal left to fill by hand is synced as well.
  syncMealToCloud(mealId);
}

async function keepPhoto(mealId: string, photo: PreparedPhoto, queryClient: QueryClient): Promise<void> {
  try {
    const { thumbUri } = await storeCapturedPhoto(mealId, photo);
    await getRepository().setMealPhoto(mealId, { photoLocalUri: thumbUri });
    await invalidateDiary(queryClient, mealId);
  } catch (error) {
    console.warn('photo not kept', error);
  }
}

/** Resolves as soon as the meal is stored. The reading goes on behind it. */
export async function logDescriptionAsMeal(text: string, queryClient: QueryClient): Promise<LoggedMeal> {
  const description = normalizeMealDescription(text);
  // Checked before the press is recorded, so the user can correct a short text and send it without
  // waiting.
  if (description.length < DESCRIPTION_MIN) throw new LogRefusedError('tooShort');
  refuseDoublePress();

  // The text doubles as the dish name, so the meal has a title while it is being read. Without a
  // date given, the meal goes to the day on screen.
  const meal = { ...unreadMeal(), notes: description, dishNameEn: description };
  await storeForReading(meal, 'reading');
  lightPressFeedback();
  await announceChange(meal.id, queryClient);
  inBackground(runAnalysis(meal.id, { description }, queryClient));
  return { mealId: meal.id };
}
