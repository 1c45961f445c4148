/*
 * Serves the two routes for reading meals: GET tells which readers are not set up and what
 * allowance is left, and POST reads one meal. A POST first counts an attempt against the hourly
 * limit. Without a model, the description is then read by the plain word reader; otherwise a
 * reading is taken from the allowance, the model is asked, and the reading is given back if
 * nothing came of it.
 */
import { Hono } from 'hono';
import { READERS, type VisionAnswer } from '@/lib/analysis/reply';
import { HOUR_MS, SECOND_MS } from '@/lib/time/instant';
import { requireCaller } from '../auth/caller';
import { Failure } from '../http/failure';
import { PHOTO_BODY_BYTES } from '../http/fields';
import { readBody } from '../http/input';
import { type Limit, spend } from '../limits/limits';
import { recorded } from '../modelCalls/calls';
import type { ChatModel } from '../outside/model';
import type { Person } from '../people/schema';
import type { Services } from '../services';
import { allowanceOf, takeReading } from './allowance';
import { readPlainly } from './plain/readPlainly';
import { AnalyzeRequest, questionOf } from './request';

/** A reading that fails is free for the person but not for the operator. Past this, a meal waits in the queue. */
const ATTEMPTS_AN_HOUR: Limit = { name: 'analyze', max: 120, windowMs: HOUR_MS };

export function analyzeRoutes(services: Services): Hono {
  const { db, model } = services;
  return new Hono()
    .get('/analyze', async (c) => {
      const person = await requireCaller(c, db);
      const missing = READERS.filter((reader) => !services[reader]);
      // Without a model no allowance applies, and JSON leaves out the undefined key.
      return c.json({ missing, readings: model ? await allowanceOf(services, person) : undefined });
    })
    .post('/analyze', async (c) => {
      const person = await requireCaller(c, db);
      const request = await readBody(c, AnalyzeRequest, PHOTO_BODY_BYTES);
      // Counted before the model is looked for, so plain readings use up attempts too.
      await spend(db, ATTEMPTS_AN_HOUR, person.email);
      if (!model) return c.json(readWithoutModel(request));
      const answer = await readCharged(services, model, person, request);
      // Fetched after the reading, so it already reflects a charge or its return.
      return c.json({ ...answer, readings: await allowanceOf(services, person) });
    });
}

/** Never a 5xx, which would keep the meal in the app's queue for ever. It uses none of the allowance. */
function readWithoutModel({ description }: AnalyzeRequest): VisionAnswer {
  // A photo or an amendment alone ends here, since the plain reader takes only text.
  if (!description) throw new Failure(422, 'No model is set up to read this');
  const answer = readPlainly(description);
  if (!answer) throw new Failure(422, 'No known food was found in that description');
  return answer;
}

/** A reading is charged only when it gives the person something. */
async function readCharged(
  services: Services,
  model: ChatModel,
  person: Person,
  request: AnalyzeRequest,
): Promise<VisionAnswer> {
  // This may throw for an empty request, so it comes before a reading is taken.
  const { kind, ...question } = questionOf(request);
  // The photo is recorded as media, apart from the other input.
  const { photoDataUrl: photo, ...input } = request;
  const call = { person, kind, model, input, media: photo && { type: 'image/jpeg', bytes: photo } };
  const timeoutMs = services.settings.MODEL_TIMEOUT_SECONDS * SECOND_MS;

  const giveBack = await takeReading(services, person);
  // Declared outside the try so that the finally block can see it; it stays undefined if the call
  // throws.
  let answer: VisionAnswer | undefined;
  try {
    ({ answer } = await recorded(services.db, call, () => model.ask({ ...question, timeoutMs })));
    return answer;
  } finally {
    // An amendment that only drops "sugar" has no items but one dropped name, so it stays charged.
    if (!answer?.items.length && !answer?.droppedNames?.length) await giveBack();
  }
}
