/*
 * Tests the cost overview through the HTTP route, on a real service with a scripted model in place
 * of the real ones. The tests share one service and its database, so each looks at a period of its
 * own. The first two move the clock forward to known moments, since the costs of today and this
 * month depend on it.
 */
import { eq } from 'drizzle-orm';
import { afterAll, expect, test } from 'vitest';
import type { CostOverview } from '@/lib/admin/cost/wire';
import { anAnswer, aVisionItem } from '@/lib/analysis/testing/answers';
import { people } from '../../people/schema';
import { recordCalls } from '../../testing/modelCalls';
import { startScriptedModel } from '../../testing/scripted/scriptedModel';
import { startTestService } from '../../testing/service';
import { letTimePass } from '../../testing/time';

/**
 * The model comes first, because the service is started with its settings.
 */
const model = await startScriptedModel();
const service = await startTestService({ ...model.settings, MODEL_RATES: '0.5/1/2.5' });
afterAll(() => Promise.all([service.close(), model.close()]));

async function overview(from: string, to: string): Promise<CostOverview> {
  // Signs in anew each time: an admin session lasts seven days, and the clock moves on by months
  // between tests.
  const admin = await service.signInAdmin();
  return (await admin.get<CostOverview>(`/api/admin/overview?from=${from}&to=${to}`)).body;
}

test('real calls cost what their tokens and the rates make, and a model without rates costs nothing', async () => {
  letTimePass(Date.parse('2040-06-10T09:00:00Z') - Date.now());
  const eleni = await service.signIn({ name: 'Eleni' });
  model.answer(anAnswer([aVisionItem('Feta', { estimatedGrams: 50 })]));
  await eleni.post('/api/analyze', { mealId: 'lunch', description: 'some feta' });
  await eleni.post('/api/transcribe', { audio: btoa('clip'), mime: 'audio/aac', purpose: 'search' });
  await eleni.post('/api/activity');

  // 1000 input tokens at 0.5 and 200 output tokens at 2.5 per million make 0.0005 + 0.0005 =
  // 0.001. The transcriber has no rates, so its call counts but costs 0, and it is missing from
  // `prices`.
  expect(await overview('2040-06-10', '2040-06-10')).toEqual({
    totals: { calls: 2, failures: 0, cost: 0.001, todayCost: 0.001, monthCost: 0.001, people: 1 },
    days: [{ day: '2040-06-10', calls: 2, cost: 0.001 }],
    kinds: [
      { kind: 'describe', calls: 1, cost: 0.001 },
      { kind: 'voice-search', calls: 1, cost: 0 },
    ],
    top: [{ id: eleni.id, name: 'Eleni', calls: 2, cost: 0.001 }],
    models: [
      { model: 'scripted-eyes', calls: 1, input: 1000, audio: 0, output: 200, cost: 0.001 },
      { model: 'scripted-ears', calls: 1, input: 10, audio: 50, output: 10, cost: 0 },
    ],
    prices: { 'scripted-eyes': { input: 0.5, audio: 1, output: 2.5 } },
  });
});

test('days are those of Greece, each has its entry, and today and this month do not follow the period', async () => {
  // Half past midnight on 3 April in Greece, though still 2 April in UTC.
  letTimePass(Date.parse('2041-04-02T21:30:00Z') - Date.now());
  // One minute before midnight in Greece, so still 29 March and outside the period. The next two
  // calls fall exactly on 30 March.
  await recordCalls(service.db, '2041-03-29T21:59:00Z', { cost: 1 });
  await recordCalls(service.db, '2041-03-29T22:00:00Z', { cost: 2 }, { error: 'Down' });
  // Summer time has begun in between.
  await recordCalls(service.db, '2041-03-31T21:00:00Z', { cost: 4 });
  // A quarter past midnight on 3 April in Greece: after the period, but part of today and of this
  // month.
  await recordCalls(service.db, '2041-04-02T21:15:00Z', { cost: 8 });

  const { days, totals } = await overview('2041-03-30', '2041-04-01');
  expect(days).toEqual([
    { day: '2041-03-30', calls: 2, cost: 2 },
    { day: '2041-03-31', calls: 0, cost: 0 },
    { day: '2041-04-01', calls: 1, cost: 4 },
  ]);
  // The period holds 2 + 4 = 6. Today has the 8 alone, and April has 4 + 8 = 12.
  expect(totals).toMatchObject({ calls: 3, failures: 1, cost: 6, todayCost: 8, monthCost: 12 });
});

test('a deleted person leaves the list of the dearest, and their cost stays', async () => {
  const [anna, nikos, gone] = [
    await service.signIn({ name: 'Anna' }),
    await service.signIn({ name: 'Nikos' }),
    await service.signIn(),
  ];
  // Anna costs 1, Nikos 2 and the person to be deleted 3, who would otherwise lead the list. The
  // total stays 1 + 2 + 3 = 6.
  const calls = [anna, nikos, gone].map(({ id }, index) => ({ personId: id, cost: index + 1 }));
  await recordCalls(service.db, '2024-05-05T10:00:00Z', ...calls);
  await service.db.delete(people).where(eq(people.id, gone.id));

  const { top, totals } = await overview('2024-05-01', '2024-05-31');
  expect(top.map(({ name }) => name)).toEqual(['Nikos', 'Anna']);
  expect(totals.cost).toBe(6);
});
