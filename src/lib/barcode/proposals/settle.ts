import { getRepository } from '@/lib/diary/store/openRepository';
import { refreshBarcode } from '../lookup/fetchPack';
import { type SentProposal, useProposals } from './useProposals';
import type { MyProposalsReply } from './wire';

type Statuses = MyProposalsReply['asked'];

function settledOf(sent: Record<string, SentProposal>, asked: Statuses): SentProposal[] {
  return Object.values(sent).filter(({ id }) => (asked[id] ?? 'pending') !== 'pending');
}

/** Replaces the food made from the user's label by what everyone now gets. False when that can't be asked for. */
async function settleFood({ code, externalId }: SentProposal): Promise<boolean> {
  const repository = getRepository();
  const outcome = await refreshBarcode(code, repository);
  if (outcome === 'unknown') await repository.removeFood(externalId);
  return outcome !== 'unreachable';
}

/** Forgets the remembered proposals that have been decided. */
export async function settleSent(asked: Statuses): Promise<void> {
  for (const proposal of settledOf(useProposals.getState().sent, asked)) {
    if (proposal.kind === 'label' && !(await settleFood(proposal))) continue;

    const { sent, forget } = useProposals.getState();
    // Meanwhile a newer proposal may have taken its place.
    if (sent[proposal.code]?.id === proposal.id) forget(proposal.code);
  }
}
