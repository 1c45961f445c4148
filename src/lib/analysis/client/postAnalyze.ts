/*
 * Posts a reading to the analyzer and gives back the parsed answer, or throws an error whose kind
 * tells the caller what to do. One time limit spans both the request and the reading of its body.
 * A bad status is first tested for a refusal of further readings and only then judged by its
 * number. An allowance that comes with the answer is written to the shared readings store before
 * the answer is returned.
 */
import { sessionHeaders } from '@/lib/cloud/session';
import { withTimeout } from '@/lib/cloud/timeout';
import { SECOND_MS } from '@/lib/time/instant';
import { messageOf } from '@/lib/values/failure';
import { isFilledText, isRecord } from '@/lib/values/json';
import { useReadings } from '../allowance/readings';
import { parseVisionAnswer } from '../parseReply';
import { READINGS_USED_UP, type VisionAnswer } from '../reply';
import { AnalyzeUnavailableError, ReadingsUsedUpError } from './errors';

export const ANALYZE_TIMEOUT_MS = 60_000;

const TRANSIENT_STATUSES = [408, 425, 429];
/**
 * 429 is in both lists: with the refusal code in its body the readings are used up, without it the
 * service is just busy.
 */
const REFUSAL_STATUSES = [403, 429];

interface PostOptions {
  fetcher?: typeof fetch;
  /** Bounds the whole exchange, the reading of the answer included. */
  timeoutMs?: number;
}

export function isTransientStatus(status: number): boolean {
  return status >= 500 || TRANSIENT_STATUSES.includes(status);
}

/** Reads a copy, so that the reply itself stays readable. */
export async function readingsRefusal(reply: Response): Promise<ReadingsUsedUpError | null> {
  if (!REFUSAL_STATUSES.includes(reply.status)) return null;
  const copy = reply.clone();
  // A body that is not JSON, such as a proxy's page, becomes null and so is no refusal.
  const body: unknown = await copy.json().catch(() => null);
  if (!isRecord(body) || body.code !== READINGS_USED_UP) return null;
  const resetsAt = isFilledText(body.resetsAt) ? body.resetsAt : '';
  // Any reason but "busy", a missing one included, is taken as "daily".
  return new ReadingsUsedUpError(body.reason === 'busy' ? 'busy' : 'daily', resetsAt);
}

function statusError(status: number): Error {
  const message = `Analyze server ${status}`;
  return isTransientStatus(status) ? new AnalyzeUnavailableError(message) : new Error(message);
}

function unansweredMessage(failure: unknown, signal: AbortSignal, timeoutMs: number): string {
  // The abort is tested first, because the failure it causes would otherwise be reported in the
  // fetcher's own words. With the default limit this says 60 s.
  if (signal.aborted) return `Analyze server did not answer in ${Math.round(timeoutMs / SECOND_MS)} s`;
  return messageOf(failure, 'Network request failed');
}

async function readAnswer(reply: Response, signal: AbortSignal): Promise<VisionAnswer> {
  if (!reply.ok) throw (await readingsRefusal(reply)) ?? statusError(reply.status);
  // Only a body cut off by the time limit counts as unavailable. Malformed JSON keeps its
  // SyntaxError, as a retry is not expected to help.
  const body: unknown = await reply.json().catch((failure: unknown) => {
    throw signal.aborted ? new AnalyzeUnavailableError('Analyze server answer was cut off') : failure;
  });
  return parseVisionAnswer(body);
}

/** Unlike the cloud client, it takes a 401 for a plain failure and leaves the session alone. */
export async function postAnalyze(
  address: string,
  body: object,
  { fetcher = fetch, timeoutMs = ANALYZE_TIMEOUT_MS }: PostOptions = {},
): Promise<VisionAnswer> {
  // Built before the timer starts, so fetching the session headers does not use up the limit.
  const request: RequestInit = {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...(await sessionHeaders()) },
    credentials: 'same-origin',
    body: JSON.stringify(body),
  };
  const answer = await withTimeout(timeoutMs, async (signal) => {
    const reply = await fetcher(address, { ...request, signal }).catch((failure: unknown) => {
      throw new AnalyzeUnavailableError(unansweredMessage(failure, signal, timeoutMs));
    });
    return readAnswer(reply, signal);
  });
  // Skipped when the answer says nothing of the allowance, which leaves the stored one as it was.
  if (answer.readings) useReadings.getState().setAllowance(answer.readings);
  return answer;
}
