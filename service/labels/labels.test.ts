/*
 * Sends photos to the two label routes of a running test service and checks what comes back for
 * scripted model answers. The model starts first because the service is given its settings, and
 * both are shared by the tests, so the model is reset before each one.
 */
import { eq } from 'drizzle-orm';
import { afterAll, beforeEach, expect, onTestFinished, test } from 'vitest';
import type { LabelReading, PackReading } from '@/lib/barcode/label/readings';
import { modelCallContents } from '../modelCalls/schema';
import { aJpeg, dataUrlOf } from '../testing/records';
import { startScriptedModel } from '../testing/scripted/scriptedModel';
import { startTestService } from '../testing/service';

const model = await startScriptedModel();
const service = await startTestService(model.settings);
afterAll(() => Promise.all([service.close(), model.close()]));
beforeEach(model.reset);

/**
 * A valid EAN-13: the weighted sum of the first twelve digits is 25 + 3 × 27 = 106, which makes
 * the last digit 4.
 */
const code = '5201234567894';
const photos = [dataUrlOf(aJpeg(64)), dataUrlOf(aJpeg(80))];
/**
 * Already per 100 g, so it should come back unchanged. Sugars of 0 and fibre of null check that a
 * printed zero and a missing row stay apart.
 */
const TABLE = { kcal: 264, fat: 21, satFat: 14, carbs: 1.5, sugars: 0, fibre: null, protein: 17, salt: 2.5 };

async function read<Reading = LabelReading>(path: 'read' | 'pack', fields: object = {}, at = service) {
  const person = await at.signIn();
  return person.post<Reading>(`/api/labels/${path}`, { photos, code, ...fields });
}

test('a label is read from all its photos, and its token finds what was read', async () => {
  const front = { name: 'Φέτα', nameEn: 'Feta', brand: 'Πίνδος', quantity: 400, unit: 'g', ingredients: 'Γάλα, αλάτι' };
  model.answer({ ...front, ...TABLE, per: '100', barcode: '5 201234 567894' });
  const { token = '', ...reading } = (await read('read')).body;

  expect(reading).toEqual({ readable: true, label: { ...front, ...TABLE }, per: '100', barcodeSeen: code });
  expect(model.asked).toMatchObject([{ photos }]);
  // The scanned code is kept in the record of the call, as the next check shows, but must not
  // reach the model.
  expect(JSON.stringify(model.asked)).not.toContain(code);
  expect(await service.db.select().from(modelCallContents).where(eq(modelCallContents.callId, token))).toMatchObject([
    { input: { code, photoDigests: { length: 2 } }, output: { label: TABLE } },
  ]);
});

// In turn: 150 kcal in 30 g are 500 in 100 g, and 120 mg of sodium become 400 mg or 1 g of salt;
// 1105 is too much for kcal, so the kilojoules give 264; impossible figures and a barcode with a
// wrong check digit become null; a serving of unknown size leaves no table; one figure alone is
// not enough.
test.each([
  [
    { per: 'serving', servingSize: 30, kcal: 150, fat: 6, sodiumMg: 120 },
    { per: 'serving', label: { kcal: 500, fat: 20, salt: 1 } },
  ],
  [{ kcal: 1105, kilojoules: 1105, fat: '21,5' }, { label: { kcal: 264, fat: 21.5 } }],
  [
    { ...TABLE, protein: 170, sugars: -3, quantity: 0, barcode: '5201234567890' },
    { barcodeSeen: null, label: { protein: null, sugars: null, quantity: null } },
  ],
  [{ per: 'serving', ...TABLE }, { readable: false }],
  [
    { name: 'Φέτα', kcal: 264 },
    { readable: false, problem: expect.stringContaining('No nutrition table') },
  ],
])('%j is turned into what is possible in 100 g', async (said, reading) => {
  model.answer(said);
  expect((await read('read')).body).toMatchObject(reading);
});

test("a pack's front suggests products of the shelf", async () => {
  const row = service.services.shelf.products.find(({ b, n }) => b && n.includes('Φέτα ΠΟΠ'));
  // Takes the row's q as kilograms, so the pack's quantity in grams matches its size.
  model.answer({ brand: row?.b, name: 'Φέτα ΠΟΠ', quantity: (row?.q ?? 0) * 1000 });
  expect((await read<PackReading>('pack')).body).toMatchObject({
    readable: true,
    token: expect.any(String),
    suggestions: expect.arrayContaining([{ id: row?.id, sameSize: true }]),
  });

  model.answer({ brand: null, name: 'unknown' });
  expect((await read<PackReading>('pack')).body).toMatchObject({ readable: false, suggestions: [] });
});

test('a model that is down or talks nonsense is a failure, not an unreadable pack', async () => {
  // Prose where the fields were asked for gives 422, and a model that cannot be reached 503.
  model.answer('A tub of feta');
  expect((await read('read')).status).toBe(422);
  model.goDown();
  expect((await read('pack')).status).toBe(503);
});

test('without a model both say so, in the language asked for', async () => {
  const bare = await startTestService();
  // The afterAll above closes only the shared service.
  onTestFinished(bare.close);
  expect([await read('read', { lang: 'el' }, bare), await read('pack', {}, bare)]).toMatchObject([
    { status: 200, body: { readable: false, problem: expect.stringContaining('δεν έχει ρυθμιστεί') } },
    { status: 200, body: { readable: false, problem: expect.stringContaining('not set up'), suggestions: [] } },
  ]);
});
