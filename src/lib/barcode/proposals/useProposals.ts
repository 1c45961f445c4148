import * as v from 'valibot';
import { isRecord } from '@/lib/values/json';
import { validItems } from '@/lib/values/parse';
import { createPersistedStore } from '@/state/persisted';
import { PROPOSAL_KINDS, type ProposalKind } from './wire';

/** A proposal that was sent from this device and still waits for its decision. */
export interface SentProposal {
  id: string;
  kind: ProposalKind;
  /** The barcode; for a shelf proposal, the external id of the shelf product. */
  code: string;
  /** The food concerned. */
  externalId: string;
  name: string;
  /** When it was remembered, in milliseconds. */
  at: number;
}

interface StoredProposals {
  /** By code, so a later proposal replaces an earlier one. */
  sent: Record<string, SentProposal>;
}

interface ProposalActions {
  remember(proposal: SentProposal): void;
  forget(code: string): void;
  clear(): void;
}

const NONE: StoredProposals = { sent: {} };

const SentProposalSchema = v.object({
  id: v.string(),
  kind: v.picklist(PROPOSAL_KINDS),
  code: v.string(),
  externalId: v.string(),
  name: v.string(),
  at: v.number(),
});

function parseProposals({ sent }: Record<string, unknown>): StoredProposals {
  const proposals = validItems(SentProposalSchema, isRecord(sent) ? Object.values(sent) : []);
  return { sent: Object.fromEntries(proposals.map((proposal) => [proposal.code, proposal])) };
}

export const useProposals = createPersistedStore<StoredProposals, ProposalActions>(
  { key: 'velmaris.proposals', defaults: NONE, parse: parseProposals },
  (set, get) => ({
    remember: (proposal) => set({ sent: { ...get().sent, [proposal.code]: proposal } }),
    forget(code) {
      const { [code]: forgotten, ...sent } = get().sent;
      if (forgotten) set({ sent });
    },
    clear: () => set(NONE),
  }),
);
