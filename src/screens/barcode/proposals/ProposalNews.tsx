import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useT } from '@/i18n/useT';
import { acknowledge, useMyProposals } from '@/lib/barcode/proposals/myProposals';
import { outcomeText } from '@/lib/barcode/proposals/outcomeText';
import { settleSent } from '@/lib/barcode/proposals/settle';
import { Banner } from '@/ui/notices/Banner';

const MOST_BANNERS = 3;

/** Tells of decisions on what the user sent, and brings the device into line with them. */
export function ProposalNews() {
  const t = useT();
  const queryClient = useQueryClient();
  const { data } = useMyProposals();

  useEffect(() => {
    // What is left unsettled gets its turn with the next reply.
    if (data) settleSent(data.asked).catch(() => undefined);
  }, [data]);

  const news = data?.proposals.filter(({ unseen }) => unseen) ?? [];
  return news.slice(0, MOST_BANNERS).map((proposal) => (
    <Banner
      key={proposal.id}
      tone={proposal.status === 'rejected' ? 'warning' : 'info'}
      action={{ label: t.ok, onPress: () => acknowledge(queryClient, proposal.id) }}
    >
      {outcomeText(proposal, t)}
    </Banner>
  ));
}
