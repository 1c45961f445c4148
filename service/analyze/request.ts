/*
 * Checks the body of a request to read a meal and turns it into the question for the model. The
 * schema leaves photo, description and amendment all optional, so questionOf picks the one to use
 * and refuses a request that has none. Each kind pairs its prompt with an answer shape and a
 * reader that checks what the model said.
 */
import * as v from 'valibot';
import { HINT_MAX } from '@/lib/analysis/amendment/hint';
import { DESCRIPTION_MAX, DESCRIPTION_MIN } from '@/lib/analysis/description';
import type { VisionAnswer } from '@/lib/analysis/reply';
import { Finite } from '@/lib/values/parse';
import { Failure } from '../http/failure';
import { Id, Jpeg, textUpTo } from '../http/fields';
import type { Question } from '../outside/model';
import { AmendmentShape, MealShape } from './answerShape';
import { PROMPTS } from './prompts';
import { readAmendmentAnswer, readMealAnswer } from './readAnswer';

/**
 * A longer list fails the check, while a long name is merely cut.
 */
const MOST_LOGGED_ITEMS = 100;
/**
 * Counted in UTF-16 units, so the cut can split an emoji; toWellFormed then replaces the stray
 * half.
 */
const NAME_LENGTH = 240;

/** The app sets no limit on names, so a long one is cut and not refused. */
const Name = v.pipe(
  v.string(),
  v.transform((name) => name.slice(0, NAME_LENGTH).toWellFormed()),
);

/** It has no `photoUri`, which the app sends for a photo that it could not read: that address is never opened. */
export const AnalyzeRequest = v.object({
  mealId: Id,
  promptVersion: v.optional(textUpTo(64)),
  photoDataUrl: v.optional(Jpeg),
  hint: v.optional(textUpTo(HINT_MAX)),
  description: v.optional(v.pipe(textUpTo(DESCRIPTION_MAX), v.trim(), v.minLength(DESCRIPTION_MIN))),
  amend: v.optional(
    v.object({
      dishName: v.nullable(Name),
      items: v.pipe(v.array(v.object({ name: Name, grams: Finite })), v.maxLength(MOST_LOGGED_ITEMS)),
      note: v.pipe(textUpTo(HINT_MAX), v.trim(), v.nonEmpty()),
    }),
  ),
});
export type AnalyzeRequest = v.InferOutput<typeof AnalyzeRequest>;

/**
 * The time limit is left out because readCharged adds it from the settings.
 */
interface MealQuestion extends Omit<Question<VisionAnswer>, 'timeoutMs'> {
  kind: keyof typeof PROMPTS;
}

/**
 * The order decides when several are sent: photo, then description, then amendment. A hint goes
 * along only with a photo.
 */
export function questionOf({ photoDataUrl: photo, hint, description, amend }: AnalyzeRequest): MealQuestion {
  const ofMeal = { shape: MealShape, read: readMealAnswer };
  if (photo) return { ...ofMeal, kind: 'photo', instructions: PROMPTS.photo, data: { hint }, photos: [photo] };
  if (description) return { ...ofMeal, kind: 'describe', instructions: PROMPTS.describe, data: { description } };
  if (!amend) throw new Failure(422, 'Send a photo, a description or an amendment');

  const loggedNames = amend.items.map(({ name }) => name);
  return {
    kind: 'amend',
    instructions: PROMPTS.amend,
    data: amend,
    shape: AmendmentShape,
    // The reader is handed the model's answer alone, so the logged names are bound here.
    read: (said) => readAmendmentAnswer(said, loggedNames),
  };
}
