/*
 * Turns a recorded clip into a line of text for a signed-in person. The checks run from the caller
 * through the body and the format to the model, and a clip counts against the day's limit after
 * all of them have passed. The model call runs inside recorded, which is given the person, the
 * purpose and the clip along with it.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { DESCRIPTION_MAX } from '@/lib/analysis/description';
import { DAY_MS, SECOND_MS } from '@/lib/time/instant';
import { requireCaller } from '../auth/caller';
import { Failure } from '../http/failure';
import { Base64, textUpTo } from '../http/fields';
import { MEGABYTE, readBody } from '../http/input';
import { type Limit, spend } from '../limits/limits';
import { type Call, recorded } from '../modelCalls/calls';
import { oneLine } from '../outside/foreignValues';
import type { Services } from '../services';

/** Room for a minute at twice the bit rate at which a browser records. */
const CLIP_BODY_BYTES = 3 * MEGABYTE;
/**
 * Counted by the person's email, so several devices share the 200.
 */
const CLIPS_A_DAY: Limit = { name: 'transcribe', max: 200, windowMs: DAY_MS };

/** What the phone and the browsers record. */
const EXTENSIONS = new Map([
  ['audio/aac', 'aac'],
  ['audio/mp4', 'm4a'],
  ['audio/ogg', 'ogg'],
  ['audio/wav', 'wav'],
  ['audio/webm', 'webm'],
]);

const Recording = v.object({
  audio: Base64,
  // A browser adds the codec: "audio/webm;codecs=opus".
  mime: v.pipe(
    textUpTo(100),
    v.transform((mime) => mime.replace(/\s*;.*/, '').toLowerCase()),
  ),
  purpose: v.picklist(['search', 'describe']),
});

export function transcribeRoutes({ db, settings, transcriber }: Services): Hono {
  return new Hono().post('/transcribe', async (c) => {
    const person = await requireCaller(c, db);
    const { audio, mime: type, purpose } = await readBody(c, Recording, CLIP_BODY_BYTES);
    // The codec is gone by now: audio/webm;codecs=opus has become audio/webm and gives webm.
    const extension = EXTENSIONS.get(type);
    if (!extension) throw new Failure(415, 'That is no known audio format');
    if (!transcriber) throw new Failure(503, 'No model is set up to transcribe');
    // Comes after the refusals above, so that a 415 or 503 costs no clip.
    await spend(db, CLIPS_A_DAY, person.email);

    const media = { type, bytes: audio };
    const call: Call = { person, kind: `voice-${purpose}`, model: transcriber, input: { purpose }, media };
    // The raw answer is swapped for the tidied text, and the other fields of the transcriber's
    // result go to recorded unchanged.
    const { answer } = await recorded(db, call, async () => {
      const heard = await transcriber.transcribe(
        { audio, type, extension },
        settings.MODEL_TIMEOUT_SECONDS * SECOND_MS,
      );
      return { ...heard, answer: { text: oneLine(heard.answer, DESCRIPTION_MAX) } };
    });
    return c.json(answer);
  });
}
