/*
 * Runs the review of proposals through its HTTP routes, against a test service with a catalog of
 * three products. People send proposals, an admin decides on them, and the tests compare the
 * admin's lists with what a person then gets for the same barcode. The service and the admin are
 * shared, while the proposals are deleted before each test.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterAll, beforeEach, expect, test } from 'vitest';
import type { GoneLinkList, ProposalList, ProposalPage } from '@/lib/admin/review/wire';
import type { OffBarcodeReply } from '@/lib/barcode/lookup/offPack';
import type { ProposalReply } from '@/lib/barcode/proposals/wire';
import { proposals } from '../../proposals/schema';
import type { SignedIn } from '../../testing/client';
import { labelProposal, linkProposal, shelfProposal } from '../../testing/proposals';
import { aJpeg, dataUrlOf } from '../../testing/records';
import { startTestService } from '../../testing/service';

const code = '5201234567894';
/**
 * The fields that the three products share. The first number of the table is the 270 kcal expected
 * below as the value served from the shelf.
 */
const FETA = { b: 'Πίνδος', v: 'typical', u: 'kg', t: [270, 16, 1, 22], p: [['bazaar', 4, 10, 0]] };
const products = [
  { ...FETA, id: 'feta', n: 'Πίνδος Φέτα βαρελίσια 400g', q: 0.4 },
  { ...FETA, id: 'large', n: 'Πίνδος Φέτα βαρελίσια 1kg', q: 1 },
  { ...FETA, id: 'graviera', n: 'Πίνδος Γραβιέρα 400g', q: 0.4 },
];
const catalogFile = join(mkdtempSync(join(tmpdir(), 'velmaris-')), 'catalog.json');
// The file has to exist before the service starts with its path. The version comes back as
// lastSeen, and the merged entry lets "old-feta" stand for "feta".
writeFileSync(catalogFile, JSON.stringify({ version: '2025-03-14', products, merged: { 'old-feta': 'feta' } }));

const service = await startTestService({ SHELF_CATALOG_FILE: catalogFile });
afterAll(() => service.close().then(() => rmSync(dirname(catalogFile), { recursive: true })));
const admin = await service.signInAdmin();

let eleni: SignedIn;
let nikos: SignedIn;
beforeEach(async () => {
  await service.db.delete(proposals);
  [eleni, nikos] = [await service.signIn(), await service.signIn({ name: 'Nikos' })];
});

const send = async (person: SignedIn, body: object) =>
  (await person.post<ProposalReply>('/api/proposals', body)).body.id;
/**
 * The reason goes along with every action, though just the rejection has a field for it: the
 * schemas of the other two drop it.
 */
const decide = async (action: string, id?: string) =>
  (await admin.post('/api/admin/proposals', { action, id, reason: 'numbers' })).status;
const page = async (list: ProposalList, number = 1) =>
  (await admin.get<ProposalPage>(`/api/admin/proposals?list=${list}&page=${number}`)).body;
const listed = async (list: ProposalList) => (await page(list)).proposals;
const gone = async () => (await admin.get<GoneLinkList>('/api/admin/barcodes')).body.gone;
const settle = async (body: object) => (await admin.post('/api/admin/barcodes', { code, ...body })).status;
const scanned = async () => (await nikos.get<OffBarcodeReply>(`/api/off-search?barcode=${code}`)).body.product;
const linked = async () => (await nikos.get(`/api/barcodes?code=${code}`)).body.link;

test('a correction shows against what it replaces, and undoing it brings that back', async () => {
  const first = await send(eleni, labelProposal(code, { kcal: '264' }));
  const rival = await send(nikos, labelProposal(code, { kcal: '280' }));
  // Pending proposals come oldest first, so Eleni's is ahead of the rival that Nikos sent after
  // it.
  expect(await listed('pending')).toMatchObject([
    { id: first, maker: 'Eleni', others: 1, checks: expect.arrayContaining(['conflict']) },
    { id: rival, maker: 'Nikos' },
  ]);
  // Approving the first settles the matter for its rival as well, so the second approval gets 409.
  // That is also why Nikos has one rejection to his name further down.
  expect([await decide('approve', first), await decide('approve', rival)]).toEqual([200, 409]);

  const photo = aJpeg();
  const second = await send(nikos, { ...labelProposal(code, { kcal: '270' }), photos: [dataUrlOf(photo)] });
  // The base is now the approved 264, and its source is a proposal. The photo is listed by its
  // position, 0, which the next request passes as n.
  expect(await listed('pending')).toMatchObject([
    { base: { kcal100g: 264 }, baseSource: 'proposal', photos: [0], makerApplied: 0, makerRejected: 1 },
  ]);
  const served = await admin.fetch(`/api/admin/label-photo?id=${second}&n=0`);
  expect(Buffer.from(await served.arrayBuffer())).toEqual(Buffer.from(photo));

  const standing = async (id: string) => (await listed('history')).find((proposal) => proposal.id === id);
  await decide('approve', second);
  expect(await scanned()).toMatchObject({ kcal100g: 270 });
  // Both stay in the history, but the barcode goes by the later one, so the first no longer counts
  // as served.
  expect([await standing(first), await standing(second)]).toMatchObject([{ served: false }, { served: true }]);

  // Rejecting an applied proposal undoes it: the scan falls back from 270 to 264, and the first is
  // served again.
  await decide('reject', second);
  expect(await scanned()).toMatchObject({ kcal100g: 264 });
  expect([await standing(first), await standing(second)]).toMatchObject([{ served: true }, { reason: 'numbers' }]);
});

test('of two admins who decide at once, the second is refused', async () => {
  const other = await service.signInAdmin();
  const id = await send(eleni, labelProposal(code, { kcal: '264' }));
  const rival = await send(nikos, labelProposal(code, { kcal: '280' }));
  const [mine, theirs] = await Promise.all([
    decide('approve', id),
    other.post('/api/admin/proposals', { action: 'approve', id: rival }),
  ]);
  // Either request may win the race, so the statuses are sorted, and what is expected afterwards
  // follows from the winner.
  expect([mine, theirs.status].sort()).toEqual([200, 409]);

  const [approved, kcal100g] = mine === 200 ? [id, 264] : [rival, 280];
  // The status says what the admin saw when deciding. The proposal has been approved since, so a
  // rejection meant for a pending one is refused and the table stays.
  const late = { action: 'reject', id: approved, reason: 'other', status: 'pending' };
  expect((await other.post('/api/admin/proposals', late)).status).toBe(409);
  expect(await scanned()).toMatchObject({ kcal100g });
});

test('a trusted person’s table is listed as automatic until it has been looked at', async () => {
  const waiting = await send(eleni, shelfProposal('graviera'));
  const id = await send(await service.signIn({ trusted: true }), shelfProposal('feta'));
  expect(await listed('auto')).toMatchObject([{ id, trusted: true, decidedBy: 'trusted', served: true }]);
  // Marking as seen is for applied proposals: the waiting one is refused, while the other moves
  // from the automatic list to the history.
  expect([await decide('seen', waiting), await decide('seen', id)]).toEqual([409, 200]);
  expect((await page('auto')).counts).toEqual({ pending: 1, auto: 0, history: 1 });
});

test('a shelf table comes with its product, the other sizes and the same person’s link', async () => {
  // Sent under the merged id, yet shown as "feta". Eleni's table and her link are partners because
  // one person made both; Nikos has a link but no table, so his has none.
  await send(eleni, shelfProposal('old-feta'));
  await send(eleni, linkProposal(code, 'pk:feta'));
  await send(nikos, linkProposal(code, 'pk:feta'));
  const shelf = { id: 'feta', brand: 'Πίνδος', lastSeen: '2025-03-14' };
  // The family holds the 1kg pack, whose name differs by its size alone, and not the Graviera.
  expect(await listed('pending')).toMatchObject([
    { shelf, partner: true, servedNow: { source: 'typical', pack: { kcal100g: 270 } }, family: [{ id: 'large' }] },
    { shelf, partner: true, checks: expect.arrayContaining(['agrees']) },
    { partner: false },
  ]);
});

test('a page past the end is the last one', async () => {
  // Inserted directly, with neither person nor operator, hence the null maker. Of 21 rows, one is
  // left for page 2; an empty list still has a page 1.
  const rows = Array.from({ length: 21 }, () => ({ kind: 'link' as const, code, target: 'a', name: 'a', checks: [] }));
  await service.db.insert(proposals).values(rows);
  expect(await page('pending', 9)).toMatchObject({ page: 2, pageSize: 20, proposals: [{ maker: null }] });
  expect(await page('history', 9)).toMatchObject({ page: 1, proposals: [] });
});

test('a link whose product left is repointed or removed, and that can be undone', async () => {
  // The target is in no catalog entry, but the name is that of the 400g pack, from which the
  // suggestion is later found.
  const link = { ...linkProposal(code, 'pk:left'), name: 'Πίνδος Φέτα βαρελίσια 400g' };
  const id = await send(eleni, link);
  await send(nikos, link);
  expect((await listed('pending'))[0]?.checks).toContain('targetGone');
  // A link that merely waits does not serve the barcode yet, so it is marked in the pending list
  // but missing from this one.
  expect(await gone()).toEqual([]);
  await decide('approve', id);
  // Approving Eleni's link brings along the equal one from Nikos, which makes two.
  expect(await gone()).toMatchObject([{ code, links: 2, suggestion: { target: 'pk:feta', sameSize: true } }]);

  const repoint = { action: 'repoint', from: 'pk:left', to: 'pk:feta' };
  // The unknown product is refused before anything is stored, so the second call still finds the
  // old link in place.
  expect([await settle({ ...repoint, to: 'pk:none' }), await settle(repoint)]).toEqual([404, 200]);
  const remove = (from: string) => settle({ action: 'remove-gone', from });
  // Both are refused for different reasons: the barcode no longer points at "pk:left", and
  // "pk:feta" is still on the shelf.
  expect([await remove('pk:left'), await remove('pk:feta')]).toEqual([409, 409]);
  expect([await linked(), await gone()]).toMatchObject([{ target: 'pk:feta' }, []]);

  const [repointing] = await listed('history');
  expect(repointing).toMatchObject({ maker: admin.name, target: 'pk:feta' });
  // Undoing the repointing brings the gone link back, which is what lets the same removal succeed
  // now.
  await decide('reject', repointing?.id);
  expect(await remove('pk:left')).toBe(200);
  expect([await linked(), await gone()]).toEqual([null, []]);
});
