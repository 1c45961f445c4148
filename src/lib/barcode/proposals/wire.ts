import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import type { LabelBody } from '../label/form';
import type { OffPack } from '../lookup/offPack';

export const PROPOSAL_KINDS = ['link', 'label', 'shelf'] as const;
export type ProposalKind = (typeof PROPOSAL_KINDS)[number];

export const REJECTION_REASONS = ['wrongProduct', 'unreadable', 'numbers', 'another', 'other'] as const;
export type RejectionReason = (typeof REJECTION_REASONS)[number];

/** What a proposal of a nutrition table carries, whichever product it is for. */
export interface TableProposalBody {
  label: LabelBody;
  /** JPEG data URLs. */
  photos: string[];
  /** The token of the reading that filled the form. */
  reading: string | null;
  barcodeSeen: string | null;
}

export interface ProposalReply {
  id: string;
  /** "applied" when it took effect at once. With any other it waits to be checked. */
  status: string;
}

export interface LabelProposalReply extends ProposalReply {
  /** The product with the proposed values. */
  pack: OffPack;
}

export interface ShelfProposalReply extends ProposalReply {
  t: LabelTable;
}

export interface MyProposal {
  id: string;
  kind: ProposalKind;
  /** Any status but "pending" and "rejected" counts as accepted. */
  status: string;
  reason: RejectionReason | null;
  /** May be empty. */
  name: string;
  /** The barcode; for a shelf proposal, the external id of the shelf product. */
  code: string;
  /** The product that a link leads to. A link without one reports that the code opens the wrong product. */
  target: string | null;
  /** The barcode of a shelf proposal's pack. */
  barcode: string | null;
  createdAt: string;
  /** The user has yet to acknowledge the decision. */
  unseen: boolean;
}

export interface MyProposalsReply {
  proposals: MyProposal[];
  /** The status of each proposal that the request named, by id. */
  asked: Record<string, string>;
}
