/*
 * Picks the sentence that tells a user how a proposal was decided. Rejection is tested first and
 * every other status reads as approval, so a pending proposal must not be passed in.
 */
import type { StringTable } from '@/i18n/strings';
import type { MyProposal } from './wire';

export function isReport({ kind, target }: MyProposal): boolean {
  return kind === 'link' && !target;
}

/** For a proposal that has been decided. */
export function outcomeText(proposal: MyProposal, t: StringTable): string {
  const name = proposal.name || proposal.code;
  const isShelf = proposal.kind === 'shelf';

  if (proposal.status === 'rejected') {
    const reason = t.proposalReasons[proposal.reason ?? 'other'];
    return isShelf ? t.proposalShelfRejected(name, reason) : t.proposalRejected(name, reason);
  }
  // Comes after the rejections, so a rejected report gets the ordinary rejection text.
  if (isReport(proposal)) return t.proposalReportApproved(proposal.code);
  return isShelf ? t.proposalShelfApproved(name) : t.proposalApproved(name);
}
