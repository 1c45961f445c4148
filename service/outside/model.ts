import type * as v from 'valibot';
import { Failure } from '../http/failure';

/** Audio tokens are not counted among the input tokens, since they have a rate of their own. */
export interface Tokens {
  input: number;
  audio: number;
  output: number;
}

/** US dollars for a million tokens of each sort. */
export type Rates = Tokens;

export const NO_TOKENS: Tokens = { input: 0, audio: 0, output: 0 };

export interface ModelAccess {
  /** The address under which the OpenAI-compatible paths are served. */
  url: string;
  key?: string;
  name: string;
  rates: Rates;
}

export type Model = Pick<ModelAccess, 'name' | 'rates'>;

export interface Answered<Answer> {
  answer: Answer;
  tokens: Tokens;
}

export interface Question<Answer> {
  instructions: string;
  /** What the user wrote or the app sent. It reaches the model as JSON, apart from the instructions. */
  data: object;
  photos?: Buffer[];
  /** What the model is asked to answer. Not every endpoint holds it to that, so `read` trusts nothing. */
  shape: v.GenericSchema;
  /** Null when nothing can be made of it. */
  read(said: Record<string, unknown>): Answer | null;
  timeoutMs: number;
}

/** Both adapters fail with a `ModelFailure`. */
export interface ChatModel extends Model {
  ask<Answer>(question: Question<Answer>): Promise<Answered<Answer>>;
}

export interface Clip {
  audio: Buffer;
  type: string;
  /** Endpoints tell the format by the name of the file. */
  extension: string;
}

export interface Transcriber extends Model {
  transcribe(clip: Clip, timeoutMs: number): Promise<Answered<string>>;
}

const MESSAGES = { 422: 'The model could not read that', 503: 'The model cannot be reached' };
/** With these an endpoint objects to the request itself. Any other passes, or is the operator's to mend. */
const REFUSING_STATUSES = [400, 413, 415, 422];
const MAX_DETAIL_LENGTH = 300;

/** A 503 when asking again later may help, which makes a meal wait in the app's queue; else a 422. */
export class ModelFailure extends Failure {
  constructor(
    status: keyof typeof MESSAGES,
    /** For the operator. The caller is not told. */
    readonly detail: string,
    readonly tokens = NO_TOKENS,
    /** The answer that could not be used. */
    readonly said?: string,
  ) {
    super(status, MESSAGES[status]);
  }
}

export function unusableAnswer(said: string, tokens: Tokens): ModelFailure {
  return new ModelFailure(422, 'The answer was not in the form asked for', tokens, said);
}

/** `status` is absent when no reply came. */
export function failedCall({ key }: ModelAccess, error: unknown, status?: number): ModelFailure {
  const message = error instanceof Error ? error.message : String(error);
  // An endpoint that refuses a key may repeat it.
  const reason = (key ? message.replaceAll(key, '[key]') : message).slice(0, MAX_DETAIL_LENGTH);
  if (!status) return new ModelFailure(503, reason);
  return new ModelFailure(REFUSING_STATUSES.includes(status) ? 422 : 503, `${status}: ${reason}`);
}
