/*
 * Turns a photo, a description or a note about a meal into foods grounded on the catalog. Each
 * entry point checks or prepares its input, posts it through one shared fetch, rejects an answer
 * that holds nothing useful and grounds the rest. The grounding code starts loading while the
 * service is still working, and is asked for again once the answer is there. Errors that the
 * caller can act on, such as an unreachable service, pass through unchanged; others become a
 * message about the kind of reading.
 */
import type { Food } from '@/lib/catalog/food';
import { loadCatalogFoods } from '@/lib/catalog/load/catalog';
import type { Meal } from '@/lib/meal/records';
import { memoizeByIdentity } from '@/lib/values/memoize';
import { photoStore } from '@/platform/photos/store/photoStore';
import { isUsableHint } from '../amendment/hint';
import { amendRequestBody } from '../amendment/request';
import { DESCRIPTION_MIN, normalizeMealDescription } from '../description';
import type { ReadFrom } from '../grounding/groundVision';
import type { MealAnalysis } from '../mealAnalysis';
import type { VisionAnswer } from '../reply';
import { analyzeUrl } from './address';
import { isAnalyzeUnavailable, isReadingsUsedUp } from './errors';
import { postAnalyze } from './postAnalyze';

export const ANALYZE_PROMPT_VERSION = 'vision-2026-09-b-el';

/** The meal-fix screen knows this failure by the words "changes nothing". */
export const NOTHING_CHANGED = 'That note changes nothing on the meal.';

/**
 * When a note only removes foods, the analysis has no items and the names in droppedNames carry
 * the whole change.
 */
interface Amendment {
  analysis: MealAnalysis;
  droppedNames: string[];
}

/**
 * Sample foods are taken out here, before warming and grounding, so no reading can end on one of
 * them.
 */
const realFoodsOf = memoizeByIdentity((foods: readonly Food[]) => foods.filter((food) => !food.sample));

/** Grounding and its tables are loaded with the first reading, not with the app. */
async function readyToGround(): Promise<(answer: VisionAnswer, from: ReadFrom) => MealAnalysis> {
  // The three loads do not depend on each other and run side by side; warming has to wait, as it
  // needs both the foods and its own module.
  const [catalog, { groundVision }, { warmMatching }] = await Promise.all([
    loadCatalogFoods(),
    import('../grounding/groundVision'),
    import('../grounding/matching/warmMatching'),
  ]);
  const foods = realFoodsOf(catalog);
  await warmMatching(foods);
  return (answer, from) => groundVision(answer, foods, from);
}

async function groundRemote(answer: VisionAnswer, from: ReadFrom): Promise<MealAnalysis> {
  const ground = await readyToGround();
  return ground(answer, from);
}

/** Null for any failure that neither waiting nor new readings would mend. */
async function fetchAnswer(task: 'analyze' | 'describe' | 'amend', body: object): Promise<VisionAnswer | null> {
  // The model takes seconds, which is time enough to get ready. A failure shows again when the answer is grounded.
  readyToGround().catch(() => undefined);
  try {
    // The await matters: without it a rejection would leave the function past the catch below.
    return await postAnalyze(analyzeUrl(), body);
  } catch (failure) {
    // These two say whether to wait or that the allowance is spent, so they must reach the caller
    // with their type intact.
    if (isAnalyzeUnavailable(failure) || isReadingsUsedUp(failure)) throw failure;
    console.warn(`remote ${task} failed`, failure);
    return null;
  }
}

export async function analyzeMealPhoto(
  mealId: string,
  photoUri: string,
  { hint }: { hint?: string | null } = {},
): Promise<MealAnalysis> {
  // A photo that can't be read is no reason to stop: null here makes the request carry the photo's
  // address instead of its data.
  const photoDataUrl = await photoStore.readAsDataUrl(photoUri).catch(() => null);
  const answer = await fetchAnswer('analyze', {
    mealId,
    ...(photoDataUrl ? { photoDataUrl } : { photoUri }),
    hint: hint || undefined,
    promptVersion: ANALYZE_PROMPT_VERSION,
  });
  // Covers both a null answer and an empty list.
  if (!answer?.items.length) throw new Error('Could not identify foods in that photo.');
  // With a hint the reading counts as told in words, so a pack is not cut down to one serving as
  // it would be for a bare photo.
  return groundRemote(answer, hint ? 'words' : 'photo');
}

export async function analyzeMealDescription(mealId: string, text: string): Promise<MealAnalysis> {
  const description = normalizeMealDescription(text);
  if (description.length < DESCRIPTION_MIN) throw new Error('Description too short');
  const answer = await fetchAnswer('describe', { mealId, description, promptVersion: ANALYZE_PROMPT_VERSION });
  if (!answer?.items.length) throw new Error('Could not identify foods in that description.');
  return groundRemote(answer, 'words');
}

/** The analysis holds only the foods that the note adds. */
export async function analyzeMealAmendment(meal: Meal, note: string): Promise<Amendment> {
  // Checked before any request, so that too short a note costs no reading.
  if (!isUsableHint(note)) throw new Error('Tell it a little more about what changed.');
  const body = { mealId: meal.id, ...amendRequestBody(meal, note, ANALYZE_PROMPT_VERSION) };
  const answer = await fetchAnswer('amend', body);
  if (!answer) throw new Error('Could not work out that change.');

  const { items, droppedNames = [] } = answer;
  // An empty list of items alone is no failure here, since the note may only have dropped foods.
  if (items.length === 0 && droppedNames.length === 0) throw new Error(NOTHING_CHANGED);
  return { analysis: await groundRemote(answer, 'words'), droppedNames };
}
