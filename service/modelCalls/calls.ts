/*
 * Records each model call as two rows under one id: the figures, such as tokens, time and cost,
 * and the contents, which are what was sent and answered. A call runs inside `recorded`, which
 * writes both rows before it hands over the answer, and a ModelFailure is written the same way
 * before it is thrown on. Because the contents are apart, they can be blanked or erased while the
 * figures stay.
 */
import { randomUUID } from 'node:crypto';
import { and, eq, inArray, isNotNull, lte } from 'drizzle-orm';
import { DAY_MS } from '@/lib/time/instant';
import { clamp } from '@/lib/values/numbers';
import { fromNow } from '../clock';
import type { Db } from '../db/database';
import { logProblem } from '../log';
import { oneLine } from '../outside/foreignValues';
import { type Answered, type Model, ModelFailure, type Rates, type Tokens } from '../outside/model';
import type { Person } from '../people/schema';
import { type CallKind, modelCallContents, modelCalls } from './schema';

const MEDIA_KEPT_MS = 30 * DAY_MS;
const MAX_SAID_LENGTH = 2000;
const MOST_TOKENS = 100_000_000;
const TOKENS_PER_RATE = 1_000_000;

export interface Call {
  person: Person;
  kind: CallKind;
  model: Model;
  input: object;
  media?: { type: string; bytes: Uint8Array<ArrayBuffer> };
}

interface Outcome {
  ms: number;
  tokens: Tokens;
  output?: object;
  error?: string;
}

/** Makes the call and records it, whether it succeeds or fails. */
export async function recorded<Answer extends object>(
  db: Db,
  call: Call,
  make: () => Promise<Answered<Answer>>,
): Promise<{ callId: string; answer: Answer }> {
  const start = performance.now();
  const elapsed = () => Math.round(performance.now() - start);
  // Only a ModelFailure is recorded; other errors pass straight through. The caller gets the
  // original error once the failure has been written.
  const { answer, tokens } = await make().catch(async (error: unknown) => {
    if (error instanceof ModelFailure) await recordFailure(db, call, error, elapsed());
    throw error;
  });
  // `elapsed()` is read before the insert starts, so `ms` leaves out the time of the database.
  return { answer, callId: await record(db, call, { ms: elapsed(), tokens, output: answer }) };
}

async function recordFailure(db: Db, call: Call, failure: ModelFailure, ms: number): Promise<void> {
  // The same shortened line goes to the log and into the row.
  const error = oneLine(failure.detail, MAX_SAID_LENGTH);
  logProblem(`A call to ${call.model.name} failed: ${error}`);
  const output = failure.said ? { text: oneLine(failure.said, MAX_SAID_LENGTH) } : undefined;
  // While the model is down the app sends the same photo again and again.
  const media = failure.status === 503 ? undefined : call.media;
  // A copy without the media, so that the caller's `call` stays as it was.
  await record(db, { ...call, media }, { ms, tokens: failure.tokens, output, error });
}

async function record(db: Db, { person, kind, model, input, media }: Call, outcome: Outcome): Promise<string> {
  const { ms, output, error } = outcome;
  // The cost is worked out from the same corrected counts that are stored, so the two always
  // agree.
  const tokens = wholeTokens(outcome.tokens);
  const id = randomUUID();
  // Both rows or neither, so there are no figures without contents from a write that broke off
  // halfway.
  await db.transaction(async (tx) => {
    await tx.insert(modelCalls).values({
      id,
      personId: person.id,
      kind,
      model: model.name,
      ok: error === undefined,
      error,
      ms,
      inputTokens: tokens.input,
      audioTokens: tokens.audio,
      outputTokens: tokens.output,
      cost: costOf(tokens, model.rates),
    });
    await tx
      .insert(modelCallContents)
      .values({ callId: id, personId: person.id, input, output, mediaType: media?.type, media: media?.bytes });
  });
  return id;
}

/** The counts are the endpoint's word, and an odd one must not cost the answer. */
function wholeTokens({ input, audio, output }: Tokens): Tokens {
  // A count of 12.4 becomes 12, and -3 becomes 0, so an odd count cannot make a cost negative.
  const whole = (count: number) => clamp(Math.round(count), 0, MOST_TOKENS);
  return { input: whole(input), audio: whole(audio), output: whole(output) };
}

/**
 * With rates of 0.5, 3 and 4, a call of 2000 input, 400 audio and 100 output tokens makes 1000 +
 * 1200 + 400 = 2600, which costs 0.0026.
 */
function costOf(tokens: Tokens, rates: Rates): number {
  return (tokens.input * rates.input + tokens.audio * rates.audio + tokens.output * rates.output) / TOKENS_PER_RATE;
}

/** Photos and clips are kept only for as long as an operator may want to look into a reading. */
export async function forgetOldMedia(db: Db): Promise<void> {
  // Not awaited, so it becomes a subquery of the update below and no ids are fetched.
  const old = db
    .select({ id: modelCalls.id })
    .from(modelCalls)
    .where(lte(modelCalls.createdAt, fromNow(-MEDIA_KEPT_MS)));
  // Rows without a media type are passed over, so a later run does not rewrite what is already
  // blank. That works only while both columns are cleared together.
  await db
    .update(modelCallContents)
    .set({ mediaType: null, media: null })
    .where(and(isNotNull(modelCallContents.mediaType), inArray(modelCallContents.callId, old)));
}

/**
 * Oldest first. The inner join starts from the contents, so a call whose contents were erased is
 * not listed. The media itself is left out.
 */
export function readingsOf(db: Db, person: Person) {
  const { input, output } = modelCallContents;
  return db
    .select({ kind: modelCalls.kind, createdAt: modelCalls.createdAt, input, output })
    .from(modelCallContents)
    .innerJoin(modelCalls, eq(modelCalls.id, modelCallContents.callId))
    .where(eq(modelCallContents.personId, person.id))
    .orderBy(modelCalls.createdAt);
}
