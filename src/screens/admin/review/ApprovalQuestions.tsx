/*
 * Puts the open questions of an approval to the admin, one dialog at a time. The review holds the
 * approval: a confirm hands it the question that was answered, and a cancel goes to it as well.
 */
import { useT } from '@/i18n/useT';
import { replacedLabels, sourceText } from '@/lib/admin/review/proposal';
import { ConfirmDialog } from '@/ui/dialog/ConfirmDialog';
import type { Review } from './useReview';

interface ApprovalQuestionsProps {
  review: Review;
}

export function ApprovalQuestions({ review: { approval, confirm, cancel } }: ApprovalQuestionsProps) {
  const t = useT();
  if (!approval) return null;
  const { proposal, questions } = approval;
  // Worked out whichever question is first, so it may be missing; the body below then falls back
  // to 'typical' and no sizes.
  const replaced = replacedLabels(proposal);

  // Only the first question is visible: with gone and replace both open, in that order, replace
  // waits until gone has left the list.
  return (
    <>
      <ConfirmDialog
        visible={questions[0] === 'gone'}
        title={t.admPropGoneTitle}
        body={proposal.kind === 'shelf' ? t.admPropGoneShelfBody : t.admPropGoneBody}
        confirmLabel={t.admPropGoneConfirm}
        onCancel={cancel}
        onConfirm={() => confirm('gone')}
      />
      <ConfirmDialog
        visible={questions[0] === 'replace'}
        title={t.admPropReplaceTitle}
        body={t.admPropReplaceBody(sourceText(replaced?.source ?? 'typical', t), replaced?.sizes.join(', ') ?? '')}
        confirmLabel={t.admPropReplaceConfirm}
        onCancel={cancel}
        onConfirm={() => confirm('replace')}
      />
    </>
  );
}
