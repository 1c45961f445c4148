import { useState } from 'react';
import { AFFECTED_BY_REVIEW, reviewProposal } from '@/lib/admin/review/api';
import { type ApprovalQuestion, approvalQuestions } from '@/lib/admin/review/proposal';
import type { AdminProposal, RejectReason, ReviewAction } from '@/lib/admin/review/wire';
import { useAdminAction } from '../kit/useAdminAction';

interface Approval {
  proposal: AdminProposal;
  /** Those still to be answered. The first is the one on screen. */
  questions: ApprovalQuestion[];
}

export type Review = ReturnType<typeof useReview>;

/** Which proposal of a list is open, and the decisions on them. */
export function useReview() {
  const { busy, error, run } = useAdminAction(...AFFECTED_BY_REVIEW);
  const [openId, setOpenId] = useState<string | null>(null);
  const [lastSentId, setLastSentId] = useState<string | null>(null);
  const [rejecting, setRejecting] = useState(false);
  const [approval, setApproval] = useState<Approval | null>(null);

  function send(action: ReviewAction, proposal: AdminProposal, reason?: RejectReason): void {
    const { id } = proposal;
    setLastSentId(id);
    void run(id, async () => {
      await reviewProposal(action, proposal, reason);
      // The operator may have gone on to another one meanwhile.
      setOpenId((open) => (open === id ? null : open));
    });
  }

  function askOrApprove(proposal: AdminProposal, questions: ApprovalQuestion[]): void {
    setApproval({ proposal, questions });
    if (questions.length === 0) send('approve', proposal);
  }

  return {
    openId,
    rejecting,
    approval,
    error,
    send,
    /** A dialog that closes leaves the pointer over some other row, so no row takes a decision meanwhile. */
    deciding: busy !== null,
    isBusy: ({ id }: AdminProposal) => busy === id,
    failureOf: ({ id }: AdminProposal) => (lastSentId === id ? error : null),
    open({ id }: AdminProposal, mode = { rejecting: false }) {
      setOpenId(id);
      setRejecting(mode.rejecting);
    },
    close: () => setOpenId(null),
    approve: (proposal: AdminProposal) => askOrApprove(proposal, approvalQuestions(proposal)),
    /** A question that is already fading out cannot be answered again. */
    confirm(question: ApprovalQuestion) {
      if (approval?.questions[0] === question) askOrApprove(approval.proposal, approval.questions.slice(1));
    },
    cancel: () => setApproval(approval && { ...approval, questions: [] }),
  };
}
