/*
 * Switches between the proposal lists and the gone barcodes. The choice is held here, and the
 * switch is handed to the chosen tab, which draws it above its own content.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import { PROPOSAL_LISTS, type ReviewCounts, type ReviewList } from '@/lib/admin/review/wire';
import { Segmented } from '../kit/Segmented';
import { BarcodesTab } from './BarcodesTab';
import { ProposalsTab } from './ProposalsTab';

const LISTS: ReviewList[] = [...PROPOSAL_LISTS, 'gone'];

interface ReviewTabProps {
  startWith?: ReviewList;
  counts: ReviewCounts;
}

export function ReviewTab({ startWith = 'pending', counts }: ReviewTabProps) {
  const t = useT();
  const format = useFormat();
  // Only the first render uses `startWith`; a later change of it has no effect.
  const [list, setList] = useState(startWith);

  const options = LISTS.map((key) => {
    // A count of zero adds nothing to the label. Pending gets its raw number as a badge, the
    // others a formatted count.
    const option = { key, label: t.admPropLists[key] };
    if (counts[key] === 0) return option;
    return key === 'pending' ? { ...option, badge: counts[key] } : { ...option, count: format.count(counts[key]) };
  });
  const lead = <Segmented small options={options} value={list} onChange={setList} />;

  // The key remounts the tab for each list, so page 3 of one list is not carried over to the next.
  return list === 'gone' ? <BarcodesTab lead={lead} /> : <ProposalsTab key={list} list={list} lead={lead} />;
}
