import { eq } from 'drizzle-orm';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { gtinCheckDigit } from '@/lib/barcode/barcode';
import type { OffBarcodeReply, OffSearchReply } from '@/lib/barcode/lookup/offPack';
import type { MyProposalsReply, ProposalReply } from '@/lib/barcode/proposals/wire';
import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import { DAY_MS } from '@/lib/time/instant';
import { limitCounts } from '../limits/schema';
import type { SignedIn } from '../testing/client';
import { labelProposal, linkProposal, shelfProposal } from '../testing/proposals';
import { aJpeg, dataUrlOf } from '../testing/records';
import { anOffProduct, startScriptedFoodDatabase } from '../testing/scripted/scriptedFoodDatabase';
import { startScriptedModel } from '../testing/scripted/scriptedModel';
import { startTestService } from '../testing/service';
import { letTimePass } from '../testing/time';
import { applyProposal, rejectProposal } from './decisions';
import { PROPOSALS_A_DAY } from './propose';
import { proposalPhotos, proposals } from './schema';

const [model, foodDatabase] = await Promise.all([startScriptedModel(), startScriptedFoodDatabase()]);
/**
 * Both scripted servers must be up first, as the service is started with their settings.
 */
const service = await startTestService({ ...model.settings, ...foodDatabase.settings });
afterAll(() => Promise.all([service.close(), model.close(), foodDatabase.close()]));
const { db } = service;

let codes = 0;
let code: string;
let eleni: SignedIn;
let nikos: SignedIn;
let trusted: SignedIn;
beforeEach(async () => {
  // The counter gives each test its own valid barcode. The first is 520000000001, whose weighted
  // sum is 5 + 6 + 3 = 14, so the check digit is 6.
  const digits = String(520_000_000_000 + ++codes);
  code = digits + gtinCheckDigit(digits);
  [eleni, nikos, trusted] = [await service.signIn(), await service.signIn(), await service.signIn({ trusted: true })];
  // A test that fails while the food database is down would otherwise take the next ones with it.
  foodDatabase.recover();
  // Counts towards the limits do not carry over from one test to the next.
  await db.delete(limitCounts);
});

function foodOnShelf(table: 'typical' | 'label') {
  // The brand is required because the last step of the reading test expects brandDiffers, which
  // stays silent for a row without one.
  const product = [...service.services.products.byId.values()].find(({ row }) => row.v === table && row.b && !row.nf);
  if (!product) throw new Error(`The sample has no food with a ${table} table`);
  return product;
}

/**
 * The status is not checked, so a refused proposal shows up as a reply without the expected
 * fields.
 */
const send = async (person: SignedIn, body: object) => (await person.post<ProposalReply>('/api/proposals', body)).body;
/**
 * The ids are joined with commas by the template, and without any the parameter is empty.
 */
const mine = async (person: SignedIn, ...ids: string[]) =>
  (await person.get<MyProposalsReply>(`/api/proposals/mine?ids=${ids}`)).body;
/**
 * Nikos asks, while approved sends as Eleni, so a find shows that the proposal reached someone
 * other than its maker.
 */
const scanned = async () => (await nikos.get<OffBarcodeReply>(`/api/off-search?barcode=${code}`)).body.product;
const linked = async () => (await nikos.get(`/api/barcodes?code=${code}`)).body.link;
/**
 * Undefined when the proposal has been deleted.
 */
const stored = async (id: string) => (await db.select().from(proposals).where(eq(proposals.id, id)))[0];
/**
 * Any decider but 'trusted' counts as an operator, so approving this way also rejects the
 * conflicting proposals that wait.
 */
const approve = (id: string) => applyProposal(db, id, 'admin:test');
const reject = (id: string) => rejectProposal(db, { id, reason: 'numbers' }, 'admin:test');

async function approved(body: object): Promise<string> {
  const { id } = await send(eleni, body);
  await approve(id);
  return id;
}

test('a label waits, and once approved is news to its maker and found by everyone', async () => {
  const reply = await send(eleni, labelProposal(code, { name: 'Φέτα βαρελίσια' }));
  // The label's 2.5 g of salt becomes 1000 mg of sodium, as salt is 2.5 times its sodium. The
  // fibre that is not stated stays null and does not become 0.
  const pack = { nameEl: 'Φέτα βαρελίσια', barcode: code, carb100g: 1.5, fiberG: null, sodiumMg: 1000, packGrams: 400 };
  const { id } = reply;
  expect(reply).toMatchObject({ status: 'pending', pack: { ...pack, kind: expect.any(String) } });
  expect(await mine(eleni, id)).toMatchObject({ proposals: [{ id, code, unseen: false }], asked: { [id]: 'pending' } });
  // A waiting proposal is listed for its maker but changes nothing for a scan.
  expect(await scanned()).toBeNull();

  // Acknowledging while it waits must not silence the news of the later decision.
  await eleni.post('/api/proposals/seen', { ids: [id] });
  await approve(id);
  // With the food database down, the pack can come only from the approved proposal.
  foodDatabase.goDown(500);
  expect(await scanned()).toMatchObject(pack);
  // The brand comes first, without accents, and the second word is cut short, so this also covers
  // folding and partial words.
  const foundByName = async () => (await nikos.get('/api/off-search?q=πινδος βαρελ')).body;
  expect(await foundByName()).toMatchObject({ reachable: true, answered: false, products: [pack] });
  foodDatabase.recover();
  // One product is expected again, now that the food database answers too.
  expect(await foundByName()).toMatchObject({ reachable: true, answered: true, products: [pack] });
  expect(await mine(eleni, id)).toMatchObject({ proposals: [{ unseen: true }], asked: { [id]: 'applied' } });
  await eleni.post('/api/proposals/seen', { ids: [id] });
  expect((await mine(eleni)).proposals).toMatchObject([{ unseen: false }]);
  // Only a pending proposal can be approved, so a second approval fails.
  await expect(approve(id)).rejects.toMatchObject({ status: 409 });
});

test("a label that the app's form would not send is refused with the form's codes", async () => {
  const refusal = async (body: object) => (await eleni.post('/api/proposals', body)).body.errors;
  // The label has 1.5 g of carbohydrate, which cannot hold 9 g of sugars, and 100 g of pure fat
  // gives about 900 kcal.
  expect(await refusal(labelProposal(code, { sugars: '9', kcal: '901' }))).toEqual(['sugars', 'energy']);
  // A lone control character does not pass for a name.
  expect(await refusal(labelProposal(code, { name: '\u0007', fat: '' }))).toEqual(['name', 'numbers']);
  // The label itself is sound here. It is the target that matches no shelf product.
  expect((await eleni.post('/api/proposals', shelfProposal('nothing'))).status).toBe(404);
  // None of the refusals above may leave a row behind.
  expect((await mine(eleni)).proposals).toEqual([]);
});

test('a correction hides the open database, and each undoing brings back what was replaced', async () => {
  foodDatabase.stock(anOffProduct({ code, product_name: 'Qwixy', nova_group: 3 }));
  // Kept whole, to compare with what a scan gives after both corrections are undone.
  const original = await scanned();
  const first = await approved(labelProposal(code, { kcal: '250' }));
  const second = await approved(labelProposal(code, { kcal: '260' }));
  expect((await stored(first))?.base).toEqual({ source: 'off', pack: original });
  // The second correction replaces the first one, not the entry of the open database.
  expect((await stored(second))?.base).toMatchObject({ source: 'proposal', pack: { kcal100g: 250 } });
  // A single entry is expected, with the corrected energy. The form cannot state nova, so the 3
  // was carried over from base to base through both corrections.
  expect((await nikos.get<OffSearchReply>('/api/off-search?q=qwixy')).body.products).toMatchObject([
    { kcal100g: 260, nova: 3 },
  ]);

  // The first correction is still applied, so undoing the second uncovers it.
  await reject(second);
  expect(await scanned()).toMatchObject({ kcal100g: 250 });
  await reject(first);
  expect(await scanned()).toEqual(original);
  // The list has the newest first, so this is the second correction.
  expect((await mine(eleni)).proposals[0]).toMatchObject({ status: 'rejected', reason: 'numbers', unseen: true });
});

test('a link holds until it is reported, or a label takes its place', async () => {
  // A null target makes it a report, and there is no approved link yet to report.
  expect((await eleni.post('/api/proposals', linkProposal(code, null))).status).toBe(400);
  const { row } = foodOnShelf('label');
  // The sent name is ignored for a shelf product, so the link below carries the row's own name.
  await approved({ ...linkProposal(code, `pk:${row.id}`), name: 'Something else' });
  const link = { code, target: `pk:${row.id}`, name: row.n };
  expect(await linked()).toEqual(link);

  const report = await approved(linkProposal(code, null));
  expect(await linked()).toBeNull();
  // Approving the report left the link itself applied, so undoing the report is enough to bring it
  // back.
  await reject(report);
  expect(await linked()).toEqual(link);
  await approved(labelProposal(code));
  expect(await linked()).toBeNull();
});

test('an approval decides the others that wait, and undoing it undoes that too', async () => {
  // Both are from Nikos, which works because they differ in kind. A second link for the same code
  // would replace the first.
  const same = await send(nikos, linkProposal(code, 'feta'));
  const other = await send(nikos, labelProposal(code));
  const id = await approved(linkProposal(code, 'feta'));
  // It says the same as the approved link, so it is applied along with it.
  expect(await stored(same.id)).toMatchObject({ status: 'applied', decidedBy: 'agreement', unseen: true });
  expect(await stored(other.id)).toMatchObject({ status: 'rejected', reason: 'another', unseen: true });

  // This also turns down the one that agreed, and puts back the label that had lost. The label is
  // recognised by reason 'another' and the same decidedAt as the approval.
  await reject(id);
  expect(await linked()).toBeNull();
  expect(await stored(same.id)).toMatchObject({ status: 'rejected' });
  expect(await stored(other.id)).toMatchObject({ status: 'pending', reason: null, unseen: false });
});

// The first name differs only in case and accent, which folding removes. The last case keeps the
// figures per 100 g but halves the pack from 400 to 200, and the size is part of what a label
// says.
test.each([
  [{ name: 'ΦΕΤΑ' }, 'applied'],
  [{ name: 'Τελεμές' }, 'rejected'],
  [{ quantity: '200' }, 'rejected'],
])('beside an approved label, one with the same table and %j is %s', async (fields, status) => {
  // It must be sent before the approval, as only waiting proposals are decided by it.
  const other = await send(nikos, labelProposal(code, fields));
  await approved(labelProposal(code));
  expect(await stored(other.id)).toMatchObject({ status });
});

test('a report that a label settled is undone alone', async () => {
  await approved(linkProposal(code, 'feta'));
  // The link has to be approved by now, or the report would be refused.
  const report = await send(eleni, linkProposal(code, null));
  await approved(labelProposal(code));
  expect(await stored(report.id)).toMatchObject({ status: 'applied' });

  // The report was settled by the label and does not agree with it, so leadOf returns the report
  // itself and the label stays applied.
  await reject(report.id);
  expect(await scanned()).toMatchObject({ kcal100g: 264, proposed: true });
});

test('a report waits again when the label that settled it is undone, as the link is back', async () => {
  await approved(linkProposal(code, 'feta'));
  const report = await send(nikos, linkProposal(code, null));
  // Approving the label settles the report, and undoing the label at once puts the report back to
  // pending.
  await reject(await approved(labelProposal(code)));
  expect(await linked()).toMatchObject({ target: 'feta' });

  // This would fail with 409 if the report were still applied.
  await approve(report.id);
  expect(await linked()).toBeNull();
});

test("a trusted person's applies at once only where nothing exists", async () => {
  const statusOf = async (body: object) => (await send(trusted, body)).status;
  // While the food database is down nobody can tell whether the product exists there, so the
  // proposal has to wait.
  foodDatabase.goDown(500);
  expect(await statusOf(labelProposal(code))).toBe('pending');
  foodDatabase.recover();
  const racing = [labelProposal(code), linkProposal(code, 'feta')];
  // Both are about one code, so whichever comes second finds the other in place. Which one wins is
  // not fixed, hence the sorting.
  expect((await Promise.all(racing.map(statusOf))).sort()).toEqual(['applied', 'pending']);

  foodDatabase.stock(anOffProduct({ code: '5201234567894' }));
  expect(await statusOf(labelProposal('5201234567894'))).toBe('pending');
  const labelled = foodOnShelf('label');
  // The catalog already gives this barcode to a shelf product.
  expect(await statusOf(linkProposal(labelled.barcode ?? '', 'feta'))).toBe('pending');
  expect(await statusOf(shelfProposal(labelled.row.id))).toBe('pending');
  const { id } = foodOnShelf('typical').row;
  // The first one replaces a typical table and applies. The second then finds an approved table
  // and waits.
  expect([await statusOf(shelfProposal(id)), await statusOf(shelfProposal(id))]).toEqual(['applied', 'pending']);
  // The sender has learned of it from the reply, so nothing is marked as news.
  expect((await mine(trusted)).proposals.filter(({ unseen }) => unseen)).toEqual([]);
});

test('an approved table reaches the shelf catalog under a new stamp, and leaves it when undone', async () => {
  const catalog = async () => (await nikos.get<ShelfCatalog>('/api/catalog/products')).body;
  const { id } = foodOnShelf('label').row;
  const before = await catalog();
  // An empty name is accepted for a shelf product.
  const reply = await send(eleni, shelfProposal(id, { name: '' }));
  expect(reply).toMatchObject({ status: 'pending', t: [264, 17, 1.5, 21, null, 0, 14, 1000] });

  await approve(reply.id);
  const after = await catalog();
  expect(after.stamp).not.toBe(before.stamp);
  // The catalog has 0 for fibre where the reply above has null.
  expect(after.products.find((row) => row.id === id)?.t).toEqual([264, 17, 1.5, 21, 0, 0, 14, 1000]);
  await reject(reply.id);
  // The whole catalog is compared, so the old stamp has to return together with the old table.
  expect(await catalog()).toEqual(before);
});

test('people see, acknowledge and withdraw only their own, and only what waits', async () => {
  const replaced = await send(eleni, linkProposal(code, 'milk'));
  // Same person, kind and code, so this takes the place of the link to milk.
  const { id } = await send(eleni, linkProposal(code, 'feta'));
  await nikos.post('/api/proposals/withdraw', { code });
  // Someone else's id gets the same answer as one that is gone, so Nikos learns nothing of Eleni's
  // proposal.
  expect(await mine(nikos, id)).toEqual({ proposals: [], asked: { [id]: 'withdrawn' } });
  expect((await mine(eleni, replaced.id, id)).asked).toEqual({ [replaced.id]: 'withdrawn', [id]: 'pending' });

  await approve(id);
  await nikos.post('/api/proposals/seen', { ids: [id] });
  // Gives Eleni a waiting link beside her approved one.
  await send(eleni, linkProposal(code, 'milk'));
  const takeBack = async (person: SignedIn) => (await person.post('/api/proposals/withdraw', { code })).status;
  // The elements are awaited in order. Eleni first takes back the waiting link, then has only the
  // approved one left and gets 409. Nikos has no link here, which is not an error.
  expect([await takeBack(eleni), await takeBack(eleni), await takeBack(nikos)]).toEqual([200, 409, 200]);
  // Still unseen, although Nikos sent its id to the seen route.
  expect((await mine(eleni)).proposals).toMatchObject([{ id, status: 'applied', unseen: true }]);
});

test('a reading counts as evidence only for its owner, with the photos that were read', async () => {
  const photos = [dataUrlOf(aJpeg())];
  const table = { kcal: 264, fat: 21, satFat: 14, carbs: 1.5, sugars: 0, protein: 17, salt: 2.5 };
  // The reading matches the default label in every figure, so the first case below raises neither
  // typed nor edited.
  model.answer({ name: 'Φέτα', brand: 'Πίνδος', quantity: 400, ...table, barcode: code });
  const { token } = (await eleni.post('/api/labels/read', { photos, code })).body;
  const body = { ...labelProposal(code), photos, reading: token, barcodeSeen: code };
  const checks = async (person: SignedIn, fields = {}) =>
    (await stored((await send(person, { ...body, ...fields })).id))?.checks;

  expect(await checks(eleni)).toEqual(['barcodeSeen', 'photosAgree']);
  // The token is Eleni's, so for Nikos there is no reading. His table then counts as typed, and
  // the barcodeSeen that he sends is worth nothing.
  expect(await checks(nikos)).toEqual(['typed']);
  // A different photo cuts the proposal off from the reading in the same way.
  expect(await checks(eleni, { photos: [dataUrlOf(aJpeg(80))] })).toEqual(['typed']);
  const { label } = labelProposal(code, { name: 'Γάλα', kcal: '64' });
  // The 21 g of fat alone give about 189 kcal, so 64 is off. It also differs from the reading, as
  // does the name, and these doubts remove photosAgree.
  expect(await checks(eleni, { label })).toEqual(['barcodeSeen', 'energyOff', 'typed', 'edited']);
  expect(await checks(eleni, { kind: 'shelf', target: `pk:${foodOnShelf('label').row.id}` })).toContain('brandDiffers');
});

test('what was approved outlives its maker, and the photos do not', async () => {
  const id = await approved({ ...labelProposal(code), photos: [dataUrlOf(aJpeg())] });
  const photos = () => db.select().from(proposalPhotos).where(eq(proposalPhotos.proposalId, id));
  // The stored bytes are the same as those sent.
  expect(await photos()).toMatchObject([{ position: 0, jpeg: new Uint8Array(aJpeg()) }]);
  expect((await eleni.get('/api/account')).body.proposals).toMatchObject([{ code, status: 'applied' }]);

  await eleni.delete('/api/account');
  expect(await scanned()).toMatchObject({ kcal100g: 264 });
  // The proposal is still there to be scanned, so its photos were removed apart from it.
  expect(await photos()).toEqual([]);
});

test('proposals are limited a day', async () => {
  const sendOne = async () => (await eleni.post('/api/proposals', linkProposal(code, 'feta'))).status;
  // Each link replaces the one before, yet every sending counts towards the limit.
  for (let sent = 0; sent < PROPOSALS_A_DAY.max; sent++) expect(await sendOne()).toBe(200);
  expect(await sendOne()).toBe(429);
  letTimePass(DAY_MS);
  expect(await sendOne()).toBe(200);
});
