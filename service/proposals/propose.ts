/*
 * Turns a checked request into a stored proposal and, when a trusted person fills a gap, applies
 * it at once. The draft supplies the row's fields, and its base and evidence then feed both the
 * recorded checks and the decision to apply. Withdrawing the earlier proposal, storing the new one
 * and deciding on it share one tx under the lock of the code.
 */
import { randomUUID } from 'node:crypto';
import type { LabelProposalReply, ProposalReply, ShelfProposalReply } from '@/lib/barcode/proposals/wire';
import { DAY_MS } from '@/lib/time/instant';
import { type Limit, spend } from '../limits/limits';
import type { Person } from '../people/schema';
import type { Services } from '../services';
import { approvedFor } from './approved';
import { checksOf, type Evidence } from './checks';
import { applyProposal, withCodeLocked } from './decisions';
import { type Draft, draftProposal, refuseUnsound } from './drafts';
import { withdraw } from './mine';
import { tableOfPack } from './packs';
import { findReading } from './readings';
import type { ProposalRequest } from './request';
import { proposalPhotos, proposals, type Shown } from './schema';

/**
 * Spent per email address and whatever the kind, so links, labels and shelf proposals draw on the
 * same 40.
 */
export const PROPOSALS_A_DAY: Limit = { name: 'proposals', max: 40, windowMs: DAY_MS };

async function gatherEvidence(
  { db, products }: Services,
  person: Person,
  request: ProposalRequest,
  { fields: { base }, evidence }: Draft,
): Promise<Evidence> {
  const { code, photos } = request;
  // The draft's evidence is spread first, so the fields after it win. An "off" or "shelf" base
  // gives a replaced pack but does not count as replacing something approved; a link base does the
  // opposite.
  return {
    ...evidence,
    products,
    barcode: code,
    photoCount: photos.length,
    reading: await findReading(db, person, request.kind === 'link' ? request.pack : request.reading, photos),
    replaced: base && 'pack' in base && base.source !== 'typical' ? base.pack : undefined,
    replacesApproved: base?.source === 'proposal' || base?.source === 'link',
    productOfBarcode: code ? products.withBarcode(code) : undefined,
  };
}

/** Typical values count as nothing. What could not be asked for may well exist. */
function fillsAGap(base: Shown | null, { offUnreachable, product, productOfBarcode, form }: Evidence): boolean {
  if (base) return base.source === 'typical';
  // A barcode of product A sent for product B is a contradiction, and so is one sent with no
  // product at all, since undefined differs from A. With a form the clash is not considered.
  const contradictsCatalog = !form && productOfBarcode && productOfBarcode !== product;
  return !offUnreachable && !contradictsCatalog;
}

/** Keeps the proposal in place of the person's last one of its kind for that code, if that still waits. */
export async function propose(
  services: Services,
  person: Person,
  request: ProposalRequest,
): Promise<ProposalReply | LabelProposalReply | ShelfProposalReply> {
  const { db } = services;
  const { kind, photos } = request;
  // Comes before the spend, so a request refused here costs none of the day's 40.
  refuseUnsound(request);
  await spend(db, PROPOSALS_A_DAY, person.email);

  const draft = await draftProposal(services, request);
  const evidence = await gatherEvidence(services, person, request, draft);
  const { code, base, pack } = draft.fields;
  const id = randomUUID();
  const personId = person.id;

  const status = await withCodeLocked(db, code, async (tx) => {
    // Has to precede the insert: the new row has the same person, kind and code and is pending
    // too, so a later withdrawal would match it.
    await withdraw(tx, person, kind, code);
    // No status is given, so the column's default, pending, holds unless the proposal is applied
    // below. The photos reference this row, so it goes in before them.
    await tx
      .insert(proposals)
      .values({ ...draft.fields, id, personId, kind, read: evidence.reading?.front, checks: checksOf(evidence) });
    for (const [position, jpeg] of photos.entries()) {
      await tx.insert(proposalPhotos).values({ proposalId: id, position, personId, jpeg });
    }
    // Asked again in turn, because another proposal may have filled the gap since the draft.
    if (!person.trusted || !fillsAGap(base, evidence) || (await approvedFor(tx, [code]))) return 'pending';
    await applyProposal(tx, id, 'trusted');
    return 'applied';
  });

  if (!pack) return { id, status };
  return kind === 'shelf' ? { id, status, t: tableOfPack(pack) } : { id, status, pack };
}
