/*
 * Speaks to the sync endpoint: reads the index and whole months, and puts changed months and
 * settings. Loading turns every refusal into a general failure, while a push sorts refusals into
 * two classes of its own, because sendInPieces decides by the class whether to go on in halves or
 * to give up.
 */
import { cloudFetch, jsonRequest } from '@/lib/cloud/client';
import { readError, requireSession } from '@/lib/cloud/failure';
import { bodyInTime, withTimeout } from '@/lib/cloud/timeout';
import type { MonthKey } from '../monthKeys';
import type { MonthSnapshots, MonthsPut, MonthsPutReply, SyncIndex } from './wire';

const LOAD_FAILED = 'Could not load cloud diary';
const SAVE_FAILED = 'Could not save cloud diary';

/**
 * Covers the wait for the response; reading its body is limited separately by bodyInTime.
 */
const PUSH_TIMEOUT_MS = 30_000;

const REFUSED_STATUSES = [400, 403, 409, 413, 422];
const TIMED_OUT_STATUSES = [408, 504];

/** The service, or a proxy before it, won't take this body: it is too large, or something in it is wrong. */
export class PushRefusedError extends Error {
  override name = 'PushRefusedError';
}

/**
 * Makes sendInPieces halve the piece and keep to the smaller size afterwards. For a single record
 * it is thrown on and ends the push.
 */
export class PushTimedOutError extends Error {
  override name = 'PushTimedOutError';
}

async function load<Reply>(query: string): Promise<Reply> {
  const reply = await requireSession(await cloudFetch(`/api/sync${query}`), LOAD_FAILED);
  return bodyInTime(reply.json());
}

export function fetchSyncIndex(): Promise<SyncIndex> {
  return load('?v=2');
}

export async function fetchMonths(keys: readonly MonthKey[]): Promise<MonthSnapshots> {
  if (keys.length === 0) return {};

  const query = `?months=${encodeURIComponent(keys.join(','))}`;
  const { months } = await load<{ months?: MonthSnapshots }>(query);
  return months ?? {};
}

export async function putMonths(body: MonthsPut): Promise<MonthsPutReply> {
  const reply = await withTimeout(PUSH_TIMEOUT_MS, (signal) =>
    cloudFetch('/api/sync', { ...jsonRequest('PUT', body), signal }).catch((failure: unknown) => {
      // Only the signal tells: the phone's `fetch` fails alike whatever the cause.
      throw signal.aborted ? new PushTimedOutError(SAVE_FAILED) : failure;
    }),
  );
  // Both checks must come before requireSession, whose general failure would stop the push instead
  // of splitting the piece.
  if (TIMED_OUT_STATUSES.includes(reply.status)) throw new PushTimedOutError(SAVE_FAILED);
  if (REFUSED_STATUSES.includes(reply.status)) throw new PushRefusedError(await readError(reply, SAVE_FAILED));
  return bodyInTime((await requireSession(reply, SAVE_FAILED)).json());
}
