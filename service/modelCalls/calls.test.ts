/*
 * Runs the service against a scripted model and reads back what its calls leave in the database:
 * the figures, the contents, and what remains after an erasure or a sweep. The tests share one
 * service and one model, so before each the calls are deleted and the model is given the same
 * answer again.
 */
import { eq } from 'drizzle-orm';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { anAnswer, aVisionItem } from '@/lib/analysis/testing/answers';
import { DAY_MS } from '@/lib/time/instant';
import { sweep } from '../housekeeping';
import { databaseContents } from '../testing/contents';
import { aJpeg, dataUrlOf } from '../testing/records';
import { startScriptedModel } from '../testing/scripted/scriptedModel';
import { startTestService } from '../testing/service';
import { letTimePass } from '../testing/time';
import { modelCallContents, modelCalls } from './schema';

const model = await startScriptedModel();
/**
 * Rates are input/audio/output, each for a million tokens.
 */
const service = await startTestService({ ...model.settings, MODEL_RATES: '0.5/0/2.5', TRANSCRIBE_RATES: '1/3/4' });
afterAll(() => Promise.all([service.close(), model.close()]));

const PHOTO = { mealId: 'lunch', photoDataUrl: dataUrlOf(aJpeg()), hint: 'private' };

beforeEach(async () => {
  await service.db.delete(modelCalls);
  model.reset();
  model.answer(anAnswer([aVisionItem('Moussaka', { estimatedGrams: 350 })]));
});

async function recordedCalls() {
  // A left join, as a call whose contents have been erased must still be listed. Its contents are
  // then null, and spreading null adds nothing.
  const rows = await service.db
    .select()
    .from(modelCalls)
    .leftJoin(modelCallContents, eq(modelCallContents.callId, modelCalls.id))
    .orderBy(modelCalls.createdAt);
  return rows.map((row) => ({ ...row.model_call_contents, ...row.model_calls }));
}

test('a call is recorded with what was sent and answered, and what it cost', async () => {
  const person = await service.signIn();
  model.hear('two eggs');
  await person.post('/api/analyze', PHOTO);
  await person.post('/api/transcribe', { audio: 'AQID', mime: 'audio/aac', purpose: 'search' });

  const [photo, voice] = await recordedCalls();
  // 1000 input tokens at 0.5 and 200 output tokens at 2.5 make 500 + 500, and a millionth of that
  // is 0.001.
  expect(photo).toMatchObject({ personId: person.id, kind: 'photo', model: 'scripted-eyes', ok: true, cost: 0.001 });
  expect(photo).toMatchObject({ inputTokens: 1000, outputTokens: 200, output: { items: [{ nameEn: 'Moussaka' }] } });
  // The photo is kept as bytes in `media` and left out of `input`.
  expect([photo?.input, photo?.media]).toEqual([{ mealId: 'lunch', hint: 'private' }, new Uint8Array(aJpeg())]);
  expect(voice).toMatchObject({ kind: 'voice-search', inputTokens: 10, audioTokens: 50, cost: 0.0002 });
  expect(voice).toMatchObject({ input: { purpose: 'search' }, output: { text: 'two eggs' }, mediaType: 'audio/aac' });
});

test('a failure is recorded with its reason, which never shows the key', async () => {
  const logged = vi.spyOn(console, 'error');
  const person = await service.signIn();
  const key = model.settings.MODEL_KEY ?? '';
  // PostgreSQL text cannot hold a NUL character, so it has to be replaced before the row is
  // written. This call still costs 0.001, because the model did answer and used tokens.
  model.answer('Nice\0plate');
  await person.post('/api/analyze', PHOTO);
  // The endpoint repeats the key in its own message. The record must show `[key]` in its place,
  // and neither the reply nor the log may contain it. No photo is stored with this failure, unlike
  // the one before.
  model.goDown(401, JSON.stringify({ error: { message: `Incorrect key ${key}` } }));
  const reply = await person.post('/api/analyze', PHOTO);

  expect(await recordedCalls()).toMatchObject([
    { ok: false, cost: 0.001, output: { text: 'Nice plate' }, mediaType: 'image/jpeg' },
    { ok: false, cost: 0, error: '401: {"error":{"message":"Incorrect key [key]"}}', media: null },
  ]);
  expect(JSON.stringify([reply, logged.mock.calls])).not.toContain(key);
});

test.each([
  ['a reset', { method: 'POST', body: '{"action":"reset"}', headers: { 'Content-Type': 'application/json' } }],
  ['deleting the account', { method: 'DELETE' }],
])('the contents are in the export, and %s leaves only the figures', async (_, request) => {
  const person = await service.signIn();
  await person.post('/api/analyze', PHOTO);
  expect((await person.get('/api/account')).body.readings).toMatchObject([{ input: { hint: 'private' } }]);

  await person.fetch('/api/account', request);
  expect(await recordedCalls()).toMatchObject([{ kind: 'photo', cost: 0.001 }]);
  // Searches every table for the hint and for the answer, so a copy left anywhere fails the test.
  expect(JSON.stringify(await databaseContents(service.db))).not.toMatch(/private|Moussaka/);
});

test('a photo is forgotten after a month', async () => {
  const person = await service.signIn();
  await person.post('/api/analyze', PHOTO);
  // One day more than media is kept. The second photo is sent after that, so the sweep must tell
  // the two apart by age, and the older call loses its photo but not its input.
  letTimePass(31 * DAY_MS);
  await person.post('/api/analyze', PHOTO);
  await sweep({ db: service.db });
  expect(await recordedCalls()).toMatchObject([
    { media: null, input: { hint: 'private' } },
    { mediaType: 'image/jpeg' },
  ]);
});
