/*
 * Tests the admin's readings through HTTP, against a real service whose model gives scripted
 * answers. Some tests send photos through the public routes, and others write calls straight into
 * the database with recordCalls where exact times and figures matter. All tests share one service
 * and its database, so each keeps to days of its own, and its counts hold only as long as no other
 * test records calls on them.
 */
import { eq, sql } from 'drizzle-orm';
import { afterAll, expect, test } from 'vitest';
import type { ReadingsPage, ReadingsSummary } from '@/lib/admin/readings/wire';
import { anAnswer, aVisionItem } from '@/lib/analysis/testing/answers';
import { people } from '../../people/schema';
import { recordCalls } from '../../testing/modelCalls';
import { aJpeg, dataUrlOf } from '../../testing/records';
import { startScriptedModel } from '../../testing/scripted/scriptedModel';
import { startTestService } from '../../testing/service';
import { letTimePass } from '../../testing/time';
import { MOST_SUMMARIZED } from './summary';

/**
 * The model starts first, because the service is started with its settings.
 */
const model = await startScriptedModel();
const service = await startTestService(model.settings);
afterAll(() => Promise.all([service.close(), model.close()]));

/**
 * The period is the single given day, from and to being the same. The reply's type is taken on the
 * caller's word and not checked.
 */
async function read<Reply>(path: string, day: string, filters = ''): Promise<Reply> {
  const admin = await service.signInAdmin();
  return (await admin.get<Reply>(`/api/admin/${path}?from=${day}&to=${day}&${filters}`)).body;
}
const readings = (day: string, filters?: string) => read<ReadingsPage>('analyses', day, filters);
const summary = (day: string) => read<ReadingsSummary>('analysis-summary', day);

test('a reading shows what was sent and answered, and outlives its person without name, words or photo', async () => {
  // Advancing by the difference from now brings the clock to noon in Greece on 10 June 2040, so
  // the call falls on the day asked for below. The days rise from test to test, so time only moves
  // forward.
  letTimePass(Date.parse('2040-06-10T09:00:00Z') - Date.now());
  const [admin, eleni, photo] = [await service.signInAdmin(), await service.signIn({ name: 'Eleni' }), aJpeg()];
  // The answer has to be scripted before the request that uses it.
  model.answer(anAnswer([aVisionItem('Lamb', { estimatedGrams: 200 })]));
  await eleni.post('/api/analyze', { mealId: 'lunch', photoDataUrl: dataUrlOf(photo), hint: 'no bread' });

  const [reading] = (await readings('2040-06-10')).analyses;
  expect(reading).toMatchObject({
    name: 'Eleni',
    userId: eleni.id,
    kind: 'photo',
    ok: true,
    models: ['scripted-eyes'],
    media: { type: 'image/jpeg' },
    input: { hint: 'no bread' },
    output: { items: [{ nameEn: 'Lamb', estimatedGrams: 200 }] },
  });
  const mediaPath = `/api/admin/analysis-media?id=${reading?.id}`;
  const media = await admin.fetch(mediaPath);
  expect([media.headers.get('Content-Type'), media.headers.get('Cache-Control')]).toEqual(['image/jpeg', 'no-store']);
  expect(Buffer.from(await media.arrayBuffer())).toEqual(photo);

  // Deleting the person must leave the call in place and take away its contents and the link to
  // the person.
  await service.db.delete(people).where(eq(people.id, eleni.id));
  const contents = { media: undefined, input: undefined, output: undefined };
  // toEqual treats an undefined property like a missing one, so this demands that media, input and
  // output are gone and that everything else is as before.
  expect((await readings('2040-06-10')).analyses).toEqual([{ ...reading, ...contents, name: null, userId: null }]);
  expect((await admin.fetch(mediaPath)).status).toBe(404);
});

test.each([
  ['pack', '2040-07-01'],
  ['read', '2040-07-02'],
])('the answer of /api/labels/%s is shown as the product that was read', async (path, day) => {
  // Each case has its own day, so the list holds exactly one reading.
  letTimePass(Date.parse(`${day}T09:00:00Z`) - Date.now());
  const person = await service.signIn();
  model.answer({ brand: 'Δέλτα', name: 'Γάλα 1,5%' });
  await person.post(`/api/labels/${path}`, { photos: [dataUrlOf(aJpeg())], code: null });
  expect((await readings(day)).analyses).toMatchObject([{ output: { text: 'Δέλτα Γάλα 1,5%' } }]);
});

test('a label’s reading comes with its table', async () => {
  letTimePass(Date.parse('2040-07-03T09:00:00Z') - Date.now());
  const person = await service.signIn();
  // This answer has neither brand nor name, so only the table is checked.
  model.answer({ per: '100', kcal: 46, salt: 0.04 });
  await person.post('/api/labels/read', { photos: [dataUrlOf(aJpeg())], code: null });
  expect((await readings('2040-07-03')).analyses).toMatchObject([{ output: { table: { kcal: 46, salt: 0.04 } } }]);
});

test('the filters narrow the rows together, and leave the counts by kind alone', async () => {
  const { id } = await service.signIn();
  // Calls without a kind are recorded as photo, and those with an error as failed.
  await recordCalls(
    service.db,
    '2024-02-01T10:00:00Z',
    { personId: id, kind: 'amend', error: 'Down' },
    { personId: id, kind: 'amend' },
    { personId: id, error: 'Down' },
    { kind: 'amend', error: 'Down' },
    { kind: 'amend' },
  );

  const filters = ['', 'kind=amend', 'outcome=failed', `user=${id}`, `kind=amend&outcome=failed&user=${id}`];
  const pages = await Promise.all(filters.map((filter) => readings('2024-02-01', filter)));
  // Of the five calls, four are amend, three failed and three are the person's. Only the first is
  // all of these at once.
  expect(pages.map(({ total }) => total)).toEqual([5, 4, 3, 3, 1]);
  expect(pages.at(-1)?.analyses).toMatchObject([{ userId: id, kind: 'amend', ok: false, error: 'Down' }]);
  // Even under all three filters the kinds count the whole day: four amend and one photo.
  expect(pages.at(-1)?.kinds).toEqual({ amend: 4, photo: 1 });
});

test('pages run from the newest, and one past the end is the last', async () => {
  await recordCalls(service.db, '2024-03-01T08:00:00Z', { model: 'oldest' });
  // With the older call this makes 26, one more than a page holds, so the second page has just the
  // oldest.
  await recordCalls(service.db, '2024-03-01T09:00:00Z', ...Array.from({ length: 25 }, () => ({})));

  expect((await readings('2024-03-01')).analyses).toHaveLength(25);
  expect(await readings('2024-03-01', 'page=9')).toMatchObject({
    page: 2,
    total: 26,
    analyses: [{ models: ['oldest'] }],
  });
  // A day without readings still has a page 1.
  expect(await readings('2024-03-02', 'page=9')).toMatchObject({ page: 1, total: 0, analyses: [] });
});

test('the summary groups the failures by error and the figures by model', async () => {
  // The two "Down" failures differ in kind, to show that the error's text alone makes the group.
  await recordCalls(
    service.db,
    '2024-04-01T10:00:00Z',
    { ms: 4000, cost: 0.5 },
    { ms: 1000, error: 'Down' },
    { ms: 1000, error: 'Down', kind: 'amend' },
    { ms: 300, error: 'Bad clip', kind: 'voice-search', model: 'ears' },
  );

  // The average for "eyes" covers failed calls too: (4000 + 1000 + 1000) / 3 = 2000 ms.
  expect(await summary('2024-04-01')).toEqual({
    limited: false,
    total: 4,
    outcomes: { readings: 4, failed: 3, failedAll: 3 },
    failures: [
      { error: 'Down', kinds: ['amend', 'photo'], n: 2 },
      { error: 'Bad clip', kinds: ['voice-search'], n: 1 },
    ],
    models: [
      { model: 'eyes', n: 3, failed: 2, ms: 2000, cost: 0.5 },
      { model: 'ears', n: 1, failed: 1, ms: 300, cost: 0 },
    ],
  });
});

test('a summary of too many readings looks at the latest, and still counts every failure', async () => {
  await recordCalls(service.db, '2024-05-01T08:00:00Z', { error: 'Down' });
  // One statement adds as many successes as a summary looks at, all an hour later than the
  // failure, which pushes the failure out of the latest calls.
  await service.db.execute(sql`
    insert into model_calls (id, kind, model, ok, ms, input_tokens, audio_tokens, output_tokens, cost, created_at)
    select gen_random_uuid(), 'photo', 'eyes', true, 1, 0, 0, 0, 0, '2024-05-01T09:00:00Z'
    from generate_series(1, ${MOST_SUMMARIZED}::integer)`);

  // The failure shows up only in failedAll, which is counted over the whole period, while failed
  // and the groups come from the latest calls.
  expect(await summary('2024-05-01')).toMatchObject({
    limited: true,
    total: MOST_SUMMARIZED + 1,
    outcomes: { readings: MOST_SUMMARIZED, failed: 0, failedAll: 1 },
    failures: [],
  });
});
