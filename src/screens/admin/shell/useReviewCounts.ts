import { useGoneLinks, useProposalPage } from '@/lib/admin/review/api';
import type { ReviewCounts } from '@/lib/admin/review/wire';
import { available } from '@/lib/admin/unavailable';

/** From the review tab's own queries, so that a decision there moves the badge too. */
export function useReviewCounts(): ReviewCounts {
  const proposals = available(useProposalPage('pending', 1).data);
  const links = available(useGoneLinks().data);
  return { pending: 0, auto: 0, history: 0, ...proposals?.counts, gone: links?.counts.gone ?? 0 };
}
