/*
 * Builds the columns of a table of proposals, from the kind of each one to the buttons that decide
 * on it. Imported helpers work out kind, title and barcode, and several columns use one function
 * for both showing and sorting so that the two agree. The review object is handed through to the
 * last column, where approving and marking as seen start from the row, while rejecting and undoing
 * first open the proposal.
 */
import { useT } from '@/i18n/useT';
import { useDates } from '@/lib/admin/formats';
import { isBad } from '@/lib/admin/review/marks';
import { awaitsALook, barcodeOf, proposalKind, replacedLabels, title } from '@/lib/admin/review/proposal';
import type { AdminProposal } from '@/lib/admin/review/wire';
import type { TableColumn } from '@/lib/admin/table';
import { Pill } from '../kit/Pill';
import { QuietButton } from '../kit/QuietButton';
import { CellContent } from '../kit/table/Cell';
import { Marks } from './Marks';
import { RowButtons } from './RowButtons';
import type { Review } from './useReview';

/**
 * A proposal without a decision counts from its creation, a decided one from its decision. Both
 * the shown time and the sort value come from here.
 */
function lastChangeOf({ decidedAt, createdAt }: AdminProposal): string {
  return decidedAt ?? createdAt;
}

export function useProposalColumns(review: Review): TableColumn<AdminProposal>[] {
  const t = useT();
  const dates = useDates();
  const makerOf = ({ maker }: AdminProposal) => maker ?? t.admDeletedPerson;

  return [
    {
      key: 'kind',
      label: t.admCol.kind,
      width: 142,
      render: (proposal) => <KindPill proposal={proposal} />,
      sortValue: proposalKind,
      first: 'asc',
    },
    { key: 'product', label: t.admCol.product, flex: 2, role: 'title', render: title, sortValue: title, first: 'asc' },
    {
      key: 'code',
      label: t.admCol.code,
      width: 132,
      priority: 3,
      // The dash also replaces an empty barcode, since || is used. It is for show only: text and
      // sortValue take the plain result of barcodeOf.
      render: (proposal) => barcodeOf(proposal) || '–',
      text: barcodeOf,
      sortValue: barcodeOf,
      first: 'asc',
    },
    {
      key: 'by',
      label: t.admCol.by,
      flex: 1.1,
      priority: 2,
      // On two lines a long name would break in mid-word.
      render: (proposal) => <CellContent lines={1}>{makerOf(proposal)}</CellContent>,
      text: makerOf,
      // Sorts a missing maker as an empty string and not by the label shown, so the place of such
      // rows does not change with the language.
      sortValue: ({ maker }) => maker ?? '',
      first: 'asc',
    },
    {
      key: 'when',
      label: t.admCol.when,
      width: 118,
      priority: 3,
      wideOnly: true,
      render: (proposal) => dates.time(lastChangeOf(proposal)),
      sortValue: lastChangeOf,
    },
    {
      key: 'marks',
      label: t.admCol.status,
      flex: 2.6,
      role: 'status',
      render: (proposal) => <Marks proposal={proposal} />,
      // The minus sign puts the worst first in ascending order: three bad checks give -3, which
      // comes before -1 for a single one and before zero for none.
      sortValue: ({ checks }) => -checks.filter(isBad).length,
      first: 'asc',
    },
    {
      key: 'actions',
      label: '',
      width: 176,
      align: 'right',
      actions: true,
      render: (proposal) => <Decisions proposal={proposal} review={review} />,
    },
  ];
}

interface KindPillProps {
  proposal: AdminProposal;
}

function KindPill({ proposal }: KindPillProps) {
  const t = useT();
  const kind = proposalKind(proposal);
  // The two kinds that count as new get the good tone, and every other kind stays neutral.
  return <Pill label={t.admPropKinds[kind]} tone={kind === 'new' || kind === 'shelfNew' ? 'good' : 'neutral'} />;
}

interface DecisionsProps extends KindPillProps {
  review: Review;
}

/** A table that would replace a real label is approved only from its dialog, with the evidence in sight. */
function Decisions({ proposal, review }: DecisionsProps) {
  const t = useT();
  // A rejected proposal has nothing left to decide here, so its cell stays empty.
  if (proposal.status === 'rejected') return null;
  // Approval is offered only while this holds. It also picks the wording of the last button, which
  // reads as reject for a pending proposal and as undo for any other, though both open it in the
  // same rejecting mode.
  const waits = proposal.status === 'pending';
  // Busy belongs to this proposal alone, while disabled follows a decision on any proposal, so one
  // request in progress locks the buttons of every row.
  const state = { busy: review.isBusy(proposal), disabled: review.deciding };

  return (
    <RowButtons>
      {waits && !replacedLabels(proposal) && (
        <QuietButton label={t.admApprove} {...state} onPress={() => review.approve(proposal)} />
      )}
      {awaitsALook(proposal) && (
        <QuietButton label={t.admPropSeen} {...state} onPress={() => review.send('seen', proposal)} />
      )}
      <QuietButton
        danger
        label={waits ? t.admReject : t.admPropUndo}
        disabled={review.deciding}
        onPress={() => review.open(proposal, { rejecting: true })}
      />
    </RowButtons>
  );
}
