/*
 * Tests `fillInRealLabel` against a test repository and scripted replies from the service. The
 * first test follows a found label into the stored meal and into items held from before; the
 * second shows which foods cause no request.
 */
import { QueryClient } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { aFood } from '@/lib/catalog/testing/foods';
import { scriptService } from '@/lib/cloud/testing/scriptedService';
import { mealItemFromFood } from '@/lib/diary/items/buildItems';
import { withLabelsFound } from '@/lib/diary/items/foundLabels';
import { openTestRepository } from '@/lib/diary/testing/repository';
import { aMeal } from '@/lib/meal/testing/meals';
import { fillInRealLabel } from './mealLabels';

vi.mock('@/lib/diary/sync/scheduler');

const queryClient = new QueryClient();
const TYPICAL = aFood({
  source: 'greek_catalog',
  externalId: 'pk:7',
  kcal100g: 250,
  cuisineTags: ['supermarket', 'typical'],
});

test('a real label replaces typical values, also in a later save, but never values that the user set', async () => {
  const logged = mealItemFromFood('meal', TYPICAL, 100, 0, queryClient);
  // The second item's 99 differs from the typical 250, which marks it as set by the user.
  const items = [logged, { ...logged, id: 'edited', sortOrder: 1, kcalPer100g: 99 }];
  const repository = await openTestRepository([aMeal({ id: 'meal', items })]);
  scriptService(Response.json({ status: 'found', t: [264, 17, 1.5, 21] }));

  await fillInRealLabel('meal', TYPICAL, queryClient);
  const relabelled = [{ kcalPer100g: 264 }, { kcalPer100g: 99 }];
  expect((await repository.getMeal('meal'))?.items).toMatchObject(relabelled);
  // `items` still holds the old 250, like a save prepared before the label arrived. The label
  // applies to this meal alone.
  expect(withLabelsFound('meal', items)).toMatchObject(relabelled);
  expect(withLabelsFound('another', items)).toEqual(items);
});

test('no label is asked for a food that has its own, or is not on the shelf', async () => {
  // Each food fails one condition: the first lacks the "typical" tag, the second a shelf id.
  const sent = scriptService();
  await fillInRealLabel('meal', { ...TYPICAL, cuisineTags: ['supermarket'] }, queryClient);
  await fillInRealLabel('meal', { ...TYPICAL, externalId: 'off:1' }, queryClient);
  expect(sent).toEqual([]);
});
