/*
 * Draws the buttons that decide on a proposal, and passes each press to the shared review. The
 * status settles what is offered: a pending proposal can be approved or rejected, a rejected one
 * offers nothing, and any other can be undone. Rejecting takes two steps, as the first press only
 * reopens the proposal in rejecting mode, where the reasons replace the buttons.
 */
import { useT } from '@/i18n/useT';
import { awaitsALook } from '@/lib/admin/review/proposal';
import { type AdminProposal, REJECT_REASONS } from '@/lib/admin/review/wire';
import { Button } from '@/ui/controls/Button';
import { FormButtons } from '../kit/FormDialog';
import { Titled } from './evidence/parts';
import type { Review } from './useReview';

interface DecisionButtonsProps {
  proposal: AdminProposal;
  review: Review;
}

export function DecisionButtons({ proposal, review }: DecisionButtonsProps) {
  const t = useT();
  if (proposal.status === 'rejected') return null;
  // Tested after the status, so a proposal that has become rejected shows no reasons even if the
  // review is still in rejecting mode.
  if (review.rejecting) return <Reasons proposal={proposal} review={review} />;
  const waits = proposal.status === 'pending';
  const busy = review.isBusy(proposal);

  // Undo takes the same path as reject: it also asks for a reason and sends 'reject'. Only the
  // wording differs.
  return (
    <FormButtons>
      {waits && <Button size="sm" label={t.admApprove} loading={busy} onPress={() => review.approve(proposal)} />}
      {awaitsALook(proposal) && (
        <Button size="sm" label={t.admPropSeen} loading={busy} onPress={() => review.send('seen', proposal)} />
      )}
      <Button
        size="sm"
        variant="ghost"
        label={waits ? t.admReject : t.admPropUndo}
        disabled={busy}
        onPress={() => review.open(proposal, { rejecting: true })}
      />
    </FormButtons>
  );
}

/**
 * A press on a reason sends at once, with no further confirmation. Cancel opens the same proposal
 * again without the rejecting flag.
 */
function Reasons({ proposal, review }: DecisionButtonsProps) {
  const t = useT();
  return (
    <Titled title={proposal.status === 'applied' ? t.admPropUndoWhy : t.admPropRejectWhy}>
      <FormButtons>
        {REJECT_REASONS.map((reason) => (
          <Button
            key={reason}
            size="sm"
            variant="secondary"
            label={t.admPropReasons[reason]}
            disabled={review.isBusy(proposal)}
            onPress={() => review.send('reject', proposal, reason)}
          />
        ))}
        <Button size="sm" variant="ghost" label={t.cancel} onPress={() => review.open(proposal)} />
      </FormButtons>
    </Titled>
  );
}
