/*
 * Shows one proposal in a sheet, with its particulars in a scrolling part and the error and
 * decisions below it. The caller opens and closes it through the proposal alone, while the review
 * supplies the close handler, the failure and the actions. Within the particulars, the kind of
 * proposal picks the component that draws the evidence.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates } from '@/lib/admin/formats';
import { barcodeOf, reachOf, title } from '@/lib/admin/review/proposal';
import type { AdminProposal } from '@/lib/admin/review/wire';
import { dotted } from '@/lib/values/text/dotted';
import { useLastWhile } from '@/lib/values/useLastWhile';
import { Dialog } from '@/ui/dialog/Dialog';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { ErrorNote } from '../kit/ErrorNote';
import { DecisionButtons } from './DecisionButtons';
import { LabelEvidence } from './evidence/LabelEvidence';
import { LinkEvidence } from './evidence/LinkEvidence';
import { Note } from './evidence/parts';
import { ShelfEvidence } from './evidence/ShelfEvidence';
import { Marks } from './Marks';
import type { Review } from './useReview';

/**
 * Keyed by the kind of proposal, so a new kind needs an entry here. Each component is given the
 * proposal as its sole prop.
 */
const EVIDENCE = { link: LinkEvidence, label: LabelEvidence, shelf: ShelfEvidence };

interface ProposalDialogProps {
  /** None closes the dialog. */
  proposal: AdminProposal | undefined;
  review: Review;
}

export function ProposalDialog({ proposal, review }: ProposalDialogProps) {
  // The last one stays drawn while the sheet slides away.
  const shown = useLastWhile(proposal, Boolean(proposal));
  // Nothing has been opened yet. Later on, `visible` follows the live proposal and the content
  // follows the remembered one.
  if (!shown) return null;

  return (
    <Dialog visible={Boolean(proposal)} size="sheet" roomy title={title(shown)} onClose={review.close}>
      <ScrollView contentContainerStyle={styles.content}>
        <Particulars proposal={shown} />
      </ScrollView>
      {/* In sight however long the evidence is. The tab's own error note lies under the sheet. */}
      <ErrorNote error={review.failureOf(shown)} />
      <DecisionButtons proposal={shown} review={review} />
    </Dialog>
  );
}

interface ParticularsProps {
  proposal: AdminProposal;
}

function Particulars({ proposal }: ParticularsProps) {
  const t = useT();
  const dates = useDates();
  const { kind, status, maker, trusted, createdAt, makerApplied = 0, makerRejected = 0, others, partner } = proposal;
  // The parentheses matter: `+` binds tighter than `??`, so without them the trusted mark would be
  // added only to the text for a deleted person.
  const by = (maker ?? t.admDeletedPerson) + (trusted ? ` (${t.admTrusted})` : '');
  const history = t.admPropMakerHistory(makerApplied, makerRejected);
  // Needs the capital, since JSX takes a lowercase name for a built-in element.
  const Evidence = EVIDENCE[kind];

  // The number of others is tested with a ternary, because `0 &&` would leave a bare 0 outside a
  // Text, which React Native does not allow. What an approval reaches is noted only for a shelf
  // proposal that is still pending.
  return (
    <>
      <Muted selectable>{dotted(barcodeOf(proposal), by, dates.time(createdAt), history)}</Muted>
      <Marks proposal={proposal} />
      {others ? <Note>{t.admPropOthers(others)}</Note> : null}
      {partner && <Note>{kind === 'shelf' ? t.admPropPartnerLink : t.admPropPartnerTable}</Note>}
      <Evidence proposal={proposal} />
      {kind === 'shelf' && status === 'pending' && <Note>{t.admPropReach(reachOf(proposal).join(', '))}</Note>}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.md, paddingBottom: space.xs },
});
