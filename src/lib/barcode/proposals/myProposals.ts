/*
 * Fetches the user's proposals for a signed-in user and caches them under one query key. Each
 * request also names the proposals remembered on this device, so that the reply carries their
 * statuses in `asked`. A sent or withdrawn proposal makes the cached list stale through
 * listChanges, and acknowledge edits the cache in place.
 */
import { type QueryClient, type UseQueryResult, useQuery } from '@tanstack/react-query';
import * as v from 'valibot';
import { cloudFetch, jsonRequest } from '@/lib/cloud/client';
import { MINUTE_MS } from '@/lib/time/instant';
import { orNull, validItems } from '@/lib/values/parse';
import { useAccount } from '@/state/account';
import { hasListChangedSince } from './listChanges';
import { ProposalRequestError } from './request';
import { useProposals } from './useProposals';
import { type MyProposalsReply, PROPOSAL_KINDS, REJECTION_REASONS } from './wire';

const MY_PROPOSALS_KEY = ['proposals', 'mine'];
const FRESH_MS = 5 * MINUTE_MS;

const MyProposalSchema = v.object({
  id: v.string(),
  kind: v.picklist(PROPOSAL_KINDS),
  status: v.string(),
  reason: orNull(v.picklist(REJECTION_REASONS)),
  name: v.nullish(v.string(), ''),
  code: v.string(),
  target: v.nullish(v.string(), null),
  barcode: v.nullish(v.string(), null),
  createdAt: v.string(),
  unseen: v.boolean(),
});

/**
 * The list stays unknown here, so that validItems can drop a damaged entry without failing the
 * whole reply.
 */
const Reply = v.object({ proposals: v.optional(v.unknown()), asked: v.nullish(v.record(v.string(), v.string()), {}) });

export async function fetchMyProposals(ids: readonly string[]): Promise<MyProposalsReply> {
  // Each id is encoded by itself, so a comma inside one does not split it: 'a' and 'b,c' give
  // ?ids=a,b%2Cc.
  const query = ids.length > 0 ? `?ids=${ids.map(encodeURIComponent).join(',')}` : '';
  const reply = await cloudFetch(`/api/proposals/mine${query}`);
  if (!reply.ok) throw new ProposalRequestError('proposals', reply.status);

  const { proposals, asked } = v.parse(Reply, await reply.json());
  return { proposals: validItems(MyProposalSchema, proposals), asked };
}

async function fetchWithRemembered(): Promise<MyProposalsReply> {
  // Before the stored proposals are loaded, `sent` could lack ids that have to be asked for.
  await useProposals.loaded;
  return fetchMyProposals(Object.values(useProposals.getState().sent).map(({ id }) => id));
}

export function useMyProposals(): UseQueryResult<MyProposalsReply> {
  return useQuery({
    queryKey: MY_PROPOSALS_KEY,
    queryFn: fetchWithRemembered,
    enabled: useAccount(({ user }) => user !== null),
    // With data from instant 1000 and a change noted at 1500, the list is stale at once. After a
    // refetch at 2000 it is fresh for five minutes again.
    staleTime: ({ state }) => (hasListChangedSince(state.dataUpdatedAt) ? 0 : FRESH_MS),
    retry: false,
    // Even a reply like the last one is a chance to settle what could not be settled then.
    structuralSharing: false,
  });
}

async function markProposalsSeen(ids: readonly string[]): Promise<void> {
  await cloudFetch('/api/proposals/seen', jsonRequest('POST', { ids }));
}

/** The decision is no news from now on. If the service can't be told, it shows once more another time. */
export function acknowledge(queryClient: QueryClient, id: string): void {
  // Keeps the old update time. Otherwise the edit would count as a fetch, and hide a change noted
  // since the real one.
  queryClient.setQueryData<MyProposalsReply>(
    MY_PROPOSALS_KEY,
    (list) => list && { ...list, proposals: list.proposals.map((p) => (p.id === id ? { ...p, unseen: false } : p)) },
    { updatedAt: queryClient.getQueryState(MY_PROPOSALS_KEY)?.dataUpdatedAt },
  );
  markProposalsSeen([id]).catch(() => undefined);
}
