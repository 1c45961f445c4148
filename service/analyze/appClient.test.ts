/*
 * Drives the app's own client against a running test service whose model gives scripted answers.
 * The single test spends an allowance of two readings, so its steps depend on their order.
 */
import { afterAll, expect, test } from 'vitest';
import { useReadings } from '@/lib/analysis/allowance/readings';
import { analyzeMealAmendment, analyzeMealDescription } from '@/lib/analysis/client/analyzeMeal';
import { AnalyzeUnavailableError, ReadingsUsedUpError } from '@/lib/analysis/client/errors';
import { anAnswer, aVisionItem } from '@/lib/analysis/testing/answers';
import { writeSessionToken } from '@/lib/cloud/session';
import { build } from '@/platform/app/build';
import { mealOf } from '../testing/records';
import { startScriptedModel } from '../testing/scripted/scriptedModel';
import { startTestService } from '../testing/service';

const model = await startScriptedModel();
/**
 * The model has to be started first, since the service is given its settings.
 */
const service = await startTestService({ ...model.settings, READINGS_PER_DAY: '2' });
afterAll(() => Promise.all([service.close(), model.close()]));
// The service's address is known only once it runs, so the client's shared `build` is pointed at
// it here, before any call.
build.apiUrl = service.url;
build.analyzeUrl = `${service.url}/api/analyze`;

test("the app's own client understands a wait, a reading, an amendment and a refusal", async () => {
  await writeSessionToken((await service.signIn()).token);
  const describe = () => analyzeMealDescription('coffee', 'Coffee with milk and sugar');
  model.goDown();
  await expect(describe()).rejects.toBeInstanceOf(AnalyzeUnavailableError);

  model.recover();
  // The model names one mixed drink, yet three foods are expected back: the combined item gets
  // split on the way.
  model.answer(anAnswer([aVisionItem('Filter coffee with milk and sugar', { estimatedGrams: 235 })]));
  const names = (await describe()).items.map(({ nameEn }) => nameEn);
  expect(names).toEqual(['Filter coffee', 'Whole milk', 'Sugar']);
  // 2 a day less this one leaves 1, so the failed call above cost nothing.
  expect(useReadings.getState().left).toBe(1);

  const dishNameEn = 'Filter coffee with milk and honey';
  model.answer(anAnswer([aVisionItem('Honey', { estimatedGrams: 12 })], { dishNameEn, droppedNames: ['Sugar'] }));
  expect(await analyzeMealAmendment(mealOf('coffee', names), 'honey, not sugar')).toMatchObject({
    analysis: { dishNameEn, items: [{ nameEn: 'Honey', estimatedGrams: 12 }] },
    droppedNames: ['Sugar'],
  });

  // The amendment took the second reading, so a third is refused.
  await expect(describe()).rejects.toBeInstanceOf(ReadingsUsedUpError);
});
