/*
 * Serves the two routes that read photos of a pack, one for its nutrition table and one for shelf
 * products that it could be. Both find the caller, check the body and answer at once if there is
 * no model; otherwise readPhotos counts the reading, asks the model and records the call. Photos
 * that show too little are an ordinary answer with a problem in the caller's language, not an
 * error.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import type { LabelReading, PackReading } from '@/lib/barcode/label/readings';
import { DAY_MS, SECOND_MS } from '@/lib/time/instant';
import { requireCaller } from '../auth/caller';
import { Barcode, Jpeg, Language, PHOTO_BODY_BYTES, textUpTo } from '../http/fields';
import { readBody } from '../http/input';
import { type Limit, spend } from '../limits/limits';
import { recorded } from '../modelCalls/calls';
import type { ChatModel, Question } from '../outside/model';
import type { Person } from '../people/schema';
import { digest } from '../secrets';
import type { Services } from '../services';
import { hasTable, LABEL_QUESTION, MOST_LABEL_PHOTOS } from './nutritionLabel';
import { FRONT_QUESTION } from './packFront';
import { PROBLEMS } from './problems';
import { packSuggester } from './suggestions';

/** The app waits 30 seconds for these, the upload included. */
const MOST_SECONDS = 25;
/**
 * Both routes draw on this one count.
 */
const READINGS_A_DAY: Limit = { name: 'labels', max: 60, windowMs: DAY_MS };

const PackPhotos = v.object({
  photos: v.pipe(v.array(Jpeg), v.nonEmpty(), v.maxLength(MOST_LABEL_PHOTOS)),
  code: v.nullable(Barcode),
  target: v.optional(textUpTo(100)),
  lang: Language,
});

/**
 * Answer ties the question's reader to what readPhotos returns, so each route gets the type of its
 * own question.
 */
interface Reading<Answer> {
  person: Person;
  kind: 'label' | 'pack';
  request: v.InferOutput<typeof PackPhotos>;
  question: Pick<Question<Answer>, 'instructions' | 'shape' | 'read'>;
}

/** The token is the id of the recorded call, whose contents show a proposal what was read, and in which photos. */
async function readPhotos<Answer extends object>(
  { db, settings }: Services,
  model: ChatModel,
  { person, kind, request: { photos, code, target }, question }: Reading<Answer>,
): Promise<{ token: string; answer: Answer }> {
  // Counted before the model is asked, so a call that fails uses up a reading too.
  await spend(db, READINGS_A_DAY, person.email);
  // The record names each photo by its digest, in the order sent; only the first photo goes along
  // as media.
  const input = { code, target, photoDigests: photos.map(digest) };
  const media = photos[0] && { type: 'image/jpeg', bytes: photos[0] };
  // A configured timeout of 60 seconds is cut to 25, and one of 10 stays 10.
  const timeoutMs = Math.min(settings.MODEL_TIMEOUT_SECONDS, MOST_SECONDS) * SECOND_MS;
  // The model is not told the scanned code, or it might claim to have seen it.
  const ask = () => model.ask({ ...question, data: {}, photos, timeoutMs });
  const { callId, answer } = await recorded(db, { person, kind, model, input, media }, ask);
  return { token: callId, answer };
}

export function labelRoutes(services: Services): Hono {
  const { db, model } = services;
  // Made once for all requests, because the suggester keeps its rows after the first use.
  const suggest = packSuggester(services.shelf);

  return new Hono()
    .post('/labels/read', async (c) => {
      const person = await requireCaller(c, db);
      const request = await readBody(c, PackPhotos, PHOTO_BODY_BYTES);
      const { noModel, noTable } = PROBLEMS[request.lang];
      // Returns before readPhotos, so it costs none of the day's readings.
      if (!model) return c.json<LabelReading>({ readable: false, problem: noModel, barcodeSeen: null });

      const { token, answer } = await readPhotos(services, model, {
        person,
        kind: 'label',
        request,
        question: LABEL_QUESTION,
      });
      if (hasTable(answer.label)) return c.json<LabelReading>({ readable: true, token, ...answer });
      // The barcode is still handed over, since it may be legible where the table is not, but the
      // token is left out.
      return c.json<LabelReading>({ readable: false, problem: noTable, barcodeSeen: answer.barcodeSeen });
    })
    .post('/labels/pack', async (c) => {
      const person = await requireCaller(c, db);
      const request = await readBody(c, PackPhotos, PHOTO_BODY_BYTES);
      const { noModel, noName } = PROBLEMS[request.lang];
      if (!model) return c.json<PackReading>({ readable: false, problem: noModel, suggestions: [] });

      const { token, answer } = await readPhotos(services, model, {
        person,
        kind: 'pack',
        request,
        question: FRONT_QUESTION,
      });
      // A name in either language or a brand will do. Unlike the label route, this one gives the
      // token in both cases, and with all three null the suggester finds nothing.
      const readable = Boolean(answer.name ?? answer.nameEn ?? answer.brand);
      return c.json<PackReading>({
        readable,
        token,
        problem: readable ? undefined : noName,
        suggestions: suggest(answer),
      });
    });
}
