import { isBad } from '@/lib/admin/review/marks';
import type { AdminProposal } from '@/lib/admin/review/wire';
import { unique } from '@/lib/values/lists';
import { pick } from '@/lib/values/records';
import { reportedTarget, servedAmong, shownBy } from '../../proposals/approved';
import { bearingOn } from '../../proposals/decisions';
import type { Proposal, Shown } from '../../proposals/schema';
import { codesOfProduct, hasLeftShelf, listedTable, shelfProductOf } from '../../proposals/shelfProducts';
import type { Services } from '../../services';
import type { Products } from '../../shelf/products';
import { listingOf, otherSizesOf } from './shelfFacts';

/** What stands around the proposals of a page. */
export interface Surroundings {
  /** Latest first. */
  inForce: Proposal[];
  waiting: Proposal[];
}

/** The codes under which other proposals are about the same thing. */
export function codesOf(products: Products, { code }: Proposal): string[] {
  const product = shelfProductOf(products, code);
  return product ? codesOfProduct(product) : [code];
}

/** The external id of the product that it speaks for. */
function productIdOf({ kind, code, target }: Proposal): string | null {
  return kind === 'shelf' ? code : target;
}

/** One person's link to a product and their table for it. */
function arePartners(one: Proposal, other: Proposal): boolean {
  const isSamePerson = one.personId !== null && one.personId === other.personId;
  return isSamePerson && (one.target === other.code || other.target === one.code);
}

/** A report holds for as long as the barcode does not open the product it named. */
function stillHolds(proposal: Proposal, served: Proposal | undefined): boolean {
  const denied = reportedTarget(proposal);
  return denied ? served?.target !== denied : served?.id === (proposal.agreesWith ?? proposal.id);
}

/** While it waits, what it would replace may be approved or undone. */
function replacedBy(proposal: Proposal, shown: Shown | null): Shown | null {
  const { status, base } = proposal;
  if (status !== 'pending' || reportedTarget(proposal)) return base;
  return shown ?? (base?.source === 'off' ? base : null);
}

/** Those stored on its arrival, and those that can change afterwards. */
function marksOf(products: Products, proposal: Proposal, rivals: Proposal[]): string[] {
  const bearings = rivals.flatMap((other) => bearingOn(other, proposal) ?? []).filter((each) => each !== 'settled');
  const isGone = hasLeftShelf(products, productIdOf(proposal));
  const marks = [...proposal.checks, ...unique(bearings), ...(isGone ? ['targetGone'] : [])];
  return marks.some(isBad) ? marks.filter((mark) => mark !== 'photosAgree') : marks;
}

function labelOf({ read, ingredients }: Proposal): AdminProposal['label'] {
  return read || ingredients ? { ...read, size: read?.quantity, ingredients } : null;
}

/** All that an operator is shown of a proposal, apart from its maker and its photos. */
export function describe(services: Services, proposal: Proposal, around: Surroundings): Omit<AdminProposal, 'photos'> {
  const { products } = services;
  const { id, kind, status, code } = proposal;
  const codes = codesOf(products, proposal);
  const served = servedAmong(around.inForce.filter((other) => codes.includes(other.code)));
  const product = shelfProductOf(products, productIdOf(proposal) ?? reportedTarget(proposal));
  const tableFor = kind === 'shelf' ? product : undefined;
  const shown = shownBy(served) ?? (tableFor ? listedTable(tableFor) : null);
  const base = replacedBy(proposal, shown);
  const others = around.waiting.filter((other) => other.code === code && other.id !== id);
  const waits = status === 'pending';

  return {
    ...pick(proposal, ['id', 'kind', 'status', 'code', 'barcode', 'target', 'name', 'pack', 'decidedBy', 'reason']),
    createdAt: proposal.createdAt.toISOString(),
    decidedAt: proposal.decidedAt?.toISOString(),
    reviewedAt: proposal.reviewedAt?.toISOString(),
    served: status === 'applied' ? stillHolds(proposal, served) : undefined,
    checks: marksOf(products, proposal, waits ? others : []),
    others: others.length,
    partner: waits && around.waiting.some((other) => arePartners(proposal, other)),
    label: labelOf(proposal),
    base: base?.source === 'link' ? base.link : base?.pack,
    baseSource: base?.source,
    servedNow: kind === 'shelf' && shown?.source !== 'link' ? shown : null,
    shelf: product && listingOf(services, product),
    family: tableFor && otherSizesOf(products, tableFor),
  };
}
