/*
 * Shows one list of proposals page by page, together with the dialog for the open one and the
 * questions about an approval. A single review object is shared by the columns, the dialog and the
 * questions, so they act on the same state. A pressed row goes to the review, whose open id then
 * selects the proposal for the dialog.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useProposalPage } from '@/lib/admin/review/api';
import type { ProposalList } from '@/lib/admin/review/wire';
import { available } from '@/lib/admin/unavailable';
import { space } from '@/ui/theme/tokens';
import { ErrorNote } from '../kit/ErrorNote';
import { Loaded } from '../kit/Loaded';
import { DataTable } from '../kit/table/DataTable';
import { Pager } from '../kit/table/Pager';
import { ApprovalQuestions } from './ApprovalQuestions';
import { ProposalDialog } from './ProposalDialog';
import { useProposalColumns } from './useProposalColumns';
import { useReview } from './useReview';

interface ProposalsTabProps {
  list: ProposalList;
  /** The switch between the lists. */
  lead: ReactNode;
}

export function ProposalsTab({ list, lead }: ProposalsTabProps) {
  const t = useT();
  // The page asked for. The pager draws the page named in the reply instead, so its range belongs
  // to the rows on screen.
  const [askedPage, setAskedPage] = useState(1);
  const { data, error } = useProposalPage(list, askedPage);
  const review = useReview();
  const columns = useProposalColumns(review);
  // Looked up in the current reply, so the dialog follows reloaded data. A proposal that is no
  // longer on the page gives undefined, which closes the dialog.
  const open = available(data)?.proposals.find(({ id }) => id === review.openId);

  // An error of the review hides one of the page read. The dialog and the questions stand outside
  // Loaded, so they do not depend on what it draws.
  return (
    <View style={styles.tab}>
      {lead}
      <ErrorNote error={review.error ?? error} />
      <Loaded reply={data} height={200}>
        {({ proposals, page, pageSize, total }) => (
          <>
            <DataTable
              columns={columns}
              rows={proposals}
              rowKey={({ id }) => id}
              onRow={review.open}
              empty={list === 'pending' ? t.admPropNoneWaiting : t.admNoLinks}
            />
            <Pager page={page} pageSize={pageSize} total={total} onPage={setAskedPage} />
          </>
        )}
      </Loaded>
      <ProposalDialog proposal={open} review={review} />
      <ApprovalQuestions review={review} />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: space.md },
});
