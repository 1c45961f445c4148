/*
 * Reads proposals and links whose product is gone, and sends the decisions on them. Reads go
 * through `adminRead` and are cached by React Query; decisions go through `adminAct`, which throws
 * an error word when the service refuses. A decision leaves the cache alone, so its caller must
 * invalidate the keys in `AFFECTED_BY_REVIEW`.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { adminAct, adminMediaUrl, adminRead } from '../request';
import type {
  AdminProposal,
  GoneLink,
  GoneLinkList,
  ProposalList,
  ProposalPage,
  RejectReason,
  ReviewAction,
} from './wire';

/**
 * The beginning of every proposal key: invalidating it reaches each list and page at once. A query
 * that a decision can outdate needs its key under one of these prefixes.
 */
const PROPOSALS = ['admin', 'proposals'];
const BARCODES = ['admin', 'barcodes'];

/** Approving a link can make a gone one, and settling a gone one is a proposal: so either outdates all three. */
export const AFFECTED_BY_REVIEW = [PROPOSALS, BARCODES, ['admin', 'home']];

function fetchProposals(list: ProposalList, page: number) {
  return adminRead<ProposalPage>('/api/admin/proposals', { list, page });
}

export function useProposalPage(list: ProposalList, page: number) {
  return useQuery({
    queryKey: [...PROPOSALS, list, page],
    queryFn: () => fetchProposals(list, page),
    placeholderData: keepPreviousData,
  });
}

export function reviewProposal(
  action: ReviewAction,
  { id, status }: AdminProposal,
  reason?: RejectReason,
): Promise<void> {
  // The status is the one the proposal had when it was loaded, not a fresh one.
  return adminAct('/api/admin/proposals', { action, id, status, reason });
}

export function labelPhotoUrl(id: string, n: number): string {
  return adminMediaUrl('/api/admin/label-photo', { id, n });
}

function fetchGoneLinks() {
  return adminRead<GoneLinkList>('/api/admin/barcodes');
}

export function useGoneLinks() {
  return useQuery({ queryKey: [...BARCODES, 'gone'], queryFn: fetchGoneLinks });
}

/**
 * `from` names the product the link had when the list was loaded, and `to` the one it should have.
 */
export function repointLink({ code, target }: GoneLink, to: string): Promise<void> {
  return adminAct('/api/admin/barcodes', { action: 'repoint', code, from: target, to });
}

export function removeGoneLink({ code, target }: GoneLink): Promise<void> {
  return adminAct('/api/admin/barcodes', { action: 'remove-gone', code, from: target });
}
