/*
 * Loads and saves the diary's months through one endpoint. Its requests share `syncRequest`, so a
 * 401 becomes a `SessionEndedError`, and another refusal throws the service's own message or else
 * the fallback.
 */
import type { MonthKey } from '@/lib/diary/monthKeys';
import type { MonthSnapshots, MonthsPut, MonthsPutReply, SyncIndex } from '@/lib/diary/sync/wire';
import { cloudFetch, jsonRequest } from './client';
import { requireSession } from './failure';

const LOAD_FAILED = 'Could not load cloud diary';

async function syncRequest<Reply>(query: string, options: RequestInit, fallback: string): Promise<Reply> {
  const reply = await requireSession(await cloudFetch(`/api/sync${query}`, options), fallback);
  return reply.json();
}

export function fetchSyncIndex(): Promise<SyncIndex> {
  return syncRequest('?v=2', {}, LOAD_FAILED);
}

export async function fetchMonths(keys: readonly MonthKey[]): Promise<MonthSnapshots> {
  // No keys means no request at all.
  if (keys.length === 0) return {};

  // The commas are encoded too: `2025-03,2025-04` goes out as `2025-03%2C2025-04`.
  const query = `?months=${encodeURIComponent(keys.join(','))}`;
  const { months } = await syncRequest<{ months?: MonthSnapshots }>(query, {}, LOAD_FAILED);
  return months ?? {};
}

export function putMonths(body: MonthsPut): Promise<MonthsPutReply> {
  return syncRequest('', jsonRequest('PUT', body), 'Could not save cloud diary');
}
