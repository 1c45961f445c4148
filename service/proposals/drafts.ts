/*
 * Turns a checked request into the fields to store and the evidence that its kind contributes.
 * draftProposal picks the path by kind, and a link without a target becomes a report. Each path
 * first finds the base, which is what people are shown now, preferring an approved proposal to the
 * outside source or listed table. refuseUnsound is separate and has to run first, as the drafts
 * convert the form without checking it.
 */
import { checkLabelForm } from '@/lib/barcode/label/checks';
import { foldSearchText } from '@/lib/catalog/search/fold';
import { PK_PREFIX } from '@/lib/catalog/shelf/pkId';
import { isNonFoodRow } from '@/lib/catalog/shelf/records';
import { pick } from '@/lib/values/records';
import { Failure } from '../http/failure';
import { offByBarcode } from '../off/lookups';
import type { Services } from '../services';
import { approvedFor } from './approved';
import type { Evidence } from './checks';
import { packOfForm } from './packs';
import type { LabelRequest, LinkRequest, ProposalRequest, ShelfRequest } from './request';
import type { proposals, Shown } from './schema';
import { codesOfProduct, linkTo, listedTable, shelfProductOf } from './shelfProducts';

/** A proposal as far as its kind decides it. */
export interface Draft {
  /**
   * The kind and the checks are left for the caller to add, while base must be given, even as
   * null.
   */
  fields: Omit<typeof proposals.$inferInsert, 'kind' | 'checks'> & { base: Shown | null };
  evidence: Pick<Evidence, 'form' | 'product' | 'offUnreachable'>;
}

/** Refuses what the app's own form would not send, with the same codes. */
export function refuseUnsound(request: ProposalRequest): void {
  if (request.kind === 'link') return;
  // A shelf product has a name already, so its form may leave the name empty.
  const { errors } = checkLabelForm(request.label, { nameOptional: request.kind === 'shelf' });
  if (errors.length > 0) throw new Failure(400, 'The label is not sound', { errors });
}

async function shownByBarcode(services: Services, code: string): Promise<{ base: Shown | null; reachable: boolean }> {
  const approved = await approvedFor(services.db, [code]);
  // The open database is not asked here, so reachable is true without a lookup.
  if (approved) return { base: approved, reachable: true };
  const { product, reachable } = await offByBarcode(services, code);
  // Passing reachable on lets the caller tell a product that was not found from a lookup that
  // failed.
  return { base: product && { source: 'off', pack: product }, reachable };
}

async function draftReport({ db }: Services, { code }: LinkRequest): Promise<Draft> {
  const base = await approvedFor(db, [code]);
  // A report needs an approved link to be about, so with a label or nothing in place it is
  // refused.
  if (base?.source !== 'link') throw new Failure(400, 'This barcode is not linked to a product');
  return { fields: { code, name: base.link.name, base }, evidence: {} };
}

async function draftLink(services: Services, { code, target, name }: LinkRequest): Promise<Draft> {
  const { base, reachable } = await shownByBarcode(services, code);
  // A target that is not a shelf product gives undefined here, and then the sender's target and
  // name are kept.
  const product = shelfProductOf(services.products, target);
  // The operator decides by the name, so for a shelf product it is not left to the sender.
  const named = product ? linkTo(product) : { target, name };
  return { fields: { code, ...named, base }, evidence: { product, offUnreachable: !reachable } };
}

async function draftLabel(services: Services, { code, label: form }: LabelRequest): Promise<Draft> {
  const { base, reachable } = await shownByBarcode(services, code);
  // The form has no field for how a product is classed, and mending its numbers must not lose that.
  const classes = base && 'pack' in base ? pick(base.pack, ['kind', 'nova', 'group', 'vegShare', 'drink']) : {};
  // The classes are spread last, so the kind of the base wins over the one that packOfForm works
  // out from the names.
  const pack = { ...packOfForm(form, code), ...classes };
  const searchText = foldSearchText(`${form.name} ${form.nameEn} ${form.brand}`);
  return {
    fields: { code, name: form.name, pack, searchText, ingredients: form.ingredients || null, base },
    evidence: { form, offUnreachable: !reachable },
  };
}

async function draftShelf({ db, products }: Services, { target, code, label: form }: ShelfRequest): Promise<Draft> {
  const product = shelfProductOf(products, target);
  // A row that is not food gets the same 404 as an unknown target.
  if (!product || isNonFoodRow(product.row)) throw new Failure(404, 'No such food is on the shelf');

  const { row } = product;
  const base = (await approvedFor(db, codesOfProduct(product))) ?? listedTable(product);
  const pack = packOfForm({ ...form, name: form.name || row.n }, code);
  // The code names the shelf row and not the scanned barcode, so proposals for one product share a
  // code whichever barcode was scanned.
  return {
    fields: { code: PK_PREFIX + row.id, barcode: code, name: row.n, pack, ingredients: form.ingredients || null, base },
    evidence: { form, product },
  };
}

export function draftProposal(services: Services, request: ProposalRequest): Promise<Draft> {
  if (request.kind === 'label') return draftLabel(services, request);
  if (request.kind === 'shelf') return draftShelf(services, request);
  return request.target ? draftLink(services, request) : draftReport(services, request);
}
