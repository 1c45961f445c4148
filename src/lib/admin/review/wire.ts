import type { OffPack } from '@/lib/barcode/lookup/offPack';
import type { ProposalKind, RejectionReason } from '@/lib/barcode/proposals/wire';
import type { Paging } from '../paging';

/** "auto" holds what was applied without an operator, until one has looked at it. */
export const PROPOSAL_LISTS = ['pending', 'auto', 'history'] as const;
export type ProposalList = (typeof PROPOSAL_LISTS)[number];

export type ReviewList = ProposalList | 'gone';
export type ReviewCounts = Record<ReviewList, number>;

/** What an operator can give. Only the service says "another". */
export const REJECT_REASONS = ['wrongProduct', 'unreadable', 'numbers', 'other'] as const satisfies RejectionReason[];
export type RejectReason = (typeof REJECT_REASONS)[number];

/** "reject" also undoes an approval. */
export type ReviewAction = 'approve' | 'seen' | 'reject';

export interface LinkedProduct {
  /** Its external id. */
  target: string;
  name: string;
}

/** What was read in a proposal's photos. */
export interface PhotoReading {
  brand?: string | null;
  name?: string | null;
  quantity?: number | null;
  unit?: string | null;
  /** Grams or millilitres. */
  size?: number | null;
  barcodeSeen?: string | null;
  ingredients?: string | null;
}

export interface ShelfListing {
  id: string;
  name: string;
  brand: string | null;
  quantity: number | null;
  unit: string | null;
  lastSeen: string | null;
}

export interface OtherSize {
  id: string;
  name: string;
  /** An approval gives this size the table too. */
  receives: boolean;
  /** The source of its own label, which the table would replace. */
  replaces?: string | null;
}

export interface AdminProposal {
  id: string;
  kind: ProposalKind;
  status: 'pending' | 'applied' | 'rejected';
  /** The barcode; of a shelf proposal, the product's external id. */
  code: string;
  /** The barcode that came with a shelf proposal. */
  barcode?: string | null;
  /** Where a link leads. A link without one says that the barcode is not the product it opens. */
  target?: string | null;
  name?: string | null;
  createdAt: string;

  /** Missing once the person is deleted. */
  maker?: string | null;
  trusted?: boolean;
  makerApplied?: number;
  makerRejected?: number;

  decidedAt?: string | null;
  /** The way it was decided, perhaps with a colon and more after it. */
  decidedBy?: string | null;
  reviewedAt?: string | null;
  reason?: string | null;
  /** False for an applied one that has been replaced since. */
  served?: boolean;

  checks: string[];
  /** How many more wait for the same code. */
  others?: number;
  /** The same person's link to this product, or table for it, waits too. */
  partner?: boolean;

  /** The numbers of its photos. */
  photos: number[];
  label?: PhotoReading | null;
  /** The proposed table. */
  pack?: OffPack | null;
  /** What it replaces. */
  base?: OffPack | LinkedProduct | null;
  baseSource?: string | null;
  /** What the product of a shelf proposal shows now. */
  servedNow?: { source: string; pack: OffPack } | null;
  shelf?: ShelfListing | null;
  family?: OtherSize[];
}

export interface ProposalPage extends Paging {
  counts: Record<ProposalList, number>;
  proposals: AdminProposal[];
}

/** A barcode's link to a product that has left the shelf. */
export interface GoneLink extends LinkedProduct {
  code: string;
  /** Missing when the shelf catalog does not hold the product. */
  lastSeen?: string | null;
  /** How many approved proposals say so. */
  links: number;
  suggestion: (LinkedProduct & { sameSize: boolean }) | null;
}

export interface GoneLinkList {
  counts: { gone: number };
  gone: GoneLink[];
}
